import { ellipsoid, len, limb, melt, type Solid } from "../solid";

const { abs, atan2, cos, exp, max, min, sin, sqrt, PI } = Math;

/** The leaf's stalk end and direction on the unrolled surface, and its size. */
const LEAF = { turn: -0.02, y: 0.08, angle: -0.85, length: 0.64, half: 0.19 };

/** How far the leaf rises above the gourd. It lies on it like a relief, so it has no back that could show. */
function leaf(x: number, y: number, z: number): number {
  const side = (atan2(x, z) - LEAF.turn) * 0.52;
  const up = y - LEAF.y;
  const along = (side * cos(LEAF.angle) + up * sin(LEAF.angle)) / LEAF.length;
  const across = up * cos(LEAF.angle) - side * sin(LEAF.angle);
  if (along <= 0 || along >= 1) return 0;
  const half = LEAF.half * sin(PI * along ** 0.7) ** 0.8;
  const fromRib = len(across, 0.02);
  const inside = min(1, max(0, (half - fromRib) / 0.07));
  const rib = 0.018 * exp(-((across / 0.032) ** 2));
  const veins = 0.0035 * cos(2 * PI * (along * 5 - fromRib * 4));
  return inside * inside * (3 - 2 * inside) * (0.078 - 0.15 * fromRib + veins - rib);
}

/** A point on the lower bulge, as part of a limb. */
const onBelly = (x: number, y: number, radius: number) => [
  x,
  y,
  0.6 * sqrt(1 - (x / 0.6) ** 2 - ((y + 0.42) / 0.55) ** 2) + 0.015,
  radius,
];

/** A gourd with two bulges, a stalk, a leaf that hangs from its waist, and a tendril. */
export const gourd = (): Solid => {
  const stalk = limb([0, 0.66, 0, 0.13], [0, 0.82, 0, 0.06], [0.06, 0.95, 0, 0.05], [0.17, 1.02, 0, 0.062]);
  const curl = Array.from({ length: 13 }, (_, step) => {
    const [angle, wide] = [PI * (0.5 - step / 4), 0.205 - step * 0.0125];
    return onBelly(-0.25 - wide * cos(angle), -0.25 + wide * sin(angle), 0.03 - step * 0.0008);
  });
  const tendril = limb([0.05, 0.1, 0.31, 0.03], [-0.09, 0.06, 0.35, 0.03], ...curl);
  return (x, y, z) => {
    let d = melt(ellipsoid(x, y + 0.42, z, 0.6, 0.55, 0.6), ellipsoid(x, y - 0.38, z, 0.37, 0.36, 0.37), 0.22);
    d = melt(d, stalk(x, y, z), 0.08);
    if (abs(d) < 0.2) d -= leaf(x, y, z);
    return melt(d, tendril(x, y, z), 0.025);
  };
};

/** The leaf is paler than the gourd. */
export const gourdTone: Solid = (x, y, z) => -10 * leaf(x, y, z);
