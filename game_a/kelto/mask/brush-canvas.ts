import { Frame, Mask, RenderTexture, Sprite } from "#engine/draw";
import { Color, type Point, type Size } from "#engine/math";
import { Node } from "#engine/node";
import type { Pixels } from "./pixels";
import { readTex2DPixels, textureOf } from "./read-pixels";

/** Paint lands only where the shape's alpha is above this. */
export const STENCIL_THRESHOLD = 0.1;

/**
 * A picture that grows by stamps, cut to a stone's shape. Its places are pixels from the middle, y up.
 * Stamps wait for the next `draw`; every reading draws them first, so it never answers an old picture.
 */
export class KeltoBrushCanvas {
  readonly texture: RenderTexture;
  readonly frame: Frame;
  /** Counts up with every change of the texture. */
  revision = 0;

  // The tree is in no scene: only this canvas draws it, and nobody else can take it away.
  readonly #stencil = new Node("BrushMaskNode");
  readonly #accumRoot = this.#stencil.addChild(new Node("BrushAccumRoot"));
  /** Used again in every frame; the first `#waiting` are still to be drawn. */
  readonly #sprites: Sprite[] = [];
  #waiting = 0;
  #lastRead: { revision: number; pixels: Pixels | null } | null = null;

  constructor(name: string, shape: Frame, { width, height }: Size) {
    this.texture = new RenderTexture(width, height);
    this.frame = new Frame(this.texture, { name: `KeltoMaskRT_${name}` });
    this.#stencil.setSize(width, height);
    this.#stencil.addComponent(Sprite, { sizing: "node", frame: shape });
    this.#stencil.addComponent(Mask, { threshold: STENCIL_THRESHOLD });
    this.clear();
  }

  stamp(frame: Frame, { x, y }: Point, { width, height }: Size, color: Color): void {
    this.#sprites[this.#waiting] ??= this.#accumRoot
      .addChild(new Node("brush"))
      .addComponent(Sprite, { sizing: "node" });
    const { node } = Object.assign(this.#sprites[this.#waiting++], { frame, color });
    node.setPosition(x, y);
    node.setSize(width, height);
    node.active = true;
  }

  draw(): void {
    if (this.#waiting === 0) return;
    this.texture.draw(this.#stencil);
    this.#dropStamps();
  }

  clear(): void {
    this.texture.clear();
    this.#dropStamps();
  }

  /** Replaces the whole picture, in the call. */
  blit(pixels: Pixels): void {
    const picture = textureOf(pixels);
    this.clear();
    this.stamp(new Frame(picture), { x: 0, y: 0 }, this.texture, Color.WHITE);
    this.draw();
    picture.destroy();
  }

  /** The graphics card is asked once for each change. */
  read(): Pixels | null {
    this.draw();
    const { revision } = this;
    if (this.#lastRead?.revision !== revision) this.#lastRead = { revision, pixels: readTex2DPixels(this.texture) };
    return this.#lastRead.pixels;
  }

  destroy(): void {
    this.#stencil.destroy();
    this.texture.destroy();
  }

  #dropStamps(): void {
    for (const { node } of this.#sprites.slice(0, this.#waiting)) node.active = false;
    this.#waiting = 0;
    this.revision++;
  }
}
