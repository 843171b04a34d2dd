import { assets } from "#engine/assets";
import type { Frame } from "#engine/draw";
import { SKELETON, type Skeleton } from "#engine/figures";
import { clock, type PageTimer } from "#engine/time";
import { shownWith } from "../pages/arrivals";

export interface SkelPlayback {
  /** Duration of one pass in seconds. */
  time: number;
  /** Cancel this timer to prevent the callback. */
  setTimeoutId: PageTimer;
}

/**
 * The callback is called after one pass in real time, even if the animation is looped. A missing animation has the
 * duration 0.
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

/** The path that was last requested for each skeleton. */
const awaited = new WeakMap<Skeleton, string>();

/**
 * Loads a skeleton by a path like "dialogue/skel/uncle", where "dialogue" is the bundle. If it is missing, this is
 * logged and nothing is shown.
 */
export async function loadBundleSkel(
  skel: Skeleton,
  path: string,
  { skinName, animName }: { skinName?: string; animName?: string } = {},
): Promise<void> {
  skel.node.active = true;
  skel.data = null;
  awaited.set(skel, path);
  const data = await shownWith(assets.load(SKELETON, path.replace("/", "://")));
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

/** Replaces the picture of a skeleton's slot; null hides it. */
export function changeSlot({ skel, name }: Slot, frame: Frame | null = null): void {
  skel.dress(name, frame);
}
