import type { Triangles } from "../../draw";
import type { Bone, Guide } from "./bone";
import type { FigureArt, Frame } from "./figure-art";

/** A part of the mesh: a strip of quads, with two vertices per row. */
export class Piece {
  #frame: Frame | null = null;
  #shown = "";

  /** `steps` are the positions of the rows in the picture, from 0 at the top to 1. */
  constructor(
    private readonly mesh: FigureMesh,
    private readonly start: number,
    private readonly steps: readonly number[],
  ) {}

  /** Selects the picture. If the figure has no such picture, like a beard, nothing is drawn. */
  show(picture = ""): void {
    if (picture === this.#shown) return;
    this.#shown = picture;
    this.refresh();
  }

  /** Must be called when the skin has changed. */
  refresh(): void {
    this.#frame = this.mesh.frameOf(this.#shown);
    if (this.#frame) this.mesh.cut(this.start, this.steps, this.#frame);
    else this.mesh.corners.fill(0, this.start, this.start + this.steps.length * 4);
  }

  /**
   * Places the piece on a bone without bending it. `sway` shifts the rows sideways, increasingly towards the bottom.
   */
  place({ x, y, cos, sin }: Bone, scaleX = 1, scaleY = 1, sway = 0): void {
    if (!this.#frame) return;
    const [, , width, height, left, top, scale] = this.#frame;
    const { corners } = this.mesh;
    const [near, far] = [left * scaleX, (left + width / scale) * scaleX];
    let i = this.start;
    for (const step of this.steps) {
      const down = (top + (step * height) / scale) * scaleY;
      const push = sway * step * step;
      corners[i] = x + (near + push) * cos - down * sin;
      corners[i + 1] = y + (near + push) * sin + down * cos;
      corners[i + 2] = x + (far + push) * cos - down * sin;
      corners[i + 3] = y + (far + push) * sin + down * cos;
      i += 4;
    }
  }

  /** Bends the piece along a guide. */
  follow(guide: Guide, wide = 1): void {
    if (!this.#frame) return;
    const [, , width, height, left, top, scale] = this.#frame;
    const { corners } = this.mesh;
    const [near, far] = [left * wide, (left + width / scale) * wide];
    let i = this.start;
    for (const step of this.steps) {
      guide.at(top + (step * height) / scale);
      guide.edge(near);
      corners[i] = guide.px;
      corners[i + 1] = guide.py;
      guide.edge(far);
      corners[i + 2] = guide.px;
      corners[i + 3] = guide.py;
      i += 4;
    }
  }
}

/**
 * Contains all pieces of a figure in one mesh with one texture, so that many figures can be drawn with one call. Later
 * pieces are in front.
 */
export class FigureMesh {
  /** The vertices in units of the figure, with y down. */
  corners = new Float32Array();
  triangles: Triangles = { positions: [], uvs: [], indices: [] };

  #skin = "";
  #size = 0;
  readonly #pieces: { piece: Piece; picture: string }[] = [];
  readonly #indices: number[] = [];

  constructor(private readonly art: FigureArt) {}

  has(picture: string): boolean {
    return picture in this.art.frames;
  }

  /** Call `finish` after the last piece. With `joint`, there are more rows in the middle, where a limb bends. */
  add(picture = "", rows = 2, joint = false): Piece {
    const even = Array.from({ length: rows }, (_, row) => row / (rows - 1));
    const steps = joint ? even.map((step) => step + Math.sin(step * 2 * Math.PI) * 0.13) : even;
    const piece = new Piece(this, this.#size, steps);
    const first = this.#size / 2;
    for (let i = first; i < first + rows * 2 - 2; i += 2) this.#indices.push(i, i + 1, i + 2, i + 1, i + 3, i + 2);
    this.#size += rows * 4;
    this.#pieces.push({ piece, picture });
    return piece;
  }

  finish(): void {
    this.corners = new Float32Array(this.#size);
    const [positions, uvs] = [new Float32Array(this.#size), new Float32Array(this.#size)];
    this.triangles = { positions, uvs, indices: this.#indices };
    for (const { piece, picture } of this.#pieces) piece.show(picture);
  }

  set skin(skin: string) {
    this.#skin = skin;
    for (const { piece } of this.#pieces) piece.refresh();
  }

  /** Called by pieces. A picture of the skin is preferred to the default one. */
  frameOf(picture: string): Frame | null {
    const { frames } = this.art;
    const own = frames[`${picture}@${this.#skin}`];
    return (own === undefined ? frames[picture] : own) ?? null;
  }

  /** Called by pieces: sets their texture coordinates. */
  cut(start: number, steps: readonly number[], [x, y, width, height]: Frame): void {
    const { uvs } = this.triangles;
    const { width: across, height: down } = this.art.texture;
    steps.forEach((step, row) => {
      const i = start + row * 4;
      uvs[i] = x / across;
      uvs[i + 2] = (x + width) / across;
      uvs[i + 1] = uvs[i + 3] = (y + height * step) / down;
    });
  }
}
