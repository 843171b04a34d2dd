// Positions in scenes 750 wide and 1624 high, from the upper edge.

/** The shore in the view from the jetty. */
export const SHORE = 650;
export const DECK = 1064;

/** The water's surface in the underwater view. */
export const SURFACE = 420;
export const JETTY = 386;
/** Position and scale of the angler on the jetty. */
export const ANGLER = { x: 664, y: 396, scale: 0.5 };

/** Radii of the dial: the water, the inner and outer radius of the targets, the wheel and its edge. */
export const DIAL = { water: 99, arc: [108, 160], face: 164, rim: 194 } as const;
