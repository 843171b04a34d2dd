/*
 * Builds the animated stage curtain from four boxes, two closed halves and two tied drapes, of
 * which the right ones are mirrored copies. The boxes sit at the outer edges and the pictures
 * extend inwards from them. The first idle state shows the closed halves, "play" exchanges them
 * for the tied drapes, and the second idle state shows the tied drapes only.
 */
import { thing } from "#engine/figures";
import { at, box, picture } from "#engine/layout";

const HEIGHT = 1060;
const DRAWN = { left: { alpha: [0, 0] }, right: { alpha: [0, 0] } } as const;

/**
 * Tracks alternate a position in percent of the animation's length with a value.
 */
const breathes = { scaleX: [0, 1, 50, 1.015, 100, 1] } as const;
const pulled = { scaleX: [0, 1, 16, 1.03, 82, 0.34, 100, 0.3], alpha: [0, 1, 78, 1, 100, 0] } as const;
/**
 * The tied drape stays invisible until 60 and is opaque at 82. The closed half begins to fade at
 * 78, so the two overlap briefly and the stage edge is not bare.
 */
const gathers = { scaleX: [0, 1.7, 60, 1.7, 84, 0.92, 100, 1], alpha: [0, 0, 60, 0, 82, 1, 100, 1] } as const;
const hidden = { alpha: [0, 0] } as const;

/** Each half has one picture for the closed state and one for the open state, in which it is tied to the side. */
export const curtain = thing({
  size: [750, HEIGHT],
  parts: [
    box("tiedLeft", at(-378, 0), [picture("", "auction://tied-drape", at(85, HEIGHT / 2, 170, HEIGHT))]),
    box("tiedRight", at(378, 0), [
      picture("", "auction://tied-drape", { ...at(-85, HEIGHT / 2, 170, HEIGHT), scale: [-1, 1] }),
    ]),
    box("left", at(-382, 0), [picture("", "auction://drape", at(195, HEIGHT / 2))]),
    box("right", at(382, 0), [picture("", "auction://drape", { ...at(-195, HEIGHT / 2), scale: [-1, 1] })]),
  ],
  animations: {
    idle1: {
      length: 2.4,
      loop: true,
      moves: { left: breathes, right: breathes, tiedLeft: hidden, tiedRight: hidden },
    },
    play: { length: 0.9, moves: { left: pulled, right: pulled, tiedLeft: gathers, tiedRight: gathers } },
    idle2: {
      length: 4,
      loop: true,
      moves: {
        ...DRAWN,
        tiedLeft: { scaleX: [0, 1, 50, 1.03, 100, 1] },
        tiedRight: { scaleX: [0, 1, 50, 1.03, 100, 1] },
      },
    },
  },
});
