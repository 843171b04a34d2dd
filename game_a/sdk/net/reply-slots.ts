/*
 * Matches RPC replies to their callbacks, and ends a call without a reply after 30 seconds with
 * `NO_REPLY`. `open` and `answer` also emit the start and end events by which open calls are
 * counted.
 */
import { guard } from "#engine/events";
import { clock, type PageTimer } from "#engine/time";
import { NetEvent } from "../enums";
import type { EventDispatcher } from "../event-dispatcher";
import { NO_REPLY, type ReplyCallback } from "./schema";

const TIME_LIMIT = 30_000;

/** Pending calls by sequence number. Each completes exactly once, by its reply or a timeout. */
export class ReplySlots {
  readonly #slots = new Map<number, { callback: ReplyCallback; limit: PageTimer }>();

  constructor(private readonly event: EventDispatcher) {}

  open(seq: number, callback: ReplyCallback): void {
    this.#slots.set(seq, { callback, limit: clock.after(TIME_LIMIT, () => this.answer(seq, NO_REPLY)) });
    this.event.dispatchEvent(NetEvent.RPC_CALL_START);
  }

  answer(seq: number, body: Uint8Array): void {
    const slot = this.#slots.get(seq);
    if (slot) {
      // Removed before the callback runs, so a second reply with this number finds no slot and is
      // merely logged.
      this.#slots.delete(seq);
      clock.cancel(slot.limit);
      guard(slot.callback, undefined, null, body);
      this.event.dispatchEvent(NetEvent.RPC_CALL_END);
    } else console.error(`rpc ${seq} not found`);
  }
}
