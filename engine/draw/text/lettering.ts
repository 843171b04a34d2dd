import { loop } from "../../time";
import { screen } from "../screen";
import { Brush } from "./brush";
import { GlyphAtlas } from "./glyph-atlas";
import type { TextStyle } from "./style";
import { Typeface } from "./typeface";

/** A label that was drawn. */
interface Writing {
  invalidate(): void;
  measureAnew(): void;
  checkZoom(): void;
}

/**
 * The usual number of sheets, 4 MB each. If there are more, the atlas is rebuilt, with only those glyphs that are still
 * visible.
 */
const USUAL_SHEETS = 4;
const TICKS_BETWEEN_ZOOM_CHECKS = 10;

/** Manages the glyph atlas and the brushes of all labels. */
class Lettering {
  readonly writings = new Set<Writing>();

  #atlas: GlyphAtlas | null = null;
  #brushes = new WeakMap<TextStyle, Map<number, Brush>>();
  #density = screen.density;
  /**
   * The number of sheets after the first frame with this atlas. The limit must be higher, or the atlas would be rebuilt
   * in each tick.
   */
  #sheetsAtFirst = 0;

  constructor() {
    loop.on("beforeDraw", this.#tidy, this);
  }

  get sheetCount(): number {
    return this.#atlas?.sheetCount ?? 0;
  }

  brushFor(style: TextStyle, zoom: number): Brush {
    if (!this.#atlas) this.#density = screen.density;
    this.#atlas ??= new GlyphAtlas();
    if (!this.#brushes.has(style)) this.#brushes.set(style, new Map());
    const byZoom = this.#brushes.get(style)!;
    if (!byZoom.has(zoom)) byZoom.set(zoom, new Brush(this.#atlas, style, zoom * screen.density));
    return byZoom.get(zoom)!;
  }

  startOver(): void {
    this.#atlas?.destroy();
    this.#atlas = null;
    this.#brushes = new WeakMap();
    this.#sheetsAtFirst = 0;
    for (const writing of this.writings) writing.invalidate();
    this.writings.clear();
  }

  /** Must be called when fonts were loaded. */
  measureAnew(): void {
    Typeface.forgetAll();
    for (const writing of this.writings) writing.measureAnew();
    this.startOver();
  }

  #tidy(): void {
    if (!this.#atlas) return;
    this.#sheetsAtFirst ||= this.sheetCount;
    const isCrowded = this.sheetCount > Math.max(USUAL_SHEETS, this.#sheetsAtFirst + 2);
    if (isCrowded || Math.abs(screen.density / this.#density - 1) > 0.05) this.startOver();
    if (loop.frame % TICKS_BETWEEN_ZOOM_CHECKS === 0) for (const writing of this.writings) writing.checkZoom();
  }
}

export const lettering = new Lettering();
