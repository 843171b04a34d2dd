import { type BUILDING_ID, ComponentBase, Core, GameUtil, LAYER, UI_PATH, UiMessageMgr } from "../../../core";

/** The way to a building's secretaries. It shows how many are hired. `GameUtil.initSecretaryItem` tells the building. */
export class SecretaryItem extends ComponentBase<{ buildingId: BUILDING_ID }> {
  override onLoad(): void {
    super.onLoad();
    this.setCenterManager(UiMessageMgr.Ins);
  }

  override initBtnEvent(): void {
    this.rc.get("secretaryBtn").on("click", this.secretaryBtnEvent, this);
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
    if (this.isForbidBtnClick()) return;
    const page = await Core.ui.openPage(LAYER.WINDOW_LAYER, UI_PATH.SecretaryPage);
    page?.init({ data: this.data, closeCb: () => this.refreshBuildingEarning() });
  }
}
