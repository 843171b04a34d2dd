// biome-ignore-all format: a profile reads best in one line
import { GOLD, LEAF, LEMON, LIME, ORANGE, PINE, RED } from "../colors";
import { around, ball, hoop, leaf, onRing, rod, turned } from "../kit";
import type { Target } from "./target";

function scales(row: number) {
  const y = -0.78 + row * 0.155;
  const radius = 0.42 * Math.sqrt(1 - ((y + 0.25) / 0.66) ** 2);
  return around(11, (degrees, index) => ball((index + row) % 3 ? GOLD : ORANGE, 0.115, onRing(degrees + (row % 2) * 16, radius, y)));
}

const crown = (color: number, count: number, length: number, lean: number) =>
  around(count, (degrees) => leaf(color, [length, 0.16], [0, 0.3, 0], lean, degrees + lean));

export const pineapple: Target = {
  name: "pineapple",
  flesh: 0xffec8a,
  crumbs: [GOLD, LEMON, LEAF],
  parts: () => [
    turned(ORANGE, [[0, -0.9], [0.28, -0.8], [0.43, -0.25], [0.28, 0.3], [0, 0.38]]),
    ...[0, 1, 2, 3, 4, 5, 6, 7].flatMap(scales),
    ...crown(PINE, 6, 0.42, 54),
    ...crown(LEAF, 6, 0.56, 32),
    ...crown(PINE, 4, 0.66, 10),
  ],
};

const groove = (y: number, radius: number, from: number) =>
  rod(0xe06a08, 0.016, ...[0, 17, 34, 51].map((degrees) => onRing(from + degrees, radius, y)));

export const carrot: Target = {
  name: "carrot",
  flesh: 0xffc277,
  crumbs: [ORANGE, 0xffc277, LIME],
  parts: () => [
    turned(ORANGE, [[0, -0.95], [0.05, -0.9], [0.2, -0.35], [0.33, 0.2], [0.3, 0.38], [0.1, 0.43], [0, 0.43]]),
    ...[0, 170].flatMap((side) => [groove(-0.42, 0.18, 160 + side), groove(-0.12, 0.258, 115 + side), groove(0.14, 0.32, 165 + side)]),
    ...around(5, (degrees) => leaf(LEAF, [0.46, 0.15], [0, 0.38, 0], 43, degrees)),
    ...around(4, (degrees) => leaf(LIME, [0.58, 0.15], [0, 0.38, 0], 16, degrees)),
  ],
};

export const gourd: Target = {
  name: "gourd",
  flesh: 0xfff0c8,
  crumbs: [GOLD, 0xfff0c8, RED],
  parts: () => [
    turned(GOLD, [[0, -0.88], [0.32, -0.81], [0.5, -0.47], [0.39, -0.1], [0.18, 0.1], [0.28, 0.28], [0.28, 0.46], [0.14, 0.66], [0, 0.78]]),
    rod(PINE, 0.05, [0, 0.72, 0], [0.02, 0.84, 0], [0.14, 0.93, 0]),
    leaf(LEAF, [0.32, 0.17], [0, 0.78, 0], 70),
    hoop(RED, 0.18, 0.05, [0, 0.1, 0]),
    ...[-1, 1].map((side) => leaf(RED, [0.34, 0.13], [0, 0, 0], side * 146).placed({ at: [0, 0.1, -0.24], turn: [42, 0, 0] })),
    ball(RED, 0.08, [0, 0.1, -0.22]),
  ],
};
