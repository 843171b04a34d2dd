import { type Tween, type TweenOptions, type TweenValues, tween } from "../time";

export interface TweenToOptions extends TweenOptions {
  /** Milliseconds before it begins. */
  delay?: number;
  onComplete?: () => unknown;
}

/** Starts a tween from where the values stand. Several may run on one target; `stopTweens` ends them. */
export function tweenTo<Target extends object>(
  target: Target,
  values: TweenValues<Target>,
  milliseconds: number,
  { delay = 0, onComplete, ...options }: TweenToOptions = {},
): Tween<Target> {
  return tween(target)
    .delay(delay / 1000)
    .to(milliseconds / 1000, values, options)
    .call(() => onComplete?.())
    .start();
}
