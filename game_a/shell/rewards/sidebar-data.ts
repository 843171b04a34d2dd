import { UiPackage } from "#engine/ui";
import { LoadUIPack } from "../../framework";
import { Sidebar } from "../../ui/bindings";
import { SidebarView } from "./sidebar-view";

/** The reward for using the sidebar or the shortcut. The view doesn't pay it: it calls `onReward`. */
export class SidebarData {
  rewardCount = 100;
  rewardName = "金币";
  rewardIcon = "resources://gold";
  onReward: (() => unknown) | null = null;
  /** The page to open: 1 sidebar, 2 subscription, 3 shortcut; 0 lets the view choose. */
  type = 0;

  sendToView(): void {
    new LoadUIPack("Sidebar").startLoad(() => {
      // The package failed to load, which is already logged.
      if (!UiPackage.findItem(Sidebar.UI_Sidebar.URL)) return;
      Sidebar.SidebarBinder.bindAll();
      // Quick taps on the button may have opened it already.
      if (SidebarView.instance.isClosed) SidebarView.instance.show(this);
    });
  }
}
