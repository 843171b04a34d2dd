import { Label } from "#engine/draw";
import { ComponentBase, Core, Util } from "../../core";

/** Shows a memory as a picture. The chat continues when it is closed. */
export class ChatMemoryPage extends ComponentBase<{ memoryId: number }> {
  override initBtnEvent(): void {
    this.onTap("sureBtn", this.closePage);
  }

  override initView(): void {
    Util.lightTurnAct(this.rc.get("lightNd"), { time: 24 });
    this.rc.get("descLb", Label).text = Core.config.getMemory(this.data?.memoryId)?.Text ?? "";
  }
}
