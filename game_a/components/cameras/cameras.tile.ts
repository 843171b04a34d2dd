import type { Touch } from "#engine/input";
import { middle, picture } from "#engine/layout";
import { buildItem, component } from "#engine/ui";
import { tile } from "#tools/tile";
import { Vq } from "../../framework";
import { openUi } from "../../ui/tile-ground";
import { uiCamera } from "./ui-camera";

const shop = component("shop", { w: 750, h: 1334 }, [
  picture("", "kelto://places/counter"),
  ["gold", "diamond", "energy"].map((name, index) =>
    picture(name, `resources://${name}`, middle(165 + 210 * index, 930, 120)),
  ),
]);

export const viewCamera = tile("Scene components: a camera over a view", async ({ canvas, add, button }) => {
  // Loads the pictures; the view itself belongs to the UI.
  (await add(shop)).destroy();
  await openUi(canvas);
  const view = Vq.gui.getParent(0).addChild(buildItem(shop));
  const camera = new uiCamera(view);
  camera.lerp_rate = 0.12;
  camera.enableUpdate();
  canvas.on("touch-move", ({ delta }: Touch) => {
    camera.pan(delta.x, -delta.y);
    camera.clamp();
  });
  button("Closer", () => camera.zoom_by_pivot(375, 667, 1.5));
  button("To the diamond", () => camera.to_target_state(375, 930, 2.4, 0.12));
  button("Shake", () => camera.shake(1, 24));
  button("All of it", () => camera.to_target_state(375, 667, 1, 0.12));
});
