// biome-ignore-all format: a profile reads best in one line
import type { Node } from "#engine/node";
import { mesh, type Shape, shapes } from "#engine/space";
import { CANDY } from "./candy";
import { CREAM, GOLD, LEAF, LIME, MINT, ORANGE, PINK, RED, VIOLET } from "./colors";
import { ball, bothSides, hoop, plate, rod, slab, star, turned } from "./kit";

/** Each has a distinctive outline, and one strong colour with gold. */
const FORMS = {
  grip: (color) => [
    turned(GOLD, [[0, -0.92], [0.13, -0.9], [0.18, -0.82], [0.15, -0.73], [0, -0.72]]),
    turned(color, [[0.14, -0.74], [0.125, -0.6], [0.165, -0.36], [0.13, -0.12], [0.13, -0.1]]),
    turned(GOLD, [[0.12, -0.13], [0.18, -0.07], [0.17, -0.01], [0, 0]]),
  ],
  guard: (color) => [
    ball(GOLD, 0.15, [0, -0.84, 0]),
    turned(color, [[0.1, -0.76], [0.125, -0.6], [0.125, -0.4], [0.105, -0.1]]),
    ...[-0.22, -0.37, -0.52, -0.66].map((y) => hoop(CREAM, 0.115, 0.022, [0, y, 0], [80, 90, 0])),
    rod(GOLD, 0.062, [-0.36, 0.02, 0], [-0.18, -0.05, 0], [0.18, -0.05, 0], [0.36, 0.02, 0]),
    ball(GOLD, 0.135, [0, -0.06, 0], { scale: [1.15, 0.7, 1.1] }),
  ],
  ring: (color) => [
    hoop(GOLD, 0.17, 0.055, [0, -0.84, 0], [0, 0, 0]),
    slab(color, [0.22, 0.64, 0.22], 0.1, 0.06).moved(0, -0.36, 0),
    ...[-0.26, -0.5].map((y) => ball(CREAM, 0.04, [0, y, 0], { scale: [1, 1, 3.2] })),
    slab(GOLD, [0.34, 0.1, 0.28], 0.05).moved(0, -0.04, 0),
  ],
  beads: (color) => [
    ball(color, 0.15, [0, -0.1, 0], { scale: [1, 0.82, 1] }),
    ball(CREAM, 0.17, [0, -0.33, 0], { scale: [1, 0.82, 1] }),
    ball(color, 0.19, [0, -0.58, 0], { scale: [1, 0.82, 1] }),
    ball(GOLD, 0.11, [0, -0.78, 0]),
  ],
  star: (color) => [
    plate(GOLD, star(0.19), 0.15, 0.05).placed({ at: [0, -0.82, 0], turn: [0, 0, 180] }),
    turned(color, [[0.08, -0.74], [0.125, -0.56], [0.135, -0.3], [0.11, -0.08]]),
    hoop(CREAM, 0.115, 0.028, [0, -0.58, 0]),
    ...bothSides((side) => [rod(GOLD, 0.05, [0, -0.04, 0], [side * 0.2, -0.05, 0], [side * 0.27, -0.16, 0])]),
    turned(GOLD, [[0.1, -0.13], [0.16, -0.07], [0.14, -0.01], [0, 0]]),
  ],
  /** The grip of a key-shaped tool. */
  clover: (color) => [
    ...[[-0.17, -0.72], [0.17, -0.72], [0, -0.97]].map(([x, y]) => hoop(color, 0.125, 0.06, [x, y, 0], [0, 0, 0])),
    ball(GOLD, 0.085, [0, -0.8, 0], { scale: [1, 1, 1.15] }),
    turned(GOLD, [[0, -0.68], [0.08, -0.62], [0.08, -0.2], [0.15, -0.14], [0.15, -0.08], [0.1, -0.02], [0, 0]]),
  ],
} satisfies Record<string, (color: number) => Shape[]>;

/** By model index. Every fifth is a key. None is blue, since the room is blue. */
const HANDLES: [keyof typeof FORMS, number][] = [
  ["grip", RED], ["ring", MINT], ["beads", VIOLET], ["star", LEAF], ["clover", PINK],
  ["guard", PINK], ["ring", LIME], ["beads", ORANGE], ["grip", VIOLET], ["clover", MINT],
  ["ring", RED], ["guard", MINT], ["beads", LEAF], ["star", RED], ["clover", VIOLET],
  ["star", VIOLET], ["guard", RED], ["ring", ORANGE], ["beads", PINK], ["clover", RED],
];

/** Flattened a little, as if made to fit the hand. */
const SHAPES = HANDLES.map(([form, color]) => shapes.later(() => shapes.fuse(FORMS[form](color)).scaled(1, 1, 0.8)));

export const HANDLE_COUNT = HANDLES.length;

/** Extends downwards: the origin is at its top, where the blade begins. */
export function handle(model: number): Node {
  return mesh(HANDLES[model][0], SHAPES[model], CANDY);
}
