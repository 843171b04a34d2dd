import { BUILDING_ID, ComponentBase, UI_PATH, UiMessageMgr } from "../../core";

export class RefugePage extends ComponentBase {
  override buildingId = BUILDING_ID.refuge;
  override bCoverScreen = true;

  override onLoad(): void {
    super.onLoad();
    this.setUiPath(UI_PATH.RefugePage);
    this.setCenterManager(UiMessageMgr.Ins);
  }
}
