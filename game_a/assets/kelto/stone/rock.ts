import { dice, noise, softMin } from "./noise";

/** Returns the height above the table at a position from -1 to 1. Outside the stone it is negative. */
export type Height = (x: number, y: number) => number;

export interface RockShape {
  seed: number;
  /** The stone's size as a fraction of its picture. */
  fill: number;
}

/** A dome with twelve flat cuts, which make it look like a rock. */
function cutDome(seed: number): Height {
  const roll = dice(seed);
  const [long, wide, high, turn] = [roll(0.9, 0.97), roll(0.7, 0.86), roll(0.55, 0.66), roll(-0.5, 0.5)];
  const [cos, sin] = [Math.cos(turn), Math.sin(turn)];
  const waves = [2, 3, 4, 5].map((count) => ({
    count,
    size: roll(0.01, 0.075) / Math.sqrt(count - 1),
    phase: roll(0, 6.28),
  }));
  const cuts = Array.from({ length: 12 }, (_, index) => {
    const [around, tilt] = [index * 2.4 + roll(-0.4, 0.4), roll(0.25, 1.2)];
    const [x, y, z] = [Math.cos(around) * Math.sin(tilt), Math.sin(around) * Math.sin(tilt), Math.cos(tilt)];
    return { x, y, z, far: Math.hypot(long * x, wide * y, high * z) * roll(0.76, 0.93) };
  });
  return (frameX, frameY) => {
    const [x, y] = [frameX * cos + frameY * sin, frameY * cos - frameX * sin];
    const around = Math.atan2(y / wide, x / long);
    const reach = waves.reduce(
      (sum, { count, size, phase }) => sum + size * (Math.cos(count * around + phase) - 0.6),
      1,
    );
    const out = Math.hypot(x / long, y / wide) / reach;
    if (out >= 1) return (1 - out) * 1.4;
    const dome = high * (1 - out ** 2.3) ** 0.52;
    return cuts.reduce((height, cut) => softMin(height, (cut.far - cut.x * x - cut.y * y) / cut.z, 0.022), dome);
  };
}

/** A rock in the middle of its picture, with a slightly irregular outline. */
export function rock({ seed, fill }: RockShape): Height {
  const height = cutDome(seed);
  let [left, right, top, bottom] = [9, -9, 9, -9];
  for (let y = -1.2; y < 1.2; y += 0.01) {
    for (let x = -1.2; x < 1.2; x += 0.01) {
      if (height(x, y) <= 0) continue;
      [left, right, top, bottom] = [Math.min(left, x), Math.max(right, x), Math.min(top, y), Math.max(bottom, y)];
    }
  }
  const shrink = Math.max(right - left, bottom - top) / 2 / (0.965 * fill);
  const field = noise(seed + 7);
  return (x, y) => {
    const fray = (z: number) => 0.012 * field(x * 9, y * 9, z);
    return (
      height((left + right) / 2 + (x + fray(3.5)) * shrink, (top + bottom) / 2 + (y + fray(8.5)) * shrink) / shrink
    );
  };
}
