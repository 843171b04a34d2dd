/*
 * Lists the levels it is given and takes a level from locked to started. Video counts and unlocked
 * levels live in the save record and not in the view, so a watched video changes the record and
 * then redraws the list. Starting a level closes the view and hands over to the game logic.
 */
import { guard } from "#engine/events";
import { Vq } from "../../framework";
import { ViewBase } from "../../ui";
import { SubGame } from "../../ui/bindings";
import { SubGameData } from "../sub-game-data";

const SECONDS_BEFORE_START = 0.5;

/** Lists the levels of one sub-game, where the player unlocks them by videos and starts them. */
export class SubLevelsView extends ViewBase<SubGame.UI_SubLevels, SubGameData[]> {
  data: SubGameData[] = [];

  static get instance(): SubLevelsView {
    return ViewBase._getInstance(SubLevelsView, SubGame.UI_SubLevels);
  }

  refresh(): void {
    this.ui.m_list.count = this.data.length;
  }

  protected _preShowAnim(): void {
    this.data = this._uiParam ?? [];
    this.ui.m_btn_close.onClick(this.#close, this);
    this.ui.m_list.renderItem = (index, item: SubGame.UI_itemSubLevel) => this.#render(this.data[index], item);
    this.refresh();
  }

  #close(): void {
    this.hide();
  }

  #render(entry: SubGameData, item: SubGame.UI_itemSubLevel): void {
    const { gameId, level, gameName, levelName, icon, ad, hot } = entry;
    item.m_txt_name.text = gameName;
    item.m_txt_lv.text = levelName || `第${level}关`;
    item.m_hot.select(hot === 1);
    item.setIcon(icon);
    // Items are drawn again on a refresh, so the old listener goes first. Otherwise one tap would
    // start a level several times.
    item.m_btnStart.off("click");
    item.m_btnStart.onClick(() => this.#start(gameId, level));
    item.m_btnUnlock.off("click");
    // For a level without videos this check also writes the unlock to the record.
    item.m_btnUnlock.visible = !isUnlocked(entry);
    if (!item.m_btnUnlock.visible) return;
    item.m_btnUnlock.onClick(() => this.#unlock(entry));
    item.m_btnUnlock.m_txt_cnt.text = `${SubGameData.saveData.getUnlockProgress(gameId, level)}/${ad}`;
  }

  async #unlock({ gameId, gameName, level, ad }: SubGameData): Promise<void> {
    if (!(await Vq.watchAD(`副玩法解锁${gameName}${level}`))) return;
    const record = SubGameData.saveData;
    // No target is passed to `addUnlockProgress`, so the comparison is made here: with `ad` 3, the
    // third video unlocks the level.
    if (record.addUnlockProgress(gameId, level) >= ad) record.unlockLevel(gameId, level);
    // The view may have been closed while the video was playing.
    if (this.isOpened) this.refresh();
  }

  async #start(gameId: number, level: number): Promise<void> {
    this.hide();
    // The view is already hidden during the delay, so the lock keeps taps from reaching what is
    // behind it.
    Vq.gui.lockScreen();
    await Vq.delay(SECONDS_BEFORE_START);
    // The entry isn't awaited, so the screen is unlocked once it has begun, not once it is done.
    guard(() => Vq.logic.onEnterMoreGame(gameId, level));
    Vq.gui.unlockScreen();
  }
}

/** A level that needs no videos is unlocked here. */
function isUnlocked({ gameId, level, ad }: SubGameData): boolean {
  // This has to come before the check, or a free level would show an unlock button with 0/0.
  if (ad === 0) SubGameData.saveData.unlockLevel(gameId, level);
  return SubGameData.saveData.checkUnlockLevel(gameId, level);
}
