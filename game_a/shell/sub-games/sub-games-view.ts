/*
 * Offers the enabled sub-games with a negative slot and opens the one that is tapped. The rows are
 * picked from the table again whenever the view is shown, and the list draws them through
 * `renderItem`.
 */
import { guard } from "#engine/events";
import type { UiButton } from "#engine/ui";
import { SubGameConfig, type SubGameRow } from "../../framework/tables/resources-tables";
import { ViewBase } from "../../ui";
import { SubGame } from "../../ui/bindings";
import { SubGameData } from "../sub-game-data";

/** Lists the sub-games that have no button of their own on the main screen. */
export class SubGamesView extends ViewBase<SubGame.UI_SubGames> {
  data: SubGameRow[] = [];

  static get instance(): SubGamesView {
    return ViewBase._getInstance(SubGamesView, SubGame.UI_SubGames);
  }

  refreshUI(): void {
    this.ui.m_list.count = this.data.length;
  }

  protected _preShowAnim(): void {
    this.data = SubGameConfig.dataList.filter(({ enabled, slot }) => enabled === 1 && slot < 0);
    this.ui.m_btn_close.onClick(this.#close, this);
    // The renderer is set before the count, since the count makes the list draw its items.
    this.ui.m_list.renderItem = (index, item: UiButton) => this.#render(this.data[index], item);
    this.refreshUI();
  }

  #close(): void {
    this.hide();
  }

  #render({ id, name, icon }: SubGameRow, item: UiButton): void {
    // An item can be drawn again for another row. A listener left on it would open the earlier
    // sub-game as well.
    item.off("click");
    item.onClick(() => {
      this.hide();
      guard(() => SubGameData.loadSubGameData(id));
    });
    item.data = id;
    item.title = name;
    item.setIcon(icon);
  }
}
