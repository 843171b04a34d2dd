import type { TextStyle } from "./style";

/** A part of a text, with the values that replace those of its style. */
export interface Run {
  text: string;
  color?: string;
  bold?: boolean;
  size?: number;
}

type Marks = Omit<Run, "text">;

const NAMED_COLORS: Record<string, string> = { red: "#ff0000", green: "#00ff00" };
const COLOR = String.raw`#[\da-f]{3,8}|red|green`;
const OUTLINE = String.raw`outline color=(${COLOR}) width=([\d.]+)`;
const TAG = new RegExp(
  String.raw`[[<](?:color=(${COLOR})|size=([1-9]\d*)|(b)|/(color|size|b|outline)|${OUTLINE})[\]>]`,
  "gi",
);

const hexOf = (color: string) => NAMED_COLORS[color.toLowerCase()] ?? color;

/**
 * Interprets `[color=#cd5801]`, `[size=46]`, `[b]` and their end tags. Angle brackets are also allowed. Everything else
 * in brackets is text.
 */
export function readMarkup(markup: string): Run[] {
  const runs: Run[] = [];
  const open: { tag: string; marks: Marks }[] = [];
  let from = 0;
  const takeUpTo = (end: number) => {
    if (end > from) runs.push(Object.assign({ text: markup.slice(from, end) }, ...open.map(({ marks }) => marks)));
  };
  for (const { 0: whole, 1: color, 2: size, 3: bold, 4: ended, index } of markup.matchAll(TAG)) {
    takeUpTo(index);
    from = index + whole.length;
    if (color) open.push({ tag: "color", marks: { color: hexOf(color) } });
    else if (size) open.push({ tag: "size", marks: { size: Number(size) } });
    else if (bold) open.push({ tag: "b", marks: { bold: true } });
    else if (ended) {
      const latest = open.findLastIndex(({ tag }) => tag === ended.toLowerCase());
      if (latest >= 0) open.splice(latest, 1);
    }
  }
  takeUpTo(markup.length);
  return runs;
}

/**
 * Applies the first tag like `<outline color=#000000 width=4>` to the whole text. The width is measured from the edge
 * of the letters, in pixels.
 */
export function withOutlineOf(markup: string, style: TextStyle): TextStyle {
  const tag = [...markup.matchAll(TAG)].find(({ 5: color }) => color);
  return tag ? { ...style, outline: { color: hexOf(tag[5]), width: (2 * Number(tag[6])) / style.size } } : style;
}
