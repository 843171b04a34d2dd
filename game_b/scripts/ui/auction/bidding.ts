import { AUCTION_SET, Core, Util } from "../../core";
import type { Lot } from "./lot";

/** Seconds until the details of a new item are shown, and from then until bidding starts. */
const [FIRST_LOOK, OPENING] = [2, 1];
/** Seconds between two bids of the others, and until they react to the player's bid. */
const [ROUND, ANSWER] = [2, 2];
/** Seconds without a bid before each call, and before the item is sold. */
const SILENCE = 3;
const CALLS = 3;

/** The reactions of the auction hall to the events of an auction. */
export interface Hall {
  /** Shows the item's details. Call `lookedAt` when they are closed. */
  show(lot: Lot): void;
  /** Starts a special event. Call `resume` when it is over. */
  interrupt(lot: Lot): void;
  hearBid(lot: Lot, seatId: number): void;
  /** Announces "going once", "twice" and "third time". */
  call(lot: Lot, count: number): void;
  /** Returns the duration of the hammer animation in seconds. */
  knockDown(lot: Lot): number;
  settle(lot: Lot): void;
}

/** Steps that can be scheduled, each at most once at a time. */
type Step = "look" | "opening" | "round" | "answer" | "settling";

/**
 * Controls the sequence of an auction. An item is announced and shown, then bids are accepted. After a time without
 * bids it is called three times, then sold. Each bid restarts this time, and a new item cancels all scheduled steps.
 */
export class Bidding {
  lot: Lot | null = null;
  /** Whether bids are accepted and time without bids is counted. */
  isOpen = false;
  /** The seats of the other bidders. */
  seatIds: readonly number[] = [];

  readonly #planned = new Map<Step, { seconds: number; run: () => void }>();
  /** Seconds since the last bid on this item. */
  #silence?: number;
  #calls = 0;
  #lastSeatId?: number;

  constructor(private readonly hall: Hall) {}

  /** Lets the others bid whenever bids are accepted. */
  begin(): void {
    this.#plan("round", ROUND, () => {
      this.begin();
      if (this.isOpen && this.lot && !this.lot.isExpensive) this.#bidOfOthers();
    });
  }

  /** If the previous item was skipped, bids are accepted at once. */
  start(lot: Lot): void {
    this.#forget("look", "opening", "answer", "settling");
    this.#silence = undefined;
    this.lot = lot;
    this.#plan("look", FIRST_LOOK, () => {
      lot.isOnShow = true;
      this.hall.show(lot);
    });
  }

  /** Call it when the player has closed the item's details. */
  lookedAt(lot: Lot): void {
    if (lot !== this.lot || !lot.isOnShow || lot.isKnockedDown) return;
    lot.isOnShow = false;
    if (Util.isTriggerProb(Core.config.getAuctionSetConfig(AUCTION_SET.SpecialEventRate))) {
      this.isOpen = false;
      this.hall.interrupt(lot);
    } else this.resume(lot);
  }

  resume(lot: Lot): void {
    if (lot !== this.lot || lot.isKnockedDown) return;
    this.#plan("opening", OPENING, () => {
      this.isOpen = true;
    });
  }

  /** Makes a bid for the player, who may bid before the others start. */
  bid(): void {
    const { lot } = this;
    if (!lot || lot.isKnockedDown) return;
    lot.bid(true);
    this.#breakSilence();
    if (this.isOpen && lot.isExpensive && Util.isTriggerProb(lot.answerRate)) {
      this.#plan("answer", ANSWER, () => this.isOpen && this.#bidOfOthers());
    }
  }

  tick(dt: number): void {
    this.#listen(dt);
    for (const [step, plan] of [...this.#planned]) {
      // An earlier step may have cancelled or replaced this one.
      if (this.#planned.get(step) !== plan) continue;
      plan.seconds -= dt;
      if (plan.seconds > 0) continue;
      this.#planned.delete(step);
      plan.run();
    }
  }

  #listen(dt: number): void {
    const { lot } = this;
    if (!lot || !this.isOpen || this.#silence === undefined) return;
    this.#silence += dt;
    if (this.#silence <= SILENCE * (this.#calls + 1)) return;
    this.#calls += 1;
    if (this.#calls <= CALLS) this.hall.call(lot, this.#calls);
    else this.#knockDown(lot);
  }

  #knockDown(lot: Lot): void {
    this.isOpen = false;
    lot.isKnockedDown = true;
    this.#forget("look", "opening", "answer");
    this.#plan("settling", this.hall.knockDown(lot), () => this.hall.settle(lot));
  }

  /** The same seat never bids twice in a row, even if the player has bid in between. */
  #bidOfOthers(): void {
    const { lot } = this;
    if (!lot) return;
    const others = this.seatIds.filter((id) => id !== this.#lastSeatId);
    const seatId = others[Util.randomInt(0, others.length - 1)];
    this.#lastSeatId = seatId;
    lot.bid(false);
    this.#breakSilence();
    this.hall.hearBid(lot, seatId);
  }

  #breakSilence(): void {
    this.#silence = 0;
    this.#calls = 0;
  }

  #plan(step: Step, seconds: number, run: () => void): void {
    this.#planned.set(step, { seconds, run });
  }

  #forget(...steps: Step[]): void {
    for (const step of steps) this.#planned.delete(step);
  }
}
