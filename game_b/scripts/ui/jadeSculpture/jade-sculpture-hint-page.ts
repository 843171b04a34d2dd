import { Label } from "#engine/draw";
import { clone } from "#engine/node";
import { ComponentBase, Core, UI_PATH, UiMessageMgr, Util } from "../../core";

/** Rows of the table Language: what can be carved from which jade. */
const [FIRST, LAST] = [23, 43];

/** Tells the rules of carving. A tap anywhere closes it. */
export class jadeSculptureHintPage extends ComponentBase {
  override onLoad(): void {
    super.onLoad();
    this.setUiPath(UI_PATH.jadeSculptureHintPage);
    this.setCenterManager(UiMessageMgr.Ins);
  }

  override initTouchEvent(): void {
    Util.addTouchEvent(this.node, { onTouchEnd: this.closeBtnEvent }, this);
  }

  override initView(): void {
    // Else the veil would keep the touches beside the panel.
    Util.removeTouchEvent(this.findNode("mask")!);
    const model = this.rc.get("descLb");
    model.active = false;
    model.getComponent(Label)!.text = "";
    for (let id = FIRST; id <= LAST; id++) {
      const line = model.parent!.addChild(Object.assign(clone(model), { active: true }));
      line.getComponent(Label)!.text = Core.config.getLanguage(id);
    }
  }
}
