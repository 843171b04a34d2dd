import { Label, Sprite } from "#engine/draw";
import { ComponentBase, Util } from "../../core";
import type { Stage } from "./game-plan-item";

/** Describes a stage of the story. */
export class GamePlanDetailPage extends ComponentBase<Stage> {
  override initBtnEvent(): void {
    this.onTap("closeBtn", this.closePage);
    this.findNode("mask")!.on("touch-end", this.closeBtnEvent, this);
  }

  override initView(): void {
    const { id, gamePlanConfig: row } = this.data;
    if (!row) return;
    this.rc.get("idLb", Label).text = String(id);
    this.rc.get("titleLb", Label).text = row.Name;
    this.rc.get("descLb", Label).text = row.Text;
    Util.loadBundleSpFr(this.rc.get("iconSp", Sprite), `gamePlan/img/_icon/${row.Pic}`);
  }
}
