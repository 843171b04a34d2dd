import { Particles } from "#engine/draw";
import type { Point3 } from "#engine/math";
import type { Component, Node } from "#engine/node";
import { Animation } from "#engine/widgets";
import { isEmitter, isSpatial, partsIn, type SpatialEmitter } from "./emitters";
import { updater } from "./waiting";

export enum EffectFollowMode {
  none,
  position,
  transform,
  /** Currently the same as `position`. */
  angle,
}

/** Pools set `inPool` on nodes that are currently unused. */
type Poolable = Node & { inPool?: boolean };

const ENDLESS = -1;

const isGone = (node: Poolable) => node.inPool || !node.isValid;

/** When the target is destroyed, an effect that follows it is destroyed too, or only deactivated. */
export function setupFollowBehavior(
  effect: Node,
  target: Node,
  mode: EffectFollowMode,
  position: Point3,
  deactivates = false,
): void {
  if (mode === EffectFollowMode.none) {
    effect.worldPosition = position;
    return;
  }
  const follow = () => {
    if (isGone(target) || isGone(effect)) end(effect, deactivates);
    if (!effect.isValid || !effect.active) return true;
    effect.worldPosition = target.worldPosition;
    if (mode !== EffectFollowMode.transform) return false;
    effect.worldRotation = target.worldRotation;
    effect.worldScale = target.worldScale;
    return false;
  };
  void updater(follow, 0, true);
}

/** Starts all emitters and animations, and returns their duration in seconds; -1 if one of them never ends. */
export function setupComponentsAndCalculateLife(root: Node, removesEmitters = true): number {
  let life = 0;
  for (const part of partsIn(root)) {
    if (part instanceof Particles && removesEmitters) part.node.once("particles-gone", () => part.node.destroy());
    const seconds = start(part);
    if (seconds !== null) life = seconds === Infinity ? ENDLESS : Math.max(life, seconds);
  }
  return life;
}

function start(part: Component): number | null {
  if (part instanceof Animation) return startClip(part);
  return isEmitter(part) ? startEmitter(part) : null;
}

/** Returns whether the effect has any emitters of 3D particles. */
export function scaleSpatialEmitters(effect: Node, scale: number): boolean {
  const emitters = partsIn(effect).filter(isSpatial);
  for (const { node } of emitters) node.setScale(scale, scale, scale);
  return emitters.length > 0;
}

function startEmitter(emitter: Particles | SpatialEmitter): number {
  emitter.playsOnEnable = true;
  if (emitter instanceof Particles) emitter.clear();
  emitter.play();
  return emitter.seconds;
}

function startClip(animation: Animation): number | null {
  animation.playsOnEnable = true;
  animation.play();
  const clip = animation.playing;
  return clip && (clip.loops ? Infinity : clip.seconds);
}

function end(effect: Node, deactivates: boolean): void {
  if (!effect.isValid) return;
  effect.active = false;
  if (deactivates) return;
  console.log("移除单体");
  effect.destroy();
}
