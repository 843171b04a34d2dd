/** Side of the square that holds a base shape, at scale 1. */
export const STONE_SIZE = 384;
export const OUTLINE_WIDTH = 2;
export const SKIN_WIDTH = 10;
/** Side of the layer that can be scraped. Pieces are placed by it, so saved stones rely on it. */
export const INTERIOR_SIZE = STONE_SIZE - 2 * (OUTLINE_WIDTH + SKIN_WIDTH);
