// Positions in a scene 750 wide and 1624 high, from the upper edge.

/** Distance between the roads. */
export const STEP = 190;
/** The y positions of the runners' feet on each road. The nearest road is the first. */
export const ROADS = [0, 1, 2].map((far) => 1006 - far * STEP);
export const HILL = 494;
/** The colour of each road, and of its third of the charge bar. */
export const SIGNALS = ["#6fdc4b", "#ffc531", "#ff6f52"];
/** The middle of the player's fist. */
export const FIST = 1230;
