// The shape below the fur: outlines that are inflated like balloons.
import { fill } from "#art/kit";
import { opacityOf, type Pelt, type Square } from "./pelt";

export function heightsOf(forms: Pelt["forms"], square: Square): Float32Array {
  const heights = new Float32Array(square.side ** 2);
  for (const [index, [outline, high]] of forms.entries()) {
    const skin = inflated(opacityOf(fill(outline, "#000"), square), square.side);
    const top = Math.sqrt(skin.reduce((most, rise) => Math.max(most, rise), 1));
    for (const [i, rise] of skin.entries()) heights[i] += high * (index === 0 ? Math.sqrt(rise) : rise / top);
  }
  return heights;
}

/**
 * The height of a membrane over the outline. Its square root turns a circle into a ball. Solved from coarse to fine
 * grids.
 */
function inflated(inside: Float32Array, side: number): Float32Array {
  if (side < 12) return new Float32Array(side * side);
  const half = Math.ceil(side / 2);
  const everyOther = Float32Array.from(
    { length: half * half },
    (_, i) => inside[2 * Math.floor(i / half) * side + 2 * (i % half)],
  );
  const rough = inflated(everyOther, half);
  const rise = inside.map((cover, i) =>
    cover > 0.5 ? 4 * rough[(Math.floor(i / side) >> 1) * half + ((i % side) >> 1)] : 0,
  );
  for (let round = 0; round < 30; round++) {
    for (let i = side; i < side * (side - 1); i++) {
      if (inside[i] > 0.5) rise[i] = (rise[i - 1] + rise[i + 1] + rise[i - side] + rise[i + side]) / 4 + 1;
    }
  }
  return rise;
}
