import { Color, clamp, type Point } from "../../math";
import type { Quads } from "../quads";
import type { GlyphAtlas, GlyphSet } from "./glyph-atlas";
import type { Ink } from "./glyph-painter";
import type { TextStyle } from "./style";
import type { Block, Letter } from "./typeset";

/** A shadow, the outline or the fill. Each layer is drawn for all letters before the next one. */
interface Layer extends Point {
  ink: Ink;
  color: Color;
}

const NO_GRADIENT: Ink = {};

/** Draws texts of one style with glyphs of an atlas. */
export class Brush {
  readonly #under: Layer[];
  readonly #fill: Layer;
  readonly #sets = new Map<Ink, GlyphSet>();

  /** `density` is the number of screen pixels per pixel of the text. */
  constructor(
    readonly atlas: GlyphAtlas,
    readonly style: TextStyle,
    readonly density: number,
  ) {
    const { fill = "#fff", outline, shadows = [], size } = style;
    const rim = { stroke: outline?.width, drop: outline?.drop };
    this.#under = shadows
      .map(({ color, x = 0, y = 0, blur = 0 }) => layer({ ...rim, blur: blur / size || undefined }, color, x, y))
      .reverse();
    if (outline?.width) this.#under.push(layer(rim, outline.color));
    this.#fill = typeof fill === "string" ? layer(NO_GRADIENT, fill) : layer({ gradient: fill }, "#fff");
  }

  /**
   * `corner` is the top left corner of the block, with y down. `color` replaces the style's fill. Its alpha also
   * affects the other layers.
   */
  write(quads: Quads, block: Block, corner: Point, color: Color | null): void {
    const fade = (color?.a ?? 255) / 255;
    const lay = (letter: Letter, { ink, color, x, y }: Layer) => {
      const glyph = this.#setFor(letter, ink)(letter.char);
      if (!glyph) return;
      const size = letter.size * block.scale;
      const left = corner.x + letter.x + x * block.scale + glyph.left * size;
      const top = corner.y + letter.y + y * block.scale + glyph.top * size;
      quads
        .add(glyph.texture, color.rgb, (fade * color.a) / 255)
        .place(left, top, glyph.width * size, glyph.height * size);
    };
    const fill = color ? layer(NO_GRADIENT, color.withAlpha(255)) : this.#fill;
    quads.refill(() => {
      for (const under of this.#under) for (const letter of block.letters) lay(letter, under);
      for (const letter of block.letters) lay(letter, letter.color ? layer(NO_GRADIENT, letter.color) : fill);
    });
  }

  #setFor({ face, size }: Letter, ink: Ink): GlyphSet {
    const isUsual = size === this.style.size && face.weight === (this.style.weight ?? 400);
    const kept = isUsual && this.#sets.get(ink);
    if (kept) return kept;
    const pixels = size * this.density;
    const set = this.atlas.setOf(face, pixels * finenessOf(pixels, ink), ink);
    if (isUsual) this.#sets.set(ink, set);
    return set;
  }
}

function layer(ink: Ink, color: Color | string, x = 0, y = 0): Layer {
  return { ink, color: Color.from(color), x, y };
}

/**
 * Returns the number of glyph pixels per screen pixel. With 1.75, letters are sharp at any position, so they needn't be
 * aligned with pixels and move smoothly. Large letters need fewer pixels, and blurred shadows far fewer.
 */
function finenessOf(pixels: number, { blur = 0 }: Ink): number {
  if (blur) return clamp(2.5 / (blur * pixels), 0.3, 1);
  return clamp(80 / pixels, 1.25, 1.75);
}
