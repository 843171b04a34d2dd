// The picture that both sides draw: the play screen of game C with as much as possible. One of nine stones is in the
// hand, the small saw rotates below it, the lamp swings, dust moves, and a hint's hand is shown. No finger is down.

/** The engine may take this many times as long. */
export const LIMIT = 1.3;
/** The game whose assets are served to both sides. */
export const GAME = "game_c";
/** Too slow to render a thousand times without a GPU. */
export const IS_HEAVY = true;
