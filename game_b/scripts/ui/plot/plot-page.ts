import { ComponentBase, Core, LAYER, UI_PATH, UiMessageMgr } from "../../core";

export class PlotPage extends ComponentBase {
  override onLoad(): void {
    super.onLoad();
    this.setUiPath(UI_PATH.PlotPage);
    this.setCenterManager(UiMessageMgr.Ins);
  }

  override afterOpenPage(): void {
    for (const plot of [1, 2, 3, 4]) Core.data.addPlot(plot);
    Core.ui.openPage(LAYER.MAIN_LAYER, UI_PATH.HousePage, { waits: true });
  }
}
