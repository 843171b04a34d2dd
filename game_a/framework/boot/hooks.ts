import { keys } from "#engine/input";
import { Node, scenes } from "#engine/node";
import { page } from "#engine/page";
import { loop } from "#engine/time";
import { VqCommon } from "../../sdk";
import { isStandalone } from "../../util/environment";
import { EventMessage } from "../events";
import { DATAHelper } from "../saves/game-data";
import { GlobalErrorHandler } from "../scene-tools/global-error-handler";
import { Vq } from "../vq";
import { ResManager } from "../wallet/res-manager";

/** Publishes `Vq` as a global of the page. From then on scenes don't start by themselves any more. */
export function initVq(): void {
  if (!isStandalone()) return;
  page.setGlobal("Vq", Vq);
  Vq.resMgr = ResManager.Inst;
  scenes.keep(new Node("error").addComponent(GlobalErrorHandler).node);
}

/** Saves everything when the page is hidden. In test mode the space key pauses the game. */
export function initGameEvent(): void {
  page.on("shown", () => {
    console.log("Game.EVENT_SHOW");
    resumeAudio();
    Vq.message.dispatchEvent(EventMessage.GAME_ENTER);
  });
  page.on("hidden", () => {
    console.log("Game.EVENT_HIDE");
    Vq.audio?.pauseAll();
    Vq.message.dispatchEvent(EventMessage.GAME_EXIT);
    DATAHelper.writeAll();
  });
  if (Vq.isGM) keys.on("down", (code) => code === "Space" && togglePause());
}

/** In the background, sounds wait until the page is shown. During a video, the engine holds them back. */
function resumeAudio(): void {
  if (!page.isHidden) Vq.audio?.resumeAll();
}

function togglePause(): void {
  if (Vq.logic.isPause) Vq.logic.resume();
  else Vq.logic.pause();
  loop.logicPaused = Vq.logic.isPause;
}

/** Gives the SDK access to the game's UI and sound. The UI package "Main" must be loaded. */
export function bindPlatformCallback(): void {
  const facade = VqCommon.platform;
  facade.pauseAudio = () => Vq.audio?.pauseAll();
  facade.resumeAudio = resumeAudio;
  facade.beforeVideoAd = () => Vq.gui.lockScreen();
  facade.afterVideoAd = () => Vq.gui.unlockScreen();
  facade.toast = (text) => Vq.gui.toast(text);
  facade.showLoading = (text) => Vq.gui.showLoading(text);
  facade.hideLoading = () => Vq.gui.hideLoading();
}
