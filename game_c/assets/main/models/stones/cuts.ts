import type { Triple } from "#engine/space";

/** Half the size of a stone at scale 1. */
export const HALF_SIZE: Triple = [0.106, 0.05, 0.054];

/** Positions of the three cuts along x. */
export const CUTS = { left: -0.047, big: 0, right: 0.047 };

/**
 * Rotation of all cuts about y in degrees, so that the side of the blade and the thickness of a cut stone are visible.
 */
export const SLANT = 28;

/** How far the long axis of a stone is lower and farther back at its right end, per unit of length. */
export const LEAN = { y: 0.05, z: 0.4 };

/** Names of the pieces of the skin, from left to right. */
export const PIECES = ["ST_D", "ST_B", "ST_C", "ST_A"];

/** Name of the skin that is shown until the stone is sawn. */
export const WHOLE = "whole";
