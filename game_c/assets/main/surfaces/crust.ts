// The textures of the rough skin of stones.
import { lerp } from "#engine/math";
import { clouds, noise, rise, veins } from "../models/noise";
import { painted, slopes } from "./paint";

const SIZE = 512;

type Field = (u: number, v: number) => number;

/** Maps a point to a cylinder, so that the noise has no seam. */
function around(u: number, v: number, often: number): [number, number, number] {
  const [turn, radius] = [2 * Math.PI * u, often / (2 * Math.PI)];
  return [Math.cos(turn) * radius, Math.sin(turn) * radius, v * often];
}

/** Blends the bottom into what is above the top, so that the texture repeats. */
const endless =
  (field: Field): Field =>
  (u, v) =>
    v < 0.88 ? field(u, v) : lerp(field(u, v), field(u, v - 1), rise(0.88, 1, v));

const height = endless((u, v) => {
  const pits = rise(0.45, 0.9, noise(...around(u, v, 46))) * rise(-0.1, 0.3, clouds(...around(u, v, 5), 2));
  const sand = noise(...around(u, v, 150));
  return 0.7 * clouds(...around(u, v, 11), 6) - 0.13 * veins(...around(u, v, 6), 5) ** 5 - 0.12 * pits + 0.016 * sand;
});

const lightness = endless((u, v) => {
  const sand = 30 * noise(...around(u, v, 170));
  return 205 + sand + 110 * clouds(...around(u, v, 22)) - 80 * veins(...around(u, v, 6), 5) ** 9;
});

export const crustSlopes = () => slopes(SIZE, 8, height);

export const crustSpeckle = () =>
  painted(SIZE, (u, v) => {
    const light = lightness(u, v);
    return [light, light * 0.98, light * 0.95];
  });
