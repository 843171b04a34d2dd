/** All of the game is laid out for this. */
export const STAGE_SIZE = { width: 750, height: 1624 };
