import { Core } from "../../core";
import { Dao } from "../../dao";
import { GUIDE_STAGE } from "../../enums";
import { DATA_NAME } from "../../save/data-name";

/** The tutorial stage that starts and ends with each of these tasks. */
const STAGES = new Map<number, GUIDE_STAGE>([
  [Dao.mountainGuideTaskId, GUIDE_STAGE.mountain],
  [Dao.mountainBackHouseGuideTaskId, GUIDE_STAGE.finishMountainBackHouse],
  [Dao.shopGuideTaskId, GUIDE_STAGE.shop],
  [Dao.stallGuideTaskId, GUIDE_STAGE.stall],
  [Dao.quarryGuideTaskId, GUIDE_STAGE.quarry],
  [Dao.getMoneyTaskId2, GUIDE_STAGE.getMoney2],
  [Dao.wishGuideTaskId, GUIDE_STAGE.wish],
  [Dao.huntGuideTaskId, GUIDE_STAGE.hunt],
  [Dao.fishGuideTaskId, GUIDE_STAGE.fish],
  [Dao.farmGuideTaskId, GUIDE_STAGE.farm],
  [Dao.toPubGuideTaskId, GUIDE_STAGE.toPub],
  [Dao.pubGuideTaskId, GUIDE_STAGE.pub],
  [Dao.jadeGuideTaskId, GUIDE_STAGE.jade],
  [Dao.jadeSlicingTaskId, GUIDE_STAGE.jadeSlicing],
  [Dao.jadeSculptureTaskId, GUIDE_STAGE.jadeSculpture],
  [Dao.getMoneyTaskId1, GUIDE_STAGE.getMoney1],
]);

/** Starts the task's stage, unless it was started before. */
export function unlockGuide(taskId: number): void {
  const started = Core.data.get(DATA_NAME.unlockGuideTaskIdArr);
  if (started.includes(taskId)) return;
  started.push(taskId);
  Core.data.save();
  const stage = STAGES.get(taskId);
  if (stage) Core.guide.init(stage);
}

export function finishGuide(taskId: number): void {
  const stage = STAGES.get(taskId);
  if (stage) Core.guide.finishGuide(stage);
}
