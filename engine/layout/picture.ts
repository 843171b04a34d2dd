import { type Blend, type Fill, PICTURE, Sprite } from "../draw";
import { Color } from "../math";
import { type Child, type Element, type ElementOptions, element } from "./element";
import { part } from "./part";
import { asset } from "./reference";

export interface PictureOptions extends ElementOptions {
  tint?: string;
  blend?: Blend;
  /** Without its colour. */
  grey?: boolean;
  /** Shows only the part of the picture that begins at `fillStart` and is `fillRange` long, as shares. */
  fill?: Fill;
  fillStart?: number;
  fillRange?: number;
}

/** Without a size it has its own, with `w` alone its own proportions. A picture with slices keeps its borders. */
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
