import { type Frame, Sprite } from "#engine/draw";
import { COMMAND_TYPE, ComponentBase, Core, DATA_NAME, GameUtil, MESSAGE_TYPE, type Message, Util } from "../../core";

/** A portrait for the player. Locked ones require a video. */
export class PortraitItem extends ComponentBase<{ iconSpFr: Frame; portraitId: number }> {
  bUnlock = false;
  bSelect = false;

  override initTouchEvent(): void {
    Util.addPressEvent(this.node, () => this.clickEvent());
  }

  override initData(): void {
    const { portraitId } = this.data;
    this.bUnlock = Core.data.get(DATA_NAME.portraitIdArr).includes(portraitId);
    this.bSelect = Core.data.get(DATA_NAME.currPortraitId) === portraitId;
  }

  override initView(): void {
    this.rc.get("iconSp", Sprite).frame = this.data.iconSpFr;
    this.rc.get("iconMaskNd").active = !this.bUnlock;
    this.rc.get("adIconNd").active = !this.bUnlock;
    this.rc.get("selectedMarkNd").active = this.bSelect;
  }

  override receiveMessage({ command }: Message): void {
    if (command !== COMMAND_TYPE.refreshPortrait || !this.data) return;
    this.initData();
    this.initView();
  }

  clickEvent(): void {
    if (this.bSelect) return;
    if (this.bUnlock) this.#choose();
    else GameUtil.watchAd("解锁头像", () => this.#unlock());
  }

  #unlock(): void {
    const unlocked = Core.data.get(DATA_NAME.portraitIdArr);
    if (!unlocked.includes(this.data.portraitId)) unlocked.push(this.data.portraitId);
    this.#choose();
  }

  #choose(): void {
    Core.data.set(DATA_NAME.currPortraitId, { value: this.data.portraitId });
    Core.mc.sendCustomMessage(MESSAGE_TYPE.ui, COMMAND_TYPE.refreshPortrait);
  }
}
