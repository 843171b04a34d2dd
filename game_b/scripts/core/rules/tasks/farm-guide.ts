import { Core } from "../../core";
import { Dao } from "../../dao";
import { GUIDE_STAGE } from "../../enums";
import { DATA_NAME } from "../../save/data-name";
import { getUnfinishedTask } from "./task-records";

/** Cutting the first crop. */
const LAST = 4;

/** The farm's tutorial runs, and stands at this step. */
export function isFarmGuideStep(step: number): boolean {
  const guide = Core.data.get(DATA_NAME.farmGuideData);
  return getUnfinishedTask()?.taskId === Dao.farmGuideTaskId && !guide.bFinish && guide.step === step;
}

/** The farm's tutorial goes on if it stands at this step. */
export function finishFarmGuide(step: number): void {
  if (!isFarmGuideStep(step)) return;
  const guide = Core.data.get(DATA_NAME.farmGuideData);
  if (step === LAST) guide.bFinish = true;
  else guide.step++;
  Core.data.save();
  if (guide.bFinish) Core.guide.finishGuide(GUIDE_STAGE.farm);
}
