/** So many of an item; item 1 is gold. */
export type ItemPair = [itemId: number, count: number];

/** Least and greatest number. */
export type Range = [min: number, max: number];
