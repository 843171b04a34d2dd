import { assets } from "#engine/assets";
import { PREFAB } from "#engine/layout";
import type { Component, ComponentKind, Node } from "#engine/node";
import { canvasNode } from "../../scripts/core/pages/layers";
import { DialogToast } from "./dialog-toast";
import { type DialogActions, DialogUIBase } from "./dialog-ui-base";

const BUNDLE = "subResFrame";

/** Above every page, and toasts above dialogs. */
const [DIALOG_INDEX, TOAST_INDEX] = [10, 11];

/** Short texts and dialogs that belong to no page. Without a parent they stand on the scene's canvas. */
export class DialogMgr {
  /** So that they open synchronously. False if one can't be had. */
  static async load(): Promise<boolean> {
    const bundle = await assets.loadBundle(BUNDLE);
    const loaded = await bundle?.loadFolder(PREFAB, "");
    return loaded !== undefined && loaded.length === bundle!.paths(PREFAB).length;
  }

  static openToast(text: string): void {
    open("DialogToast", DialogToast, TOAST_INDEX)?.openTip(text);
  }

  static openAddPowerDialog(actions?: DialogActions, parent?: Node): void {
    open("DialogAddPower", DialogUIBase, DIALOG_INDEX, parent)?.openDialog(actions);
  }

  static openAddPowerAllDialog(actions?: DialogActions, parent?: Node): void {
    open("DialogAddPowerAll", DialogUIBase, DIALOG_INDEX, parent)?.openDialog(actions);
  }

  static openSettingDialog(actions?: DialogActions, parent?: Node): void {
    open("DialogSetting", DialogUIBase, DIALOG_INDEX, parent)?.openDialog(actions);
  }
}

function open<Kind extends Component>(
  name: string,
  kind: ComponentKind<Kind>,
  z: number,
  parent = canvasNode(),
): Kind | null {
  const prefab = assets.get(PREFAB, `${BUNDLE}://${name}`);
  if (!prefab || !parent) return null;
  const node = Object.assign(prefab.instantiate(), { zIndex: z });
  return parent.addChild(node).getComponent(kind);
}
