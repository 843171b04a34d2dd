/*
 * Draws an awning and a patch as strings of markup. The awning first computes the shape, paint and
 * hem of every stripe, then draws them in two passes.
 */
import { box, fill, linear } from "#art/kit";
import { at, INK, line, lit, shade } from "../kit";

export interface AwningOptions {
  stripes?: number;
  colours?: readonly [string, string];
  sag?: number;
}

/** A striped awning with a scalloped edge. */
export function awning(x: number, y: number, width: number, height: number, options: AwningOptions = {}): string {
  const { stripes = 7, colours = ["#fff2d8", "#e8574a"], sag = 10 } = options;
  const strips = Array.from({ length: stripes }, (_, i) => {
    const [left, right] = [x + (width * i) / stripes, x + (width * (i + 1)) / stripes];
    // The upper edge is 14 narrower on either side, so the stripes fan out downwards.
    const [topLeft, topRight] = [i, i + 1].map((k) => x + 14 + ((width - 28) * k) / stripes);
    // The sine lets the middle hang lowest, by `sag`, and the outer stripes not at all. It needs
    // at least two stripes, as one would divide 0 by 0.
    const foot = y + height + Math.sin((i / (stripes - 1)) * Math.PI) * sag;
    const colour = colours[(i + 1) % 2];
    const hem = `M${left + 2},${foot - 4}Q${(left + right) / 2},${foot + 6} ${right - 2},${foot - 4}`;
    return {
      edge: `M${topLeft},${y}H${topRight}L${right},${foot}Q${(left + right) / 2},${foot + 26} ${left},${foot}Z`,
      paint: linear(`${lit(colour, 0.25)} ${colour}@.5 ${shade(colour, 0.22)}`),
      hem: line(hem, shade(colour, 0.35), 3),
    };
  });
  // All outlines go beneath all fabric; otherwise each would cut into the stripe before it.
  const ink = strips.map(({ edge }) => line(edge, INK, 9)).join("");
  return ink + strips.map(({ edge, paint, hem }) => fill(edge, paint) + hem).join("");
}

/** A sewn-on patch. */
export function patch(x: number, y: number, width: number, height: number, turn: number, colour: string): string {
  const [right, low] = [width / 2, height / 2];
  // Stitches of length 9 straddle the upper and lower edges, from 4 outside to 5 inside.
  const stitches = [-low - 4, low - 5].flatMap((top) => [7 - right, 0, right - 7].map((left) => `M${left},${top}v9`));
  const cloth = fill(box(-right, -low, width, height, 4), colour, { stroke: shade(colour, 0.45), strokeWidth: 3 });
  return at(x, y, cloth + line(stitches.join(""), "#fff3d6", 3), turn);
}
