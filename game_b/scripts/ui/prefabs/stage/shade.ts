import { MeshLook } from "#engine/draw";
import type { Skeleton } from "#engine/figures";
import { Color } from "#engine/math";

const SHADOW = "#3a2350";

/** Only the outline tells who it is. */
export function shade({ node }: Skeleton): void {
  for (const look of node.getComponentsInChildren(MeshLook)) look.color = Color.from(SHADOW);
}
