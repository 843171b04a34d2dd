/*
 * Draws the toast and the yes/no question as stage nodes. createMessageLayer adds its node to the
 * stage, whereas the other two return theirs unattached for the caller to add. Both sizes depend
 * on the text, so the label is laid out first and the background is fitted afterwards.
 */
import type { TextStyle } from "#engine/draw";
import { box, middle, shape, text } from "#engine/layout";
import { build, type StageLabel, type StageNode, stage, tweenTo } from "#engine/stage";
import { ease } from "#engine/time";
import type { Callback, ConfirmOptions } from "./requests";

const PLAIN: TextStyle = { font: "SimHei", size: 30, fill: "#000000" };
const TOAST: TextStyle = { ...PLAIN, fill: "#ffffff" };
const TOAST_PADDING = 15;
const ROW = 72;
const LINE = "#D2D2D2";

export const createMessageLayer = (): StageNode => stage.addChild(build(box("messages", { z: 2001 })));

/** Shows one line of text, by default in the middle of the stage. */
export function createToast(words: string, y = stage.height / 2): StageNode {
  const toast = build(
    shape("toast", { ...middle(stage.width / 2, y), fill: "#000000ee", radius: 12 }, [
      text("words", words, TOAST, { x: TOAST_PADDING, y: TOAST_PADDING }),
    ]),
  );
  // The background has no size until the text is measured: words of 120 by 30 give a toast of 150
  // by 60.
  const { width, height } = measured(toast.at("words"));
  toast.setSize(width + 2 * TOAST_PADDING, height + 2 * TOAST_PADDING);
  toast.setScale(0.8);
  tweenTo(toast, { scaleX: 1, scaleY: 1 }, 160, { easing: ease.backOut });
  return toast;
}

/** Only the dialog itself blocks touches. It is removed before a callback is called. */
export function createConfirm(words: string, options: ConfirmOptions, yes?: Callback, no?: Callback): StageNode {
  const w = 0.6 * stage.width;
  const contentStyle = { ...PLAIN, size: 25, fill: options.contentColor ?? "#5A5A5A" };
  const yesText = options.yesText ?? options.confirmText ?? "是";
  const dialog = build(
    shape("confirm", { ...middle(stage.width / 2, stage.height / 2, w, 2 * ROW), fill: "#FFFFFF", radius: 10 }, [
      text("title", "提示", PLAIN, { w, h: ROW }),
      text("content", words, contentStyle, { x: 20, y: ROW + 20, w: w - 40 }),
      box("answers", { y: ROW, follow: { y: 1 } }, [
        shape("line", { w, h: 1, fill: LINE }),
        shape("line", { x: w / 2, w: 1, h: ROW, fill: LINE }),
        text("no", options.cancelText ?? "否", PLAIN, { w: w / 2, h: ROW }),
        text("yes", yesText, { ...PLAIN, fill: "#169C24" }, { x: w / 2, w: w / 2, h: ROW }),
      ]),
    ]),
  );
  // Starts at two rows, 144, and grows with the text: content 25 high gives 144 + 25 + 60 = 229.
  dialog.height += measured(dialog.at("content")).height + 60;
  // The keys must equal the names of the answer nodes above. An answer without a callback still
  // closes the dialog.
  for (const [name, answer] of Object.entries({ yes, no }))
    dialog.at(`answers/${name}`).on("click", null, () => {
      dialog.destroy();
      answer?.();
    });
  return dialog;
}

/**
 * Forces the layout now, because width and height are read at once. Returns the same label.
 */
function measured(label: StageLabel): StageLabel {
  label.label.layOut();
  return label;
}
