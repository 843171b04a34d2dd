import { Core } from "../../core";
import { LAYER } from "../../layer";
import type { ComponentBase } from "../../pages/component-base";
import type { OwedReward } from "../../save/records";
import { UI_PATH } from "../../ui-path";
import { payReward } from "./owed";

/** The data of the reward dialog. */
export interface Reward extends Partial<OwedReward> {
  /** Combines equal items. */
  bMergeShow?: boolean;
  /** Called when the player gets the items. */
  closeCb?: () => unknown;
}

interface RewardOptions extends Omit<Reward, "itemDataArr"> {
  /** Called when the dialog has closed. */
  goneCb?: () => unknown;
}

/** Shows an owed reward in a dialog, after other dialogs have closed. It is paid even if the dialog can't be opened. */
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
