/*
 * Hangs half of the models on a rack at a time and lets the buttons choose which half and how its
 * tools are made. Each choice empties the rack first, so one set replaces the other within the
 * same scene.
 */
import type { Node } from "#engine/node";
import { group, SpaceView } from "#engine/space";
import { tile } from "#tools/tile";
import { camera, light, litScene } from "../assets/main/models";
import { MODELS } from "../levels";
import { grindByGuide } from "../levels/guided-hand";
import { targetBlade, wholeTool } from "./look/fittings";

export const tools = tile("The twenty tools", { background: "#c8e3ff", antialias: true }, ({ root, button }) => {
  const rack = group("rack");
  const show = (make: (modelIndex: number) => Node, first: number) => {
    rack.destroyAllChildren();
    for (const place of Array(MODELS.length / 2).keys()) {
      // Four places to a row: place 9 gets column 1 and row 2, so it hangs at x 0.62 and y -2.3.
      const [column, row] = [place % 4, Math.floor(place / 4)];
      rack.addChild(
        group("hook", [make(first + place)], { at: [1.86 - column * 1.24, 4.1 - row * 3.2, 0], turn: [0, -18, 0] }),
      );
    }
  };
  root.addComponent(SpaceView, { scene: litScene(camera({ zoom: 0.42, aside: 0, above: 1 }), light(), rack) });
  show(wholeTool, 0);
  button("11 to 20", () => show(wholeTool, 10));
  const shaky = (index: number) => wholeTool(index, () => grindByGuide(index, { tremble: 10 }).blank.silhouette);
  button("By a trembling hand", () => show(shaky, 0));
  button("In gold", () => show(targetBlade, 0));
});
