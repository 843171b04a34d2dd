import { assets } from "#engine/assets";
import { PREFAB } from "#engine/layout";
import { type Node, scenes } from "#engine/node";
import { findNodeByName } from "../../util/node-tree";
import { UIStatement } from "./ui-statement";
import { UIToast } from "./ui-toast";

/** For the splash scene, and for any screen that shows the legal texts again. Failures are only logged. */
export const SplashHelper = {
  async ShowToast(text: string): Promise<void> {
    const toast = await addToCanvas("Toast");
    toast?.getComponent(UIToast)?.Show(text);
  },

  async ShowStatement(): Promise<void> {
    const shown = canvas()?.getChildByName("UIStatement") ?? (await addToCanvas("Statement"));
    if (!shown) return;
    shown.name = "UIStatement";
    shown.getComponent(UIStatement)?.Show();
  },
};

const canvas = () => findNodeByName(scenes.current, "Canvas");

async function addToCanvas(name: string): Promise<Node | null> {
  const prefab = await assets.load(PREFAB, `splash://prefabs/${name}`);
  return (prefab && canvas()?.addChild(prefab.instantiate())) ?? null;
}
