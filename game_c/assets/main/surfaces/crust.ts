// The rough outside of all stones. Its noise runs around a cylinder, so that it meets itself without a seam.
import { clouds, noise, veins } from "../models/noise";
import { painted, slopes } from "./paint";

const SIZE = 512;

function around(u: number, v: number, often: number): [number, number, number] {
  const [turn, radius] = [2 * Math.PI * u, often / (2 * Math.PI)];
  return [Math.cos(turn) * radius, Math.sin(turn) * radius, v * often];
}

export const crustSlopes = () =>
  slopes(SIZE, 7, (u, v) => 0.66 * clouds(...around(u, v, 14), 6) - 0.2 * veins(...around(u, v, 9)) ** 4);

export const crustSpeckle = () =>
  painted(SIZE, (u, v) => {
    const sand = 22 * noise(...around(u, v, 210));
    const light = 210 + sand + 130 * clouds(...around(u, v, 16)) - 100 * veins(...around(u, v, 7), 5) ** 8;
    return [light, light * 0.97, light * 0.92];
  });
