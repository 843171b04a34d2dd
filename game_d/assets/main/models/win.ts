import type { Node } from "#engine/node";
import { type Effect, group, holder, Material, Particles, shapes } from "#engine/space";
import { GOLDEN } from "./candy";
import { GOLD, MINT, PINK, RED, VIOLET, WHITE } from "./colors";
import { plate, star } from "./kit";

const PAPER = {
  material: new Material({ kind: "unlit", side: "both" }),
  colors: [RED, 0xffc41f, MINT, VIOLET, PINK, WHITE],
  life: [1.7, 2.3],
  spread: 22,
  speed: [5, 13],
  gravity: 3.2,
  drag: 2.9,
  flutter: 0.45,
} as const satisfies Partial<Effect>;

const CONFETTI: Effect = {
  ...PAPER,
  look: shapes.plane(1, 0.5),
  capacity: 150,
  burst: 45,
  rate: 70,
  seconds: 0.4,
  size: [0.085, 0.125],
  spin: [520, 380, 260],
};

const STREAMERS: Effect = {
  ...PAPER,
  look: shapes.sheet(36, 1, (step, side) => [
    0.1 * Math.cos(step / 2),
    step / 36 - 0.5 + side * 0.1,
    0.1 * Math.sin(step / 2),
  ]),
  capacity: 16,
  burst: 8,
  size: [0.3, 0.44],
  tilt: [20, 180, 70],
  spin: [0, 600, 70],
};

const STARS: Effect = {
  look: shapes.later(() => plate(GOLD, star(1), 0.55, 0.22)),
  material: GOLDEN,
  capacity: 12,
  burst: 6,
  life: [1.2, 1.6],
  size: [0.06, 0.11],
  spread: 20,
  speed: [6, 8.5],
  gravity: 6,
  drag: 1.2,
  tilt: [20, 30, 180],
  spin: [0, 90, 240],
};

/** Two party poppers at the ends of the bench. They fire each time the node is added to the scene. */
export function win(): Node {
  const poppers = [-1, 1].flatMap((side) =>
    [CONFETTI, STREAMERS, STARS].map((effect) =>
      holder(
        "popper",
        Particles,
        { effect, playsOnEnable: true },
        { at: [side * 1.2, 0, -0.3], turn: [0, 0, side * 23] },
      ),
    ),
  );
  return group("win", poppers);
}
