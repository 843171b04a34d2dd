import { AutoLayout, ScrollView } from "#engine/widgets";
import {
  BLOW_SKILL_TYPE,
  COMMAND_TYPE,
  CONFIG_NAME,
  ComponentBase,
  Core,
  DATA_NAME,
  type Message,
  Util,
} from "../../core";
import { BlowSkillItem } from "./blow-skill-item";

const LEVEL_ITEM = "blow/prefab/BlowLevelItem";
const SCROLL_SECONDS = 0.2;

/** Selection of the level, and of upgrades for the player's skills. */
export class BlowLevelPage extends ComponentBase {
  static Ins: BlowLevelPage | null = null;

  override onLoad(): void {
    super.onLoad();
    BlowLevelPage.Ins = this;
  }

  override onDestroy(): void {
    if (BlowLevelPage.Ins === this) BlowLevelPage.Ins = null;
    super.onDestroy();
  }

  override initBtnEvent(): void {
    this.onTap("sureBtn", this.sureBtnEvent);
    this.onTap("rightArrowBtn", this.rightArrowBtnEvent);
  }

  override initView(): void {
    this.initlevelData();
    this.initLevelView();
    this.initSkillData();
    this.initSkillView();
  }

  override receiveMessage({ command, data }: Message): void {
    if (command === COMMAND_TYPE.refreshBlowLevelItem) this.scrollTo(data as number);
  }

  initlevelData(): void {
    const levels = Core.data.get(DATA_NAME.blowLevelDataArr);
    for (const { Id, Unlock } of Core.config.get(CONFIG_NAME.blowConfig)) {
      if (!levels.some(({ levelId }) => levelId === Id))
        levels.push({ levelId: Id, currAdNum: 0, bUnlock: Unlock === 0 });
    }
    Core.data.save();
  }

  async initLevelView(): Promise<void> {
    const parent = this.#list.content!;
    for (const blowConfig of Core.config.get(CONFIG_NAME.blowConfig)) {
      const item = await Core.ui.addUI(parent, LEVEL_ITEM);
      item.init({ parent, data: { blowConfig } });
    }
  }

  initSkillData(): void {
    const skills = Core.data.get(DATA_NAME.blowSkillDataArr);
    for (const type of this.#skillTypes) {
      if (!skills.some(({ skillType }) => skillType === type)) skills.push({ skillType: type, skillLevel: 0 });
    }
    Core.data.save();
  }

  initSkillView(): void {
    for (const [at, cell] of this.rc.get("blowSkillLayer").children.entries())
      cell.getComponent(BlowSkillItem)!.init({ data: { skillType: this.#skillTypes[at] } });
  }

  scrollTo(levelId: number): void {
    // The cells may have been added in this tick.
    this.#list.content!.getComponent(AutoLayout)!.updateLayout();
    const { maxOffset } = this.#list;
    this.#list.scrollTo(Math.min(maxOffset, (levelId - 1) * this.#cellWidth));
  }

  sureBtnEvent(): void {
    this.closePage();
  }

  rightArrowBtnEvent(): void {
    const { offset, maxOffset } = this.#list;
    const cells = Math.floor(Math.ceil(Math.abs(offset)) / this.#cellWidth) + 1;
    this.#list.scrollTo(Math.min(maxOffset, cells * this.#cellWidth), SCROLL_SECONDS);
  }

  get #skillTypes(): BLOW_SKILL_TYPE[] {
    return Util.getValueArrOfEnum(BLOW_SKILL_TYPE) as BLOW_SKILL_TYPE[];
  }

  get #list(): ScrollView {
    return this.rc.get("selectRoleSv", ScrollView);
  }

  get #cellWidth(): number {
    return this.#list.content?.children[0]?.width || 1;
  }
}
