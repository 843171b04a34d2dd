/*
 * Writes a task's title into a label, measures it, and sizes the plate behind it to match.
 */
import { Label } from "#engine/draw";
import { Alignment } from "#engine/layout";
import { ComponentBase, type TaskRow } from "../../../core";

const MAX_LABEL_WIDTH = 565.35;
const WIDTH_DELTA = 85;
const MAX_WIDTH = 650;
/** Vertical margins of the title, together. */
const HEIGHT_DELTA = 24;
const MIN_HEIGHT = 64;

export const FOLD_SECONDS = 0.12;

/** The title of a task, on a plate that fits its text. */
export abstract class TaskBar<Data = unknown> extends ComponentBase<Data> {
  protected showTitle({ Title }: TaskRow): void {
    const label = this.rc.get("taskDescRt", Label);
    // Colours only a tag at the very start, up to its first closing bracket.
    label.text = Title.replace(/^【.*?】/, "[color=#d9482f]$&[/color]");
    label.fit = "own";
    label.layOut();
    if (label.node.width > MAX_LABEL_WIDTH) {
      label.fit = "wrap";
      label.node.width = MAX_LABEL_WIDTH;
      label.layOut();
    }
    const { width, height } = label.node;
    const plate = this.rc.get("taskBar");
    // At the full label width, 565.35 + 85 gives 650.35, which is cut to 650. A text height of 30
    // gives 54, which is raised to 64.
    plate.setSize(Math.min(MAX_WIDTH, width + WIDTH_DELTA), Math.max(MIN_HEIGHT, height + HEIGHT_DELTA));
    for (const alignment of plate.getComponentsInChildren(Alignment)) alignment.realign();
  }
}
