import type { Prefab } from "#engine/layout";
import { toRadians, Vec2 } from "#engine/math";
import type { Node } from "#engine/node";
import { KeltoJade } from "../jade";
import { LivingStone } from "../look";
import type { SellJadeData } from "../record";
import { KeltoStone } from "../stone";
import type { WorldPose } from "../store";

export interface JadePrefabs {
  jadePrefab: Prefab;
  stonePrefab: Prefab;
}

export type Cut = Pick<SellJadeData, "type" | "stone" | "stoneWorld" | "jadeWorld">;

/** A carving, upright and filled with the very part of its stone that it was placed on. `parent` must be live. */
export function cutJade(parent: Node, cut: Cut, { jadePrefab, stonePrefab }: JadePrefabs): KeltoJade {
  const jade = jadePrefab.instantiate().addComponent(KeltoJade);
  const stone = stonePrefab.instantiate();
  jade.setType(cut.type);
  jade.node.setScale(cut.jadeWorld.scale);
  stone.getComponent(KeltoStone)?.seedFrom(cut.stone);
  stone.getComponentInChildren(LivingStone)!.isCarved = true;
  jade.maskSprite?.node.addChild(stone);
  jade.node.setLayerDeep(parent.layer);
  parent.addChild(jade.node);

  // Only now: a stone takes a pose of its own as it goes live.
  const { x, y, rot, scale } = seenFrom(cut.jadeWorld, cut.stoneWorld);
  Object.assign(stone, { x, y, angle: rot }).setScale(scale);
  return jade;
}

/** A pose of the world in the space of another. */
function seenFrom(origin: WorldPose, pose: WorldPose): WorldPose {
  const { x, y } = Vec2.from(pose).minus(origin).rotated(-toRadians(origin.rot));
  return { x: x / origin.scale, y: y / origin.scale, rot: pose.rot - origin.rot, scale: pose.scale / origin.scale };
}
