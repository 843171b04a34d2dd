import type { Node } from "#engine/node";
import { type JadeLoc, sampleJadeLocInStone } from "../geometry";
import type { Workshop } from "../workshop/workshop";
import { type PreviewPose, slotMiddle } from "./preview";

/** Converts a stored place on a stone to a preview's pose; null if the place is missing or damaged. */
export function poseAt(loc: JadeLoc | undefined, stone: Node, page: Workshop): PreviewPose | null {
  const stoneOnPage = sampleJadeLocInStone(page.node, stone);
  if (!loc || !stoneOnPage || ![loc.x, loc.y, loc.rot, loc.scale].every(Number.isFinite) || loc.scale <= 0) return null;
  const { x, y } = page.fromWorld(stone.toWorld(loc)).minus(slotMiddle(page));
  return { x, y, rot: -(loc.rot + stoneOnPage.rot), scale: loc.scale * stoneOnPage.scale };
}
