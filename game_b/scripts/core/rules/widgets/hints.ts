import type { Point } from "#engine/math";
import type { Node } from "#engine/node";
import { clock } from "#engine/time";
import { COMMAND_TYPE, MESSAGE_TYPE } from "../../commands";
import { Core } from "../../core";
import type { BUILDING_ID } from "../../enums";
import { UI_PATH } from "../../ui-path";
import { isShowBuildEarningItem } from "../buildings/earnings";
import { isExistRandomIndent } from "../orders/random-order";
import { isExistUnfinishedMerchantIndent } from "../orders/story-order";
import { isExistUnfinishedTaskItem } from "../tasks/progress";

/**
 * Shows an arrow at the upper right corner of a building, or mirrored at the upper left. If another hint is requested
 * while it loads, it isn't shown.
 */
export async function showBuildHintUi(
  node: Node,
  buildingId: BUILDING_ID,
  { bRightDirHint = true, pos }: { bRightDirHint?: boolean; pos?: Point } = {},
): Promise<void> {
  const side = bRightDirHint ? 1 : -1;
  const corner = { x: (side * node.width) / 2, y: node.height / 2 };
  const told = Core.mc.countOf(COMMAND_TYPE.refreshBuildingHint);
  const hint = await Core.ui.addUI(node, UI_PATH.BuildHintItem);
  if (Core.mc.countOf(COMMAND_TYPE.refreshBuildingHint) !== told) return hint.node.destroy();
  hint.node.scaleX = side * Math.abs(hint.node.scaleX);
  hint.init({ data: { buildingId }, position: pos ?? corner });
}

/** Only one is shown at a time. */
export async function showBuyHintUi(node: Node, buildingId: BUILDING_ID, { pos }: { pos?: Point } = {}): Promise<void> {
  Core.mc.sendCustomMessage(MESSAGE_TYPE.ui, COMMAND_TYPE.removeBuyHintUI);
  const hint = await Core.ui.addUI(node, UI_PATH.BuyHintItem);
  hint.init({ data: { buildingId }, position: pos ?? { x: 0, y: node.height / 3 } });
}

export async function showFingerClick(node: Node, { pos }: { pos?: Point } = {}): Promise<Node> {
  const finger = await Core.ui.addUI(node, UI_PATH.FingerClick);
  // In front of the gold of buildings.
  finger.node.zIndex = 2;
  finger.init({ data: { pos } });
  return finger.node;
}

/** Adds the bubble with the gold that a building has earned. */
export async function addBuildEarningItem(node: Node, buildingId: BUILDING_ID, position?: Point): Promise<void> {
  if (!isShowBuildEarningItem(buildingId)) return;
  const bubble = await Core.ui.addUI(node, UI_PATH.BuildEarningItem);
  // In front of the arrow, whose area would take its taps.
  bubble.node.zIndex = 1;
  bubble.init({ data: { buildingId }, position });
}

/** Adds the list of items that the player still needs from this building. */
export async function addOrderUi(node: Node, buildingId: BUILDING_ID): Promise<void> {
  const isWanted =
    isExistUnfinishedTaskItem(buildingId) ||
    isExistUnfinishedMerchantIndent(buildingId) ||
    isExistRandomIndent(buildingId);
  if (!isWanted) return;
  const list = await Core.ui.addUI(node, UI_PATH.OrderItem);
  list.init({ data: { buildingId } });
}

/** Replaces the list in the next frame, when a new task has been opened. */
export function renewOrderUi(node: Node, buildingId: BUILDING_ID): void {
  for (const old of [...node.children]) old.destroy();
  clock.after(0, () => node.isValid && addOrderUi(node, buildingId));
}
