import { portrait, put } from "#engine/space";
import { chest } from "./chests";
import { coinHeap } from "./coins";
import { camera, PIXELS_PER_UNIT } from "./lens";
import { light, litScene } from "./light";
import { wholeTarget } from "./targets";

/** A number is the target of the skin with that number. */
export type Subject = number | keyof typeof PRIZES;

const PRIZES = {
  coins: () => put(coinHeap(), { at: [0, -0.3, 0] }),
  chest: () => put(chest(2), { at: [0, 0.17, 0], turn: [0, -14, 0], scale: 0.95 }),
};

/** Renders a model as a picture for the 2D screens. `span` is the width of the picture in model units. */
export default function booth(subject: Subject, width: number, height: number, span: number, density: number) {
  const model = typeof subject === "number" ? wholeTarget(subject) : PRIZES[subject]();
  const lens = camera({ middle: 0, aside: 0.8, above: 1.4, zoom: width / span / PIXELS_PER_UNIT });
  return portrait(litScene(lens, light(), model), width, height, density);
}
