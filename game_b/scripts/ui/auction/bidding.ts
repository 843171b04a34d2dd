import { AUCTION_SET, Core, Util } from "../../core";
import type { Lot } from "./lot";

/** Seconds until a new lot is shown closely, and from there until the bidding opens. */
const [FIRST_LOOK, OPENING] = [2, 1];
/** Seconds from bid to bid, while the others go on by themselves, and until they answer the player. */
const [ROUND, ANSWER] = [2, 2];
/** Seconds of silence before each call, and before the hammer falls. */
const SILENCE = 3;
const CALLS = 3;

/** What the hall does when the bidding has come so far. */
export interface Hall {
  /** Shows the lot closely; `lookedAt` says that this is over. */
  show(lot: Lot): void;
  /** A special event; `resume` ends it. */
  interrupt(lot: Lot): void;
  hearBid(lot: Lot, seatId: number): void;
  /** Going once, twice, thrice. */
  call(lot: Lot, count: number): void;
  /** Returns how many seconds the hammer takes. */
  knockDown(lot: Lot): number;
  settle(lot: Lot): void;
}

/** Each has one time at most. */
type Step = "look" | "opening" | "round" | "answer" | "settling";

/**
 * The course of an auction, by one clock. A lot is announced, looked at, and open for bids; after a silence it is called
 * three times, knocked down and settled. Any bid breaks the silence, and a new lot cancels what was planned for the last.
 */
export class Bidding {
  lot: Lot | null = null;
  /** The others bid, and the silence counts. */
  isOpen = false;
  /** While a video plays. */
  isPaused = false;
  /** Those of the other bidders. */
  seatIds: readonly number[] = [];

  readonly #planned = new Map<Step, { seconds: number; run: () => void }>();
  /** Since the last bid on this lot. */
  #silence?: number;
  #calls = 0;
  #lastSeatId?: number;

  constructor(private readonly hall: Hall) {}

  /** From now on the others bid, whenever a lot is open. */
  begin(): void {
    this.#plan("round", ROUND, () => {
      this.begin();
      if (this.isOpen && this.lot && !this.lot.isDear) this.#bidOfOthers();
    });
  }

  /** A lot that follows a skipped one is open for bids at once. */
  start(lot: Lot): void {
    this.#forget("look", "opening", "answer", "settling");
    this.#silence = undefined;
    this.lot = lot;
    this.#plan("look", FIRST_LOOK, () => {
      lot.isOnShow = true;
      this.hall.show(lot);
    });
  }

  /** The player has seen the lot closely. */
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

  /** The player's bid, which may come before the lot is open. */
  bid(): void {
    const { lot } = this;
    if (!lot || lot.isKnockedDown) return;
    lot.bid(true);
    this.#breakSilence();
    if (this.isOpen && lot.isDear && Util.isTriggerProb(lot.answerRate)) {
      this.#plan("answer", ANSWER, () => this.isOpen && this.#bidOfOthers());
    }
  }

  tick(dt: number): void {
    if (this.isPaused) return;
    this.#listen(dt);
    for (const [step, plan] of [...this.#planned]) {
      // Another step may have cancelled it just now.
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
