import { assets } from "#engine/assets";
import { PREFAB, type Prefab } from "#engine/layout";
import { type Node, scenes } from "#engine/node";
import { findNodeByName } from "../../util/node-tree";
import { UIStatement } from "./ui-statement";
import { UIToast } from "./ui-toast";

/** For the splash scene, and for any screen that shows the legal texts again. Failures are only logged. */
export const SplashHelper = {
  async ShowToast(text: string): Promise<void> {
    const toast = addToCanvas(await load("Toast"));
    toast?.getComponent(UIToast)?.Show(text);
  },

  async ShowStatement(): Promise<void> {
    const prefab = dialog() ? null : await load("Statement");
    // Another call may have added it in the meantime.
    const shown = dialog() ?? addToCanvas(prefab);
    if (!shown) return;
    shown.name = "UIStatement";
    shown.getComponent(UIStatement)?.Show();
  },
};

const canvas = () => findNodeByName(scenes.current, "Canvas");
const dialog = () => canvas()?.getChildByName("UIStatement");
const load = (name: string) => assets.load(PREFAB, `splash://prefabs/${name}`);

function addToCanvas(prefab: Prefab | null): Node | null {
  return (prefab && canvas()?.addChild(prefab.instantiate())) ?? null;
}
