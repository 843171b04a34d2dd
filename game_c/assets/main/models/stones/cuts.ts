import type { Triple } from "#engine/space";

/** Half the size of a stone at scale 1. */
export const HALF_SIZE: Triple = [0.106, 0.05, 0.054];

/** Positions of the three cuts along x. */
export const CUTS = { left: -0.047, big: 0, right: 0.047 };

/**
 * Rotation of all cuts about y in degrees, so that the side of the blade and the thickness of a cut stone are visible.
 */
export const SLANT = 28;
