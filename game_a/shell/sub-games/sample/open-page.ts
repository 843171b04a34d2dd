/*
 * Puts pages of the `start` bundle into the scene and finds their parts by name.
 */
import { assets } from "#engine/assets";
import { PREFAB } from "#engine/layout";
import type { Node } from "#engine/node";
import { Vq } from "../../../framework";
import { SceneTouches } from "../../../ui/scene/scene-touches";

/** Opens a page of the sample's bundle below the UI. */
export async function openPage(name: string): Promise<Node> {
  const prefab = (await assets.load(PREFAB, `start://${name}`))!;
  const page = Vq.gui.root.node.parent!.addChild(prefab.instantiate(), 0);
  const touches = new SceneTouches(Vq.gui.root, false);
  // The touch handling is made for this page and has to end with it.
  page.once("destroyed", () => touches.stop());
  return page;
}

/**
 * The path is the nesting that `page` in the layouts builds.
 */
export const partOf = (page: Node, name: string): Node => page.getChildByPath(`middle/page/${name}`)!;
