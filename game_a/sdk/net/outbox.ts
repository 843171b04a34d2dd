import { clock, type PageTimer } from "#engine/time";
import { proto } from "./schema";
import type { SocketFrame } from "./socket-frame";

const PAUSE = 100;
/** These mean nothing on a later socket. */
const NEVER_KEPT = [proto.Message.C2S_Heart, proto.Message.C2S_Login];

/** Plain frames that wait for the socket. They leave newest first, with a pause between them. */
export class Outbox {
  #frames: SocketFrame[] = [];
  #pause?: PageTimer;

  constructor(private readonly send: (frame: SocketFrame) => boolean) {}

  keep(frame: SocketFrame): void {
    if (!NEVER_KEPT.includes(frame.msgId)) this.#frames.push(frame);
  }

  /** A frame that the socket refuses stays, with all older ones, for the next drain. */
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
