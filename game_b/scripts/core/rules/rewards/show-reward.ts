import { Core } from "../../core";
import { LAYER } from "../../layer";
import type { ComponentBase } from "../../pages/component-base";
import type { OwedReward } from "../../save/records";
import { UI_PATH } from "../../ui-path";
import { payReward } from "./owed";

/** What the reward dialog is given. */
export interface Reward extends Partial<OwedReward> {
  /** Shows equal items as one. */
  bMergeShow?: boolean;
  /** As the player gets the items. */
  closeCb?: () => unknown;
}

interface RewardOptions extends Omit<Reward, "itemDataArr"> {
  /** As the dialog has gone. */
  goneCb?: () => unknown;
}

/** Hands an owed reward to the player in a dialog. It waits for its turn, and is paid even if the dialog can't open. */
export async function showReward(reward: OwedReward, { goneCb, ...options }: RewardOptions = {}): Promise<void> {
  const isWanted = () => Core.data.owedRewards.includes(reward);
  const dialog = await Core.ui.openPage<ComponentBase<Reward>>(LAYER.DIALOG_LAYER, UI_PATH.GetItemPage, {
    about: reward,
    isWanted,
  });
  if (dialog) return dialog.init({ data: { ...options, itemDataArr: reward.itemDataArr }, closeCb: goneCb });
  payReward(reward, 1, options.closeCb);
  goneCb?.();
}
