/*
 * Assembles the moving things of the first home from pictures and gives them looping animations.
 * Key frames are lists of a time in percent followed by a value, with an optional easing name
 * between them, and y points upwards. Positions are offsets from the part's place: the drop starts
 * at 920 and moves by -840, so it lands at 80, where the splash takes over. Loops end with the
 * values they began with, or jump back while the part is invisible.
 */
import { skeleton, thing } from "#engine/figures";
import { at, box, picture } from "#engine/layout";

/**
 * The bed's pictures share one size and origin, so all of them fit together at 0, 0, with the
 * sleeper between the lower and upper layers.
 */
const onBed = (name: string) => picture("", `house://shack/${name}`, at(0, 0));

/** 苗青禾 in bed: she shivers in the broken one, and sleeps in the repaired one. */
export const bed = thing({
  size: [600, 320],
  parts: [
    box("under", at(0, 0), [box("broken", at(0, 0), [onBed("bed_2")]), box("mended", at(0, 0), [onBed("bed")])]),
    skeleton("sleeper", "house://skel/sleeper", at(206, 128)),
    box("over", at(0, 0), [box("rag", at(0, 0), [onBed("rag")]), box("blanket", at(0, 0), [onBed("blanket")])]),
  ],
  animations: {
    idle1: {
      length: 3.8,
      loop: true,
      moves: {
        under: { shows: [0, "mended"] },
        over: { shows: [0, "blanket"], scaleY: [0, 1, 45, 1.025, 100, 1] },
        sleeper: { plays: [0, "lie"] },
      },
    },
    idle2: {
      length: 0.5,
      loop: true,
      moves: {
        under: { shows: [0, "broken"] },
        over: { shows: [0, "rag"], x: [0, -2, 25, 2, 50, -2, 75, 2, 100, -2] },
        sleeper: { plays: [0, "freeze"] },
      },
    },
  },
});

/** A flickering lamp that swings in the wind. It hangs from the upper edge. */
export const light = thing({
  size: [190, 290],
  parts: [
    box("swing", at(0, 290), [
      picture("off", "house://shack/lamp", { ...at(0, 0), pivot: [0.5, 0] }),
      picture("on", "house://shack/lamp-on", { ...at(0, 0), pivot: [0.5, 0] }),
    ]),
  ],
  animations: {
    idle: {
      length: 4.4,
      loop: true,
      moves: {
        swing: { turn: [0, -9, 24, 11, 50, -12, 74, 8, 100, -9] },
        on: { alpha: [0, 0, 30, 0, 31, 1, 33, 0, 35, 1, 37, 0.2, 38, 1, 46, 1, 47, 0, 100, 0] },
      },
    },
  },
});

/** Drops fall from the roof into a bucket. */
export const leak = thing({
  size: [130, 960],
  parts: [
    picture("", "house://shack/bucket", at(0, 0)),
    picture("splash", "house://shack/splash", at(0, 92)),
    picture("drop", "house://shack/drop", at(0, 920)),
  ],
  animations: {
    idle: {
      length: 1.7,
      loop: true,
      moves: {
        drop: { y: [0, 0, 30, -4, "quadIn", 66, -840], scale: [0, 0, 30, 1], alpha: [0, 1, 66, 1, 67, 0, 100, 0] },
        splash: { alpha: [0, 0, 66, 0, 67, 1, 84, 0, 100, 0], scale: [0, 0.3, 66, 0.3, 84, 1.2] },
      },
    },
  },
});

/**
 * One gust takes half the loop, so `start` can't exceed 50. With 2 and 44 the second appears while
 * the first fades, between 44 and 52 percent. Both ends are transparent, which hides the jump from
 * -120 back to 90.
 */
const blown = (start: number) => ({
  x: [0, 90, start, 90, start + 50, -120, 100, -120],
  y: [0, 30, start, 30, start + 50, -70, 100, -70],
  alpha: [0, 0, start, 0, start + 14, 1, start + 36, 0.9, start + 50, 0, 100, 0],
  scale: [0, 0.6, start, 0.6, start + 50, 1.15, 100, 1.15],
});

/** Wind that blows in through the window. */
export const draught = thing({
  size: [300, 300],
  parts: [
    picture("first", "house://shack/gust", at(0, 0)),
    picture("second", "house://shack/gust", { ...at(30, -90), scale: 0.75 }),
  ],
  animations: { idle: { length: 2.6, loop: true, moves: { first: blown(2), second: blown(44) } } },
});
