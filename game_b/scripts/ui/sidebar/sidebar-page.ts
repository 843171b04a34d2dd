import { Label } from "#engine/draw";
import type { Button } from "#engine/widgets";
import { User } from "../../../FrameWork/user";
import { AppPlatform } from "../../../Platform/app-platform";
import { COIN_TYPE, CONSTANT_NAME, ComponentBase, Core, DATA_NAME, Util } from "../../core";

/** The host's code for players who started the game from its sidebar. */
const FROM_SIDEBAR = "021036";

/** A daily reward in gold for starting the game from the host's sidebar. It grows each time. */
export class SidebarPage extends ComponentBase<{ sidebarBtn?: Button } | undefined> {
  coinNum = 1000;

  override initBtnEvent(): void {
    this.onTap("closeBtn", this.closePage);
    this.onTap("openSidebarBtn", this.openSidebarBtnEvent);
    this.onTap("getSidebarAwardBtn", this.getSidebarAwardBtnEvent);
  }

  override initData(): void {
    const { maxCount, dateArr } = Core.data.get(DATA_NAME.getSidebarAwardData);
    const amounts = Core.config.getConstantConfig(CONSTANT_NAME.SidebarAward);
    this.coinNum = amounts?.[Math.min(dateArr.length, maxCount - 1)] ?? this.coinNum;
  }

  override initView(): void {
    this.rc.get("coinLb", Label).text = Util.formatNumUnit(this.coinNum);
    this.#showWay();
    this.schedule(this.#showWay, 0.5);
    Util.lightTurnAct(this.rc.get("lightNd"));
  }

  /** The date is saved together with the gold, so that further taps have no effect. */
  getSidebarAwardBtnEvent(): void {
    const { dateArr } = Core.data.get(DATA_NAME.getSidebarAwardData);
    const today = Util.formatDate();
    if (!AppPlatform.is_TT_GAME_vabri() || dateArr.includes(today)) return;
    dateArr.push(today);
    Core.coin.modify(COIN_TYPE.gold, this.coinNum);
    const sidebarBtn = this.data?.sidebarBtn;
    if (sidebarBtn?.node.isValid) sidebarBtn.node.active = false;
    this.closePage();
  }

  openSidebarBtnEvent(): void {
    Util.openHostScene("sidebar");
  }

  /** Called when the game becomes visible, since the player may return from the sidebar while the dialog is open. */
  readonly #showWay = () => {
    const isFromSidebar = AppPlatform.is_TT_GAME_vabri() && User.tt_user_data?.scene === FROM_SIDEBAR;
    this.rc.get("getSidebarAwardBtn").active = isFromSidebar;
    this.rc.get("openSidebarBtn").active = !isFromSidebar;
  };
}
