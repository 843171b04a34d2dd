import { assets } from "../assets";
import { guard } from "../events";
import { box, part, shape } from "../layout";
import { ease } from "../time";
import { CoversWindow } from "./covers-window";
import { cancelClick } from "./pointer";
import { TAKES_INPUT } from "./pressing";
import { Script } from "./script";
import { stage } from "./stage";
import type { StageNode } from "./stage-node";
import { tweenTo } from "./tween-to";
import { build, VIEW } from "./view";

const LAYER = box("dialogs", { z: 1000 }, [
  shape("backdrop", { fill: "#000000", parts: [part(CoversWindow), TAKES_INPUT] }),
]);
const BACKDROP_ALPHA = 0.75;

/** The script of the root of a dialog. */
export class Dialog<Data = unknown> extends Script {
  onOpened?(data: Data): unknown;
  onClosed?(): unknown;

  close(): void {
    closeDialog(this.owner);
  }
}

let shown: StageNode | null = null;

/**
 * Shows a view in the middle of the stage above a dark backdrop, and closes the previous dialog. An element named
 * "close" closes it.
 */
export async function openDialog(address: string, data: unknown = {}): Promise<StageNode | null> {
  const { scene } = stage;
  const view = await assets.load(VIEW, address);
  if (!view || stage.isLeaving || stage.scene !== scene) return null;
  closeDialog();
  // A finger that is still on the scene must not press a button there, unseen.
  cancelClick();
  const dialog = view.create();
  shown = dialog;
  dialog.setPivot(0.5, 0.5, true);
  dialog.setPosition(stage.width / 2, stage.height / 2);
  findClose(dialog)?.on("click", dialog, () => closeDialog(dialog));
  const layer = build(LAYER);
  layer.addChild(dialog);
  stage.addChild(layer);
  appear(dialog, layer.at("backdrop"));
  const script = dialog.getScript(Dialog);
  if (script?.onOpened) guard(script.onOpened, script, data);
  return dialog;
}

/** By default, closes the current dialog. It is destroyed immediately, only the backdrop fades out. */
function closeDialog(dialog = shown): void {
  const layer = dialog?.parent;
  if (!layer || dialog !== shown) return;
  shown = null;
  const script = dialog.getScript(Dialog);
  dialog.destroy();
  layer.takesInput = false;
  tweenTo(layer, { alpha: 0 }, 140, { onComplete: () => layer.destroy() });
  if (script?.onClosed) guard(script.onClosed, script);
}

function appear(dialog: StageNode, backdrop: StageNode): void {
  dialog.setScale(0.8);
  dialog.alpha = backdrop.alpha = 0;
  tweenTo(dialog, { scaleX: 1, scaleY: 1 }, 240, { easing: ease.backOut });
  tweenTo(dialog, { alpha: 1 }, 100);
  tweenTo(backdrop, { alpha: BACKDROP_ALPHA }, 140);
}

function findClose(node: StageNode): StageNode | undefined {
  return node.name === "close" ? node : node.children.map(findClose).find(Boolean);
}
