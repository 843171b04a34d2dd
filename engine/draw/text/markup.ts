/** A stretch of text, with what its tags say against the style. */
export interface Run {
  text: string;
  color?: string;
  bold?: boolean;
  size?: number;
}

type Marks = Omit<Run, "text">;

const TAG = /\[(?:color=(#[\da-f]{3,8})|size=([1-9]\d*)|(b)|\/(color|size|b))\]/gi;

/** Reads `[color=#cd5801]`, `[size=46]` and `[b]` with their ends. Other brackets are text. */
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
    if (color) open.push({ tag: "color", marks: { color } });
    else if (size) open.push({ tag: "size", marks: { size: Number(size) } });
    else if (bold) open.push({ tag: "b", marks: { bold: true } });
    else {
      const latest = open.findLastIndex(({ tag }) => tag === ended.toLowerCase());
      if (latest >= 0) open.splice(latest, 1);
    }
  }
  takeUpTo(markup.length);
  return runs;
}
