import { blob, curve, oval, stalk, turned, walk } from "#art/kit";
import type { Carving, Cut, Form } from "./carving";

/** From neck to tail: x, y and half the width. */
const SPINE = [
  30, -34, 17, -8, -54, 19, -46, -42, 21, -64, 4, 22, -46, 48, 21, 0, 66, 18, 44, 50, 14, 52, 18, 10, 28, 8, 7, 20, 26,
  3,
];
const SKULL = [
  -10, -10, 2, -24, 16, -27, 26, -19, 40, -18, 48, -28, 60, -26, 65, -14, 58, -5, 44, -4, 34, 0, 28, 5, 40, 10, 50, 6,
  56, 12, 46, 22, 26, 24, 2, 16,
];
const LOCKS = [
  [-34, -4],
  [-34, 12],
  [-24, 25],
  [-10, 34],
];
const CLAWS = [
  [36, -10],
  [39, 2],
  [32, 12],
];

/** A dragon coiled into a ring. */
export function dragon(): Carving {
  const parts = [body(), head()];
  const fitted = (outline: string) => turned(outline, 0, -1, 1, 0.9);
  return {
    forms: parts.flatMap(({ forms }) => forms).map(([outline, ...rest]): Form => [fitted(outline), ...rest]),
    cuts: parts.flatMap(({ cuts = [] }) => cuts).map(([line, ...rest]): Cut => [fitted(line), ...rest]),
  };
}

function body(): Carving {
  const spine = walk(SPINE, 10);
  /** `out` is 1 at the outer edge, -1 at the inner one. */
  const beside = (place: number, out: number) => {
    const [x, y, radius] = spine[place];
    const [[ax, ay], [bx, by]] = [spine[place - 1] ?? spine[place], spine[place + 1] ?? spine[place]];
    const far = (radius * out) / Math.hypot(bx - ax, by - ay);
    return [x - (by - ay) * far, y + (bx - ax) * far];
  };
  const fin = (at: number) =>
    blob(
      [beside(at - 3, 0.6), beside(at + 1, 1.3), beside(at + 4, 1.75), beside(at + 3, 1.1), beside(at + 3, 0.6)].flat(),
    );
  const scale = (at: number) => curve([beside(at, -0.25), beside(at + 2, 0.25), beside(at, 0.75)].flat());
  const belly = curve(places(6, 80, 5).flatMap((at) => beside(at, -0.4)));
  const leg = stalk([0, 0, 9, 14, 6, 7, 22, -2, 5]) + CLAWS.map(([x, y]) => stalk([22, -2, 4, x, y, 1])).join("");
  const tuft = [
    [22, 22, 5, 8, 32, 5, -12, 22, 1],
    [20, 24, 5, 14, 40, 5, -6, 42, 1],
    [24, 22, 5, 6, 20, 4, -6, 6, 1],
  ];
  return {
    forms: [
      [places(12, 76, 5).map(fin).join(""), 9, 5],
      [stalk(SPINE), 17, 17, 3],
      [turned(leg, 140, -50, 44) + turned(leg, 70, 14, 66), 12, 6, 4],
      [tuft.map(stalk).join(""), 9, 5, 3],
    ],
    cuts: [
      [places(8, 80, 4).map(scale).join(""), 2, 3],
      [belly, 2.2, 3.4],
    ],
  };
}

/** Drawn relative to the end of the neck, facing right. */
function head(): Carving {
  const onNeck = (...outlines: string[]) => turned(outlines.join(""), 6, 26, -44, 1.06);
  const antler = onNeck(
    stalk([4, -14, 6, -8, -30, 5.5, -10, -50, 1.5]),
    stalk([-8, -28, 5, -22, -32, 4, -30, -44, 1.2]),
  );
  const mane = onNeck(...LOCKS.map(([x, y]) => stalk([6, 2, 11, x * 0.5, y * 0.62, 8, x, y, 1])));
  const beard = onNeck(stalk([30, 20, 5, 26, 34, 4, 34, 44, 1]), stalk([20, 20, 5, 12, 34, 4, 16, 46, 1]));
  const whisker = onNeck(stalk([58, -22, 3.4, 68, -34, 3.2, 62, -48, 2.6, 50, -46, 1.2]));
  const [brow, eye, nostril] = [oval(16, -17, 9, 6), oval(18, -13, 2.4), oval(56, -17, 1.6)].map((part) =>
    onNeck(part),
  );
  const [mouth, cheek] = [curve([30, 3, 18, 2, 8, 6]), curve([-4, -8, -6, 2, -2, 10])].map((part) => onNeck(part));
  return {
    forms: [
      [antler, 10, 5, 8],
      [mane, 10, 7, 10],
      [onNeck(blob(SKULL)), 17, 12, 12],
      [beard, 8, 4, 10],
      [brow, 6, 5, 25],
      [whisker, 8, 3, 12],
    ],
    cuts: [
      [eye, 3, 6],
      [nostril, 2.4, 3.4],
      [mouth, 2.4, 4],
      [cheek, 2, 3],
    ],
  };
}

function places(from: number, to: number, step: number): number[] {
  return Array.from({ length: Math.ceil((to - from) / step) }, (_, i) => from + i * step);
}
