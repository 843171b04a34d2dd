import { type Frame, ShaderLook, screen, type Texture } from "#engine/draw";
import { Color, clamp, Vec2 } from "#engine/math";
import { Component, type Node } from "#engine/node";
import { loop } from "#engine/time";
import { type KeltoStone, kindColor, MaterialKind, sweepPlace } from "../stone";
import { LOOSE_FILL_RATE } from "../tuning";
import { Contents } from "./contents";
import { jadePalette, skinPalette } from "./palette";
import { type GrainName, skinsOf } from "./skins";
import { STONE_PROGRAM } from "./stone-shader";
import { Windows } from "./windows";

export const PEEL_SECONDS = 0.7;
/** How long the glints on loose skin take to appear. */
const GLINT_SECONDS = 0.8;
/** How far the shadow extends beyond the frame on each side, as a fraction of the frame. */
const SHADOW_REACH = 0.2;
/** Patterns repeat after this many units. */
const PATTERN_PERIOD = 40;
/** How far the light sweep goes, in half frames from the middle. */
const SWEEP_REACH = 1.6;
const NO_SWEEP = 9;

/**
 * Draws a stone with one shader in place of its stacked sprites. It shows the same pieces that are priced, and is
 * open where the mask's sprite is. It never changes the stone. The light comes from the upper left, however the stone
 * is rotated. Emits "peel" on its node.
 */
export class LivingStone extends Component {
  static override requires = [ShaderLook];

  stone!: KeltoStone;
  /** The stone's own layers, which are hidden. */
  standsFor: Node[] = [];
  /** One for each base shape. */
  reliefs: (Frame | null)[] = [];
  forms: (Frame | null)[] = [];
  grains: Partial<Record<GrainName, Frame | null>> = {};

  /** From 0 (lying) to 1 (carried): how far the shadow is away. */
  lift = 0;
  /** Set when it is shown inside a carving, which has its own lighting. */
  isCarved = false;
  /** Offset by which the tool shakes the stone. */
  shake = new Vec2();

  readonly #look = this.getComponent(ShaderLook)!;
  #contents: Contents | null = null;
  #windows: Windows | null = null;
  /** How much of the remaining skin has fallen off, from 0 to 1. */
  #peeled = 0;
  /** How strongly the remaining skin glints, from 0 to 1. */
  #loose = 0;
  #seconds = 0;
  /** The versions from which the textures were last drawn. */
  #seen = { revision: 0, paint: null as Texture | null, paintRevision: 0 };

  /** Created on first use, so a closed stone has none. */
  get contents(): Contents {
    this.#contents ??= this.isCarved ? Contents.shared(this.stone, this.node) : new Contents(this.stone, this.node);
    return this.#contents;
  }

  override onLoad(): void {
    for (const layer of this.standsFor) layer.visible = false;
    screen.on("restored", this.#releaseTextures, this);
  }

  override onEnable(): void {
    loop.on("paint", this.#refresh, this);
  }

  override onDisable(): void {
    loop.offAll(this);
  }

  override release(): void {
    screen.offAll(this);
    this.#releaseTextures();
  }

  #refresh(): void {
    const { stone } = this;
    if (stone.revision !== this.#seen.revision) this.#rebuild();
    if (stone.mask?.isSkinned) this.#peel();
    else this.#followPaint();
    this.#seconds += loop.dt;
    const isLoose = stone.mask?.isInputEnabled && stone.mask.fillRate >= LOOSE_FILL_RATE;
    this.#loose = clamp(this.#loose + (isLoose ? loop.dt : -loop.dt) / GLINT_SECONDS, 0, 1);
    const contents = this.#windows || this.#peeled > 0 ? this.contents : null;
    Object.assign(this.#look.uniforms, {
      uContents: contents?.sharp ?? null,
      uAround: contents?.soft ?? null,
      uWindows: this.#windows?.texture ?? null,
      uOpened: Number(contents !== null),
      uPeeled: this.#peeled,
      uLoose: this.#loose,
      uLift: this.lift,
      uCarved: Number(this.isCarved),
      uShake: [this.shake.x, -this.shake.y],
      uSweep: (sweepPlace(stone) ?? NO_SWEEP) * SWEEP_REACH,
      uTime: this.#seconds % 3600,
    });
  }

  #rebuild(): void {
    const { stone, node } = this;
    const { baseShapeIndex: shape, outlineNode, maskNode, skinTexSprite, stoneTexSprite } = stone;
    const [first, second] = skinsOf(stone.randomSeed);
    const shifts = [skinTexSprite, stoneTexSprite].flatMap((pattern) => [pattern?.node.x ?? 0, pattern?.node.y ?? 0]);
    this.#releaseTextures();
    this.#seen.revision = stone.revision;
    node.setSize(outlineNode?.width ?? 0, outlineNode?.height ?? 0);
    this.#look.margin = node.width * SHADOW_REACH;
    this.#look.program = this.forms[shape] ? STONE_PROGRAM : null;
    this.#look.uniforms = {
      uForm: this.forms[shape]?.texture ?? null,
      uRelief: this.reliefs[shape]?.texture ?? null,
      uGrain: this.grains[first.grain]?.texture ?? null,
      uClouds: stoneTexSprite?.frame?.texture ?? null,
      uSkins: skinPalette([first, second], skinTexSprite?.color ?? Color.WHITE),
      uGreens: jadePalette(kindColor(stone, MaterialKind.SE)),
      uSkin: [first.roughness, first.gloss, second.gloss, Number(first !== second)],
      uOffset: shifts.map((shift) => shift / PATTERN_PERIOD),
      uSizes: [node.width, maskNode?.width ?? node.width],
    };
  }

  /** A stone that has never shown a window appears skinned at once, without the animation. */
  #peel(): void {
    if (this.#windows && this.#peeled === 0) this.node.emit("peel");
    this.#peeled = this.#windows ? Math.min(1, this.#peeled + Math.max(loop.dt, 1e-6) / PEEL_SECONDS) : 1;
    if (this.#peeled === 1) this.#closeWindows();
  }

  /** Newly scraped windows open gradually; a saved picture is shown at once. */
  #followPaint(): void {
    const { mask } = this.stone;
    const { frame, color } = mask?.maskSprite ?? {};
    const paint = frame?.isValid && color?.a ? frame.texture : null;
    this.#peeled = 0;
    if (!mask || !paint) {
      this.#closeWindows();
      return;
    }
    this.#windows ??= new Windows();
    if (paint !== this.#seen.paint) this.#windows.finishAnimation(paint);
    else if (mask.paintRevision !== this.#seen.paintRevision) this.#windows.startAnimation();
    this.#windows.advance(paint, loop.rawDt);
    Object.assign(this.#seen, { paint, paintRevision: mask.paintRevision });
  }

  #closeWindows(): void {
    this.#windows?.destroy();
    this.#windows = this.#seen.paint = null;
  }

  #releaseTextures(): void {
    this.#closeWindows();
    this.#contents?.destroy();
    this.#contents = null;
  }
}
