import { Label, Sprite } from "#engine/draw";
import { type BlowSkillRow, ComponentBase, Util } from "../../core";
import { skillIcon, skillName } from "./blow-skill-item";

interface SkillDetail {
  currSkillConfig: BlowSkillRow;
  nextSkillConfig: BlowSkillRow;
  bMaxLv: boolean;
}

/** Shows the current effect of a skill, and that of its next level. */
export class BlowSkillDetailPage extends ComponentBase<SkillDetail> {
  override initBtnEvent(): void {
    this.onTap("closeBtn", this.closePage);
  }

  override initView(): void {
    if (!this.data) return;
    const { currSkillConfig, nextSkillConfig, bMaxLv } = this.data;
    Util.loadBundleSpFr(this.rc.get("iconSp", Sprite), skillIcon(currSkillConfig.Type));
    this.rc.get("skillNameLb", Label).text = skillName(currSkillConfig.Type);
    for (const [at, { Level, Des }] of [currSkillConfig, nextSkillConfig].entries()) {
      this.rc.get(`lv${at + 1}Lb`, Label).text = `lv.${Level}`;
      this.rc.get(`desc${at + 1}Lb`, Label).text = Des;
    }
    this.rc.get("item1").active = this.rc.get("arrow").active = !bMaxLv;
    if (bMaxLv) this.rc.get("item2").x = 0;
  }
}
