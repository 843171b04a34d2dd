// biome-ignore-all format: a profile reads best in one line
import type { Pair } from "#engine/space";
import { CREAM, GOLD, INK, LEAF, LIME, PINE, RED, ROSE, WHITE } from "../colors";
import { around, ball, bothSides, leaf, onRing, rod, turned } from "../kit";
import type { Target } from "./target";

const joint = (y: number) => [
  turned(LEAF, [[0.21, y], [0.19, y + 0.08], [0.185, y + 0.3], [0.19, y + 0.52], [0.21, y + 0.6]]),
  turned(0xd3f5a4, [[0.19, y + 0.5], [0.207, y + 0.56]]),
  turned(LIME, [[0.2, y + 0.56], [0.235, y + 0.6], [0.19, y + 0.64]]),
];

export const bamboo: Target = {
  name: "bamboo",
  flesh: 0xf1f7c4,
  crumbs: [LEAF, LIME, 0xf1f7c4],
  parts: () => [
    ...[-0.9, -0.3, 0.3].flatMap(joint),
    turned(LIME, [[0, -0.92], [0.2, -0.92], [0.22, -0.88], [0.2, -0.85]]),
    turned(CREAM, [[0.2, 0.935], [0.14, 0.94]], { sharp: true }),
    turned(0xc4d98a, [[0.14, 0.94], [0.13, 0.9], [0, 0.9]], { sharp: true }),
    rod(PINE, 0.025, [0.15, 0.3, 0], [0.32, 0.38, 0], [0.42, 0.52, 0]),
    leaf(LEAF, [0.44, 0.15], [0.41, 0.5, 0], -29),
    leaf(LIME, [0.46, 0.14], [0.37, 0.45, 0], -86),
    leaf(LEAF, [0.4, 0.13], [0.3, 0.38, 0], -132),
    rod(PINE, 0.025, [-0.15, -0.3, 0], [-0.3, -0.18, 0], [-0.4, 0, 0]),
    leaf(LIME, [0.44, 0.14], [-0.38, -0.04, 0], 23),
    leaf(LEAF, [0.42, 0.13], [-0.34, -0.12, 0], 80),
  ],
};

/** A spot on the mushroom's cap, tilted by `tip` degrees from upright. */
const spot = (degrees: number, [radius, y]: Pair, size: number, tip: number) =>
  ball(WHITE, size, onRing(degrees, radius, y), { scale: [1, 0.35, 1], turn: [tip, degrees, 0] });

export const mushroom: Target = {
  name: "mushroom",
  flesh: 0xfff0dc,
  crumbs: [RED, WHITE, CREAM],
  parts: () => [
    turned(CREAM, [[0, -0.85], [0.28, -0.83], [0.35, -0.64], [0.27, -0.3], [0.22, 0.1]]),
    turned(0xffe0c0, [[0, 0.06], [0.5, -0.02], [0.68, 0.01]]),
    turned(RED, [[0.66, 0], [0.74, 0.06], [0.68, 0.36], [0.42, 0.66], [0, 0.78]]),
    ...around(8, (degrees, index) =>
      index % 2 ? spot(degrees + 172, [0.718, 0.21], 0.08, 78) : spot(degrees + 172, [0.655, 0.38], 0.135, 62),
    ),
    ...around(4, (degrees) => spot(degrees + 217, [0.39, 0.668], 0.11, 31)),
    ...bothSides((side) => [
      ball(INK, 0.038, [side * 0.1, -0.42, -0.272], { scale: [1, 1.25, 1] }),
      ball(ROSE, 0.05, [side * 0.185, -0.52, -0.262], { scale: [1, 0.7, 0.4], turn: [0, side * -35, 0] }),
    ]),
    rod(INK, 0.012, [-0.045, -0.52, -0.328], [0, -0.55, -0.338], [0.045, -0.52, -0.328]),
  ],
};

const TRUNK: Pair[] = [[0.24, -0.55], [0.25, -0.2], [0.255, 0.2], [0.245, 0.52], [0.17, 0.76], [0, 0.84]];

export const cactus: Target = {
  name: "cactus",
  flesh: 0xd8f7b0,
  crumbs: [LEAF, LIME, ROSE],
  parts: () => [
    turned(LEAF, [[0, -0.6], ...TRUNK]),
    ...around(8, (degrees) => rod(LIME, 0.02, ...TRUNK.map(([radius, y]) => onRing(degrees + 22, radius, y)))),
    ...around(8, (degrees, index) =>
      [-0.3, 0, 0.3].map((y) => leaf(CREAM, [0.1, 0.025], onRing(degrees, 0.23, y + (index % 2) * 0.15), 70, degrees + 90, 1)),
    ).flat(),
    rod(LEAF, 0.115, [0.2, -0.05, 0], [0.46, -0.03, 0], [0.56, 0.13, 0], [0.56, 0.37, 0]),
    rod(LEAF, 0.1, [-0.2, 0.17, 0], [-0.43, 0.19, 0], [-0.52, 0.33, 0], [-0.52, 0.57, 0]),
    ...around(6, (degrees) => leaf(ROSE, [0.22, 0.13], [0, 0.82, 0], 58, degrees, 0.8)),
    ball(GOLD, 0.065, [0, 0.9, 0]),
    turned(0xff8f5a, [[0, -0.95], [0.26, -0.95], [0.36, -0.55]], { sharp: true }),
    turned(0xffa878, [[0.34, -0.62], [0.41, -0.62], [0.425, -0.55], [0.41, -0.48], [0.35, -0.48]], { sharp: true }),
    turned(0x9a5a2a, [[0.35, -0.48], [0.34, -0.51], [0, -0.5]], { sharp: true }),
  ],
};
