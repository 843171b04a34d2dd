import { Label } from "#engine/draw";
import { Button } from "#engine/widgets";
import { ComponentBase, Core, UI_PATH, UiMessageMgr, Util } from "../../core";

/** Shows a memory as a picture. The chat continues when it is closed. */
export class ChatMemoryPage extends ComponentBase<{ memoryId: number }> {
  override onLoad(): void {
    super.onLoad();
    this.setUiPath(UI_PATH.ChatMemoryPage);
    this.setCenterManager(UiMessageMgr.Ins);
  }

  override initBtnEvent(): void {
    this.rc.get("sureBtn", Button).node.on("click", this.closeBtnEvent, this);
  }

  override initView(): void {
    Util.lightTurnAct(this.rc.get("lightNd"), { time: 24 });
    this.rc.get("descLb", Label).text = Core.config.getMemory(this.data?.memoryId)?.Text ?? "";
  }
}
