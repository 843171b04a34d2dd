/*
 * Counts a label up or down in equal steps on a repeating timer, by default 20 steps of 25 ms.
 */
import type { Label } from "#engine/draw";
import { clock, type PageTimer } from "#engine/time";
import { formatNumUnit } from "../formats";

interface RollOptions {
  bFormatNumUnit?: boolean;
  rollTotalTime?: number;
  rollTotalCount?: number;
  completeCb?: () => unknown;
}

/** Animates a label from one number to another. Returns the timer. */
export function numRollAct(label: Label, from: number, to: number, options: RollOptions = {}): PageTimer {
  const { bFormatNumUnit = false, rollTotalTime = 0.5, rollTotalCount = 20, completeCb } = options;
  let count = 0;
  const timer = clock.every((rollTotalTime / rollTotalCount) * 1000, () => {
    // If the label is gone, the timer ends without calling `completeCb`.
    if (!label.isValid) return clock.cancel(timer);
    // The last step takes `to` itself, so rounding errors can't change the final number.
    const value = ++count < rollTotalCount ? from + ((to - from) * count) / rollTotalCount : to;
    label.text = bFormatNumUnit ? formatNumUnit(value) : String(Math.trunc(value));
    if (count < rollTotalCount) return;
    clock.cancel(timer);
    completeCb?.();
  });
  return timer;
}
