import type { Node } from "#engine/node";
import { group, MODEL } from "#engine/space";
import * as models from "../assets/main/models";
import { BoxGold, GRIND_HEADS, MODELS } from "../levels";
import { fittedHandle, targetBlade } from "./look/fittings";

export const SCENE_FILES = {
  props: "daoju/models/SampleScene.scene3d",
  blades: "dao/models/SampleScene.scene3d",
} as const;

const shelf = (name: string, count: number, make: (index: number) => Node) =>
  group(
    name,
    Array.from({ length: count }, (_, index) => make(index)),
  );

/** The game's 3D models for its bundle. Each is created when it is first needed. */
export const WORKSHOP_MODELS = MODEL.at({
  [SCENE_FILES.props]: () =>
    group("props", [
      models.camera(),
      models.light(),
      models.room(),
      models.win(),
      shelf("moshi", GRIND_HEADS.length, (index) => models.toolHead(index + 1)),
      shelf("daoju", models.TARGET_COUNT, models.swingTarget),
      shelf("chest", BoxGold.length, models.chest),
    ]),
  [SCENE_FILES.blades]: () =>
    group("blades", [shelf("dao", MODELS.length, targetBlade), shelf("daobing", MODELS.length, fittedHandle)]),
});
