import { Bone } from "./bone";
import type { FigureMesh, Piece } from "./figure-mesh";
import type { Life } from "./life";
import type { FigureWords, PersonPose } from "./poses";

const PLACE = new Bone();

/** The parts of a face. When the head turns, they are shifted, the nose most of all. */
export class Face {
  readonly #mark: Piece;
  readonly #beard: Piece;
  readonly #eyes: readonly Piece[];
  readonly #nose: Piece;
  readonly #mouth: Piece;
  readonly #moustache: Piece;
  readonly #glasses: Piece;
  readonly #brows: readonly Piece[];

  constructor(
    mesh: FigureMesh,
    private readonly scale: number,
  ) {
    this.#mark = mesh.add("mark");
    this.#beard = mesh.add("beard", 3);
    this.#eyes = [mesh.add(), mesh.add()];
    this.#nose = mesh.add("nose");
    this.#mouth = mesh.add();
    this.#moustache = mesh.add("moustache");
    this.#glasses = mesh.add("glasses");
    this.#brows = [mesh.add("brow"), mesh.add("brow")];
  }

  draw({ turn, tip, brow, frown }: PersonPose, words: FigureWords, life: Life, head: Bone): void {
    const down = tip * 9;
    const way = turn < 0 ? -1 : 1;
    const eyes = lidded(words.eyes || "open", life);
    for (const [i, side] of [-1, 1].entries()) {
      const thin = 1 - Math.max(0, turn * side) * 0.16;
      const x = side * 43 * thin + turn * 20;
      this.#eyes[i].show(`eye.${eyes === "open" ? glancing(life.glance * side) : eyes}`);
      this.#put(this.#eyes[i], head, x, 14 + down, 0, side * thin * 1.2, 1.2);
      this.#put(this.#brows[i], head, x, -27 + down - brow, -frown * side, side * thin);
    }
    this.#mouth.show(`mouth.${words.mouth || "rest"}`);
    this.#put(this.#mark, head, turn * 20, 14 + down);
    this.#put(this.#nose, head, turn * 31, 38 + down * 1.5, 0, way);
    this.#put(this.#mouth, head, turn * 24, 73 + down * 1.3, 0, way);
    this.#put(this.#beard, head, turn * 20, 73 + down * 1.3);
    this.#put(this.#moustache, head, turn * 26, 62 + down * 1.4);
    this.#put(this.#glasses, head, turn * 21, 14 + down);
  }

  #put(piece: Piece, head: Bone, x: number, y: number, angle = 0, scaleX = 1, scaleY = 1): void {
    const { scale } = this;
    piece.place(PLACE.on(head, x * scale, y * scale, angle), scaleX * scale, scaleY * scale);
  }
}

const lidded = (eyes: string, life: Life) => (life.eyesShut && (eyes === "open" || eyes === "half") ? "shut" : eyes);
const glancing = (way: number) => (way === 0 ? "open" : way > 0 ? "out" : "in");
