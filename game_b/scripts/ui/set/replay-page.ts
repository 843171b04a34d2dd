import { ComponentBase, GameUtil, Util } from "../../core";

/**
 * Shown if the player can't pay a debt: offers a video to continue, or a new game. It closes without calling
 * `completeCb` if no video can be shown, since only the button that deletes the game would be left.
 */
export class ReplayPage extends ComponentBase {
  override initBtnEvent(): void {
    this.onTap("sureBtn", this.sureBtnEvent);
    this.onTap("cancelBtn", this.cancelBtnEvent);
  }

  sureBtnEvent(): void {
    GameUtil.watchAd(
      "复活",
      () => this.#goOn(),
      (result) => result === "failed" && this.closePage(),
    );
  }

  cancelBtnEvent(): void {
    Util.replayGame();
  }

  #goOn(): void {
    this.completeCb?.();
    this.closePage();
  }
}
