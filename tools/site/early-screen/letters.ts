import { readFileSync } from "node:fs";
import { createRequire } from "node:module";
import type { Font } from "#art/recipe";
import type { Writing } from "./writing.ts";

/** Longer texts use fonts of the system. */
export const MOST_LETTERS = 16;
const DIGITS = "0123456789.%";

/** Fonts with only the characters of these texts, as CSS. Their names differ from those of the game's complete fonts. */
export async function lettersOf(writings: Writing[], fonts: Font[]): Promise<string> {
  const needed = new Map<Font, string>();
  for (const { words, style } of writings) {
    if (words.length > MOST_LETTERS) continue;
    const characters = words.includes("%") ? words + DIGITS : words;
    const usable = fonts.filter(({ weight = style.weight ?? 400 }) => +weight === (style.weight ?? 400));
    const families = style.font.split(", ").flatMap((name) => usable.filter(({ family }) => family === name));
    for (const character of characters) {
      const font = families.find(({ only }) => !only || only.includes(character));
      if (font) needed.set(font, (needed.get(font) ?? "") + character);
    }
  }
  const { default: subsetFont } = await import("subset-font");
  const faces = [...needed].map(async ([{ family, source, weight = "400" }, characters]) => {
    const whole = readFileSync(createRequire(import.meta.url).resolve(source));
    const bytes = await subsetFont(whole, characters, { targetFormat: "woff2" });
    const uri = `data:font/woff2;base64,${bytes.toString("base64")}`;
    return `@font-face{font-family:"${earlyName(family)}";font-weight:${weight};src:url(${uri})}`;
  });
  return (await Promise.all(faces)).join("");
}

export const earlyName = (family: string): string => `early ${family}`;
