import { guard } from "../events";
import { type Easing, ease } from "./easing";

/** A running tween. */
export interface Play {
  readonly isOver: boolean;
}

/** Advances a step. Returns the remaining seconds if the step has ended, and otherwise null. */
export type Run = (dt: number) => number | null;
/** Starts a step. With `backwards`, it reverts its last run. */
export type Step = (play: Play, backwards: boolean) => Run;

export interface TweenOptions {
  easing?: Easing;
  /** Called with the eased progress after the values were set. */
  onUpdate?: (progress: number) => unknown;
}

type Numbers = Record<string, number>;

/** Sums of frame durations have rounding errors. */
const NEARLY = 1e-9;

export function change(target: Numbers, seconds: number, ends: () => Numbers, options: TweenOptions = {}): Step {
  const { easing = ease.linear, onUpdate } = options;
  let ways: { key: string; from: number; to: number }[] = [];
  const show = (progress: number) => {
    for (const { key, from, to } of ways) target[key] = progress === 1 ? to : from + (to - from) * progress;
    if (onUpdate) guard(onUpdate, undefined, progress);
  };
  return (_play, backwards) => {
    if (!backwards) ways = Object.entries(ends()).map(([key, to]) => ({ key, from: target[key], to }));
    let elapsed = 0;
    return (dt) => {
      elapsed += dt;
      if (elapsed < seconds - NEARLY) {
        show(easing(backwards ? 1 - elapsed / seconds : elapsed / seconds));
        return null;
      }
      show(backwards ? 0 : 1);
      return Math.max(0, elapsed - seconds);
    };
  };
}

export function call(callback: () => unknown): Step {
  return () => (dt) => {
    guard(callback);
    return dt;
  };
}

export function sequence(steps: readonly Step[]): Step {
  return (play, backwards) => {
    const waiting = backwards ? steps.toReversed() : [...steps];
    let run: Run | undefined;
    return (dt) => {
      let left: number | null = dt;
      while (left !== null && !play.isOver) {
        run ??= waiting.shift()?.(play, backwards);
        if (!run) return left;
        left = run(left);
        if (left !== null) run = undefined;
      }
      return null;
    };
  };
}

export function parallel(steps: readonly Step[]): Step {
  return (play, backwards) => {
    const runs = new Set(steps.map((step) => step(play, backwards)));
    return (dt) => {
      let least = dt;
      for (const run of runs) {
        const left = run(dt);
        if (left === null) continue;
        runs.delete(run);
        least = Math.min(least, left);
      }
      return runs.size > 0 ? null : least;
    };
  };
}

export function repeat(step: Step, times: number): Step {
  return (play, backwards) => {
    let done = 0;
    let run: Run | undefined;
    return (dt) => {
      let left = dt;
      while (done < times) {
        const isFresh = !run;
        run ??= step(play, backwards);
        const after = run(left);
        if (after === null) return null;
        run = undefined;
        done++;
        // Prevents an endless loop if steps without a duration are repeated forever.
        if (isFresh && after === left && times === Infinity) return null;
        left = after;
      }
      return left;
    };
  };
}
