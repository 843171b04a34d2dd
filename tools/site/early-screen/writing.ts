import type { TextStyle } from "#engine/draw";
import type { Place } from "#engine/layout";
import { MIDDLE } from "../../../engine/draw/text/typeset.ts";
import { earlyName, MOST_LETTERS } from "./letters.ts";

export interface Writing {
  words: string;
  style: TextStyle;
}

const ANCHORS: Record<number, string> = { 0: "start", 0.5: "middle", 1: "end" };

/** A text as SVG, in which one unit is a design pixel, and the origin is the pivot. */
export function writingOf({ words, style }: Writing, { pivot = [0, 0] }: Place, id: string): string {
  const { size, font, weight = 400, fill = "#fff", outline, shadows = [], lineHeight = 1.3, spacing = 0 } = style;
  const lines = words.split("\n");
  const write = (ink: string, drop = 0) =>
    lines.map((line, at) => {
      const baseline = ((at + 0.5 - pivot[1] * lines.length) * lineHeight + MIDDLE + drop) * size;
      return `<text x="${(spacing * size) / 2}" y="${baseline.toFixed(1)}" ${ink}>${line}</text>`;
    });
  const rim = outline && `stroke="${outline.color}" fill="${outline.color}" stroke-width="${outline.width * size}"`;
  const filter = shadows.map(
    ({ color, x = 0, y = 0, blur = 0 }) => `drop-shadow(${x}px ${y}px ${blur / 2}px ${color})`,
  );
  const own = words.length > MOST_LETTERS ? [] : font.split(", ").map((name) => `'${earlyName(name)}'`);
  const families = [...own, font.includes("Serif") ? "serif" : "sans-serif"];
  const css = `font:${weight} ${size}px ${families};letter-spacing:${spacing}em;filter:${filter.reverse().join(" ") || "none"}`;
  return [
    `<svg viewBox="0 0 100 100" text-anchor="${ANCHORS[pivot[0]]}" stroke-linejoin="round" style="${css}">`,
    typeof fill === "string" ? "" : gradient(id, fill, (0.5 - pivot[1]) * lineHeight * size, size),
    ...(rim && outline.drop ? write(rim, outline.drop) : []),
    ...(rim ? write(rim) : []),
    ...write(`fill="${typeof fill === "string" ? fill : `url(#${id})`}"`),
    "</svg>",
  ].join("");
}

function gradient(id: string, stops: Exclude<TextStyle["fill"], string | undefined>, middle: number, size: number) {
  const ends = `x1="0" x2="0" y1="${middle - size / 2}" y2="${middle + size / 2}"`;
  const colours = stops.map(([share, color]) => `<stop offset="${share}" stop-color="${color}"/>`).join("");
  return `<linearGradient id="${id}" gradientUnits="userSpaceOnUse" ${ends}>${colours}</linearGradient>`;
}
