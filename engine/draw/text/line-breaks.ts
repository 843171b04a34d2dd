export interface Measured {
  char: string;
  advance: number;
}

const NEVER_FIRST = new Set("，。、；：？！…—～·）】》〉」』”’％℃,.;:?!~)]}%");
const NEVER_LAST = new Set("（【《〈「『“‘￥¥$([{");
/** What holds together as a word or a number, such as "Lv.12", "+1,200.5" or "3/5". */
const WORD = /[\w\u00c0-\u024f'+\-./,:×]/;
/** A box made to measure must hold its text whatever the rounding. */
const SLACK = 0.01;

/**
 * Fills lines of `width` one after another. Chinese may break anywhere but before closing and after opening marks.
 * A word longer than a line is split, unless `keepWords` lets it stand out.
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
