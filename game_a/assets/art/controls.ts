import { box, fill, linear, oval, radial, stroke } from "#art/kit";
import { drawing, shade } from "./materials";

/** The golden filling of sliders, progress bars and switches that are on. */
export function filling(width: number, height: number): string {
  return drawing(width, height, fill(box(0, 0, width, height, height), linear("#ffdf94 #f0c46a@.35 #d6962f")));
}

/** The brass ball of sliders and switches. */
export function grip(size: number): string {
  const half = size / 2;
  const ball = oval(half, half, half - 1);
  return drawing(
    size,
    size,
    shade(ball, 1.6, [1, 5], 0.6),
    stroke(ball, "#4a2708", 2, { fill: radial("#fff4cf #e2ab4d@.6 #8b561a", [0.38, 0.32, 0.7]) }),
    stroke(oval(half, half, half * 0.42), "#7a4a16", 2.4, { opacity: 0.7 }),
  );
}
