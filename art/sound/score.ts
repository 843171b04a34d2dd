import type { Note } from "./instrument";
import { keyOf } from "./pitch";

/** Positions and lengths are counted in slots, which are the columns of the text. */
export interface Written {
  at: number;
  length: number;
  key: number;
  force: number;
  touch?: Note["touch"];
  rolled?: boolean;
}

/**
 * Each column is a slot, with bars between `|`: `a4` is a note, `-` holds it, `.` is a rest, `d3+a3` sound together,
 * and `a4,b4` share a column. After a note: `!` louder, `?` softer, `~` late vibrato, `/` slides up to the pitch, `*`
 * tremolo.
 */
export function readLine(line: string, slotsInBar: number): Written[] {
  const notes: Written[] = [];
  let last: Written[] = [];
  line
    .split("|")
    .map((bar) => bar.trim().split(/\s+/))
    .forEach((bar, b) => {
      if (bar.length !== slotsInBar) throw new Error(`bar ${b + 1} has ${bar.length} slots: ${bar.join(" ")}`);
      bar.forEach((column, c) => {
        const slot = b * slotsInBar + c;
        if (column === ".") last = [];
        else if (column === "-") for (const note of last) note.length += 1;
        else {
          const shares = column.split(",");
          shares.forEach((share, s) => {
            last = share.split("+").map((word) => readNote(word, slot + s / shares.length, 1 / shares.length));
            notes.push(...last);
          });
        }
      });
    });
  return notes.flatMap((note) => (note.rolled ? roll(note) : note));
}

function roll(note: Written): Written[] {
  const count = Math.round(note.length * 4);
  return Array.from({ length: count }, (_, i) => ({
    ...note,
    at: note.at + i / 4,
    length: 1 / 4,
    force: note.force * (i === 0 ? 0.95 : 0.5 + 0.3 * Math.sin((Math.PI * i) / count)),
  }));
}

function readNote(word: string, at: number, length: number): Written {
  const [, name, marks] = /^([a-g][#b]?\d)([!?~/*]*)$/.exec(word) ?? [];
  if (!name) throw new Error(`cannot read the note ${word}`);
  return {
    at,
    length,
    key: keyOf(name),
    force: marks.includes("!") ? 0.85 : marks.includes("?") ? 0.42 : 0.62,
    touch: marks.includes("/") ? "slide" : marks.includes("~") ? "vibrato" : undefined,
    rolled: marks.includes("*"),
  };
}
