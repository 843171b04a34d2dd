import { type Tween, type TweenOptions, type TweenValues, tween } from "../time";

export interface TweenToOptions extends TweenOptions {
  /** The delay before the start, in milliseconds. */
  delay?: number;
  onComplete?: () => unknown;
}

/** Animates properties from their current values. Several tweens can run on the same target. `stopTweens` ends them. */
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
