import { clock, type PageTimer } from "#engine/time";
import { proto } from "./schema";
import type { SocketFrame } from "./socket-frame";

const PAUSE = 100;
/** These messages are only valid on the socket for which they were created, so they aren't queued. */
const NEVER_KEPT = [proto.Message.C2S_Heart, proto.Message.C2S_Login];

/** Frames that wait for the socket. They are sent newest first, with a pause in between. */
export class Outbox {
  #frames: SocketFrame[] = [];
  #pause?: PageTimer;

  constructor(private readonly send: (frame: SocketFrame) => boolean) {}

  keep(frame: SocketFrame): void {
    if (!NEVER_KEPT.includes(frame.msgId)) this.#frames.push(frame);
  }

  /** If the socket refuses a frame, this and all older ones stay in the queue. */
  drain(): void {
    clock.cancel(this.#pause);
    const newest = this.#frames.at(-1);
    if (!newest || !this.send(newest)) return;
    this.#frames.pop();
    this.#pause = clock.after(PAUSE, () => this.drain());
  }

  clear(): void {
    this.#frames = [];
  }
}
