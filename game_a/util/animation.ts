import type { Node } from "#engine/node";
import type { Tween } from "#engine/time";
import { type Transition, UiComponent, type UiObject } from "#engine/ui";
import { Animation } from "#engine/widgets";
import { componentUpdater } from "./component-updater";
import { throughUI } from "./walks";

const pausedTransitions: Transition[] = [];
const pausedAnimations: Animation[] = [];

/**
 * Returns true at once for a looping clip; otherwise null, when nothing plays any more or the component was destroyed.
 */
export async function playAnimAsync(animation: Animation, clip?: string, speed = 1): Promise<true | null> {
  animation.speed = speed;
  animation.play(clip);
  if (animation.playing?.loops) return true;
  await componentUpdater(animation, () => !animation.playing);
  return null;
}

export function playUIAnimAysnc(transition: Transition): Promise<null> {
  return new Promise((ended) => transition.play(() => ended(null)));
}

/** Starts the tween. If it is stopped, the promise never resolves. */
export function tweenSync(steps: Tween<object>): Promise<null> {
  return new Promise((ended) => steps.call(() => ended(null)).start());
}

export { tweenSync as tweenWait };

export function pauseTransitions(root: UiObject): void {
  throughUI(root, (object) => {
    if (object instanceof UiComponent) pausedTransitions.push(...object.transitions);
  });
  for (const transition of pausedTransitions) transition.pause();
}

/** Resumes all, whoever paused them. */
export function resumeTransitions(): void {
  for (const transition of pausedTransitions.splice(0)) transition.resume();
}

export function pauseAnimations(root: Node): void {
  const playing = root.getComponentsInChildren(Animation).filter((animation) => animation.playing && !animation.paused);
  for (const animation of playing) animation.paused = true;
  pausedAnimations.push(...playing);
}

/** Resumes all, whoever paused them. */
export function resumeAnimations(): void {
  for (const animation of pausedAnimations.splice(0)) animation.paused = false;
}
