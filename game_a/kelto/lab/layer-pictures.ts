/*
 * Paints a stone's layers cell by cell into a texture, with one colour rule per layer name. Each
 * cell is surveyed alone through the class that the price calculation uses, so the picture shows
 * what that calculation reads.
 */
import { Frame, Sprite, Texture } from "#engine/draw";
import { Component } from "#engine/node";
import { isStone, type Layers, Survey } from "../value/survey";

const SIDE = 128;
const NOTHING = [20, 10, 4];

/** Converts one cell of each layer to a colour. */
const PAINTS = {
  shape: () => [240, 225, 190],
  jade: ({ jadeAreas, colorAreas }: Survey) => {
    // The survey holds a single cell, so the entry that equals 1 tells its grade or colour, and -1
    // means none. Colour wins over grade: colour 1 gives a green of 190, grade 1 a grey of 165.
    const [grade, green] = [jadeAreas.indexOf(1), colorAreas.indexOf(1)];
    if (green >= 0) return [0, 130 + 60 * green, 40];
    return grade >= 0 ? Array(3).fill(80 + 85 * grade) : NOTHING;
  },
  crack: ({ crackAreas: [shallow, deep] }: Survey) => (deep ? [255, 60, 60] : shallow ? [255, 210, 60] : [70, 50, 36]),
};

export type LayerName = keyof typeof PAINTS;

/** Shows one of the stone's layers as the price calculation reads it. */
export class LayerPicture extends Component {
  static override requires = [Sprite];

  layer: LayerName = "shape";

  #texture: Texture | null = null;

  show({ shape, codes }: Layers): void {
    // The colours have three components, so the fill with 255 is what makes each pixel opaque.
    const bytes = new Uint8Array(SIDE * SIDE * 4).fill(255);
    for (let cell = 0; cell < SIDE * SIDE; cell++) {
      const [column, row] = [cell % SIDE, Math.floor(cell / SIDE)];
      const survey = new Survey(codes, SIDE);
      survey.add(column, row);
      bytes.set(isStone(shape, column, row, SIDE) ? PAINTS[this.layer](survey) : NOTHING, cell * 4);
    }
    this.release();
    this.#texture = Texture.fromBytes(bytes, SIDE, SIDE);
    Object.assign(this.getComponent(Sprite)!, { sizing: "node", frame: new Frame(this.#texture) });
  }

  override release(): void {
    this.#texture?.destroy();
  }
}
