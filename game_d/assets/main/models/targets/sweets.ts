// biome-ignore-all format: a profile reads best in one line
import { CREAM, LEMON, MINT, PINE, RED, ROSE, SKY, WHITE } from "../colors";
import { around, ball, onRing, rod, turned } from "../kit";
import type { Target } from "./target";

const haw = (y: number, index: number) => [
  ball(RED, 0.2 + index * 0.015, [0, y, 0], { scale: [1, 0.86, 1] }),
  ball(WHITE, 0.035, [0.09, y + 0.08, -0.155 - index * 0.016], { scale: [1.3, 0.8, 0.5] }),
  ...around(7, (degrees, seed) => ball(0xffe2a8, 0.014, onRing(degrees + index * 40, 0.192 + index * 0.015, y + ((seed % 3) - 1) * 0.045), { scale: [1, 1.7, 1] })),
];

export const tanghulu: Target = {
  name: "tanghulu",
  flesh: 0xffe6b8,
  crumbs: [RED, 0xffb347, 0xffe6b8],
  parts: () => [rod(0xf2c68a, 0.032, [0, -0.95, 0], [0, 0.95, 0]), ...[-0.44, -0.12, 0.22, 0.58].flatMap(haw)],
};

const coneAt = (y: number) => 0.05 + ((y + 0.9) / 0.92) * 0.31;
const waffle = (degrees: number, way: number) =>
  rod(0xd98638, 0.013, ...[-0.8, -0.6, -0.4, -0.2, 0].map((y) => onRing(degrees + way * y * 150, coneAt(y), y)));
const sprinkle = (degrees: number, index: number) =>
  ball([SKY, LEMON, MINT][index % 3], 0.02, onRing(degrees, index % 2 ? 0.3 : 0.255, index % 2 ? 0.62 : 0.71), { scale: [1, 2.2, 1], turn: [-25, degrees, index * 67] });

export const iceCream: Target = {
  name: "ice cream",
  flesh: 0xffdbe8,
  crumbs: [ROSE, CREAM, 0xf0a85a],
  parts: () => [
    turned(0xf0a85a, [[0, -0.95], [0.035, -0.935], [0.05, -0.9], [0.36, 0.02], [0, 0.02]], { sharp: true }),
    ...around(6, (degrees) => [waffle(degrees, 1), waffle(degrees, -1)]).flat(),
    ...around(9, (degrees) => ball(ROSE, 0.125, onRing(degrees, 0.34, 0.04))),
    ball(ROSE, 0.42, [0, 0.22, 0], { scale: [1, 0.85, 1] }),
    ball(CREAM, 0.31, [0, 0.56, 0], { scale: [1, 0.85, 1] }),
    ...around(14, sprinkle),
    ball(RED, 0.1, [0.02, 0.86, 0]),
    rod(PINE, 0.014, [0.02, 0.9, 0], [0.06, 0.98, 0], [0.14, 1.01, 0]),
  ],
};
