import { host } from "#engine/page";
import type { UiObject } from "#engine/ui";
import { DATAHelper } from "../framework";
import { SidebarData } from "../shell/rewards";

interface SidebarReward {
  /** The reward that the button shows. */
  count: number;
  grant(): void;
  /** The button's view, if it must be updated when the reward is claimed. */
  view?: { updateView(): void };
}

/** Makes a button open the host's reward panel. It is hidden on hosts without one. */
export function SideBarBtn(button: UiObject, { count, grant, view }: SidebarReward): void {
  button.visible =
    (host.isBrowser && host.isMobile) || (host.id === "BYTEDANCE_MINI_GAME" && !DATAHelper.saveInfo.sidebarReward);
  button.off("click");
  button.onClick(() => {
    const rewards = new SidebarData();
    rewards.rewardCount = count;
    rewards.onReward = () => {
      console.log("这里是奖励回调");
      view?.updateView();
      grant();
    };
    rewards.sendToView();
  });
}
