import { clock } from "#engine/time";
import { Core } from "../../core";
import { GUIDE_STAGE } from "../../enums";
import type { OwedReward } from "../../save/records";
import { nameOf } from "../items";
import { finishFarmGuide } from "../tasks/farm-guide";

const TOAST_INTERVAL_MS = 200;
/** Step of the farm's tutorial: take the seeds. */
const TAKING = 2;
/** Step of the tutorials for cutting and carving: take the result. */
const MADE = 3;

/**
 * Pays an owed reward, multiplied by `times`. Returns false, and does nothing, if it was already paid. `closeCb` was
 * passed by the code that created the reward.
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

/** Call it at start-up: pays rewards that the player hadn't received when the game was closed. */
export function payOwedRewards(): void {
  for (const reward of Core.data.owedRewards) payReward(reward);
}
