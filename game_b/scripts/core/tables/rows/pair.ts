/** An item and its amount. Item 1 is gold. */
export type ItemPair = [itemId: number, count: number];

/** Least and greatest number. */
export type Range = [min: number, max: number];
