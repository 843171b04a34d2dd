import type { Size } from "#engine/math";

const EDGE = 35;

/** The visible area of a spotlight on a wide button. By default it is a square. */
export const windowAround = ({ width, height }: Size): Size => ({ width: width + EDGE, height: height + EDGE });
