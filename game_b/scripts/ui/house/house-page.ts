import { BUILDING_ID, ComponentBase, UI_PATH, UiMessageMgr } from "../../core";

export class HousePage extends ComponentBase {
  override buildingId = BUILDING_ID.house;
  override bCoverScreen = true;

  override onLoad(): void {
    super.onLoad();
    this.setUiPath(UI_PATH.HousePage);
    this.setCenterManager(UiMessageMgr.Ins);
  }
}
