import { AREA_TYPE, BUILDING_ID, ComponentBase, GameUtil, UI_PATH, UiMessageMgr } from "../../core";

export class RefugePage extends ComponentBase {
  override buildingId = BUILDING_ID.refuge;
  override bCoverScreen = true;

  override onLoad(): void {
    super.onLoad();
    this.setUiPath(UI_PATH.RefugePage);
    this.setCenterManager(UiMessageMgr.Ins);
    GameUtil.addMenu(this.node, AREA_TYPE.refuge);
  }
}
