import { guard } from "../events";
import { type Freezable, timeFor } from "./frozen";
import { loop } from "./loop";
import { call, change, parallel, type Run, repeat, type Step, sequence, type TweenOptions } from "./tween-steps";

export type { TweenOptions };
export type TweenValues<Target> = { [Key in keyof Target as Target[Key] extends number ? Key : never]?: number };

/** The values for a uniform scale in 2D. */
export const scaled = (scale: number) => ({ scaleX: scale, scaleY: scale });

type Numbers = Record<string, number>;

const playing = new Set<Playing>();

loop.on("update", advanceTweens);

/** Called in each tick. Games may call it while `loop.logicPaused` is true. */
export function advanceTweens(dt: number): void {
  if (playing.size === 0) return;
  for (const play of [...playing]) guard(play.advance, play, dt);
}

class Playing {
  readonly #run: Run;

  constructor(
    readonly target: Freezable & { isValid?: boolean },
    step: Step,
  ) {
    this.#run = step(this, false);
    playing.add(this);
  }

  get isOver(): boolean {
    return !playing.has(this) || this.target.isValid === false;
  }

  advance(dt: number): void {
    if (this.isOver || this.#run(timeFor(this.target, dt)) !== null) playing.delete(this);
  }
}

/**
 * Animates numbers of an object in steps. Times are in seconds, affected by `loop.timeScale`. The tween ends if the
 * object's `isValid` becomes false.
 */
export class Tween<Target extends object> {
  #steps: Step[] = [];
  #play?: Playing;

  constructor(private readonly target: Target) {}

  to(seconds: number, values: TweenValues<Target>, options?: TweenOptions): this {
    return this.#add(change(this.target as Numbers, seconds, () => values as Numbers, options));
  }

  by(seconds: number, amounts: TweenValues<Target>, options?: TweenOptions): this {
    const target = this.target as Numbers;
    const ends = () => Object.entries(amounts as Numbers).map(([key, amount]) => [key, target[key] + amount]);
    return this.#add(change(target, seconds, () => Object.fromEntries(ends()), options));
  }

  set(values: TweenValues<Target>): this {
    return this.to(0, values);
  }

  delay(seconds: number): this {
    return this.to(seconds, {});
  }

  call(callback: () => unknown): this {
    return this.#add(call(callback));
  }

  /** Adds the steps of other tweens, one tween after the other. */
  sequence(...others: Tween<object>[]): this {
    return this.#add(sequence(others.map((other) => sequence(other.#steps))));
  }

  /** Adds the steps of other tweens, which run at the same time. */
  parallel(...others: Tween<object>[]): this {
    return this.#add(parallel(others.map((other) => sequence(other.#steps))));
  }

  /** Repeats all steps so far backwards. */
  andBack(): this {
    const there = sequence(this.#steps);
    this.#steps = [there, (play, backwards) => there(play, !backwards)];
    return this;
  }

  /** `times` includes the first run. */
  repeat(times: number): this {
    this.#steps = [repeat(sequence(this.#steps), times)];
    return this;
  }

  forever(): this {
    return this.repeat(Infinity);
  }

  start(): this {
    this.stop();
    this.#play = new Playing(this.target, sequence(this.#steps));
    return this;
  }

  /** Values stay as they are, and no callback is called. */
  stop(): void {
    if (this.#play) playing.delete(this.#play);
  }

  #add(step: Step): this {
    this.#steps.push(step);
    return this;
  }
}

export function tween<Target extends object>(target: Target): Tween<Target> {
  return new Tween(target);
}

/** Stops all tweens of an object. Values stay as they are, and no callback is called. */
export function stopTweens(target: object): void {
  for (const play of playing) if (play.target === target) playing.delete(play);
}
