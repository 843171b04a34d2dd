/*
 * Builds two animated things for the drive in the rain: `road`, a strip that scrolls under the
 * van, and `rain`, the scene that holds the road, the van, the driver, the weather and the splash.
 * `rain` embeds the road as a skeleton and switches it between `roll`, `race` and `stop` through
 * `plays`, so those names must match the animations of `road`. `drive` assembles the moves that
 * most clips share, while `play4`, the accident, lists its own. Tracks are flat lists of a time in
 * percent of the clip, a value and sometimes an easing for the next step.
 */
import type { ParticleEffect } from "#engine/draw";
import { type PartMoves, skeleton, type ThingMotion, thing } from "#engine/figures";
import { at, box, mask, particles, picture, shape } from "#engine/layout";

/**
 * Both the distance between the four copies and the distance that the strip moves in one run. When
 * `roll` ends, the copy that began at 500 lies at 0, so the jump back to the start shows the same
 * picture. Changing only one of the two would make the road jerk at each loop.
 */
const STRETCH = 500;

/** The road moves below the van. */
export const road = thing({
  size: [750, 900],
  parts: [
    box(
      "strip",
      at(0, 0),
      [-1, 0, 1, 2].map((i) => picture("", "plot://rain/road", { ...at(i * STRETCH, 0), pivot: [0.5, 1 / 6] })),
    ),
  ],
  animations: {
    roll: { length: 0.72, loop: true, moves: { strip: { x: [0, 0, "linear", 100, -STRETCH] } } },
    race: { length: 0.5, loop: true, moves: { strip: { x: [0, 0, "linear", 100, -STRETCH] } } },
    stop: { length: 0.9, moves: { strip: { x: [0, 0, "quadOut", 100, -STRETCH] } } },
  },
});

/**
 * The slowest and shortest-lived drop still travels 1600 * 0.9 = 1440, more than the scene's
 * height of 900. The emitter is 1100 wide, against a scene of 750.
 */
const DROPS: ParticleEffect = {
  rate: 260,
  area: [1100, 60],
  life: [0.9, 1.1],
  speed: [1600, 1900],
  direction: 255,
  spread: 4,
  angle: "along",
  size: [5, 9],
  carried: true,
};

/**
 * Emitted inside the `van` box, just behind the hind wheel, so the source follows the van's moves
 * and scale. Each droplet shrinks to 0.3 of its size.
 */
const SPRAY: ParticleEffect = {
  rate: 70,
  life: [0.25, 0.5],
  speed: [160, 420],
  direction: 155,
  spread: 44,
  gravity: 900,
  size: [6, 15],
  colors: ["#dfeaff", "#a9c4f0"],
  sizeOverLife: [1, 0.3],
  carried: true,
};

/** Rotates both wheels by a whole number of turns. */
const wheels = (turns: number): Record<string, PartMoves> => {
  // Whole turns end at the angle where they began, so a looping clip has no jump. `drive` rounds
  // for this reason: 3.6 seconds give 8.64, hence 9 turns.
  const turn = [0, 0, "linear", 100, 360 * turns] as const;
  // The keys are the names of the two wheel boxes in the van.
  return { front: { turn }, hind: { turn } };
};

/** Lightning, which fades with a flicker. */
const flash = (...times: number[]): PartMoves => ({
  alpha: [0, 0, ...times.flatMap((time) => ["hold", time, 0.5, time + 2, 0.1, time + 4, 0.34, time + 10, 0] as const)],
});

/**
 * Starts and ends at 0, so that it loops and joins the next clip without a jolt. The times are
 * percentages, so a longer clip rocks the van more slowly.
 */
const bump = {
  y: [0, 0, 20, 5, 30, 0, 64, 6, 74, 0, 100, 0],
  turn: [0, 0, 22, -0.8, 34, 0.4, 66, 0.7, 100, 0],
} as const;

/**
 * `more` is spread last and replaces the whole entry of a part: a `van` given there drops `bump`
 * entirely. The two zero alphas matter, because the lightning shape covers the scene and has an
 * alpha of 1 by itself.
 */
