import type { Node } from "#engine/node";
import { Core } from "../../core";
import type { AREA_TYPE, BUILDING_ID } from "../../enums";
import type { ComponentBase } from "../../pages/component-base";
import { UI_PATH } from "../../ui-path";

/** Adds the HUD of a district. A page that is shown again keeps its HUD. */
export async function addMenu(node: Node, areaType: AREA_TYPE): Promise<void> {
  if (node.getChildByName("MenuItem")) return;
  const menu = await Core.ui.addUI(node, UI_PATH.MenuItem);
  menu.init({ data: { areaType } });
}

/** The widget is part of the layouts of building pages. */
export function initSecretaryItem(node: Node, buildingId: BUILDING_ID): void {
  node.getComponent<ComponentBase>("SecretaryItem")?.init({ data: { buildingId } });
}

export function showMoreGold(): void {
  Core.dialog.openToast("金钱不足，通过地摊或商人可赚取");
}
