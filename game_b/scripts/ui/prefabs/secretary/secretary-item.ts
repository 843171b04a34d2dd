import { type BUILDING_ID, ComponentBase, Core, GameUtil, LAYER, UI_PATH } from "../../../core";

/**
 * A button that opens a building's secretaries, and shows how many are hired. The building is set by
 * `GameUtil.initSecretaryItem`.
 */
export class SecretaryItem extends ComponentBase<{ buildingId: BUILDING_ID }> {
  override initBtnEvent(): void {
    this.onTap("secretaryBtn", this.secretaryBtnEvent);
  }

  override initView(): void {
    this.refreshBuildingEarning();
  }

  refreshBuildingEarning(): void {
    if (!this.node.isValid || !this.data) return;
    const { index } = GameUtil.getSecretaryEarningCoef(this.data.buildingId);
    for (const [hired, icon] of this.rc.get("iconLayer").children.entries()) icon.active = hired === index;
  }

  async secretaryBtnEvent(): Promise<void> {
    const page = await Core.ui.openPage(LAYER.WINDOW_LAYER, UI_PATH.SecretaryPage);
    page?.init({ data: this.data, closeCb: () => this.refreshBuildingEarning() });
  }
}
