import { Container, Texture as FlatTexture, Matrix, type RenderGroup } from "pixi.js";
import { Color } from "../math";
import { loop } from "../time";
import { device } from "./device/device";
import { bindSurface, drawOnto } from "./device/surface";
import { Look } from "./look";
import { type Extent, extentOf } from "./mirror/extent";
import { screen } from "./screen";
import { Patch } from "./sprite/patch";
import { plainQuad } from "./sprite/sprite-mesh";
import { BlankTexture } from "./textures/blank-texture";

const MAX_SIDE = 2048;

const running = new Set<Cached>();

// The frame that is drawn as soon as a lost context is restored lacks what the game only restores in its next tick.
screen.on("restored", () =>
  loop.once("paint", () => {
    for (const cached of running) cached.invalidate();
  }),
);

/**
 * Draws its node's children to a texture, and shows this in the node's rectangle. Use it for drawings that are slow and
 * rarely change. The texture is updated when a descendant changes. If only uniforms or the content of a texture change,
 * call `invalidate`.
 */
export class Cached extends Look<Patch> {
  /** The mirror adds the children to it. */
  readonly contents = new Container({ isRenderGroup: true });

  #texture: BlankTexture | null = null;
  #painted: { density: number; generation: number } | null = null;

  /** Detects children that were moved or tinted, since mirrors aren't refreshed for this. */
  static noticeChanges(): void {
    if (running.size === 0) return;
    for (const cached of running) if (!cached.#isFresh) cached.invalidate();
  }

  override onEnable(): void {
    running.add(this);
  }

  override onDisable(): void {
    running.delete(this);
    this.#dropTexture();
  }

  override release(): void {
    this.#dropTexture();
    this.contents.destroy();
    super.release();
  }

  /** Called by the mirror when the children are up to date. */
  paint(): void {
    const { renderer, generation } = device;
    const texture = this.#texture;
    if (!renderer || !texture || this.#isFresh) return;
    const { x, y, width, height } = this.box;
    const scale = this.node.worldScale;
    const pixels = (units: number) => Math.min(MAX_SIDE, Math.abs(units) * screen.density);
    // The resolution is never lower than at scale 1. Otherwise something that grows from 0 would be blurred at the end.
    texture.resize(pixels(width * Math.max(1, Math.abs(scale.x))), pixels(height * Math.max(1, Math.abs(scale.y))));
    const transform = new Matrix().translate(-x, -y).scale(texture.width / width, texture.height / height);
    bindSurface(renderer, texture.flat.source, Color.CLEAR);
    drawOnto(renderer, texture.flat.source, this.contents, transform);
    this.#painted = { density: screen.density, generation };
  }

  override get reach(): Extent {
    return extentOf(this.node);
  }

  protected createView(): Patch {
    return new Patch();
  }

  protected redraw(view: Patch): void {
    const { box } = this;
    if (box.width > 0 && box.height > 0) this.#texture ??= new BlankTexture(1, 1);
    else this.#dropTexture();
    view.show(this.#texture?.flat ?? FlatTexture.EMPTY, this.#texture && plainQuad(box));
    this.#painted = null;
  }

  get #isFresh(): boolean {
    const painted = this.#painted;
    const sameScreen = painted?.density === screen.density && painted.generation === device.generation;
    return sameScreen && !hasChanged(this.contents.renderGroup);
  }

  #dropTexture(): void {
    if (!this.#texture) return;
    this.#texture.destroy();
    this.#texture = null;
    this.invalidate();
  }
}

function hasChanged({ structureDidChange, childrenRenderablesToUpdate, childrenToUpdate }: RenderGroup): boolean {
  const queues = [childrenRenderablesToUpdate, ...Object.values(childrenToUpdate)];
  return structureDidChange || queues.some(({ index }) => index > 0);
}
