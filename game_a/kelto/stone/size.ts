/** Side of the square that contains a stone's shape, at scale 1. */
export const STONE_SIZE = 384;
export const OUTLINE_WIDTH = 2;
export const SKIN_WIDTH = 10;
/** Side of the layer that can be scraped. Never change it: the positions of pieces in saved stones depend on it. */
export const INTERIOR_SIZE = STONE_SIZE - 2 * (OUTLINE_WIDTH + SKIN_WIDTH);
