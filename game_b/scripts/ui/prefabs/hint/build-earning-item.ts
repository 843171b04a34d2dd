import { Label } from "#engine/draw";
import { type BUILDING_ID, COIN_TYPE, ComponentBase, Core, DATA_NAME, GameUtil, Util } from "../../../core";

const REFRESH_SECONDS = 1;

/** A bubble with the gold that a building has earned. A tap collects it. */
export class BuildEarningItem extends ComponentBase<{ buildingId: BUILDING_ID }> {
  override initBtnEvent(): void {
    this.onTap("sureBtn", this.sureBtnEvent);
  }

  override initView(): void {
    this.refreshEarning();
    this.schedule(this.refreshEarning, REFRESH_SECONDS);
    Util.floatAct(this.node);
  }

  refreshEarning(): void {
    this.rc.get("goldLb", Label).text = Util.formatNumUnit(this.#amount);
  }

  sureBtnEvent(): void {
    const amount = this.#amount;
    if (amount === 0) return;
    // Reset in the same tick, so that gold and time are saved together.
    Core.data.get(DATA_NAME.buildingEarningTimeArr)[this.data.buildingId] = 0;
    Core.coin.modify(COIN_TYPE.gold, amount, { flyFromNode: this.rc.get("sureBtn") });
    this.refreshEarning();
  }

  get #amount(): number {
    const { buildingId } = this.data;
    const seconds = Number(Core.data.get(DATA_NAME.buildingEarningTimeArr)[buildingId]) || 0;
    return GameUtil.getBuildingEarning(buildingId) * seconds;
  }
}
