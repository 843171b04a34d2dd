import { type Frame, ShaderLook, screen, type Texture } from "#engine/draw";
import { Color, Vec2 } from "#engine/math";
import { Component, type Node } from "#engine/node";
import { loop } from "#engine/time";
import { type KeltoStone, kindColor, MaterialKind, sweepPlace } from "../stone";
import { Contents } from "./contents";
import { jadePalette, skinPalette } from "./palette";
import { type GrainName, skinsOf } from "./skins";
import { STONE_PROGRAM } from "./stone-shader";
import { Windows } from "./windows";

export const PEEL_SECONDS = 0.7;
/** Of the frame, on every side. */
const SHADOW_REACH = 0.2;
/** A pattern that is shifted by this many units has gone once around. */
const PATTERN_PERIOD = 40;
/** In half frames from the middle. */
const SWEEP_REACH = 1.6;
const NO_SWEEP = 9;

/**
 * Draws a stone in place of its stacked sprites: from the very pieces that are priced, open where the mask's sprite is.
 * It only reads the stone. The light stays at the upper left, however the stone lies. Its node emits "peel".
 */
export class LivingStone extends Component {
  static override requires = [ShaderLook];

  stone!: KeltoStone;
  /** The layers that it is seen in place of. */
  standsFor: Node[] = [];
  /** For each base shape. */
  reliefs: (Frame | null)[] = [];
  forms: (Frame | null)[] = [];
  grains: Partial<Record<GrainName, Frame | null>> = {};

  /** From 0, lying, to 1, carried: its shadow moves away. */
  lift = 0;
  /** It fills a carving, whose light follows another form. */
  isCarved = false;
  /** How far the tool has jolted it. */
  shake = new Vec2();

  readonly #look = this.getComponent(ShaderLook)!;
  #contents: Contents | null = null;
  #windows: Windows | null = null;
  /** How far the last of the skin has come off, from 0 to 1. */
  #peeled = 0;
  #seconds = 0;
  /** What the pictures were last made from. */
  #seen = { revision: 0, paint: null as Texture | null, paintRevision: 0 };

  /** A closed stone has none until it is asked. */
  get contents(): Contents {
    this.#contents ??= this.isCarved ? Contents.shared(this.stone, this.node) : new Contents(this.stone, this.node);
    return this.#contents;
  }

  override onLoad(): void {
    for (const layer of this.standsFor) layer.visible = false;
    screen.on("restored", this.#forget, this);
  }

  override onEnable(): void {
    loop.on("paint", this.#refresh, this);
  }

  override onDisable(): void {
    loop.offAll(this);
  }

  override release(): void {
    screen.offAll(this);
    this.#forget();
  }

  #refresh(): void {
    const { stone } = this;
    if (stone.revision !== this.#seen.revision) this.#dress();
    if (stone.mask?.isSkinned) this.#peel();
    else this.#followPaint();
    this.#seconds += loop.dt;
    const contents = this.#windows || this.#peeled > 0 ? this.contents : null;
    Object.assign(this.#look.uniforms, {
      uContents: contents?.sharp ?? null,
      uAround: contents?.soft ?? null,
      uWindows: this.#windows?.texture ?? null,
      uOpened: Number(contents !== null),
      uPeeled: this.#peeled,
      uLift: this.lift,
      uCarved: Number(this.isCarved),
      uShake: [this.shake.x, -this.shake.y],
      uSweep: (sweepPlace(stone) ?? NO_SWEEP) * SWEEP_REACH,
      uTime: this.#seconds % 3600,
    });
  }

  #dress(): void {
    const { stone, node } = this;
    const { baseShapeIndex: shape, outlineNode, maskNode, skinTexSprite, stoneTexSprite } = stone;
    const [first, second] = skinsOf(stone.randomSeed);
    const shifts = [skinTexSprite, stoneTexSprite].flatMap((pattern) => [pattern?.node.x ?? 0, pattern?.node.y ?? 0]);
    this.#forget();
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

  /** A stone that never showed a window is bare at once. */
  #peel(): void {
    if (this.#windows && this.#peeled === 0) this.node.emit("peel");
    this.#peeled = this.#windows ? Math.min(1, this.#peeled + Math.max(loop.dt, 1e-6) / PEEL_SECONDS) : 1;
    if (this.#peeled === 1) this.#closeWindows();
  }

  /** Under the tool the skin crumbles; a saved picture is simply there. */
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
    if (paint !== this.#seen.paint) this.#windows.settle(paint);
    else if (mask.paintRevision !== this.#seen.paintRevision) this.#windows.stir();
    this.#windows.advance(paint, loop.rawDt);
    Object.assign(this.#seen, { paint, paintRevision: mask.paintRevision });
  }

  #closeWindows(): void {
    this.#windows?.destroy();
    this.#windows = this.#seen.paint = null;
  }

  #forget(): void {
    this.#closeWindows();
    this.#contents?.destroy();
    this.#contents = null;
  }
}
