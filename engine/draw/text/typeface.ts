import { createCanvas } from "../../page";

/** Fonts that games ask for, and the ones of ours that draw them. */
const STAND_INS: Record<string, string> = { SimHei: "Noto Sans SC" };
const MEASURING_SIZE = 100;
/** Characters from here on are square and know no kerning. */
const FIRST_WIDE = "\u2e80";

const known = new Map<string, Typeface>();
const ruler = typeof document === "undefined" ? null : createCanvas(1, 1);

/** A list of font families in one weight. Its lengths are shares of the size; without a page they are estimates. */
export class Typeface {
  /** Draws what the named fonts lack. */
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

  /** Clears cached measurements: those made before a font had loaded are of a fallback font. */
  static forgetAll(): void {
    known.clear();
  }

  css(pixels: number): string {
    return `${this.weight} ${pixels}px ${this.#families}`;
  }

  /** From the start of `char` to the start of `next`. */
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
