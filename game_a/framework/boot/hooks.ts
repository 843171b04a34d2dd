import { keys } from "#engine/input";
import { Node, scenes } from "#engine/node";
import { page } from "#engine/page";
import { loop } from "#engine/time";
import { pauses, VqCommon } from "../../sdk";
import { isStandalone } from "../../util/environment";
import { EventMessage } from "../events";
import { GlobalErrorHandler } from "../scene-tools/global-error-handler";
import { Vq } from "../vq";
import { ResManager } from "../wallet/res-manager";

/** Makes `Vq` known to the page: from then on no scene counts as running on its own. */
export function initVq(): void {
  if (!isStandalone()) return;
  page.setGlobal("Vq", Vq);
  Vq.resMgr = ResManager.Inst;
  scenes.keep(new Node("error").addComponent(GlobalErrorHandler).node);
}

/** The game rests while its page is hidden. In test mode the space key pauses it. */
export function initGameEvent(): void {
  page.on("shown", () => {
    console.log("Game.EVENT_SHOW");
    pauses.end("hidden");
    resumeAudio();
    Vq.message.dispatchEvent(EventMessage.GAME_ENTER);
  });
  page.on("hidden", () => {
    console.log("Game.EVENT_HIDE");
    Vq.audio?.pauseAll();
    pauses.begin("hidden");
    Vq.message.dispatchEvent(EventMessage.GAME_EXIT);
  });
  if (Vq.isGM) keys.on("down", (code) => code === "Space" && togglePause());
}

/** Not under a video, nor in the background. */
function resumeAudio(): void {
  if (!loop.paused) Vq.audio?.resumeAll();
}

function togglePause(): void {
  if (Vq.logic.isPause) Vq.logic.resume();
  else Vq.logic.pause();
  loop.logicPaused = Vq.logic.isPause;
}

/** Lets the SDK reach the game's UI and sound. The UI package "Main" must be loaded. */
export function bindPlatformCallback(): void {
  const facade = VqCommon.platform;
  facade.pauseAudio = () => Vq.audio?.pauseAll();
  facade.resumeAudio = resumeAudio;
  facade.beforeVideoAd = () => {
    Vq.gui.lockScreen();
    Vq.audio?.pauseAll();
  };
  facade.afterVideoAd = () => {
    Vq.gui.unlockScreen();
    resumeAudio();
  };
  facade.toast = (text) => Vq.gui.toast(text);
  facade.showLoading = (text) => Vq.gui.showLoading(text);
  facade.hideLoading = () => Vq.gui.hideLoading();
}
