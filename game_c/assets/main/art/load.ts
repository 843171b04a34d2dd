/*
 * Draws the two large pictures of light and dark: a shade that grows denser away from a bright
 * spot, and a round niche with a lit stand. The niche is layered from its shadow and wooden ring
 * to the clipped interior, and the brass rims come last to cover the clipped edge.
 */
import { around, blur, box, clipped, fill, linear, oval, radial, shadow, stroke, svg } from "#art/kit";
import { BRASS, drawing, rosewood, SOOT } from "./materials";

/** The darkness around the lamplight, stretched to the size of the window. */
export function shade(): string {
  return svg(
    128,
    256,
    fill(box(0, 0, 128, 256), radial("#0c0a0b@0@.1 #0c0a0b@.5@.62 #0c0a0b@1@.94", [0.45, 0.34, 0.72])),
  );
}

/** A round niche in the wall for one carving, whose foot is 166 below the middle. */
export function moonWindow(): string {
  const disc = (radius: number) => oval(280, 280, radius);
  // The 24 studs are 15 degrees apart. Their radius of 261 is the middle of the wooden ring
  // between 244 and 278.
  const studs = Array.from({ length: 24 }, (_, i) => oval(...around(280, 280, 261, i * 15), 3.5));
  return drawing(
    560,
    560,
    shadow(disc(278), "#000", { blur: 9, y: 8, opacity: 0.8 }),
    rosewood(disc(278), linear("#6d432b #3f2618@.4 #24150d", [0.2, 0, 0.8, 1]), 3, 0.4),
    clipped(
      disc(244),
      rosewood(disc(244), radial("#a85a26 #5a2a12@.5 #1c0c07", [0.46, 0.44, 0.56]), 6, 0.25),
      fill(box(0, 432, 560, 100), linear("#140805 #3a1a0d")),
      fill(oval(288, 470, 150, 20), "#000", { opacity: 0.6, filter: blur(8) }),
      fill(oval(280, 462, 132, 18) + box(148, 446, 264, 16), "#2a0d08"),
      stroke(oval(280, 446, 132, 18), "#a8622f", 2, { fill: linear("#3a130b #5e2412") }),
      fill(oval(280, 447, 100, 13), radial("#2fc583@0@.6 #2fc583@1@0")),
      stroke(oval(286, 290, 256), "#000", 44, { opacity: 0.75, filter: blur(14) }),
    ),
    stroke(disc(244), SOOT, 10),
    stroke(disc(244), BRASS, 5),
    stroke(disc(277), BRASS, 3),
    studs.map((stud) => stroke(stud, SOOT, 1, { fill: BRASS })),
  );
}