const drive = (plays: string, length: number, more: Record<string, PartMoves> = {}): ThingMotion => ({
  length,
  moves: {
    road: { plays: [0, "roll"] },
    father: { plays: [0, plays] },
    van: bump,
    lightning: { alpha: [0, 0] },
    splash: { alpha: [0, 0] },
    ...wheels(Math.round(length * 2.4)),
    ...more,
  },
});

/** The father drives through the rain. The van keeps its position, and the valley moves behind it. */
export const rain = thing({
  size: [750, 900],
  parts: [
    skeleton("road", "plot://skel/road", { ...at(0, 0), plays: "roll" }),
    box("van", { ...at(-44, -14), scale: 0.94 }, [
      picture("", "plot://rain/beam", { ...at(346, 176), blend: "add" }),
      box("freight", at(-130, 504), [picture("", "plot://rain/freight", at(0, 52))]),
      picture("", "plot://rain/cabin", at(0, 0)),
      mask("cab", at(118, 360, 336, 216), [
        skeleton("father", "plot://skel/father", { ...at(-26, -384), scale: 1.5, plays: "drives" }),
      ]),
      picture("", "plot://rain/body", { ...at(0, 0), tint: "#e2dcff" }),
      box("hind", at(-174, 58), [picture("", "plot://rain/wheel", at(0, 0))]),
      box("front", at(186, 58), [picture("", "plot://rain/wheel", at(0, 0))]),
      particles("spray", SPRAY, at(-220, 6)),
    ]),
    box("splash", at(126, 236), [picture("", "plot://rain/splash", at(0, 0))]),
    particles("drops", DROPS, { ...at(150, 900), pictures: ["plot://rain/drop"] }),
    shape("lightning", { ...at(0, 200, 1100, 2600), fill: "#dfe6ff", alpha: 1 }),
  ],
  animations: {
    play1: drive("phones", 2.8, { lightning: flash(60) }),
    idle1: { ...drive("listens", 3.6), loop: true },
    play2: drive("refuses", 1.4),
    idle2: { ...drive("drives", 1.6), loop: true },
    play3: drive("brakes", 1.4, {
      van: { x: [0, 0, 24, -20, 50, 0, 74, -26, 100, 0], turn: [0, 0, 24, 4, 48, -2, 74, 5, 100, 0] },
      freight: { y: [0, 0, 30, 14, 46, 0, 80, 16, 96, 0] },
    }),
    idle3: {
      ...drive("brakes", 1.4, {
        road: { plays: [0, "race"] },
        van: { x: [0, 0, 50, 36, 100, 0], turn: [0, 0, 20, 3, 45, -3, 70, 3, 100, 0] },
        freight: { y: [0, 0, 30, 18, 46, 0, 80, 22, 96, 0] },
      }),
      loop: true,
    },
    play4: {
      length: 3.2,
      moves: {
        road: { plays: [0, "race", 52, "stop"] },
        father: { plays: [0, "screams"] },
        lightning: flash(3, 44),
        ...wheels(9),
        van: {
          x: [0, 0, 14, 40, 28, -60, 42, 20, 58, 50, 86, 170],
          y: [0, 0, 42, 0, 50, 30, "quadOut", 66, 400, "quadIn", 87, 220],
          turn: [0, 0, 14, -8, 28, 9, 42, -12, 60, -26, 87, 78],
          scale: [0, 1, 46, 1, 66, 0.6, 87, 0.24],
          alpha: [0, 1, "hold", 87, 0],
        },
        splash: {
          scale: [0, 0.1, "hold", 85, 0.1, "backOut", 92, 1, 100, 1.1],
          alpha: [0, 0, "hold", 85, 1, 94, 1, 100, 0],
        },
        freight: { y: [0, 0, 46, 0, 70, 150, 100, 210], turn: [0, 0, 46, 0, 100, 240] },
      },
    },
  },
});
