/*
 * Registers the reward pages, panels, card and pointer under fixed ids; the windfall has no id and
 * is reached as a child of sidebar.
 */
import { uiPackage } from "#engine/ui";
import { rewardCard } from "./rewards/card";
import { feedReward, sidebar } from "./rewards/page";
import { shortcutPanel, sidebarPanel, subscribePanel } from "./rewards/panels";
import { pointer } from "./rewards/phone";

export default uiPackage("Sidebar", "gd9uzy5a", {
  p15x0: sidebar,
  p15xm: rewardCard,
  p15x1: sidebarPanel,
  p15xc: subscribePanel,
  p15xi: shortcutPanel,
  p15x8: pointer,
  gapg11: feedReward,
});
