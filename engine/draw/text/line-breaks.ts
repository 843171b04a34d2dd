export interface Measured {
  char: string;
  advance: number;
}

const NEVER_FIRST = new Set("，。、；：？！…—～·）】》〉」』”’％℃,.;:?!~)]}%");
const NEVER_LAST = new Set("（【《〈「『“‘￥¥$([{");
/** Lines don't break between these characters, for example in "Lv.12", "+1,200.5" or "3/5". */
const WORD = /[\w\u00c0-\u024f'+\-./,:×]/;
/** A tolerance for rounding errors, since a box may have exactly the width of its text. */
const SLACK = 0.01;

/**
 * Breaks text into lines of this width. Chinese can break anywhere except before closing and after opening punctuation.
 * Words that are longer than a line are split, unless `keepWords` is true.
 */
export function breakLines<Letter extends Measured>(
  letters: readonly Letter[],
  width: number,
  keepWords = false,
): Letter[][] {
  const lines: Letter[][] = [];
  let [start, lastBreak, used] = [0, 0, 0];
  for (let index = 0; index < letters.length; index++) {
    const { char, advance } = letters[index];
    if (char === "\n") {
      lines.push(letters.slice(start, index));
      [start, used] = [index + 1, 0];
      continue;
    }
    if (width === Infinity) continue;
    if (index > start && mayBreak(letters[index - 1].char, char)) lastBreak = index;
    used += advance;
    if (used <= width + SLACK || char === " " || index === start) continue;
    if (lastBreak <= start && keepWords) continue;
    const end = lastBreak > start ? lastBreak : index;
    lines.push(withoutEndSpaces(letters.slice(start, end)));
    [start, used, index] = [end, 0, end - 1];
  }
  lines.push(letters.slice(start));
  return lines;
}

function mayBreak(before: string, after: string): boolean {
  if (after === " " || NEVER_FIRST.has(after) || NEVER_LAST.has(before)) return false;
  return !(WORD.test(before) && WORD.test(after));
}

function withoutEndSpaces<Letter extends Measured>(line: Letter[]): Letter[] {
  return line.slice(0, line.findLastIndex(({ char }) => char !== " ") + 1);
}
