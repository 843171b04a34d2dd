import { PREFAB } from "#engine/layout";
import { gamePlanDetailPage, gamePlanItem, gamePlanPage } from "../../scripts/ui/gamePlan/game-plan.layout";

export default [
  PREFAB.at({
    "page/GamePlanPage": gamePlanPage,
    "page/GamePlanDetailPage": gamePlanDetailPage,
    "prefab/GamePlanItem": gamePlanItem,
  }),
];
