import type { LoadingView } from "./loading-view";

enum State {
  /** Moves slowly, since the progress isn't known yet. */
  creeping,
  /** Moves quickly through the first part of the way to the target, then slowly until the next target is set. */
  quick,
  slow,
  /** Everything has loaded: moves to the end in 20 frames. */
  filling,
  full,
}

const QUICK_PART = 0.7;
const FILLING_FRAMES = 20;
const SPEED = { [State.creeping]: 0.002, [State.quick]: 1 / 80, [State.slow]: 0.005 };

/** Animates the loading bar by a fixed amount in each frame. */
export class LoadingBar {
  #state = State.creeping;
  #speed = SPEED[State.creeping];
  #target = 0;

  constructor(private readonly view: LoadingView) {
    view.setProcess_vabri(0);
  }

  /** Call it when a part of the work starts. `target` is the progress at its end. */
  goTo(target: number): void {
    this.#target = target;
    this.#enter(State.quick, SPEED[State.quick]);
  }

  fill(): void {
    const left = 1 - this.view.getProcess_vabri();
    this.#enter(State.filling, left > 0 ? left / FILLING_FRAMES : 0.5);
  }

  advance(): void {
    const share = this.view.getProcess_vabri();
    const next = this.#next(share + this.#speed);
    if (next !== share) this.view.setProcess_vabri(next);
  }

  #next(share: number): number {
    if (this.#state === State.full) return 1;
    if (this.#state === State.creeping) return share;
    if (this.#state === State.slow) return Math.min(share, this.#target);
    if (this.#state === State.filling) {
      if (share < 1) return share;
      this.#state = State.full;
      return 1;
    }
    if (share < QUICK_PART * this.#target) return share;
    this.#enter(State.slow, SPEED[State.slow]);
    return Math.min(share, this.#target);
  }

  #enter(state: State, speed: number): void {
    this.#state = state;
    this.#speed = speed;
  }
}
