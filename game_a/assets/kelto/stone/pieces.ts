// The pieces inside a stone. Prices are calculated from exactly these shapes; the shader only softens their look.
import type { Pixels } from "#art/recipe";
import { clamp, type Point, Vec2 } from "#engine/math";
import { whiteMask } from "./grid";
import { dice, layered, noise, smoothstep } from "./noise";

const SIDE = 256;

/** A patch with an irregular edge. `long` above 1 stretches it, and `bays` makes the edge more irregular. */
export function patch(seed: number, long: number, bays: number): Pixels {
  const field = noise(seed);
  const shift = dice(seed)(0, 50);
  return whiteMask(SIDE, (x, y) => {
    const out = Math.hypot(x, y * long) / 0.66;
    const shore = layered(field, x * 2.3 + shift, y * 2.3 * Math.sqrt(long), 0.5, 4);
    return (1 - out) * 0.8 + bays * shore * (1 - smoothstep(1.1, 1.45, out));
  });
}

interface Stretch {
  from: Vec2;
  way: Vec2;
  width: number;
}

/** A crack from edge to edge that changes direction and branches. All its ends are pointed. */
export function crack(seed: number, width: number, forks: number): Pixels {
  const roll = dice(seed);
  const stretches: Stretch[] = [];
  const root = new Vec2(-0.88, roll(-0.12, 0.12));
  let forksLeft = forks;
  const walk = (start: Vec2, heading: number, length: number, fullWidth: number) => {
    let [from, left] = [start, length];
    while (left > 0) {
      const step = roll(0.07, 0.16);
      const way = new Vec2(step, 0).rotated(heading + roll(-0.62, 0.62));
      const toAnEnd = Math.min(left, from.distanceTo(root));
      stretches.push({ from, way, width: fullWidth * clamp(toAnEnd * 2.6, 0.3, 1) });
      [from, left] = [from.plus(way), left - step];
      if (forksLeft <= 0 || roll() >= 0.24) continue;
      forksLeft--;
      walk(from, heading + (roll() < 0.5 ? -1 : 1) * roll(0.5, 1), left * roll(0.4, 0.7), fullWidth * 0.7);
    }
  };
  walk(root, 0, 1.72, width);
  return whiteMask(SIDE, (x, y) => Math.max(...stretches.map((stretch) => depthIn(stretch, { x, y }))));
}

function depthIn({ from, way, width }: Stretch, point: Point): number {
  const offset = Vec2.from(point).minus(from);
  return width - offset.distanceTo(way.times(clamp(offset.dot(way) / way.dot(way), 0, 1)));
}
