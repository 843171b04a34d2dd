import { MeshLook } from "#engine/draw";
import type { Skeleton } from "#engine/figures";
import { Color } from "#engine/math";

const SHADOW = "#3a2350";

/** Shows a character as a silhouette. */
export function shade({ node }: Skeleton): void {
  for (const look of node.getComponentsInChildren(MeshLook)) look.color = Color.from(SHADOW);
}
