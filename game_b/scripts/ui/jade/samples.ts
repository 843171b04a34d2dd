import type { Samples } from "../../../trial/samples";
import { Core, UI_PATH } from "../../core";
import { createStone } from "./offer";

export default {
  [UI_PATH.JadeBargainPage]: () => ({ jadeData: createStone(Core.config.getJadeConfig(11)!) }),
} satisfies Samples;
