import { clock, random } from "#engine/time";
import { type EditBuyerOffer, isFillRateInEditBuyerRange, rollEditBuyerOffer } from "../../record";
import { EDIT_BUYER_CHANCE_PER_SEC, EDIT_BUYER_MIN_INTERVAL_MS, EDIT_BUYER_PER_FOCUS_MAX } from "../../tuning";

/** No buyer comes for this long after a refusal. */
const REST_MS = 6000;

/**
 * Decides at random when a buyer visits during one stay on the workbench: a few times, with a minimum time in between.
 */
export class OfferRule {
  #offers = 0;
  #lastOffer = -Infinity;
  #lastAnswer = -Infinity;

  /**
   * Call it when an offer was refused. Without a pause, the next one could appear at once after a long question, as if the
   * answer hadn't counted.
   */
  pause(): void {
    this.#lastAnswer = clock.now;
  }

  /** Call it once a second. */
  draw(value: number, fillRate: number): EditBuyerOffer | null {
    if (!isFillRateInEditBuyerRange(fillRate) || this.#offers >= EDIT_BUYER_PER_FOCUS_MAX) return null;
    if (clock.now < Math.max(this.#lastOffer + EDIT_BUYER_MIN_INTERVAL_MS, this.#lastAnswer + REST_MS)) return null;
    if (random() > EDIT_BUYER_CHANCE_PER_SEC) return null;
    this.#offers++;
    this.#lastOffer = clock.now;
    return rollEditBuyerOffer(value, fillRate);
  }
}
