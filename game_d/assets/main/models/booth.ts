import { portrait } from "#engine/space";
import { coinHeap } from "./coins";
import { camera, PIXELS_PER_UNIT } from "./lens";
import { light, litScene } from "./light";
import { wholeTarget } from "./targets";

/** Photographs a skin's target or the heap of coins for the 2D screens; `span` units fill the picture's width. */
export default function booth(subject: number | "coins", width: number, height: number, span: number, density: number) {
  const [model, middle] = subject === "coins" ? [coinHeap(), 0.3] : [wholeTarget(subject), 0];
  const lens = camera({ middle, aside: 0.8, above: 1.4, zoom: width / span / PIXELS_PER_UNIT });
  return portrait(litScene(lens, light(), model), width, height, density);
}
