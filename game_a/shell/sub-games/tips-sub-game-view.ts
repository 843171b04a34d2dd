// Not on the first screen: @late
import { Vq } from "../../framework";
import { ViewBase } from "../../ui";
import { SubGame } from "../../ui/bindings";
import { toHHMMSS } from "../../util";
import { SubGameData } from "../sub-game-data";

type OnClosed = (isWaived: boolean) => unknown;

/** Shows the cooldown of a sub-game, which the player can skip by watching a video. */
export class TipsSubGameView extends ViewBase<SubGame.UI_TipsSubGame, [gameId: number, cb: OnClosed]> {
  gameId = 0;
  cb: OnClosed = () => {};

  static get instance(): TipsSubGameView {
    return ViewBase._getInstance(TipsSubGameView, SubGame.UI_TipsSubGame);
  }

  refresh(): void {
    const left = SubGameData.saveData.getWait(this.gameId);
    const wait = `战斗准备中,[color=#Ff0000]${toHHMMSS(left)}[/color]后开启。\n是否观看视频直接进入？`;
    this.ui.m_text_des.text = `<outline color=#000000 width=2>${wait}</outline>`;
  }

  protected _preShowAnim(): void {
    [this.gameId, this.cb] = this._uiParam!;
    this.ui.m_btn_close.onClick(this.#close, this);
    this.ui.m_btn_get.onClick(this.#skipWait, this);
    // The view may already be open.
    Vq.timer.removeUpdate(this.refresh, this);
    Vq.timer.addUpdate(this.refresh, this, 1);
    this.refresh();
  }

  protected override _preHideAnim(): void {
    Vq.timer.removeUpdate(this.refresh, this);
  }

  #close(): void {
    this.cb(false);
    this.hide();
  }

  async #skipWait(): Promise<void> {
    if (!(await Vq.watchAD("提前进入副玩法"))) return;
    this.cb(true);
    SubGameData.saveData.preEnterSubGame(this.gameId, true);
    this.hide();
  }
}
