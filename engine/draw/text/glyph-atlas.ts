import type { Texture } from "pixi.js";
import { device } from "../device/device";
import { type Ink, paintGlyph } from "./glyph-painter";
import { GlyphSheet } from "./glyph-sheet";
import type { Typeface } from "./typeface";

/** Lengths are relative to the font size. Positions are relative to the letter's start on the baseline. */
export interface Glyph {
  texture: Texture;
  left: number;
  top: number;
  width: number;
  height: number;
}

/** The glyphs of one typeface, size and ink. Each is drawn when it is used for the first time. */
export type GlyphSet = (char: string) => Glyph | null;

/** Larger letters are scaled up, because their glyphs must fit on a sheet together with outline and shadow. */
const MAX_PIXELS = 320;

/** The glyphs of all labels. None are ever removed: if the atlas becomes too large, it is replaced by a new one. */
export class GlyphAtlas {
  readonly #sheets: GlyphSheet[] = [];
  readonly #sets = new Map<string, GlyphSet>();
  /** The device has no renderer while the context is lost, but the atlas can also be destroyed then. */
  readonly #beforeDraw = device.renderer?.runners.prerender;

  constructor() {
    this.#beforeDraw?.add(this);
  }

  get sheetCount(): number {
    return this.#sheets.length;
  }

  setOf(face: Typeface, wantedPixels: number, ink: Ink): GlyphSet {
    const pixels = Math.min(MAX_PIXELS, Math.ceil(wantedPixels));
    const key = face.css(pixels) + JSON.stringify(ink);
    if (!this.#sets.has(key)) {
      const glyphs = new Map<string, Glyph | null>();
      this.#sets.set(key, (char) => {
        if (!glyphs.has(char)) glyphs.set(char, this.#paint(char, face, pixels, ink));
        return glyphs.get(char)!;
      });
    }
    return this.#sets.get(key)!;
  }

  /** Called by PixiJS before it draws. */
  prerender(): void {
    for (const sheet of this.#sheets) sheet.upload();
  }

  destroy(): void {
    this.#beforeDraw?.remove(this);
    for (const sheet of this.#sheets) sheet.destroy();
  }

  #paint(char: string, face: Typeface, pixels: number, ink: Ink): Glyph | null {
    const painted = paintGlyph(char, face, pixels, ink);
    if (!painted) return null;
    const { image, left, top } = painted;
    const texture = this.#store(image);
    const [width, height] = [image.width / pixels, image.height / pixels];
    return texture && { texture, left: left / pixels, top: top / pixels, width, height };
  }

  #store(image: ImageData): Texture | null {
    for (const sheet of this.#sheets) {
      const texture = sheet.add(image);
      if (texture) return texture;
    }
    const sheet = new GlyphSheet();
    this.#sheets.push(sheet);
    return sheet.add(image);
  }
}
