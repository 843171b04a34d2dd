import { AREA_TYPE, BUILDING_ID, ComponentBase, GameUtil, UI_PATH, UiMessageMgr } from "../../core";

export class RichAreaPage extends ComponentBase {
  override buildingId = BUILDING_ID.richArea;
  override bCoverScreen = true;

  override onLoad(): void {
    super.onLoad();
    this.setUiPath(UI_PATH.RichAreaPage);
    this.setCenterManager(UiMessageMgr.Ins);
    GameUtil.addMenu(this.node, AREA_TYPE.richArea);
  }
}
