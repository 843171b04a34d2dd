import { AREA_TYPE, BUILDING_ID, ComponentBase, GameUtil, UI_PATH, UiMessageMgr } from "../../core";

export class HousePage extends ComponentBase {
  override buildingId = BUILDING_ID.house;
  override bCoverScreen = true;

  override onLoad(): void {
    super.onLoad();
    this.setUiPath(UI_PATH.HousePage);
    this.setCenterManager(UiMessageMgr.Ins);
    GameUtil.addMenu(this.node, AREA_TYPE.house);
  }
}
