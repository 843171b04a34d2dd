import { Alignment } from "#engine/layout";
import type { Node } from "#engine/node";

/** The upper edge of what stands at the foot is soft. */
const OVERLAP = 32;

/** Ends a list above what stands so high at the foot of the screen. */
export function makeRoom(list: Node, height: number): void {
  const alignment = list.getComponent(Alignment)!;
  alignment.bottom = Math.max(0, height - OVERLAP);
  alignment.realign();
}
