import { Particles } from "#engine/draw";
import { COMMAND_TYPE, ComponentBase, Core, DATA_NAME, MESSAGE_TYPE, Util } from "../../core";

interface BlowResult {
  bWin: boolean;
  levelId: number;
  succCb(): unknown;
  failCb(): unknown;
  closeCb(): unknown;
}

/** Shows the result of a match. A win unlocks and selects the next level. */
export class BlowResultPage extends ComponentBase<BlowResult> {
  #isAnswered = false;

  override initBtnEvent(): void {
    this.onTap("nextBtn", this.nextBtnEvent);
    this.onTap("replayBtn", this.replayBtnEvent);
    this.onTap("succBackBtn", this.succBackBtnEvent);
    this.onTap("failBackBtn", this.failBackBtnEvent);
  }

  override initData(): void {
    if (!this.data?.bWin) return;
    const next = Core.data.get(DATA_NAME.blowLevelDataArr).find(({ levelId }) => levelId === this.data.levelId + 1);
    if (!next) return;
    next.bUnlock = true;
    Core.data.save();
    Core.mc.sendCustomMessage(MESSAGE_TYPE.ui, COMMAND_TYPE.refreshBlowLevelItem, next.levelId);
  }

  override initView(): void {
    const { bWin = false } = this.data ?? {};
    this.rc.get("succLayer").active = bWin;
    this.rc.get("failLayer").active = !bWin;
    this.rc.get("lightNd").active = bWin;
    if (!bWin) return;
    Util.lightTurnAct(this.rc.get("lightNd"));
    this.rc.get("sparksNd", Particles).emit(40);
  }

  nextBtnEvent(): void {
    this.#leave(this.data.succCb);
  }

  replayBtnEvent(): void {
    this.#leave(this.data.failCb);
  }

  succBackBtnEvent(): void {
    this.#leave(this.data.closeCb);
  }

  failBackBtnEvent(): void {
    this.#leave(this.data.closeCb);
  }

  #leave(callback: () => unknown): void {
    if (this.#isAnswered) return;
    this.#isAnswered = true;
    callback();
    this.closePage();
  }
}
