import { Emitter } from "../events";
import { clock } from "./clock";
import { Pace } from "./pace";

/** The phases of a tick, in their order. Those from "start" to "afterUpdate" rest in a logic pause. */
interface Phases {
  begin: [];
  start: [];
  update: [dt: number];
  lateUpdate: [dt: number];
  afterUpdate: [];
  dispose: [];
  layout: [];
  beforeDraw: [];
  /** Nothing moves any more: what is drawn by hand goes up to the graphics card. */
  beforeCommit: [];
  /** Cameras draw into textures. */
  paint: [];
  /** The screen is drawn; in stepped time only once, at the end. */
  show: [];
  afterDraw: [];
}

/** A longer frame means that the page was in the background, so it doesn't count as played time. */
const IMPLAUSIBLE_SECONDS = 1;

/** The frame loop. Its times are seconds. */
class Loop extends Emitter<Phases> {
  frameRate = 60;
  timeScale = 1;
  /** No updates, schedules or tweens; drawing and touches go on. */
  logicPaused = false;
  /** No ticks at all; page timers go on. */
  paused = false;

  #frame = 0;
  #rawDt = 0;
  #request?: number;

  /** Ticks begun so far. */
  get frame(): number {
    return this.#frame;
  }

  get rawDt(): number {
    return this.#rawDt;
  }

  get dt(): number {
    return this.#rawDt * this.timeScale;
  }

  /** Follows real time. */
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

  /** Stops real time and plays `seconds` as fast as the machine can: ticks, timers, downloads and promises. */
  async step(seconds: number, shown = true): Promise<void> {
    this.stop();
    const { port1, port2 } = new MessageChannel();
    // A message arrives only after all promise continuations, with those that they set off.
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

  /** One pass through all phases. */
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
