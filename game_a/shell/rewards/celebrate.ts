import type { UiComponent } from "#engine/ui";
import type { Sidebar } from "../../ui/bindings";

/** Returns to the overview, and plays the animations of the paid reward and of the stamp on its card. */
export function celebrate(ui: Sidebar.UI_Sidebar, card: Sidebar.UI_itemDailyReward): void {
  const windfall = ui.getChildByName("_windfall") as UiComponent;
  ui.m_state.select("overview");
  windfall.getChildByPath("stage/amount")!.text = card.m_txt_lv.text;
  windfall.visible = true;
  windfall.getTransition("burst")!.play(() => {
    windfall.visible = false;
  });
  card.getTransition("_stamp")!.play();
}
