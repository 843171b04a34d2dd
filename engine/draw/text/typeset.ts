import type { Size } from "../../math";
import { breakLines } from "./line-breaks";
import type { Run } from "./markup";
import type { TextStyle } from "./style";
import { Typeface } from "./typeface";

/**
 * "own": the box gets the size of the text.
 * "wrap": the box keeps its width, and gets the height of the text.
 * "shrink": the text is scaled down until it fits.
 * "clip": letters that don't fit are omitted.
 */
export type TextFit = "own" | "wrap" | "shrink" | "clip";
export type TextAlign = "left" | "center" | "right";
export type VerticalAlign = "top" | "middle" | "bottom";

export interface Letter {
  char: string;
  face: Typeface;
  size: number;
  color: string | undefined;
  /** Includes the style's letter spacing. */
  advance: number;
  /** The letter's start on its baseline, relative to the top left corner of the box. */
  x: number;
  y: number;
}

/** Text whose letters have positions in a box. */
export interface Block extends Size {
  letters: Letter[];
  /** The scale of the letters. It is below 1 if the text was scaled down. */
  scale: number;
}

export interface Setting extends Size {
  fit: TextFit;
  align: TextAlign;
  verticalAlign: VerticalAlign;
}

interface Line extends Size {
  letters: Letter[];
  /** The font size of its largest letter. */
  size: number;
}

/** The visual middle of digits and Chinese characters above the baseline, relative to the font size. */
export const MIDDLE = 0.36;
const SHARES = { left: 0, top: 0, center: 0.5, middle: 0.5, right: 1, bottom: 1 };
/** Text that is scaled down is only broken into lines if it can be larger by this factor then. */
const WORTH_WRAPPING = 1.25;

export function typeset(runs: readonly Run[], style: TextStyle, setting: Setting): Block {
  const letters = lettersOf(runs, style);
  const { fit } = setting;
  const { lines, scale } =
    fit === "shrink" ? shrunk(letters, style, setting) : { lines: unshrunk(letters, style, setting), scale: 1 };
  const width = fit === "own" ? widthOf(lines) : setting.width;
  const height = fit === "own" || fit === "wrap" ? heightOf(lines) : setting.height;

  let top = (height - heightOf(lines) * scale) * SHARES[setting.verticalAlign];
  let placed: Letter[] = [];
  for (const line of lines) {
    let x = (width - line.width * scale) * SHARES[setting.align];
    for (const letter of line.letters) {
      letter.x = x;
      letter.y = top + (line.height / 2 + line.size * MIDDLE) * scale;
      x += letter.advance * scale;
      placed.push(letter);
    }
    top += line.height * scale;
  }
  if (fit === "clip") placed = placed.filter(({ x, advance }) => x > -1 && x + advance - gapOf(style) < width + 1);
  return { letters: placed, scale, width, height };
}

function lettersOf(runs: readonly Run[], style: TextStyle): Letter[] {
  const letters: Letter[] = [];
  for (const { text, color, bold, size = style.size } of runs) {
    const face = Typeface.of(style.font, bold ? Math.min(900, (style.weight ?? 400) + 300) : style.weight);
    const chars = [...text];
    chars.forEach((char, index) => {
      const advance = face.advance(char, chars[index + 1]) * size + gapOf(style);
      if (char !== "\r") letters.push({ char, face, size, color, advance, x: 0, y: 0 });
    });
  }
  return letters;
}

function unshrunk(letters: Letter[], style: TextStyle, { fit, width, height }: Setting): Line[] {
  if (fit === "own") return linesOf(letters, style, Infinity);
  const lines = linesOf(letters, style, width);
  if (fit === "wrap") return lines;
  const fitting = lines.filter((_, index) => inkHeightOf(lines.slice(0, index + 1)) <= height);
  const holdsOneLine = height < lines[0].height + style.size;
  return holdsOneLine ? linesOf(letters, style, Infinity).slice(0, 1) : fitting;
}

function shrunk(letters: Letter[], style: TextStyle, box: Size): { lines: Line[]; scale: number } {
  const rim = (style.outline?.width ?? 0) * style.size;
  const setIn = (width: number) => {
    const lines = linesOf(letters, style, width - rim, true);
    return { lines, scale: Math.min(1, box.width / (widthOf(lines) + rim), box.height / inkHeightOf(lines)) };
  };
  const unbroken = setIn(Infinity);
  let best = unbroken;
  for (let scale = 1; scale > Math.max(best.scale, 0.1); scale *= 0.96) {
    const wrapped = setIn(box.width / scale);
    if (wrapped.scale > Math.max(best.scale, unbroken.scale * WORTH_WRAPPING)) best = wrapped;
  }
  return best;
}

function linesOf(all: Letter[], style: TextStyle, room: number, keepWords = false): Line[] {
  return breakLines(all, room + gapOf(style), keepWords).map((letters) => {
    const size = letters.reduce((most, letter) => Math.max(most, letter.size), 0) || style.size;
    const width = letters.reduce((sum, { advance }) => sum + advance, letters.length ? -gapOf(style) : 0);
    return { letters, size, width, height: size * (style.lineHeight ?? 1.3) };
  });
}

const gapOf = ({ spacing = 0, size }: TextStyle) => spacing * size;
const widthOf = (lines: Line[]) => lines.reduce((most, { width }) => Math.max(most, width), 0);
const heightOf = (lines: Line[]) => lines.reduce((sum, { height }) => sum + height, 0);
/** The height without the space above the first line and below the last. */
const inkHeightOf = (lines: Line[]) => heightOf(lines) - (lines[0].height - lines[0].size);
