/** Positions of the boards over the window and over the hole in the floor, relative to the middle, with y down. */
export const MENDED_WINDOW = [
  { x: 4, y: -58, turn: -5, width: 296 },
  { x: -4, y: 58, turn: 4, width: 300 },
] as const;

export const MENDED_FLOOR = [
  { x: -4, y: -26, turn: 3, width: 276 },
  { x: 4, y: 26, turn: -2, width: 290 },
] as const;
