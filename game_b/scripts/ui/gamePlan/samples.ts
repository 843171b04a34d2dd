import type { Samples } from "../../../trial/samples";
import { Core, UI_PATH } from "../../core";
import type { Stage } from "./game-plan-item";

export default {
  [UI_PATH.GamePlanDetailPage]: (): Stage => ({
    id: 1,
    bLast: false,
    bCurr: true,
    gamePlanConfig: Core.config.get("Section")[0],
  }),
} satisfies Samples;
