/**
 * Positions in a room of 750 by 1624. The seats of all three rooms have the same position, so that people needn't be
 * moved.
 */
export const ROOM = { w: 750, h: 1624 };
/** The y position at which the wall ends. */
export const FLOOR = 850;
/** The y position on which the bed and the sofas stand, and the height of their seats. */
export const [GROUND, SEAT] = [1046, 108];
/** Position and height of the view outside, from the upper left corner of the room. */
export const OUTSIDE = { y: 290, h: 600 };
/** The middle and size of the shack's window. */
export const WINDOW = { x: 326, y: 560, w: 236, h: 224 };
/** Where the second home's curtains hang, from the middle of the window. */
export const CURTAIN = { x: 150, y: -162 };
/** The middle of the hole in the floor. */
export const HOLE = { x: 176, y: 1112 };
