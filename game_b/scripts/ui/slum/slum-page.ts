import { AREA_TYPE, BUILDING_ID, ComponentBase, GameUtil, UI_PATH, UiMessageMgr } from "../../core";

export class SlumPage extends ComponentBase {
  override buildingId = BUILDING_ID.slum;
  override bCoverScreen = true;

  override onLoad(): void {
    super.onLoad();
    this.setUiPath(UI_PATH.SlumPage);
    this.setCenterManager(UiMessageMgr.Ins);
    GameUtil.addMenu(this.node, AREA_TYPE.slum);
  }
}
