import { lerp } from "#engine/math";
import { tween } from "#engine/time";

export function isNullOrEmpty(text: string | null | undefined): boolean {
  return !text;
}

/** Whether any character code is above 255. */
export function isDoubleWord(text: string): boolean {
  return /[\u0100-\uffff]/.test(text);
}

/** Counts linearly from one number to another, in integers. */
export function scrollNumberText(label: { text: string }, from: number, to: number, seconds: number): void {
  const onUpdate = (share: number) => {
    label.text = String(Math.floor(share === 1 ? to : lerp(from, to, share)));
  };
  label.text = String(from);
  tween(label).to(seconds, {}, { onUpdate }).start();
}
