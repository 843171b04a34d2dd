/*
 * Ties the music to the visibility of the page and passes each change on as a UI message. Loading
 * registers both listeners; from then on the page's events drive everything.
 */
import { page } from "#engine/page";
import { COMMAND_TYPE, MESSAGE_TYPE } from "../scripts/core/commands";
import { Core } from "../scripts/core/core";
import { ComponentBase } from "../scripts/core/pages/component-base";
import { keepScreenOn } from "../scripts/core/util/platform";

/** Reacts when the app goes to the background and returns. Kept when the scene changes. */
export class GameLogic extends ComponentBase {
  static Ins: GameLogic;

  override onLoad(): void {
    super.onLoad();
    GameLogic.Ins = this;
    this.onShow();
    this.onHide();
    keepScreenOn();
  }

  /**
   * Only registers a listener. A second call would add another one, and the message would be sent
   * twice per event.
   */
  onShow(): void {
    page.on("shown", () => {
      Core.audio.resumeMusic();
      Core.mc.sendMessage({ type: MESSAGE_TYPE.ui, command: COMMAND_TYPE.onShow, data: undefined });
    });
  }

  onHide(): void {
    page.on("hidden", () => {
      Core.audio.pauseMusic();
      Core.mc.sendMessage({ type: MESSAGE_TYPE.ui, command: COMMAND_TYPE.onHide, data: undefined });
    });
  }
}
