import type { Triple } from "#engine/space";

/** Of a stone at scale 1. */
export const HALF_SIZE: Triple = [0.106, 0.05, 0.054];

/** Where the saws go, along x. */
export const CUTS = { left: -0.047, big: 0, right: 0.047 };

/** Degrees about y by which all cuts run aslant, so that a blade shows its side and a cut stone its thickness. */
export const SLANT = 28;
