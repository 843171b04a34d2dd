/*
 * Builds a spark whose size and turn are driven by one endless timeline, which every spark shares.
 */
import { middle } from "#engine/layout";
import { ease } from "#engine/time";
import { component, timeline } from "#engine/ui";
import { ui } from "./panels";

/**
 * The spark is gone at 1 and stays so until 1.8, which makes the pause between flashes. The turn
 * can start again unseen, since the scale is 0 there.
 */
const twinkle = timeline(
  {
    "": [
      [0, { scale: 0, turn: 0 }],
      [0.5, { scale: 1, turn: 45 }, ease.sineOut],
      [1, { scale: 0, turn: 90 }, ease.sineIn],
      [1.8, { scale: 0 }],
    ],
  },
  { loops: true, plays: true },
);

/** A spark that repeatedly appears and disappears. */
export const twinkling = (x: number, y: number, size: number) =>
  component("", { x, y, transitions: { twinkle } }, [ui("sparkle", middle(0, 0, size))]);
