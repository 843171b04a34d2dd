import { type PartMoves, Skeleton, skeleton, span, thing } from "#engine/figures";
import { at, box, type Element, picture, shape } from "#engine/layout";
import type { Node } from "#engine/node";

/** Number and length of the rod's segments. Each bends slightly more than the previous one. */
export const JOINTS = 8;
export const JOINT = 56;

const GRIP = { x: 64, y: 168 };
/** Position of the hands on the first segment. */
const HANDS = { handL: 4, handR: 40 };

const joint = (i: number): Element =>
  box(`joint${i}`, at(0, i ? JOINT : 0), [
    i + 1 < JOINTS ? joint(i + 1) : box("tip", at(0, JOINT)),
    picture("", `fishery://rod/${i}`, at(0, JOINT / 2)),
    i === 0 && Object.entries(HANDS).map(([hand, y]) => box(hand, at(0, y))),
  ]);

type Pull = readonly [time: number, lean: number, bend: number];

/** Rotates the first segment by `lean` degrees, and bends the others. */
function pulls(...keys: Pull[]): Record<string, PartMoves> {
  const turn = (i: number) => keys.flatMap(([time, lean, bend]) => [time, i === 0 ? lean : (bend * (i + 3)) / 7]);
  return Object.fromEntries(Array.from({ length: JOINTS }, (_, i) => [`joint${i}`, { turn: turn(i) }]));
}

/** Keeps both hands on the rod, and stretches the line to the float. */
function hold(part: (name: string) => Node): void {
  span(part("line"), part("float"), part("tip"));
  const angler = part("angler").getComponent(Skeleton);
  for (const name of Object.keys(HANDS)) {
    const hand = angler?.bone(name);
    if (!hand) continue;
    const { x, y } = hand.space.toLocal(part(name), part(name).parent!);
    hand.x = x;
    hand.y = y;
  }
}

/** The hero fishes towards the right. The line begins at the part "tip". */
export const rod = thing({
  size: [480, 400],
  parts: [
    box("rod", at(GRIP.x, GRIP.y), [joint(0)]),
    shape("line", { ...at(0, 0, 3, 100), fill: "#ffffff" }),
    box("float", at(342, 112), [picture("bobber", "fishery://bobber", at(0, 0))]),
    skeleton("angler", "fishery://skel/angler", { ...at(0, 0), pivot: [0.5, 1], plays: "idle" }),
  ],
  animations: {
    idle: {
      length: 3.4,
      loop: true,
      moves: {
        angler: { plays: [0, "idle"] },
        float: { y: [0, 0, 20, -4, 40, 3, 60, -4, 80, 2, 100, 0], turn: [0, 12, 50, 4, 100, 12] },
        ...pulls([0, 14, 5], [50, 17, 6], [100, 14, 5]),
      },
    },
    play1: {
      length: 1.2,
      loop: true,
      moves: {
        angler: { plays: [0, "pull"] },
        ...pulls([0, 24, 10], [18, 27, 12], [30, 25, 10.5], [52, 29, 12.5], [70, 25, 10], [100, 24, 10]),
      },
    },
    tug: {
      length: 0.4,
      moves: { angler: { plays: [0, "pull"] }, ...pulls([0, 24, 10], [28, 2, 17], [60, 20, 9], [100, 24, 10]) },
    },
    dips: {
      length: 0.7,
      moves: { angler: { plays: [0, "sad"] }, ...pulls([0, 24, 10], [24, 27, 11.5], [48, 26, 11], [100, 24, 10]) },
    },
    slack: {
      length: 0.6,
      moves: {
        angler: { plays: [0, "sad"] },
        ...pulls([0, 24, 10], [16, -6, -4], [36, 10, 4], [60, 16, 1], [100, 20, 3]),
      },
    },
    play2: {
      length: 1.15,
      moves: {
        angler: { plays: [0, "pull", 24, "glad"] },
        ...pulls([0, 24, 10], [14, 34, 16], [34, -8, 3], [46, -2, -5], [60, 2, 5], [76, 4, 1], [100, 6, 3]),
      },
    },
  },
  skins: { default: [], cast: ["line", "bobber"] },
  arrange: hold,
});
