import { Mask } from "#engine/draw";
import type { Prefab } from "#engine/layout";
import { toRadians, Vec2 } from "#engine/math";
import { Node } from "#engine/node";
import { JADE_SIZE, KeltoJade } from "../jade";
import { LivingStone } from "../look";
import type { SellJadeData } from "../record";
import { KeltoStone } from "../stone";
import type { WorldPose } from "../store";

export interface JadePrefabs {
  jadePrefab: Prefab;
  stonePrefab: Prefab;
}

export type Cut = Pick<SellJadeData, "type" | "stone" | "stoneWorld" | "jadeWorld">;

/** Creates an upright carving, filled with the part of its stone that it was placed on. `parent` must be active. */
export function cutJade(parent: Node, cut: Cut, { jadePrefab, stonePrefab }: JadePrefabs): KeltoJade {
  const jade = jadePrefab.instantiate().addComponent(KeltoJade);
  const stone = stonePrefab.instantiate();
  jade.setType(cut.type);
  jade.node.setScale(cut.jadeWorld.scale);
  stone.getComponent(KeltoStone)?.seedFrom(cut.stone);
  stone.getComponentInChildren(LivingStone)!.isCarved = true;
  // Otherwise the shader, which is slow, would also run for the hidden rest of the stone.
  const frame = new Node("frame").addComponent(Mask, { shape: "rect" }).node;
  frame.setSize(JADE_SIZE, JADE_SIZE);
  frame.addChild(stone);
  jade.maskSprite?.node.addChild(frame);
  jade.node.setLayerDeep(parent.layer);
  parent.addChild(jade.node);

  // This must come after the stone became active, which resets its pose.
  const { x, y, rot, scale } = seenFrom(cut.jadeWorld, cut.stoneWorld);
  Object.assign(stone, { x, y, angle: rot }).setScale(scale);
  return jade;
}

/** Converts a world pose to the space of another pose. */
function seenFrom(origin: WorldPose, pose: WorldPose): WorldPose {
  const { x, y } = Vec2.from(pose).minus(origin).rotated(-toRadians(origin.rot));
  return { x: x / origin.scale, y: y / origin.scale, rot: pose.rot - origin.rot, scale: pose.scale / origin.scale };
}
