import { type Keys, span, type ThingMotion, thing } from "#engine/figures";
import { at, box, picture } from "#engine/layout";
import type { Node } from "#engine/node";

const ENDS = [1, 2, 3, 4, 5];
/** Distance above the fist from which the reach of a throw is measured. */
const NEAREST = 200;

/** The scale of a noose that is closed around a neck. */
const SHUT = 0.42;

const piece = (name: string, file: string, x: number, y: number) => picture(name, `hunt://hand/${file}`, at(x, y));

/** A rope and a chain at the same position. The skin determines which of them is visible. */
const cord = (name: string, end: string, x: number, y: number, h = 0, up = 0) =>
  box(name, at(x, y, 0, h), [piece("rope", `rope${end}`, 0, up), piece("chain", `chain${end}`, 0, up)]);

const ropeTo = (end: number) => [
  cord(`rope${end}`, "", 0, 0, 512),
  box(`noose${end}`, at(0, 0), [cord(`ring${end}`, "-noose", 0, 0, 0, 24)]),
];

/** Moves the nooses from the fist to the targets that the page has set, as far as the animation has progressed. */
function throwRopes(part: (name: string) => Node): void {
  const flight = part("flight").x / 100;
  const grip = part("grip");
  for (const end of ENDS) {
    const noose = part(`noose${end}`);
    const target = noose.parent!.toLocal(part(`${end}`), part(`${end}`).parent!);
    const fist = noose.parent!.toLocal(grip, grip.parent!);
    noose.position = fist.lerp(target, flight);
    part(`ring${end}`).setScale(part(`girth${end}`).x / 100);
    span(part(`rope${end}`), grip, noose);
  }
}

const tug = (length: number, depth: number) => ({
  length,
  loop: true,
  moves: {
    flight: { x: [0, 100] },
    loop: { alpha: [0, 0] },
    ...nooses([0, SHUT]),
    hand: { y: [0, 0, 34, -depth, 62, depth / 4, 100, 0], turn: [0, 0, 34, -4, 62, 3, 100, 0] },
  },
});

const swing = (length: number, high: number) => ({
  length,
  loop: true,
  moves: {
    ropes: { alpha: [0, 0] },
    loop: {
      turn: [0, -6, 50, 6, 100, -6],
      scaleX: [0, 1, 25, 0.86, 50, 1, 75, 0.86, 100, 1],
      y: [0, 0, 50, high, 100, 0],
    },
    hand: { turn: [0, 2, 50, -2, 100, 2] },
  },
});

/** Nooses are open in the air, and close at the end. */
const OPEN = [0, 1, "hold", 88, 1, "backOut", 100, SHUT] as const;
const nooses = (scale: Keys) => Object.fromEntries(ENDS.map((end) => [`noose${end}`, { scale }]));

const thrown = {
  ...nooses(OPEN),
  flight: { x: [0, 0, "hold", 26, 0, "quadOut", 90, 100] },
  ropes: { alpha: [0, 0, "hold", 26, 1] },
  loop: { alpha: [0, 1, "hold", 26, 0], scale: [0, 1, 26, 0.5] },
  hand: { y: [0, 0, 20, -70, 42, 50, 100, 0], turn: [0, 0, 20, 10, 42, -8, 100, 0] },
} satisfies ThingMotion["moves"];

/**
 * The player's hand. The part "p" is the reach of a throw, and "1" to "5" are the ends of the ropes; a single rope uses
 * "3".
 * The x positions of "girth1" to "girth5" are the sizes of their nooses in percent.
 */
export const hand = thing({
  size: [330, 400],
  parts: [
    box("flight", at(0, 0)),
    ENDS.map((end) => box(`girth${end}`, at(100, 0))),
    box("reach", at(0, NEAREST), [box("p", at(0, 290), [ENDS.map((end) => box(`${end}`, at((end - 3) * 150, 0)))])]),
    box("ropes", at(0, 0), [box("others", at(0, 0), [ENDS.filter((end) => end !== 3).map(ropeTo)]), ropeTo(3)]),
    box("hand", at(0, 0), [
      cord("loop", "-loop", 0, 104),
      cord("tail", "-tail", 88, -170),
      box("grip", at(0, 20)),
      piece("fist", "fist", 4, -288),
    ]),
  ],
  animations: {
    idle1: swing(1.3, 4),
    idle2: swing(0.9, 16),
    play1: { length: 0.55, moves: { ...thrown, others: { alpha: [0, 0] } } },
    play2: { length: 0.55, moves: thrown },
    shou: {
      length: 1,
      moves: {
        loop: { alpha: [0, 0] },
        others: { alpha: [0, 0] },
        noose3: { alpha: [0, 0] },
        flight: { x: [0, 100, "quadIn", 38, 8, 100, 0] },
        hand: { y: [0, 0, 12, -90, 42, 26, 70, 0, 100, 0], turn: [0, 0, 12, 14, 42, -8, 70, 0, 100, 0] },
      },
    },
    la4: tug(1, 26),
    la3: tug(0.8, 34),
    la5: tug(0.6, 44),
  },
  skins: { shengzi: ["rope"], tielian: ["chain"] },
  arrange: throwRopes,
});
