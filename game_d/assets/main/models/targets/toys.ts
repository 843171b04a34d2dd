// biome-ignore-all format: a profile reads best in one line
import { Outline, type Pair } from "#engine/space";
import { BARK, BLUE, GOLD, INK, LEMON, ORANGE, RED, ROSE, WHITE } from "../colors";
import { around, ball, bothSides, hoop, leaf, onRing, plate, rod, turned } from "../kit";
import type { Target } from "./target";

export const snowman: Target = {
  name: "snowman",
  flesh: 0xa6e0ff,
  crumbs: [WHITE, 0xe6f4ff, RED],
  parts: () => [
    ball(WHITE, 0.5, [0, -0.48, 0], { scale: [1, 0.9, 1] }),
    ball(WHITE, 0.33, [0, 0.2, 0]),
    ...bothSides((side) => [
      rod(BARK, 0.03, [side * 0.4, -0.3, 0], [side * 0.62, -0.12, 0], [side * 0.76, 0.1, 0]),
      rod(BARK, 0.022, [side * 0.64, -0.1, 0], [side * 0.74, -0.08, 0], [side * 0.84, -0.02, 0]),
      ball(INK, 0.035, [side * 0.11, 0.28, -0.3]),
      ball(ROSE, 0.05, [side * 0.19, 0.16, -0.258], { scale: [1, 0.7, 0.4], turn: [0, side * -35, 0] }),
    ]),
    turned(ORANGE, [[0.055, 0], [0, 0.24]]).placed({ at: [0, 0.19, -0.31], turn: [-90, 0, 0] }),
    ball(INK, 0.04, [0, -0.3, -0.46]),
    ball(INK, 0.04, [0, -0.5, -0.49]),
    hoop(RED, 0.25, 0.07, [0, -0.06, 0]),
    leaf(RED, [0.38, 0.16], [0, 0, 0], 192).placed({ at: [0.15, -0.05, -0.27], turn: [32, 0, 0] }),
    turned(INK, [[0, 0.44], [0.36, 0.44], [0.36, 0.49], [0.22, 0.5], [0.24, 0.86], [0, 0.87]], { sharp: true }),
    turned(RED, [[0.22, 0.5], [0.235, 0.5], [0.235, 0.59], [0.22, 0.59]], { sharp: true }),
  ],
};

const FIN = new Outline().to(0, 0.3).curveTo(0.34, 0.12, 0.36, -0.34).curveTo(0.2, -0.16, 0, -0.14).points(10);

export const rocket: Target = {
  name: "rocket",
  flesh: 0xffc94a,
  crumbs: [RED, WHITE, GOLD],
  parts: () => [
    turned(WHITE, [[0.2, -0.62], [0.34, -0.3], [0.35, 0.1], [0.25, 0.52]]),
    turned(RED, [[0.258, 0.5], [0.13, 0.78], [0, 0.95]]),
    turned(INK, [[0, -0.68], [0.17, -0.68], [0.21, -0.6]], { sharp: true }),
    ...around(4, (degrees) => plate(RED, FIN, 0.07, 0.025).moved(0.28, -0.42, 0).turned(0, degrees, 0)),
    ...bothSides((side) => [
      hoop(GOLD, 0.14, 0.04, [0, 0.16, side * 0.33], [0, 0, 0]),
      ball(BLUE, 0.13, [0, 0.16, side * 0.32], { scale: [1, 1, 0.4] }),
    ]),
    turned(ORANGE, [[0, -0.98], [0.13, -0.78], [0.12, -0.67]]),
    turned(LEMON, [[0, -0.86], [0.11, -0.76], [0.14, -0.66]]),
  ],
};

export const duck: Target = {
  name: "duck",
  flesh: 0xfff6c4,
  crumbs: [LEMON, GOLD, WHITE],
  parts: () => [
    ball(LEMON, 0.5, [0.06, -0.38, 0], { scale: [1.25, 0.86, 0.95] }),
    leaf(LEMON, [0.5, 0.34], [0.46, -0.38, 0], -43, 0, 0.9),
    ball(LEMON, 0.37, [-0.26, 0.27, 0]),
    ball(ORANGE, 0.16, [-0.64, 0.19, 0], { scale: [1.25, 0.5, 1.1] }),
    leaf(LEMON, [0.22, 0.1], [-0.24, 0.59, 0], -29),
    leaf(LEMON, [0.18, 0.09], [-0.28, 0.59, 0], 17),
    ...bothSides((side) => [
      ball(INK, 0.05, [-0.44, 0.39, side * 0.28]),
      ball(0xffa86b, 0.07, [-0.34, 0.2, side * 0.338], { scale: [1, 0.7, 0.35], turn: [side * 10, side * -13, 0] }),
      ball(GOLD, 0.3, [0.16, -0.32, side * 0.4], { scale: [1.1, 0.66, 0.4], turn: [0, 0, 20] }),
    ]),
  ],
};

const BELLY: Pair[] = [[0.2, -0.42], [0.46, -0.29], [0.6, 0.05], [0.46, 0.39], [0.2, 0.52]];
const collar = (y: number) => turned(GOLD, [[0, y - 0.06], [0.24, y - 0.06], [0.24, y + 0.06], [0, y + 0.06]], { sharp: true });

export const lantern: Target = {
  name: "lantern",
  flesh: 0xffdf7a,
  crumbs: [RED, GOLD, LEMON],
  parts: () => [
    turned(RED, BELLY),
    ...around(10, (degrees) => rod(GOLD, 0.016, ...BELLY.map(([radius, y]) => onRing(degrees + 18, radius + 0.005, y)))),
    collar(-0.47),
    collar(0.57),
    hoop(GOLD, 0.1, 0.026, [0, 0.74, 0], [0, 0, 0]),
    ball(GOLD, 0.07, [0, -0.6, 0]),
    turned(RED, [[0, -0.98], [0.15, -0.97], [0.1, -0.76], [0.04, -0.64]]),
    turned(GOLD, [[0.075, -0.72], [0.095, -0.7], [0.07, -0.66]]),
  ],
};
