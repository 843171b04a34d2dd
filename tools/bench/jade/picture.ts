// What both sides draw: game C's play screen at its fullest. One of nine stones is in the hand, the small saw spins
// below it, the lamp sways and breathes, dust drifts, and a hand shows the way over the panel. No finger is down.

/** The engine may take this many times as long. */
export const LIMIT = 1.3;
/** Its pictures and letters are served with both sides. */
export const GAME = "game_c";
/** Without a graphics card, filling its pixels a thousand times would take many minutes. */
export const IS_HEAVY = true;
