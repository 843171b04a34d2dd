/*
 * Gathers the components of the package "Main" under fixed keys. Parts such as `alertCmp` and
 * `feedComp` have entries of their own beside the pages that contain them.
 */
import { uiPackage } from "#engine/ui";
import { commonButton, dottedButton, iconButton, simpleButton, textButton } from "./buttons";
import { alert, alertCmp, frame, loading, windowRes } from "./dialogs";
import { feedback, feedComp } from "./feedback";
import { rank } from "./rank";
import { sampleGame, sampleGift, sampleHand, sampleMain, sampleSidebar, testNet } from "./samples";
import { toast, viewToast } from "./toasts";

/**
 * The keys don't derive from the names of the exports, so a component can be renamed in the code
 * without changing its key.
 */
export default uiPackage("Main", "qgbta78n", {
  irofq: alert,
  irofw: alertCmp,
  aa6y1z: frame,
  q504x: loading,
  uac94: toast,
  uac93: viewToast,
  aa6y1y: windowRes,
  lv4q10: rank,
  xec61k: feedback,
  xec61m: feedComp,

  ohq9a: simpleButton,
  xec61s: textButton,
  qtv91w: dottedButton,
  aa6y26: commonButton,
  aa6y22: iconButton,

  og7p0: sampleMain,
  c5141: sampleGame,
  wrwm1x: testNet,
  ohq96: sampleSidebar,
  ohq97: sampleGift,
  ohq9c: sampleHand,
});
