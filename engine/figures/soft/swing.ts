import { clamp } from "../../math";

/** The simulation would be unstable with longer steps, in seconds. */
const STEP = 0.016;
/** After a longer movement within a tick, nothing swings: the figure was put elsewhere. */
const JUMP = 400;

/** Something that swings behind the body, like hair, a skirt or a tail. */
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
