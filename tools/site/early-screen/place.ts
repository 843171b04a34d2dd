import type { Place } from "#engine/layout";

/** A parent element in design pixels, and its anchor relative to its size. */
export interface Parent {
  w: number;
  h: number;
  pivot: readonly [x: number, y: number];
}

/** One rem is 100 design pixels. */
export const rem = (pixels: number): string => `${+(pixels / 100).toFixed(3)}rem`;

/** The CSS of an element's position and size, which follow those of its parent as in the game. */
export function placeOf({ x = 0, y = 0, from, pivot = [0, 0], follow = {}, ...more }: Place, parent: Parent): string {
  const { w = 0, h = 0, turn, alpha, scale } = more;
  const [right, down] = from === "anchor" ? [parent.w * parent.pivot[0] + x, parent.h * parent.pivot[1] - y] : [x, y];
  const across = follow.x ?? (follow.w ? 0 : parent.pivot[0]);
  const along = follow.y ?? (follow.h ? 0 : parent.pivot[1]);
  const [wide, high] = [follow.w ?? 0, follow.h ?? 0];
  return [
    `left:${length(across, right - w * pivot[0], parent.w)}`,
    `top:${length(along, down - h * pivot[1], parent.h)}`,
    `width:${length(wide, w, parent.w)}`,
    `height:${length(high, h, parent.h)}`,
    ...(alpha === undefined ? [] : [`opacity:${alpha}`]),
    ...(turn || scale ? [`transform:rotate(${turn ?? 0}deg) scale(${scale ?? 1})`] : []),
    ...(turn || scale ? [`transform-origin:${pivot[0] * 100}% ${pivot[1] * 100}%`] : []),
  ].join(";");
}

/** A length that changes by a share of the parent's growth. */
function length(share: number, pixels: number, whole: number): string {
  return share === 0 ? rem(pixels) : `calc(${+(share * 100).toFixed(2)}% + ${rem(pixels - share * whole)})`;
}
