import type { AuctionNpcItem } from "./auction-npc-item";

/** Seconds between two idle animations, used in turn. */
const RESTS = [0.9, 1.4, 0.6, 1.8, 1.1];
const WAYS = 3;
const CALLS = 3;

/** Idle animations of the other bidders. They follow a fixed sequence, so that they don't reveal who bids next. */
export class Crowd {
  #seconds = 0;
  #moves = 0;

  constructor(private readonly seats: readonly AuctionNpcItem[]) {}

  tick(dt: number): void {
    this.#seconds += dt;
    if (this.#seconds < RESTS[this.#moves % RESTS.length]) return;
    this.#seconds = 0;
    this.#moves += 1;
    this.seats[(this.#moves * 4) % this.seats.length]?.fidget(this.#moves % WAYS);
  }

  /** Nobody outbids the player: with each call a third of the others gives up. */
  giveUp(call: number): void {
    for (const [index, seat] of this.seats.entries()) if (index % CALLS === call - 1) seat.giveUp();
  }
}
