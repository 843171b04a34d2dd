import type { Rect } from "../../math";
import type { Node } from "../../node";
import { GuestLook } from "../guest-look";
import type { Look } from "../look";

/** The tolerance for rounding errors, in world units. */
const ROUNDING = 0.01;

/** Sets `isCovered` of all guest looks that are completely behind an opaque look. `looks` must be in drawing order. */
export function findCovered(looks: readonly Look[]): void {
  const lowest = looks.findIndex((look) => look instanceof GuestLook);
  if (lowest < 0) return;
  const covers: Rect[] = [];
  for (let at = looks.length - 1; at >= lowest; at--) {
    const look = looks[at];
    const { node } = look;
    if (look instanceof GuestLook) look.isCovered = covers.some((cover) => contains(cover, node.worldRect));
    if (at > lowest && look.isOpaque && isUpright(node) && isSolid(node)) covers.push(node.worldRect);
  }
}

function contains(outer: Rect, inner: Rect): boolean {
  return (
    outer.x <= inner.x + ROUNDING &&
    outer.y <= inner.y + ROUNDING &&
    outer.xMax >= inner.xMax - ROUNDING &&
    outer.yMax >= inner.yMax - ROUNDING
  );
}

const isUpright = ({ worldMatrix: { values } }: Node): boolean => values[1] === 0 && values[4] === 0;

const isSolid = ({ opacity, parent }: Node): boolean => opacity === 255 && (!parent || isSolid(parent));
