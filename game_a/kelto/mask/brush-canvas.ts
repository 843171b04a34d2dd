import { Frame, Mask, RenderTexture, Sprite } from "#engine/draw";
import { Color, type Point, type Size } from "#engine/math";
import { Node } from "#engine/node";
import type { Cells } from "./cells";
import { PaintedCells } from "./painted-cells";
import { blankPixels, type Pixels } from "./pixels";
import { textureOf } from "./read-pixels";

/** Paint lands only where the shape's alpha is above this. */
export const STENCIL_THRESHOLD = 0.1;

/**
 * A picture that grows by stamps, cut to a stone's shape. Its places are pixels from the middle, y up.
 * Stamps wait for the next `draw`; every reading draws them first, so it never returns an old picture.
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
  }

  /** Replaces the whole picture, synchronously. */
  blit(pixels: Pixels): void {
    const picture = textureOf(pixels);
    this.clear();
    this.stamp(new Frame(picture), { x: 0, y: 0 }, this.texture, Color.WHITE);
    this.draw();
    picture.destroy();
  }

  /** The graphics card is asked once for each change. The next reading overwrites these bytes. */
  read(): Pixels | null {
    this.draw();
    if (this.#readRevision !== this.revision && !this.texture.readInto(this.#pixels.data)) return null;
    this.#readRevision = this.revision;
    return this.#pixels;
  }

  /** Up to date with the picture, until the next stamp. */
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
