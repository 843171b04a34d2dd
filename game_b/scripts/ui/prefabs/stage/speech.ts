import { type Element, middle, picture, text } from "#engine/layout";
import type { Node } from "#engine/node";
import { sized, TALK, ui } from "../../../../assets/pieces";

const BUBBLE = { w: 348, h: 84, margin: 26 };
const TAIL = 46;

export interface SpeechOptions {
  x: number;
  /** Of the edge with the tail. */
  y: number;
  /** How much of the bubble lies to the left of its place. */
  share: number;
  /** From its left edge to its tail; by default at its place. */
  tail?: number;
  /** The length of its tail, for a bubble that floats high above its speaker. */
  reach?: number;
  /** It hangs below its speaker, with its tail on top. */
  hangs?: boolean;
  w?: number;
}

/** A bubble that grows with its words, away from its tail. `StagePage.speakIn` sees to it. */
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

/** For whoever speaks from somewhere else: the same choices as in the layout. */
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
