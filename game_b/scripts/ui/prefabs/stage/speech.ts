import { type Element, middle, picture, text } from "#engine/layout";
import type { Node } from "#engine/node";
import { sized, TALK, ui } from "../../../../assets/pieces";

const BUBBLE = { w: 348, h: 84, margin: 26 };
const TAIL = 46;

export interface SpeechOptions {
  x: number;
  /** Position of the edge that has the tail. */
  y: number;
  /** The fraction of the bubble's width that is left of its position. */
  share: number;
  /** Distance from the left edge to the tail. By default the tail is at the bubble's position. */
  tail?: number;
  /** Length of the tail, for a bubble far above its speaker. */
  reach?: number;
  /** The bubble is below its speaker, with the tail at the top. */
  hangs?: boolean;
  w?: number;
}

/** A speech bubble that grows with its text, away from its tail. `StagePage.speakIn` updates its size. */
export function speech(name: string, label: string, options: SpeechOptions): Element {
  const { x, y, share, w = BUBBLE.w, tail = share * w, reach = TAIL, hangs = false } = options;
  const length = reach / TAIL;
  const place = { x, y, from: "anchor", w, h: BUBBLE.h, pivot: [share, hangs ? 0 : 1], hidden: true } as const;
  const tailX = Math.min(w - 90, Math.max(34, tail));
  return picture(name, "publicRes://ui/bubble", place, [
    ui("bubble-tail", { x: tailX, y: hangs ? 0 : BUBBLE.h, scale: [1, hangs ? -length : length] }),
    text(label, "", sized(TALK, 29), { ...middle(w / 2, BUBBLE.h / 2, w - 2 * BUBBLE.margin), align: "left" }),
  ]);
}

/** Changes the shape of an existing bubble, for a speaker who has moved. */
export function turnBubble(
  bubble: Node,
  { share, tail, hangs }: { share: number; tail: number; hangs: boolean },
): void {
  const [tip, label] = bubble.children;
  bubble.setAnchor(share, hangs ? 1 : 0);
  tip.x = tail - share * bubble.width;
  tip.scaleY = hangs ? -1 : 1;
  label.x = (0.5 - share) * bubble.width;
}
