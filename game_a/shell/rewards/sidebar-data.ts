import { UiPackage } from "#engine/ui";
import { LoadUIPack } from "../../framework";
import { Sidebar } from "../../ui/bindings";
import { SidebarView } from "./sidebar-view";

/** What the player gets for each favour to the host. The view pays nothing itself: it calls `onReward`. */
export class SidebarData {
  rewardCount = 100;
  rewardName = "金币";
  rewardIcon = "resources://gold";
  onReward: (() => unknown) | null = null;
  /** The page to open: 1 the sidebar's, 2 the subscription's, 3 the shortcut's. With 0 the view chooses. */
  type = 0;

  sendToView(): void {
    new LoadUIPack("Sidebar").startLoad(() => {
      // A package that failed to load has said so.
      if (!UiPackage.findItem(Sidebar.UI_Sidebar.URL)) return;
      Sidebar.SidebarBinder.bindAll();
      SidebarView.instance.show(this);
    });
  }
}
