import { clock, type PageTimer } from "#engine/time";

/** The server's time: that of the last heartbeat, incremented every second. It doesn't depend on the device's clock. */
export class ServerTicker {
  #time = 0;
  #tick?: PageTimer;

  constructor() {
    this.#countFrom(clock.wallTime);
  }

  onSyncTime(serverSeconds: number): void {
    this.#countFrom(serverSeconds * 1000);
  }

  getTimestamp(): number {
    return Math.floor(this.#time / 1000);
  }

  getTimestampMs(): number {
    return this.#time;
  }

  #countFrom(time: number): void {
    clock.cancel(this.#tick);
    this.#time = time;
    this.#tick = clock.after(1000, () => this.#countFrom(time + 1000));
  }
}
