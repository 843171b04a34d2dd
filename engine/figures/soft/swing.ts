import { clamp } from "../../math";

/** Small steps: a stiff spring bursts in large ones. */
const STEP = 0.016;
/** Whoever moves farther at once was set down there, and nothing swings after it. */
const JUMP = 400;

/** Something that hangs and comes after: hair, skirts, tails. */
export class Swing {
  value = 0;

  #place: number | null = null;
  #speed = 0;

  constructor(
    private readonly stiffness: number,
    private readonly damping: number,
    private readonly most: number,
  ) {}

  follow(x: number, seconds: number): void {
    if (this.#place === null || Math.abs(x - this.#place) > JUMP) {
      this.#place = x;
      this.#speed = 0;
    }
    for (let left = Math.min(seconds, 0.1); left > 0; left -= STEP) {
      const step = Math.min(left, STEP);
      this.#speed += ((x - this.#place) * this.stiffness - this.#speed * this.damping) * step;
      this.#place += this.#speed * step;
    }
    this.value = clamp(this.#place - x, -this.most, this.most);
  }
}
