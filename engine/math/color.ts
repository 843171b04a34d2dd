import { clamp, lerp } from "./numbers";

const toByte = (value: number) => clamp(Math.round(value), 0, 255);

/** An immutable colour. Each component is between 0 and 255. */
export class Color {
  static readonly WHITE = new Color(255, 255, 255);
  static readonly BLACK = new Color(0, 0, 0);
  static readonly CLEAR = new Color(0, 0, 0, 0);

  readonly r: number;
  readonly g: number;
  readonly b: number;
  readonly a: number;

  constructor(r: number, g: number, b: number, a = 255) {
    this.r = toByte(r);
    this.g = toByte(g);
    this.b = toByte(b);
    this.a = toByte(a);
  }

  /** Accepts "#rgb", "#rrggbb" or "#rrggbbaa", with or without "#". */
  static from(color: Color | string): Color {
    if (color instanceof Color) return color;
    const digits = color.replace("#", "");
    const long = digits.length <= 4 ? digits.replace(/./g, "$&$&") : digits;
    const [r = 0, g = 0, b = 0, a] = (long.match(/../g) ?? []).map((pair) => Number.parseInt(pair, 16) || 0);
    return new Color(r, g, b, a);
  }

  /** 0xrrggbb */
  get rgb(): number {
    return (this.r << 16) | (this.g << 8) | this.b;
  }

  /** "#rrggbb" */
  get hex(): string {
    return `#${this.rgb.toString(16).padStart(6, "0")}`;
  }

  withAlpha(a: number): Color {
    return new Color(this.r, this.g, this.b, a);
  }

  lerp(to: Color, share: number): Color {
    const mix = (part: "r" | "g" | "b" | "a") => lerp(this[part], to[part], share);
    return new Color(mix("r"), mix("g"), mix("b"), mix("a"));
  }

  equals(other: Color): boolean {
    return this.rgb === other.rgb && this.a === other.a;
  }
}
