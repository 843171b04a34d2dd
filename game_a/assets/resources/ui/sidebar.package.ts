import { uiPackage } from "#engine/ui";
import { feedReward, pointer, rewardCard, shortcutPanel, sidebar, sidebarPanel, subscribePanel } from "./rewards";

export default uiPackage("Sidebar", "gd9uzy5a", {
  p15x0: sidebar,
  p15xm: rewardCard,
  p15x1: sidebarPanel,
  p15xc: subscribePanel,
  p15xi: shortcutPanel,
  p15x8: pointer,
  gapg11: feedReward,
});
