/*
 * Shows how a level ended and leads on from there. A state hands its result to `showEnd`, and the
 * shared view turns it into texts and a progress bar. The buttons hide the view before they call
 * the game logic. Which level is repeated or comes next is taken from `LastEnter`, not from the
 * result.
 */
import { Vq } from "../../framework";
import { ViewBase } from "../../ui";
import { SubGame } from "../../ui/bindings";
import { toHHMMSSCN } from "../../util";
import { SubGameData } from "../sub-game-data";

/** The result of a level. */
export class SubEndData {
  isWin = false;
  /** Play time in milliseconds. */
  time = 0;
  killCount = 0;
  enemyCount = 0;

  static showEnd(data: SubEndData): void {
    SubEndView.instance.show(data);
  }
}

/** Shows the result of a level. The player can repeat it, start the next one, or return to the main game. */
export class SubEndView extends ViewBase<SubGame.UI_End, SubEndData> {
  data = new SubEndData();

  static get instance(): SubEndView {
    return ViewBase._getInstance(SubEndView, SubGame.UI_End);
  }

  protected _preShowAnim(): void {
    this.data = this._uiParam ?? new SubEndData();
    const { isWin, time, killCount, enemyCount } = this.data;
    this.ui.m_win.select(isWin);
    this.ui.m_txt_damage.text = `${killCount}`;
    this.ui.m_txt_timer.text = toHHMMSSCN(Math.trunc(time));
    // 3 of 4 gives 75. Without enemies there is nothing to divide by, so a win fills the bar and a
    // loss empties it.
    this.ui.m_progress.value = enemyCount > 0 ? (killCount / enemyCount) * 100 : isWin ? 100 : 0;
    this.ui.m_adBtn.onClick(this.retry, this);
    this.ui.m_noBtn.onClick(this.onBack, this);
    this.ui.m_btnNext.onClick(this.onNext, this);
  }

  async retry(): Promise<void> {
    // Without a completed video the view stays open, and the player can still choose another
    // button.
    if (!(await Vq.watchAD("副玩法重开"))) return;
    const { gameId, levelId } = SubGameData.LastEnter;
    this.hide();
    await Vq.logic.onRestartGame(gameId, levelId);
  }

  onBack(): Promise<void> {
    this.hide();
    return Vq.logic.onEnterHall();
  }

  onNext(): Promise<void> {
    this.hide();
    const { gameId, levelId } = SubGameData.LastEnter;
    // The number of levels serves as the highest id, so ids must run from 1 without gaps. After
    // level 5 of 5, level 5 starts again.
    return Vq.logic.onRestartGame(gameId, Math.min(levelId + 1, SubGameData.maxCfgId ?? levelId));
  }
}
