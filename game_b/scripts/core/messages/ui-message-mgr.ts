import { Node, scenes } from "#engine/node";
import { CenterMgrBase } from "./center-mgr-base";

/** The message hub for pages and widgets. It is kept when the scene changes. */
export class UiMessageMgr extends CenterMgrBase {
  static #instance?: UiMessageMgr;

  static get Ins(): UiMessageMgr {
    UiMessageMgr.#instance ??= UiMessageMgr.#create();
    return UiMessageMgr.#instance;
  }

  static #create(): UiMessageMgr {
    const node = new Node("[UiMessageMgr]");
    scenes.keep(node);
    return node.addComponent(UiMessageMgr);
  }
}
