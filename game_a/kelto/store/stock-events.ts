import { Emitter } from "#engine/events";

interface StockEvents {
  /** A stone has changed its stock record, so the shop's record must be saved. */
  changed: [];
  /** The shop's record has been stored, so pictures that it no longer refers to can be deleted. */
  written: [];
}

/** The events between stones and the shop's record, which don't import each other. */
export const stockEvents = new Emitter<StockEvents>();
