// In a scene 750 wide and 1624 high, from its upper edge.

/** From road to road, as the rope's reach grows. */
export const STEP = 190;
/** The nearest one first: where those who run on it set their feet. */
export const ROADS = [0, 1, 2].map((far) => 1006 - far * STEP);
export const HILL = 494;
/** Each road's own colour, which its third of the charge bears too. */
export const SIGNALS = ["#6fdc4b", "#ffc531", "#ff6f52"];
/** The middle of the player's fist. */
export const FIST = 1230;
