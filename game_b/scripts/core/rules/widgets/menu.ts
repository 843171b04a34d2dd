import type { Node } from "#engine/node";
import { Core } from "../../core";
import type { AREA_TYPE, BUILDING_ID } from "../../enums";
import type { ComponentBase } from "../../pages/component-base";
import { UI_PATH } from "../../ui-path";

/** A district's HUD. A page that is shown anew keeps the one that it has. */
export async function addMenu(node: Node, areaType: AREA_TYPE): Promise<void> {
  if (node.getChildByName("MenuItem")) return;
  const menu = await Core.ui.addUI(node, UI_PATH.MenuItem);
  menu.init({ data: { areaType } });
}

/** Building pages carry this widget in their layout. */
export function initSecretaryItem(node: Node, buildingId: BUILDING_ID): void {
  node.getComponent<ComponentBase>("SecretaryItem")?.init({ data: { buildingId } });
}

export function showMoreGold(): void {
  Core.dialog.openToast("金钱不足，通过地摊或商人可赚取");
}
