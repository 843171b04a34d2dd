import { Label, Sprite } from "#engine/draw";
import {
  type BegRoleData,
  COMMAND_TYPE,
  ComponentBase,
  Core,
  DATA_NAME,
  GameUtil,
  MESSAGE_TYPE,
  type Message,
  type PauperRow,
  Util,
} from "../../core";
import { BegPage } from "./beg-page";

/** A beggar to choose. */
export class BegRoleItem extends ComponentBase<{ begConfig: PauperRow }> {
  begRoleData!: BegRoleData;
  bChecked = false;

  override initTouchEvent(): void {
    const { node } = this;
    Util.addPressEvent(node, () => this.#choose());
  }

  override initData(): void {
    const { NpcId } = this.data.begConfig;
    this.begRoleData = Core.data.get(DATA_NAME.begRoleDataArr).find(({ npcId }) => npcId === NpcId)!;
    this.bChecked = NpcId === Core.data.get(DATA_NAME.currBegRoleId);
  }

  override initView(): void {
    const { begConfig } = this.data;
    const { begRoleData } = this;
    const [adUnlock, cover] = [this.rc.get("adUnlockNd"), this.rc.get("unlockLayer")];
    adUnlock.active = !begRoleData.bUnlock && begConfig.Unlock > 0;
    if (adUnlock.active) this.rc.get("adNumLb", Label).text = `(${begRoleData.currAdNum}/${begConfig.Unlock})`;
    else if (!begRoleData.bUnlock && begConfig.TaskId) {
      begRoleData.bUnlock = true;
      Core.data.save();
    }
    cover.active = !begRoleData.bUnlock;
    this.rc.get("checkedSign").active = this.bChecked;
    const profile = Core.config.getNpcConfig(begConfig.NpcId)?.Profile;
    if (profile) GameUtil.loadNpcProfileSpFr(this.rc.get("iconSp", Sprite), Number(profile));
  }

  override receiveMessage({ command }: Message): void {
    if (command !== COMMAND_TYPE.refreshBegRoleItem) return;
    this.initData();
    this.initView();
  }

  #choose(): void {
    if (BegPage.Ins?.bPlot) Core.dialog.openToast("请按提示点击施舍按钮");
    else if (this.begRoleData.bUnlock) this.#show();
    else if (this.rc.get("adUnlockNd").active) GameUtil.watchAd("解锁乞讨角色", () => this.#countVideo());
  }

  #countVideo(): void {
    const { begRoleData } = this;
    begRoleData.currAdNum++;
    begRoleData.bUnlock = begRoleData.currAdNum >= this.data.begConfig.Unlock;
    Core.data.save();
    if (begRoleData.bUnlock) this.#show();
    else this.initView();
  }

  #show(): void {
    Core.data.set(DATA_NAME.currBegRoleId, { value: this.data.begConfig.NpcId });
    Core.mc.sendCustomMessage(MESSAGE_TYPE.ui, COMMAND_TYPE.refreshBegRoleItem);
  }
}
