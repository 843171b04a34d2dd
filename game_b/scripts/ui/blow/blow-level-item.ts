import { Label, Sprite } from "#engine/draw";
import {
  type BlowLevelData,
  type BlowRow,
  COMMAND_TYPE,
  ComponentBase,
  Core,
  DATA_NAME,
  GameUtil,
  MESSAGE_TYPE,
  type Message,
  Util,
} from "../../core";

/** A level that can be selected, unlocked by videos, or is still locked. */
export class BlowLevelItem extends ComponentBase<{ blowConfig: BlowRow }> {
  levelData!: BlowLevelData;
  bChecked = false;

  override initTouchEvent(): void {
    const { node } = this;
    Util.addPressEvent(node, () => this.#choose());
  }

  override initData(): void {
    this.levelData = this.#levels.find(({ levelId }) => levelId === this.#id)!;
    this.bChecked = this.#id === this.#highest;
    if (this.bChecked) this.scheduleOnce(() => this.#select(), 0);
  }

  override initView(): void {
    const { Name, NpcId, Unlock } = this.data.blowConfig;
    const npc = Core.config.getNpcConfig(NpcId);
    const { bUnlock, currAdNum } = this.levelData;
    const isNext = this.#id === this.#highest + 1;
    this.rc.get("unlockLayer").active = !bUnlock;
    this.rc.get("adUnlockNd").active = !bUnlock && isNext;
    this.rc.get("lockNd").active = !bUnlock && !isNext;
    this.rc.get("adNumLb", Label).text = `(${currAdNum}/${Unlock})`;
    this.rc.get("checkedSign").active = this.bChecked;
    this.rc.get("nameLb", Label).text = Name || npc?.Name || "";
    if (npc) GameUtil.loadNpcProfileSpFr(this.rc.get("iconSp", Sprite), Number(npc.Profile));
  }

  override receiveMessage({ command, data }: Message): void {
    if (command !== COMMAND_TYPE.refreshBlowLevelItem) return;
    this.bChecked = data === this.#id;
    this.initView();
  }

  get #id(): number {
    return this.data.blowConfig.Id;
  }

  get #levels(): BlowLevelData[] {
    return Core.data.get(DATA_NAME.blowLevelDataArr);
  }

  get #highest(): number {
    return Math.max(...this.#levels.filter(({ bUnlock }) => bUnlock).map(({ levelId }) => levelId));
  }

  #choose(): void {
    if (this.levelData.bUnlock) this.#select();
    else if (this.rc.get("adUnlockNd").active) GameUtil.watchAd("解锁吹气关卡", () => this.#countVideo());
  }

  #countVideo(): void {
    const { levelData } = this;
    levelData.currAdNum++;
    levelData.bUnlock ||= levelData.currAdNum >= this.data.blowConfig.Unlock;
    Core.data.save();
    if (levelData.bUnlock) this.#select();
    else if (this.node.isValid) this.initView();
  }

  #select(): void {
    Core.mc.sendCustomMessage(MESSAGE_TYPE.ui, COMMAND_TYPE.refreshBlowLevelItem, this.#id);
  }
}
