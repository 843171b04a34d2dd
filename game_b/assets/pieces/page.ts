import { Blocker } from "#engine/input";
import {
  at,
  box,
  type Child,
  type ElementOptions,
  FILL,
  type PictureOptions,
  part,
  picture,
  shape,
} from "#engine/layout";

/** The size for which pages are laid out, which is that of the shortest phone. On taller ones they are higher. */
export const PAGE = { w: 750, h: 1334 };

/** On taller phones, elements with these options move with the upper or lower edge of their parent. */
export const ABOVE = { follow: { y: 0 } };
export const BELOW = { follow: { y: 1 } };

/** Larger than any screen. */
const EVERYWHERE = 4000;

/** The root of a page, which fills its layer. `at(0, 0)` is the middle of the screen. */
export const page = (name: string, options: ElementOptions, children: readonly Child[]) =>
  box(name, { ...PAGE, pivot: [0.5, 0.5], follow: FILL, ...options }, children);

/** The background of a whole page. Short phones only show its middle part. */
export const backdrop = (address = "publicRes://scenery/day", children?: readonly Child[]) =>
  picture("backdrop", address, at(0, 0, 750, 1624), children);

/** Dims everything below a dialog, and blocks its touches. */
export const veil = (name = "mask") =>
  shape(name, { ...at(0, 0, EVERYWHERE, EVERYWHERE), fill: "#2f1a3de0", parts: [part(Blocker)] });

/**
 * Rotating rays behind a prize, centred at their position. `Util.lightTurnAct` rotates them. `tint` shows the prize's
 * quality.
 */
export const rays = (name: string, options: PictureOptions) =>
  picture(name, "publicRes://ui/rays", { tint: "#ffd75e", ...options });
