import type { Color } from "../../math";
import type { Node } from "../../node";
import { loop } from "../../time";
import { Look } from "../look";
import { type Extent, extentOf } from "../mirror/extent";
import { Quads } from "../quads";
import { lettering } from "./lettering";
import { type Run, readMarkup, withOutlineOf } from "./markup";
import { PLAIN_STYLE, type TextStyle } from "./style";
import { type Block, type TextAlign, type TextFit, typeset, type VerticalAlign } from "./typeset";

interface Wording {
  text: string;
  style: TextStyle;
  fit: TextFit;
  align: TextAlign;
  verticalAlign: VerticalAlign;
  rich: boolean;
}

const unmeasured = new Set<Label>();
/** Laying out a label may resize another. The limit stops two labels that keep resizing each other. */
const MAX_ROUNDS = 4;

loop.on("layout", () => {
  for (let round = 0; round < MAX_ROUNDS; round++) for (const label of [...unmeasured]) label.layOut();
});

/**
 * Draws text in the node's rectangle. Depending on `fit`, the node's size is adapted to the text in the layout phase.
 */
export class Label extends Look<Quads> {
  static override stored = ["text", "style", "color", "fit", "align", "verticalAlign", "rich"];

  readonly #wording: Wording = {
    text: "",
    style: PLAIN_STYLE,
    fit: "own",
    align: "center",
    verticalAlign: "middle",
    rich: false,
  };
  #color: Color | null = null;
  #block: Block | null = null;
  /** The scale for which the glyphs were drawn, and the scale in the last frame. */
  #zoom = 1;
  #lastScale = 1;

  constructor(node: Node) {
    super(node);
    node.on("size-changed", this.#onResized, this);
  }

  get text(): string {
    return this.#wording.text;
  }

  set text(text: string) {
    this.#change("text", text);
  }

  /** The text without tags. */
  get plainText(): string {
    return this.#runs.map(({ text }) => text).join("");
  }

  get style(): TextStyle {
    return this.#wording.style;
  }

  set style(style: TextStyle) {
    this.#change("style", style);
  }

  /** Replaces the style's fill. Its alpha also affects the outline and shadows. */
  get color(): Color | null {
    return this.#color;
  }

  set color(color: Color | null) {
    this.#color = color;
    this.invalidate();
  }

  get fit(): TextFit {
    return this.#wording.fit;
  }

  set fit(fit: TextFit) {
    this.#change("fit", fit);
  }

  get align(): TextAlign {
    return this.#wording.align;
  }

  set align(align: TextAlign) {
    this.#change("align", align);
  }

  get verticalAlign(): VerticalAlign {
    return this.#wording.verticalAlign;
  }

  set verticalAlign(align: VerticalAlign) {
    this.#change("verticalAlign", align);
  }

  /**
   * Whether tags like `[color=#cd5801]…[/color]`, `[size=46]…[/size]` and `[b]…[/b]` are interpreted. See markup.ts.
   */
  get rich(): boolean {
    return this.#wording.rich;
  }

  set rich(rich: boolean) {
    this.#change("rich", rich);
  }

  /** Measures the text and resizes the node immediately. Normally, this happens in the layout phase. */
  layOut(): Block {
    unmeasured.delete(this);
    if (this.#block) return this.#block;
    const { node, style, fit, align, verticalAlign } = this;
    const block = typeset(this.#runs, style, { fit, align, verticalAlign, width: node.width, height: node.height });
    this.#block = block;
    node.setSize(block.width, block.height);
    return block;
  }

  /** If the label's scale has changed and stays the same now, it gets glyphs for this scale. */
  checkZoom(): void {
    if (!this.view) return;
    const { a, b, c, d } = this.view.groupTransform;
    const scale = Math.sqrt(Math.abs(a * d - b * c));
    const isAtRest = scale === this.#lastScale && scale > 0;
    const zoom = isAtRest ? stepOf(scale) : Math.max(1, this.#zoom);
    this.#lastScale = scale;
    if (zoom === this.#zoom) return;
    this.#zoom = zoom;
    this.invalidate();
  }

  override onBuilt(): void {
    this.layOut();
  }

  override onDisable(): void {
    lettering.writings.delete(this);
    this.invalidate();
  }

  override release(): void {
    unmeasured.delete(this);
    lettering.writings.delete(this);
    this.node.offAll(this);
    super.release();
  }

  /** Includes outlines, shadows and letters that extend beyond the node. */
  override get reach(): Extent {
    const { size, shadows = [] } = this.style;
    const reaches = shadows.map(({ x = 0, y = 0, blur = 0 }) => Math.max(Math.abs(x), Math.abs(y)) + 2 * blur);
    return extentOf(this.node, size + Math.max(0, ...reaches));
  }

  protected createView(): Quads {
    return new Quads();
  }

  protected redraw(view: Quads): void {
    const block = this.layOut();
    const style = this.rich ? withOutlineOf(this.text, this.style) : this.style;
    lettering.brushFor(style, this.#zoom * stepOf(block.scale)).write(view, block, this.box, this.#color);
    lettering.writings.add(this);
  }

  get #runs(): Run[] {
    return this.rich ? readMarkup(this.text) : [{ text: this.text }];
  }

  /** Also called by `lettering` when fonts were loaded. */
  measureAnew(): void {
    this.#block = null;
    unmeasured.add(this);
    this.invalidate();
  }

  #change<Key extends keyof Wording>(key: Key, value: Wording[Key]): void {
    if (value === this.#wording[key]) return;
    this.#wording[key] = value;
    this.measureAnew();
  }

  #onResized(): void {
    if (this.node.width !== this.#block?.width || this.node.height !== this.#block.height) this.measureAnew();
  }
}

/** Rounds a scale to powers of the square root of 2, so that each glyph is only drawn in few sizes. */
function stepOf(scale: number): number {
  return 2 ** (Math.round(2 * Math.log2(Math.max(scale, 0.25))) / 2);
}
