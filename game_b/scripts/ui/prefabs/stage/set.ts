import { skeleton } from "#engine/figures";
import { Blocker } from "#engine/input";
import { at, box, type Child, type Element, FILL, part, picture, shape } from "#engine/layout";
import { PAGE } from "../../../../assets/pieces";

export const SCREEN = { ...PAGE, ...at(0, 0, PAGE.w, PAGE.h), follow: FILL };

/** Scale of the characters, and the distance from their position down to their feet. */
export const FIGURE = { size: 1.5, feet: 190 };
/** Larger than any screen. */
const EVERYWHERE = 4000;

/**
 * A character. Positions in its speech bubble, created by `speech("dialogNd", "dialogLb", …)`, are relative to it. If
 * turned, it looks to the left.
 */
export const figure = (
  name: string,
  address: string,
  [x, y]: readonly [x: number, y: number],
  others: readonly Child[],
  isTurned = false,
): Element =>
  box(name, at(x, y), [
    skeleton("roleSkel", address, {
      ...at(0, -FIGURE.feet),
      scale: [isTurned ? -FIGURE.size : FIGURE.size, FIGURE.size],
    }),
    others,
  ]);

/** A `scene` behind the stage. */
export const backdrop = (address: string) => picture("", address, at(0, 0, 750, 1624));

/** Spectators in front of the stage, at the lower edge of the screen. */
export const guests = (address: string) =>
  picture("guests", address, { y: PAGE.h - 210, w: 750, h: 210, follow: { y: 1 } });

/** A black background that also blocks touches on pages below. */
export const night = shape("night", {
  ...at(0, 0, EVERYWHERE, EVERYWHERE),
  fill: "#0d0a1c",
  parts: [part(Blocker)],
});

/** Catches all taps while it is visible. */
export const clickLayer = box("$clickLayer", { ...SCREEN, hidden: true });

export const blackCover = shape("$blackNd", {
  ...at(0, 0, EVERYWHERE, EVERYWHERE),
  fill: "#000000",
  hidden: true,
  parts: [part(Blocker)],
});
