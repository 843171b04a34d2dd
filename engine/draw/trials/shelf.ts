/*
 * Lays out captioned squares row by row, in the order of the record's keys, and names each box
 * after its caption so that paths can find it.
 */
import { box, type Child, type Element, shape, text } from "../../layout";

const CAPTION = { font: "Noto Sans SC", size: 24, fill: "#aeb6c6" };

/** A square of 200 in a grid of three columns, with a caption. */
function cell(index: number, caption: string, children: readonly Child[]): Element {
  // Index 4 gives column 1 and row 1, so x = 275 and y = 320.
  return box(caption, { x: 35 + (index % 3) * 240, y: 40 + Math.floor(index / 3) * 280, w: 200, h: 200 }, [
    shape("ground", { w: 200, h: 200, fill: "#343946" }),
    children,
    text("caption", caption, CAPTION, { x: 100, y: 212, pivot: [0.5, 0] }),
  ]);
}

export function shelf(cells: Record<string, readonly Child[]>): Element {
  return box(
    "shelf",
    {},
    Object.entries(cells).map(([caption, children], index) => cell(index, caption, children)),
  );
}
