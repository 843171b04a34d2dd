import { type Blend, type Fill, PICTURE, Sprite } from "../draw";
import { Color } from "../math";
import { type Child, type Element, type ElementOptions, element } from "./element";
import { part } from "./part";
import { asset } from "./reference";

export interface PictureOptions extends ElementOptions {
  tint?: string;
  blend?: Blend;
  /** Whether it is drawn in grey. */
  grey?: boolean;
  /** Only shows a part of the picture, from `fillStart` to `fillStart + fillRange`. Both are relative to its size. */
  fill?: Fill;
  fillStart?: number;
  fillRange?: number;
}

/**
 * By default, it has the size of the picture. If there is only `w`, the height depends on the picture's proportions.
 * Borders defined by slices aren't stretched.
 */
export function picture(
  name: string,
  address: string | null,
  options: PictureOptions = {},
  children?: readonly Child[],
): Element {
  const { w, h, tint, blend, grey, fill, fillStart, fillRange } = options;
  const sprite = part(Sprite, {
    sizing: w === undefined ? "frame" : h === undefined ? "width" : "node",
    frame: address === null ? null : asset(PICTURE, address),
    color: tint === undefined ? undefined : Color.from(tint),
    blend,
    grey,
    fill,
    fillStart,
    fillRange,
  });
  return element("picture", name, options, children, [sprite]);
}
