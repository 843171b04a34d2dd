import { Alignment } from "#engine/layout";
import type { Node } from "#engine/node";

/** The panel's upper edge is blurred, so the list may extend this far below it. */
const OVERLAP = 32;

/** Shortens a list, to leave space for a panel of this height at the bottom of the screen. */
export function makeRoom(list: Node, height: number): void {
  const alignment = list.getComponent(Alignment)!;
  alignment.bottom = Math.max(0, height - OVERLAP);
  alignment.realign();
}
