/*
 * Previews the drive by standing the rain skeleton in front of the valley.
 */
import { Skeleton, skeleton } from "#engine/figures";
import { box, middle, picture } from "#engine/layout";
import { tile } from "#tools/tile";
import { rain } from "./rain";

export const drive = tile("The father drives through the rain", async ({ add, button }) => {
  const scene = await add(
    box("scene", { w: 750, h: 1334 }, [
      picture("", "plot://rain/valley", { x: 0, y: 0 }),
      skeleton("rain", "plot://skel/rain", { ...middle(375, 1044), pivot: [0.5, 1] }),
    ]),
  );
  const van = scene.getChildByName("rain")!.getComponent(Skeleton)!;
  van.play("play1");
  // Buttons come from the skeleton's own animation list, so a new animation gets one without a
  // change here.
  for (const name of Object.keys(rain.animations)) button(name, () => van.play(name));
});
