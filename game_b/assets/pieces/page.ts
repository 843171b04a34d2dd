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

/** The size that pages are laid out in: that of the shortest phone. A taller one makes them grow. */
export const PAGE = { w: 750, h: 1334 };

/** Larger than any screen. */
const EVERYWHERE = 4000;

/** The root of a page, which fills its layer. Its anchor is the middle, so `at(0, 0)` is that of the screen. */
export const page = (name: string, options: ElementOptions, children: readonly Child[]) =>
  box(name, { ...PAGE, pivot: [0.5, 0.5], follow: FILL, ...options }, children);

/** A `scene` behind a whole page, of which a short phone shows the middle. */
export const backdrop = (address = "publicRes://scenery/day", children?: readonly Child[]) =>
  picture("backdrop", address, at(0, 0, 750, 1624), children);

/** Dims what lies below a dialog, and takes its touches. */
export const veil = (name = "mask") =>
  shape(name, { ...at(0, 0, EVERYWHERE, EVERYWHERE), fill: "#2f1a3de0", parts: [part(Blocker)] });

/** Rays behind a prize, round the middle of their place; `Util.lightTurnAct` turns them. `tint` tells its worth. */
export const rays = (name: string, options: PictureOptions) =>
  picture(name, "publicRes://ui/rays", { tint: "#ffd75e", ...options });
