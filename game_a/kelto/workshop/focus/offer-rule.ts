import { clock, random } from "#engine/time";
import { type EditBuyerOffer, isFillRateInEditBuyerRange, rollEditBuyerOffer } from "../../record";
import { EDIT_BUYER_CHANCE_PER_SEC, EDIT_BUYER_MIN_INTERVAL_MS, EDIT_BUYER_PER_FOCUS_MAX } from "../../tuning";

/**
 * Decides at random when a buyer visits during one stay on the workbench: a few times, with a minimum time in between.
 */
export class OfferRule {
  #offers = 0;
  #lastOffer = -Infinity;

  /** Call it once a second. */
  draw(value: number, fillRate: number): EditBuyerOffer | null {
    if (!isFillRateInEditBuyerRange(fillRate) || this.#offers >= EDIT_BUYER_PER_FOCUS_MAX) return null;
    if (clock.now - this.#lastOffer < EDIT_BUYER_MIN_INTERVAL_MS || random() > EDIT_BUYER_CHANCE_PER_SEC) return null;
    this.#offers++;
    this.#lastOffer = clock.now;
    return rollEditBuyerOffer(value, fillRate);
  }
}
