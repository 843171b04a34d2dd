import { Emitter } from "#engine/events";

interface StockEvents {
  /** A stone has written into its stock record: the shop's record raises its save flag. */
  changed: [];
  /** The shop's record has reached the store, so pictures that it no longer names may go. */
  written: [];
}

/** All that stones and the shop's record know of each other. */
export const stockEvents = new Emitter<StockEvents>();
