// In scenes 750 wide and 1624 high, from their upper edge.

/** Of the lake as it is seen from the deck. */
export const SHORE = 650;
export const DECK = 1064;

/** Of the lake cut open. */
export const SURFACE = 420;
export const JETTY = 386;
/** Where the angler stands on the jetty. */
export const ANGLER = { x: 664, y: 396, scale: 0.5 };

/** Half across, in the dial's middle: the water, the arcs, the dial. */
export const DIAL = { water: 99, arc: [108, 160], face: 164, rim: 194 } as const;
