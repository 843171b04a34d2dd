import { seededRandom } from "#engine/time";
import { clouds, veins } from "../noise";

const { cos, max, min, sin, sqrt, PI } = Math;

export type Radius = (x: number, y: number, z: number) => number;

/** Returns the radius of a rough stone by direction: a sphere with flattened sides and noise. */
export function boulder(seed: number): Radius {
  const draw = seededRandom(seed);
  const planes = Array.from({ length: 13 }, () => {
    const [turn, y, distance] = [draw() * 2 * PI, draw() * 2 - 1, 0.88 + draw() * 0.26];
    return [sqrt(1 - y * y) * cos(turn), y, sqrt(1 - y * y) * sin(turn)].map((part) => part / distance);
  });
  const own = seed * 7.3;
  const rough: Radius = (x, y, z) => {
    let knocked = 0;
    for (const plane of planes) knocked += max(0, plane[0] * x + plane[1] * y + plane[2] * z) ** 14;
    const lumps = 0.1 * clouds(x * 1.3 + own, y * 1.3, z * 1.3, 3) + 0.04 * clouds(x * 5 + own, y * 5, z * 5, 3);
    return min(1.1, knocked ** (-1 / 14)) * (1 + lumps - 0.014 * veins(x * 2.5 + own, y * 2.5, z * 2.5, 2) ** 3);
  };
  // Scaled to the same thickness at the main cut, so that every carving fits into every stone.
  const waist = Array.from({ length: 24 }, (_, step) => rough(0, cos((step * PI) / 12), sin((step * PI) / 12)));
  const mean = waist.reduce((sum, radius) => sum + radius) / waist.length;
  return (x, y, z) => rough(x, y, z) / mean;
}
