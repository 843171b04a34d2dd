import { Frame, Mask, RenderTexture, Sprite } from "#engine/draw";
import { Color, type Point, type Size } from "#engine/math";
import { Node } from "#engine/node";
import type { Cells } from "./cells";
import { PaintedCells } from "./painted-cells";
import { blankPixels, type Pixels } from "./pixels";
import { textureOf } from "./read-pixels";

/** Paint is only applied where the shape's alpha is above this. */
export const STENCIL_THRESHOLD = 0.1;

/**
 * A picture that is painted with brush stamps, masked by a stone's shape. Coordinates are pixels from the middle, y
 * up. Stamps are queued until the next `draw`; each read draws them first, so it is always up to date.
 */
export class KeltoBrushCanvas {
  readonly texture: RenderTexture;
  readonly frame: Frame;
  /** Incremented with every change of the texture. */
  revision = 0;

  // Not part of any scene: only this canvas renders it, and nothing else can destroy it.
  readonly #stencil = new Node("BrushMaskNode");
  readonly #accumRoot = this.#stencil.addChild(new Node("BrushAccumRoot"));
  /** Reused in every frame; the first `#waiting` sprites are still to be drawn. */
  readonly #sprites: Sprite[] = [];
  #waiting = 0;
  readonly #pixels: Pixels;
  #readRevision = -1;
  #painted: PaintedCells | null = null;

  constructor(name: string, shape: Frame, { width, height }: Size) {
    this.texture = new RenderTexture(width, height);
    this.#pixels = blankPixels(this.texture.width, this.texture.height);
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
    const sprite = this.#sprites[this.#waiting++];
    sprite.frame = frame;
    sprite.color = color;
    sprite.node.setPosition(x, y);
    sprite.node.setSize(width, height);
    const middle = { x: this.texture.width / 2 + x, y: this.texture.height / 2 - y };
    this.#painted?.touch(middle, { width, height });
  }

  draw(): void {
    if (this.#waiting === 0) return;
    for (const [index, { node }] of this.#sprites.entries()) node.visible = index < this.#waiting;
    this.texture.draw(this.#stencil);
    this.#dropStamps();
  }

  clear(): void {
    this.texture.clear();
    this.#painted?.wipe();
    this.#dropStamps();
    this.#readRevision = -1;
  }

  /** Replaces the whole picture, synchronously. */
  blit(pixels: Pixels): void {
    const picture = textureOf(pixels);
    this.clear();
    this.stamp(new Frame(picture), { x: 0, y: 0 }, this.texture, Color.WHITE);
    this.draw();
    picture.destroy();
  }

  /** Reads back from the GPU only after a change. The returned bytes are overwritten by the next call. */
  read(): Pixels | null {
    this.draw();
    if (this.#readRevision !== this.revision && !this.texture.readInto(this.#pixels.data)) return null;
    this.#readRevision = this.revision;
    return this.#pixels;
  }

  /** What `read` returned last. It is still there when the texture was lost with the WebGL context. */
  get lastRead(): Pixels | null {
    return this.#readRevision < 0 ? null : this.#pixels;
  }

  /** Kept up to date until the next stamp. */
  paintedCells(cells: Cells): PaintedCells | null {
    const pixels = this.read();
    if (!pixels) return null;
    if (this.#painted?.cells !== cells) this.#painted = new PaintedCells(cells, pixels);
    return this.#painted.catchUp();
  }

  destroy(): void {
    this.#stencil.destroy();
    this.texture.destroy();
  }

  #dropStamps(): void {
    this.#waiting = 0;
    this.revision++;
  }
}
