import { Emitter } from "../events";
import { clock } from "./clock";
import { Pace } from "./pace";

/** The phases of a tick in their order. "start" to "afterUpdate" are skipped while `logicPaused` is true. */
interface Phases {
  begin: [];
  start: [];
  update: [dt: number];
  lateUpdate: [dt: number];
  afterUpdate: [];
  dispose: [];
  layout: [];
  beforeDraw: [];
  /** Nothing is changed after this phase. Data for the GPU can be uploaded. */
  beforeCommit: [];
  /** Cameras draw to textures. */
  paint: [];
  /** The screen is drawn. `step` only emits this once, at the end. */
  show: [];
  afterDraw: [];
}

/** If a frame takes longer, the page was in the background. This time doesn't count. */
const IMPLAUSIBLE_SECONDS = 1;

/** The frame loop. All times are in seconds. */
class Loop extends Emitter<Phases> {
  frameRate = 60;
  timeScale = 1;
  /** Stops updates, schedules and tweens, but not drawing and touches. */
  logicPaused = false;
  /** Stops all ticks, but not the timers of `clock`. */
  paused = false;

  #frame = 0;
  #rawDt = 0;
  #request?: number;

  /** The number of ticks so far. */
  get frame(): number {
    return this.#frame;
  }

  get rawDt(): number {
    return this.#rawDt;
  }

  get dt(): number {
    return this.#rawDt * this.timeScale;
  }

  /** Whether the loop runs in real time. */
  get isRunning(): boolean {
    return this.#request !== undefined;
  }

  /** Starts the loop in real time. */
  run(): void {
    if (this.#request !== undefined) return;
    clock.run();
    const pace = new Pace();
    let last = clock.now;
    const onDisplayFrame = (time: number) => {
      this.#request = requestAnimationFrame(onDisplayFrame);
      if (!pace.isDue(time, 1000 / this.frameRate)) return;
      const { now } = clock;
      this.tick((now - last) / 1000);
      last = now;
    };
    this.#request = requestAnimationFrame(onDisplayFrame);
  }

  stop(): void {
    if (this.#request !== undefined) cancelAnimationFrame(this.#request);
    this.#request = undefined;
    clock.stop();
  }

  /**
   * Stops the loop in real time, and simulates this time as fast as possible, including timers, downloads and promises.
   */
  async step(seconds: number, shown = true): Promise<void> {
    this.stop();
    const { port1, port2 } = new MessageChannel();
    // A message event is only delivered after all callbacks of promises.
    const continuations = () =>
      new Promise((done) => {
        port1.onmessage = done;
        port2.postMessage(null);
      });
    for (let left = seconds; left > 0.5 / this.frameRate; left -= 1 / this.frameRate) {
      await clock.wind(1000 / this.frameRate, continuations);
      this.tick(1 / this.frameRate, false);
    }
    await clock.wind(0, continuations);
    port1.close();
    if (shown) this.emit("show");
  }

  /** Runs all phases once. */
  tick(seconds: number, shown = true): void {
    if (this.paused) return;
    this.#frame++;
    this.#rawDt = seconds > IMPLAUSIBLE_SECONDS ? 1 / this.frameRate : Math.max(0, seconds);
    this.emit("begin");
    if (!this.logicPaused) {
      this.emit("start");
      this.emit("update", this.dt);
      this.emit("lateUpdate", this.dt);
      this.emit("afterUpdate");
    }
    this.emit("dispose");
    this.emit("layout");
    this.emit("beforeDraw");
    this.emit("beforeCommit");
    this.emit("paint");
    if (shown) this.emit("show");
    this.emit("afterDraw");
  }
}

export const loop = new Loop();
