import type { UiComponent } from "#engine/ui";
import type { Sidebar } from "../../ui/bindings";

/** Back on the overview, the chest bursts with what the card promised, and then the card is marked. */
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
