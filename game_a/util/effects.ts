import type { Point3, Quat } from "#engine/math";
import { type Node, scenes } from "#engine/node";
import {
  EffectFollowMode,
  scaleSpatialEmitters,
  setupComponentsAndCalculateLife,
  setupFollowBehavior,
} from "./effect-parts";
import { dynamicLoadInst } from "./loading";
import { delay } from "./waiting";

// Prefabs are named "path@bundle". `scale` applies to emitters of 3D particles. A `life` of 0 is determined by the parts
// of the effect; below 0 it never ends.

export async function playPrefEffect(
  prefab: string,
  target: Node | null = scenes.current,
  parent: Node = scenes.current,
  mode = EffectFollowMode.none,
  position = target?.worldPosition as Point3 | undefined,
  scale = 1,
  life = 0,
): Promise<Node | null> {
  const effect = target?.isValid ? await instantiate(prefab, parent, scale) : null;
  return effect && play(effect, target!, mode, position!, life);
}

export async function playPrefEffectAt(
  prefab: string,
  position: Point3,
  parent: Node = scenes.current,
  scale = 1,
  life = 0,
  rotation?: Quat,
): Promise<Node | null> {
  const effect = await instantiate(prefab, parent, scale);
  if (effect && rotation) effect.worldRotation = rotation;
  return effect && play(effect, parent, EffectFollowMode.none, position, life);
}

/** An effect without 3D particles is scaled as a whole. If the parent no longer exists, the effect is destroyed. */
export async function playNodeEffect(
  effect: Node,
  target: Node | null = scenes.current,
  parent: Node | null = scenes.current,
  mode = EffectFollowMode.none,
  position = target?.worldPosition as Point3 | undefined,
  scale = 1,
  life = 0,
): Promise<Node | null> {
  if (!target?.isValid) return null;
  if (!parent?.isValid) effect.destroy();
  if (!parent || !effect.isValid) return null;
  effect.parent = parent;
  effect.setLayerDeep(parent.layer);
  if (scale !== 1 && !scaleSpatialEmitters(effect, scale)) effect.worldScale = { x: scale, y: scale, z: scale };
  return play(effect, target, mode, position!, life);
}

/** For a node that belongs to a pool: `done` is called when it may be returned. */
export function playNodeEffectPooled(
  effect: Node | null,
  target: Node | null = scenes.current,
  parent: Node | null = scenes.current,
  mode = EffectFollowMode.none,
  done?: () => unknown,
  deactivates = true,
): void {
  let life = 0;
  if (effect?.isValid && target?.isValid && parent?.isValid) {
    effect.parent ??= parent;
    effect.setLayerDeep(parent.layer);
    setupFollowBehavior(effect, target, mode, target.worldPosition, deactivates);
    life = setupComponentsAndCalculateLife(effect, false);
  }
  if (life > 0) void delay(life, done);
  else done?.();
}

async function instantiate(prefab: string, parent: Node, scale: number): Promise<Node | null> {
  const [path, bundle = "resources"] = prefab.split("@");
  const effect = path ? await dynamicLoadInst(bundle, path, parent) : null;
  if (effect && scale !== 1) scaleSpatialEmitters(effect, scale);
  return effect;
}

function play(effect: Node, target: Node, mode: EffectFollowMode, position: Point3, life: number): Node {
  setupFollowBehavior(effect, target, mode, position);
  const seconds = life || setupComponentsAndCalculateLife(effect);
  if (seconds > 0) void delay(seconds, () => effect.destroy());
  return effect;
}
