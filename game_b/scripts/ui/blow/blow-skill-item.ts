import { Label, Sprite } from "#engine/draw";
import { LOSS, TALK } from "../../../assets/pieces";
import {
  BLOW_SKILL_Name,
  BLOW_SKILL_TYPE,
  type BlowSkillRow,
  COIN_TYPE,
  COMMAND_TYPE,
  ComponentBase,
  Core,
  DATA_NAME,
  LAYER,
  type Message,
  UI_PATH,
  Util,
} from "../../core";

export const skillIcon = (type: BLOW_SKILL_TYPE) => `blow/img/levelPage/icon_skill/icon_${type}`;
export const skillName = (type: BLOW_SKILL_TYPE) =>
  BLOW_SKILL_Name[BLOW_SKILL_TYPE[type] as keyof typeof BLOW_SKILL_Name];

/** A skill and the price of its next level. */
export class BlowSkillItem extends ComponentBase<{ skillType: BLOW_SKILL_TYPE }> {
  currSkillConfig!: BlowSkillRow;
  nextSkillConfig!: BlowSkillRow;
  bMaxLv = false;

  override initBtnEvent(): void {
    this.onTap("upgradeBtn", this.upgradeBtnEvent);
  }

  override initTouchEvent(): void {
    const { node } = this;
    Util.addPressEvent(node, () => this.#openDetail());
  }

  /** The type is set by the parent page, after this component was loaded. */
  override start(): void {
    if (this.data) super.start();
  }

  override initData(): void {
    const { skillType } = this.data;
    const { skillLevel } = this.#record;
    const top = Core.config.getBlowSkillMaxLv(skillType);
    this.currSkillConfig = Core.config.getBlowSkillConfig(skillType, skillLevel)!;
    this.nextSkillConfig = Core.config.getBlowSkillConfig(skillType, Math.min(top, skillLevel + 1))!;
    this.bMaxLv = this.currSkillConfig.Level === top;
  }

  override initView(): void {
    const { skillType } = this.data;
    Util.loadBundleSpFr(this.rc.get("iconSp", Sprite), skillIcon(skillType));
    this.rc.get("nameLb", Label).text = skillName(skillType);
    this.rc.get("lvLb", Label).text = `lv.${this.currSkillConfig.Level}`;
    this.rc.get("goldLb", Label).text = Util.formatNumUnit(this.nextSkillConfig.Cost);
    this.rc.get("goldLayer").active = !this.bMaxLv;
    this.rc.get("maxLvHint").active = this.bMaxLv;
    this.rc.get("upgradeBtn").active = !this.bMaxLv;
    this.#showAffordable();
  }

  override receiveMessage({ command }: Message): void {
    if (command === COMMAND_TYPE.refreshCoin && this.data) this.#showAffordable();
  }

  upgradeBtnEvent(): void {
    const { Cost } = this.nextSkillConfig;
    if (this.bMaxLv || !Core.coin.isEnough(COIN_TYPE.gold, Cost)) return;
    this.#record.skillLevel++;
    Core.coin.modify(COIN_TYPE.gold, -Cost);
    Core.data.save();
    this.initData();
    this.initView();
    Core.dialog.openToast("升级成功");
  }

  /** Shows the price in red if the player can't pay it. */
  #showAffordable(): void {
    const label = this.rc.get("goldLb", Label);
    const isEnough = Core.coin.isEnough(COIN_TYPE.gold, this.nextSkillConfig.Cost);
    label.style = { ...label.style, fill: isEnough ? TALK.fill : LOSS };
  }

  get #record() {
    return Core.data.get(DATA_NAME.blowSkillDataArr).find(({ skillType }) => skillType === this.data.skillType)!;
  }

  async #openDetail(): Promise<void> {
    const { currSkillConfig, nextSkillConfig, bMaxLv } = this;
    const detail = await Core.ui.openPage(LAYER.DIALOG_LAYER, UI_PATH.BlowSkillDetailPage);
    detail?.init({ data: { currSkillConfig, nextSkillConfig, bMaxLv } });
  }
}
