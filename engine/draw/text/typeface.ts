import { createCanvas } from "../../page";

/** Font names that games use, and the fonts that replace them. */
const STAND_INS: Record<string, string> = { SimHei: "Noto Sans SC" };
const MEASURING_SIZE = 100;
/** All characters from here on are square and have no kerning. */
const FIRST_WIDE = "\u2e80";

const known = new Map<string, Typeface>();
const ruler = typeof document === "undefined" ? null : createCanvas(1, 1);

/** A list of font families in one weight. Lengths are relative to the font size. Without a page, they are estimates. */
export class Typeface {
  /** The font for characters that are missing in the others. */
  static fallback = "";

  readonly #families: string;
  readonly #widths = new Map<string, number>();

  private constructor(
    font: string,
    readonly weight: number,
  ) {
    const named = `${font},${Typeface.fallback}`.split(",").map((name) => name.replace(/["']/g, "").trim());
    const names = named.filter(Boolean);
    this.#families = [...names.map((name) => `"${STAND_INS[name] ?? name}"`), "sans-serif"].join();
  }

  static of(font: string, weight = 400): Typeface {
    const key = `${weight} ${font}`;
    if (!known.has(key)) known.set(key, new Typeface(font, weight));
    return known.get(key)!;
  }

  /** Clears all measurements. Those from before a font was loaded belong to a fallback font. */
  static forgetAll(): void {
    known.clear();
  }

  css(pixels: number): string {
    return `${this.weight} ${pixels}px ${this.#families}`;
  }

  /** The distance from the start of `char` to the start of `next`. */
  advance(char: string, next?: string): number {
    if (!next || char >= FIRST_WIDE || next >= FIRST_WIDE) return this.#widthOf(char);
    return this.#widthOf(char + next) - this.#widthOf(next);
  }

  #widthOf(text: string): number {
    let width = this.#widths.get(text);
    if (width === undefined) {
      width = this.#measure(text);
      this.#widths.set(text, width);
    }
    return width;
  }

  #measure(text: string): number {
    if (!ruler) return [...text].reduce((sum, char) => sum + (char >= FIRST_WIDE ? 1 : 0.55), 0);
    ruler.font = this.css(MEASURING_SIZE);
    return ruler.measureText(text).width / MEASURING_SIZE;
  }
}
