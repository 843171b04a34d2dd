import { assets } from "#engine/assets";
import { PREFAB } from "#engine/layout";
import type { Component, ComponentKind, Node } from "#engine/node";
import { canvasNode } from "../../scripts/core/pages/layers";
import { DialogToast } from "./dialog-toast";
import { type DialogActions, DialogUIBase } from "./dialog-ui-base";
import { LoadingSign } from "./loading-sign";

const BUNDLE = "subResFrame";

/** Drawing order: dialogs are above all pages, toasts above dialogs. */
const [DIALOG_INDEX, TOAST_INDEX] = [10, 11];

/** Shows toasts and simple dialogs that don't belong to a page. By default their parent is the scene's canvas. */
export class DialogMgr {
  static #loadingSign?: Node;

  /** Loads the prefabs, so that dialogs can open synchronously. Returns false if one can't be loaded. */
  static async load(): Promise<boolean> {
    const bundle = await assets.loadBundle(BUNDLE);
    const loaded = await bundle?.loadFolder(PREFAB, "");
    return loaded !== undefined && loaded.length === bundle!.paths(PREFAB).length;
  }

  static openToast(text: string): void {
    open("DialogToast", DialogToast, TOAST_INDEX)?.openTip(text);
  }

  /** Shows that something is loading, until `hideLoading` is called. */
  static showLoading(): void {
    DialogMgr.hideLoading();
    DialogMgr.#loadingSign = open("DialogLoading", LoadingSign, TOAST_INDEX)?.node;
  }

  static hideLoading(): void {
    DialogMgr.#loadingSign?.destroy();
    DialogMgr.#loadingSign = undefined;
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
