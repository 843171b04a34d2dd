/*
 * Collects picture recipes under names starting with `hud/`, with a size and a drawing function
 * for each. Drawings made around their own origin are put in a moved group first: 38, 104 in the
 * 76 by 104 hint puts that origin at the middle of the lower edge.
 */
import type { Pictures } from "#art/recipe";
import { piece, thing } from "../art/ui/drawing";
import { BOARDS, done, frame, KEYS, portraitRing, portraitSky, ringing } from "../art/ui/hud";
import { arrow, contract, earnings, finger, fold, hint, padlock } from "../art/ui/marks";

/**
 * These pairs are spread first in `hudPictures`, so a fixed entry with the same name would replace
 * one of them.
 */
const keys = Object.entries(KEYS).map(([name, draw]) => [`hud/${name}`, thing(106, 106, draw)]);

/** The buttons around the districts, and the signs above their buildings. */
export const hudPictures = {
  ...Object.fromEntries(keys),
  "hud/portrait-ring": thing(116, 116, portraitRing),
  "hud/portrait-sky": thing(84, 84, portraitSky),
  "hud/board-city": piece(172, 78, BOARDS.city),
  "hud/board-slum": piece(172, 78, BOARDS.slum),
  "hud/ringing": piece(142, 150, () => ringing(142, 150)),
  "hud/hint": piece(76, 104, () => [`<g transform="translate(38 104)">`, hint(), "</g>"]),
  "hud/arrow": piece(72, 80, () => [`<g transform="translate(36 80)">`, arrow(), "</g>"]),
  "hud/done": thing(64, 64, done),
  "hud/fold": thing(24, 34, fold),
  "hud/contract": thing(122, 122, contract),
  "hud/earnings": piece(120, 60, () => earnings(120, 60), [34, 0, 34, 0]),
  "hud/padlock": thing(64, 76, padlock),
  "hud/finger": piece(130, 140, () => [`<g transform="translate(30 10)">`, finger(), "</g>"]),
  "hud/frame": piece(120, 120, () => frame(120, false), 34),
  "hud/frame-chosen": piece(120, 120, () => frame(120, true), 34),
} satisfies Pictures;
