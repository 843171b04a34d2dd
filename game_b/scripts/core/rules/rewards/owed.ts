import { clock } from "#engine/time";
import { Core } from "../../core";
import { GUIDE_STAGE } from "../../enums";
import type { OwedReward } from "../../save/records";
import { nameOf } from "../items";
import { finishFarmGuide } from "../tasks/farm-guide";

const TOAST_INTERVAL_MS = 200;
/** Of the farm's tutorial: taking the seeds. */
const TAKING = 2;
/** Of the tutorials of cutting and carving: taking what was made. */
const MADE = 3;

/**
 * Pays an owed reward, once or twice over. False if it was paid before: then nothing happens. `closeCb` belongs to
 * whoever owed it.
 */
export function payReward(reward: OwedReward, times = 1, closeCb?: () => unknown): boolean {
  if (!Core.data.settle(reward)) return false;
  reward.itemDataArr.forEach(({ itemId, itemNum, itemPrice }, at) => {
    const count = itemNum * times;
    Core.data.addItem(itemId, { itemNum: count, itemPrice, bHint: false });
    clock.after(at * TOAST_INTERVAL_MS, () => Core.dialog.openToast(`获得${nameOf(itemId)}x${count}`));
  });
  finishFarmGuide(TAKING);
  closeCb?.();
  Core.guide.finishGuide(GUIDE_STAGE.jade);
  if (Core.guide.guideStep === MADE) {
    Core.guide.finishGuide(GUIDE_STAGE.jadeSlicing);
    Core.guide.finishGuide(GUIDE_STAGE.jadeSculpture);
  }
  return true;
}

/** For a start: what a closed game still owes. */
export function payOwedRewards(): void {
  for (const reward of Core.data.owedRewards) payReward(reward);
}
