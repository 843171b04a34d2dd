import { again, cut, len, limb, line, melt, type Solid } from "../solid";

const { abs, atan2, cos, max, min, sin, PI } = Math;

/**
 * Rings of leaves: number of leaves, distance of their middles from the axis, height of the middles, tilt outwards,
 * half their width, half their height.
 */
const rings = [
  { count: 5, out: 0.36, up: 0.06, lean: 0.16, wide: 0.4, high: 0.58 },
  { count: 4, out: 0.2, up: 0.42, lean: 0.08, wide: 0.38, high: 0.54 },
];
const leaves = rings.flatMap((ring) =>
  Array.from({ length: ring.count }, (_, i) => {
    const turn = ((i + (ring.count === 5 ? 0.25 : 0.12)) * 2 * PI) / ring.count,
      up = ring.up + 0.05 * (i % 2);
    return { ...ring, up, turn: [cos(turn), sin(turn)], lean: [cos(ring.lean), sin(ring.lean)] };
  }),
);

/** Smooth stalks below, and round ruffled leaves that open at the top. */
export const cabbage = (): Solid => {
  const heart = limb([0, -0.86, 0, 0.3], [0, -0.56, 0, 0.45], [0, -0.1, 0, 0.4], [0, 0.45, 0, 0.26]);
  return (x, y, z) => {
    let d = heart(x, y, z) - 0.05 * abs(cos(atan2(x, z) * 2.5)) * min(1, max(0, 0.2 - y));
    for (const {
      turn: [c, s],
      lean: [upright, leaning],
      out,
      up,
      wide,
      high,
    } of leaves) {
      const side = x * c - z * s,
        ahead = x * s + z * c - out;
      const along = (y - up) * upright + ahead * leaning,
        edge = len(side / wide, along / high);
      if (edge > 2) continue;
      const ruffle = 0.035 * sin(atan2(along, side) * 9) * min(1, edge * edge);
      const depth = ahead * upright - (y - up) * leaning + 0.7 * side * side - 0.55 * max(0, along - 0.1) ** 2 + ruffle;
      const vein = 0.03 * line(side, 0.06) + 0.014 * line(again(along * 6 - abs(side) * 5), 0.2);
      const leaf = len(max((edge - 1) * wide + 0.04, 0), max(abs(depth) - 0.03 - vein, 0)) - 0.03;
      d = melt(d, leaf, 0.04);
    }
    return cut(d, y + 0.98, 0.05) * 0.6;
  };
};

/** White at the bottom, green at the top. */
export const cabbageTone: Solid = (_x, y) => min(0.3, max(-1.3, (y + 0.1) * 2.4));
