/** Where things stand in a room, 750 by 1624. All three rooms have the same seat, so that everybody keeps a place. */
export const ROOM = { w: 750, h: 1624 };
/** Where the wall ends. */
export const FLOOR = 850;
/** The line on which the bed and the sofas stand, and how high one sits. */
export const [GROUND, SEAT] = [1046, 108];
/** What lies outside, from the left upper corner of the room. */
export const OUTSIDE = { y: 290, h: 600 };
/** The middle of the shack's window, and its hole. */
export const WINDOW = { x: 326, y: 560, w: 236, h: 224 };
/** The middle of the hole in the floor. */
export const HOLE = { x: 176, y: 1112 };
