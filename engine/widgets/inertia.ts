import { clamp, lerp } from "../math";
import { clock, ease } from "../time";

/** How fast the speed decreases, and how fast the content returns from beyond its ends, per second. */
const [FRICTION, SPRING] = [3, 16];
/** How far a finger can pull the content beyond its ends. */
const SLACK = 260;
/** Slower content stops, in pixels per second. */
const STILL = 12;
const FASTEST = 8000;
/** The speed of a swipe is measured over the last milliseconds before the finger is lifted. */
const MEMORY_MS = 100;

interface Glide {
  from: number;
  to: number;
  seconds: number;
  time: number;
}

/**
 * A scroll offset that follows a finger, continues to move when the finger is lifted, and returns elastically if it is
 * beyond one of its ends.
 */
export class Inertia {
  offset = 0;
  /** The greatest offset, apart from elastic movements. */
  end = 0;

  #speed = 0;
  #hold: { finger: number; offset: number } | null = null;
  #glide: Glide | null = null;
  #trail: { finger: number; time: number }[] = [];

  get isRunning(): boolean {
    return this.#glide !== null || Math.abs(this.#speed) > 10 * STILL;
  }

  get isHeld(): boolean {
    return this.#hold !== null;
  }

  /** In pixels per second. Positive if the offset increases. */
  get speed(): number {
    return this.#speed;
  }

  jumpTo(offset: number): void {
    this.offset = clamp(offset, 0, this.end);
    this.halt();
  }

  /** Reaches the offset in this time. `Infinity` is the end, even if the end changes meanwhile. */
  glideTo(offset: number, seconds: number): void {
    this.halt();
    this.#glide = { from: this.offset, to: offset, seconds, time: 0 };
  }

  halt(): void {
    this.#speed = 0;
    this.#glide = null;
  }

  grab(finger: number): void {
    this.halt();
    this.#hold = {
      finger,
      offset: this.#beyondEnds(this.offset, (over) => (SLACK * over) / Math.max(1, SLACK - over)),
    };
    this.#trail = [{ finger, time: clock.now }];
  }

  pull(finger: number): void {
    if (!this.#hold) return;
    const wanted = this.#hold.offset + this.#hold.finger - finger;
    this.offset = this.#beyondEnds(wanted, (over) => (SLACK * over) / (SLACK + over));
    this.#trail = [...this.#recent(), { finger, time: clock.now }];
  }

  letGo(): void {
    const trail = this.#recent();
    const seconds = trail.length > 1 ? (clock.now - trail[0].time) / 1000 : 0;
    this.#speed = seconds > 0 ? clamp((trail[0].finger - trail.at(-1)!.finger) / seconds, -FASTEST, FASTEST) : 0;
    this.#hold = null;
  }

  advance(dt: number): void {
    if (this.#hold) return;
    if (this.#glide) {
      this.#glideOn(this.#glide, dt);
      return;
    }
    const rest = clamp(this.offset, 0, this.end);
    const isOver = rest !== this.offset;
    if (isOver) this.offset = lerp(rest, this.offset, Math.exp(-SPRING * dt));
    this.offset += this.#speed * dt;
    this.#speed *= Math.exp(-(isOver ? 2 * SPRING : FRICTION) * dt);
    if (Math.abs(this.#speed) < STILL) this.#speed = 0;
    if (isOver && this.#speed === 0 && Math.abs(this.offset - rest) < 0.5) this.offset = rest;
  }

  #glideOn(glide: Glide, dt: number): void {
    glide.time += dt;
    const share = clamp(glide.time / glide.seconds, 0, 1);
    this.offset = lerp(glide.from, clamp(glide.to, 0, this.end), ease.cubicOut(share));
    if (share === 1) this.#glide = null;
  }

  #recent(): { finger: number; time: number }[] {
    return this.#trail.filter(({ time }) => clock.now - time <= MEMORY_MS);
  }

  #beyondEnds(offset: number, bend: (over: number) => number): number {
    const rest = clamp(offset, 0, this.end);
    return rest + Math.sign(offset - rest) * bend(Math.abs(offset - rest));
  }
}
