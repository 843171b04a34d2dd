import { assets } from "#engine/assets";
import type { Frame } from "#engine/draw";
import { SKELETON, type Skeleton } from "#engine/figures";
import { clock, type PageTimer } from "#engine/time";

export interface SkelPlayback {
  /** Seconds of one pass. */
  time: number;
  /** Cancelled, it never calls back. */
  setTimeoutId: PageTimer;
}

/**
 * The callback comes after one pass, by the wall clock, also while the animation goes on in a loop. An animation that
 * doesn't exist takes no time.
 */
export function playSkel(
  skel: Skeleton,
  _track: number,
  animation: string,
  loop: boolean,
  completeCb?: () => unknown,
): SkelPlayback {
  skel.node.active = true;
  const time = skel.play(animation, loop);
  const setTimeoutId = clock.after(time * 1000, () => skel.node.isValid && skel.isValid && completeCb?.());
  return { time, setTimeoutId };
}

export function addSkelEvent(skel: Skeleton, callback: (animation: string) => unknown): void {
  skel.onComplete = callback;
}

/** By skeleton: the path that was asked for last. */
const awaited = new WeakMap<Skeleton, string>();

/** "dialogue/skel/uncle" is the skeleton "skel/uncle" of the bundle "dialogue". A missing one is logged and leaves it empty. */
export async function loadBundleSkel(
  skel: Skeleton,
  path: string,
  { skinName, animName }: { skinName?: string; animName?: string } = {},
): Promise<void> {
  skel.node.active = true;
  skel.data = null;
  awaited.set(skel, path);
  const data = await assets.load(SKELETON, path.replace("/", "://"));
  if (!data || !skel.node.isValid || awaited.get(skel) !== path) return;
  skel.data = data;
  if (skinName) skel.skin = skinName;
  if (animName) playSkel(skel, 0, animName, true);
}

/** A part of a skeleton. */
export interface Slot {
  skel: Skeleton;
  name: string;
}

/** Shows a whole picture in the part's place; without one, nothing. */
export function changeSlot({ skel, name }: Slot, frame: Frame | null = null): void {
  skel.dress(name, frame);
}
