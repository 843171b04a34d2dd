import { capturing, type Touch } from "#engine/input";
import { KeltoLog } from "../debug/log";
import { isKeltoRuntime } from "../edit-mode";
import type { KeltoMask } from "./kelto-mask";

/** While it is edited a mask listens to touches itself, unless `externalPaintInput` is set. */
export function refreshTouches(mask: KeltoMask): void {
  const { state } = mask;
  state.listeningOn?.offAll(state);
  state.listeningOn = null;
  const listens = mask.isRunning && mask.selfHandleTouch && state.inputEnabled && !state.externalPaintInput;
  if (!listens || !isKeltoRuntime()) return;

  const node = mask.touchTarget ?? mask.maskSprite?.node ?? mask.stone?.maskNode ?? mask.shapeRef?.node;
  if (!node) {
    KeltoLog.warn("paint", "selfHandleTouch=true 但 touchTarget/maskSprite 都没绑");
    return;
  }
  const paint = ({ location }: Touch) => mask.paintAtWorld(location);
  const finish = () => mask.finishStroke();
  node.on(capturing("touch-start"), () => mask.endStroke(), state);
  node.on(capturing("touch-start"), paint, state);
  node.on(capturing("touch-move"), paint, state);
  node.on(capturing("touch-end"), finish, state);
  node.on(capturing("touch-cancel"), finish, state);
  state.listeningOn = node;
}
