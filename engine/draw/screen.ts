import { Emitter } from "../events";
import { Color, type Point, Rect, type Size, Vec2 } from "../math";
import { device } from "./device/device";
import { type Insets, NO_INSETS, readInsets } from "./insets";

export interface ScreenOptions {
  container: HTMLElement;
  background?: string;
  /** Whether the edges of shapes, masks and 3D models are smooth. */
  antialias?: boolean;
  /**
   * The width and the minimum height in design pixels. The screen always has the height of the window. If the window is
   * wider, the screen is centred, and the area beside it is unused.
   */
  column?: Size;
}

interface ScreenEvents {
  /** The size of the window has changed. Listeners can set a new design size. */
  "window-resized": [];
  /** The size of the window or the design size has changed. */
  resized: [];
  /** A lost WebGL context was restored. Render textures are empty. */
  restored: [];
}

/** The canvas. World coordinates are design pixels from its lower left corner, with y up. */
class Screen extends Emitter<ScreenEvents> {
  background = Color.BLACK;
  /** For debugging: draws the edges of all 3D colliders. */
  showsColliders = false;
  /** While something covers the canvas completely, nothing is drawn on it. */
  isCovered = false;

  #container: HTMLElement | null = null;
  #column: Size | null = null;
  #gl: WebGL2RenderingContext | null = null;
  #windowSize: Size = { width: 750, height: 1334 };
  #designSize: Size | null = null;
  #insets: Insets = NO_INSETS;
  #maxPixelRatio = 2;
  #pixelRatio = 1;

  async open({ container, background = "#000000", antialias = false, column }: ScreenOptions): Promise<void> {
    this.background = Color.from(background);
    this.#gl = await device.open(antialias);
    const { canvas } = this;
    canvas.style.cssText = "display: block; width: 100%; height: 100%; touch-action: none; outline: none";
    this.#container = container;
    container.append(canvas);
    if (column) this.#standAsColumn(container, column);
    canvas.addEventListener("webglcontextrestored", () => this.emit("restored"));
    window.addEventListener("resize", () => this.#readWindow());
    this.#readWindow(true);
  }

  get isOpen(): boolean {
    return this.#gl !== null;
  }

  get gl(): WebGL2RenderingContext {
    if (!this.#gl) throw new Error("The screen isn't open");
    return this.#gl;
  }

  get canvas(): HTMLCanvasElement {
    return this.gl.canvas as HTMLCanvasElement;
  }

  /** The part of the window that the screen uses, in page pixels. */
  get windowSize(): Size {
    return this.#windowSize;
  }

  /** The design size, or the size of the window if there is none. */
  get visibleSize(): Size {
    return this.#designSize ?? this.#windowSize;
  }

  /** The area of the canvas in device pixels. */
  get viewport(): Rect {
    const { width, height } = this.#windowSize;
    return new Rect(0, 0, Math.round(width * this.#pixelRatio), Math.round(height * this.#pixelRatio));
  }

  /** Device pixels per page pixel. */
  get pixelRatio(): number {
    return this.#pixelRatio;
  }

  /** Device pixels per design pixel. */
  get density(): number {
    return this.viewport.width / this.visibleSize.width;
  }

  /** The default is 2, because more is slow on phones and hardly visible. */
  get maxPixelRatio(): number {
    return this.#maxPixelRatio;
  }

  set maxPixelRatio(ratio: number) {
    this.#maxPixelRatio = ratio;
    if (this.isOpen) this.#readWindow();
  }

  /**
   * The area without notches and the home bar, in design pixels from the TOP left corner. `y` is the height of the
   * strip above it.
   */
  get safeArea(): Rect {
    const { left, top, right, bottom } = this.#insets;
    const { width, height } = this.visibleSize;
    const [across, down] = [width / this.#windowSize.width, height / this.#windowSize.height];
    return new Rect(left * across, top * down, width - (left + right) * across, height - (top + bottom) * down);
  }

  /** Sets the size of the canvas in design pixels. */
  setDesignSize(width: number, height: number): void {
    if (width === this.#designSize?.width && height === this.#designSize.height) return;
    this.#designSize = { width, height };
    this.emit("resized");
  }

  /** Called when the page is resized. Tests can also call it without a page. */
  setWindowSize(width: number, height: number): void {
    this.#windowSize = { width, height };
    if (this.#container) {
      Object.assign(this.#container.style, { width: `${width}px`, height: `${height}px` });
      this.#insets = readInsets(this.canvas);
      device.resize(this.viewport.width, this.viewport.height);
    }
    this.emit("window-resized");
    this.emit("resized");
  }

  toWorld(clientX: number, clientY: number): Vec2 {
    const [page, { width, height }] = [this.#pageRect, this.visibleSize];
    return new Vec2(((clientX - page.x) / page.width) * width, (1 - (clientY - page.y) / page.height) * height);
  }

  toPage({ x, y }: Point): Vec2 {
    const [page, { width, height }] = [this.#pageRect, this.visibleSize];
    return new Vec2(page.x + (x / width) * page.width, page.y + (1 - y / height) * page.height);
  }

  /**
   * Lets another renderer use the WebGL context outside a `GuestLook`, for example to compile shaders or to draw to its
   * own textures.
   */
  lend<Result>(work: (gl: WebGL2RenderingContext) => Result): Result {
    device.lend(work);
    try {
      return work(this.gl);
    } finally {
      device.reclaim();
    }
  }

  get #pageRect(): Point & Size {
    return this.isOpen ? this.canvas.getBoundingClientRect() : { x: 0, y: 0, ...this.#windowSize };
  }

  #standAsColumn(container: HTMLElement, column: Size): void {
    this.#column = column;
    container.style.marginInline = "auto";
    this.on("window-resized", () => {
      const { width, height } = this.#windowSize;
      this.setDesignSize(column.width, (column.width * height) / width);
    });
  }

  #readWindow(first = false): void {
    const height = Math.max(1, window.innerHeight);
    const widest = this.#column ? Math.round((height * this.#column.width) / this.#column.height) : Infinity;
    const width = Math.max(1, Math.min(window.innerWidth, widest));
    const ratio = Math.min(window.devicePixelRatio, this.#maxPixelRatio);
    const same = width === this.#windowSize.width && height === this.#windowSize.height && ratio === this.#pixelRatio;
    if (same && !first) return;
    this.#pixelRatio = ratio;
    this.setWindowSize(width, height);
  }
}

export const screen = new Screen();
