import { Core } from "../../core";
import { Dao } from "../../dao";
import { GUIDE_STAGE } from "../../enums";
import { DATA_NAME } from "../../save/data-name";
import { getUnfinishedTask } from "./task-records";

/** The last step: harvest the first crop. */
const LAST = 4;

/** Whether the farm's tutorial is active and at this step. */
export function isFarmGuideStep(step: number): boolean {
  const guide = Core.data.get(DATA_NAME.farmGuideData);
  return getUnfinishedTask()?.taskId === Dao.farmGuideTaskId && !guide.bFinish && guide.step === step;
}

/** Advances the farm's tutorial if it is at this step. */
export function finishFarmGuide(step: number): void {
  if (!isFarmGuideStep(step)) return;
  const guide = Core.data.get(DATA_NAME.farmGuideData);
  if (step === LAST) guide.bFinish = true;
  else guide.step++;
  Core.data.save();
  if (guide.bFinish) Core.guide.finishGuide(GUIDE_STAGE.farm);
}
