import type { Node } from "#engine/node";
import { LoadingManager, TimeManager, Vq } from "../framework";
import { UIManager } from "./ui-manager";

/**
 * For tiles and tests: the part of the start-up that pages, views and windows need. Packages are named "kelto@Kelto".
 */
export async function openUi(canvas: Node, ...packages: string[]): Promise<void> {
  Vq.timer = canvas.addComponent(TimeManager);
  Vq.gui = new UIManager(canvas);
  await LoadingManager.instance.loadUIPackage(["Main", ...packages]);
}
