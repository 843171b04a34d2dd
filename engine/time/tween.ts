import { guard } from "../events";
import { loop } from "./loop";
import { call, change, parallel, type Run, repeat, type Step, sequence, type TweenOptions } from "./tween-steps";

export type { TweenOptions };
export type TweenValues<Target> = { [Key in keyof Target as Target[Key] extends number ? Key : never]?: number };

/** The values of a flat thing at this size. */
export const scaled = (scale: number) => ({ scaleX: scale, scaleY: scale });

type Numbers = Record<string, number>;

const playing = new Set<Playing>();

loop.on("update", advanceTweens);

/** The loop does this in each tick; in a logic pause a game may. */
export function advanceTweens(dt: number): void {
  if (playing.size === 0) return;
  for (const play of [...playing]) guard(play.advance, play, dt);
}

class Playing {
  readonly #run: Run;

  constructor(
    readonly target: { isValid?: boolean },
    step: Step,
  ) {
    this.#run = step(this, false);
    playing.add(this);
  }

  get isOver(): boolean {
    return !playing.has(this) || this.target.isValid === false;
  }

  advance(dt: number): void {
    if (this.isOver || this.#run(dt) !== null) playing.delete(this);
  }
}

/** Steps on the numbers of one target, in scaled seconds. It dies silently when the target's `isValid` turns false. */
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

  /** The steps of other tweens, one tween after the other. */
  sequence(...others: Tween<object>[]): this {
    return this.#add(sequence(others.map((other) => sequence(other.#steps))));
  }

  /** The steps of other tweens, side by side, until the longest has ended. */
  parallel(...others: Tween<object>[]): this {
    return this.#add(parallel(others.map((other) => sequence(other.#steps))));
  }

  /** All steps so far once more, backwards. */
  andBack(): this {
    const there = sequence(this.#steps);
    this.#steps = [there, (play, backwards) => there(play, !backwards)];
    return this;
  }

  /** Plays all steps so far `times` in all. */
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

  /** Leaves the values where they stand and calls nothing. */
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

/** Ends every tween of the target where it stands, and calls nothing. */
export function stopTweens(target: object): void {
  for (const play of playing) if (play.target === target) playing.delete(play);
}
