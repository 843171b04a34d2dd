import type { AuctionNpcItem } from "./auction-npc-item";

/** Seconds from one move to the next; the hall gets restless in turns. */
const RESTS = [0.9, 1.4, 0.6, 1.8, 1.1];
const WAYS = 3;

/** The other bidders while they wait. It moves by a fixed round, so that it tells nothing about who bids next. */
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
}
