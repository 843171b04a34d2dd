import { Ticker, WebGLRenderer } from "pixi.js";
import "./batch-shaders";
import { newContext } from "./new-context";

/** The built page creates the WebGL context before any module has loaded. */
const { earlyContext } = globalThis as { earlyContext?: { antialias: boolean; gl: WebGL2RenderingContext | null } };

/** The WebGL context and its renderer. Without a page there is none, and nothing is drawn. */
class Device {
  /** Grows when a lost context comes back: what was made on the card before is gone. */
  generation = 0;

  #renderer: WebGLRenderer | null = null;
  /** Who changed the context's state last, if it wasn't PixiJS. */
  #borrower: object | null = null;

  /** None before `open` and while the context is lost. */
  get renderer(): WebGLRenderer | null {
    return this.#renderer?.gl.isContextLost() ? null : this.#renderer;
  }

  async open(antialias: boolean): Promise<WebGL2RenderingContext> {
    const early = earlyContext?.antialias === antialias ? earlyContext.gl : null;
    const context = early && !early.isContextLost() ? early : newContext(antialias);
    if (!context) throw new Error("This browser has no WebGL 2");
    const canvas = context.canvas as HTMLCanvasElement;
    const renderer = new WebGLRenderer();
    // Extensions would cost a second round trip; the collector isn't needed where all is given back by its owner.
    await renderer.init({
      canvas,
      context,
      width: canvas.width,
      height: canvas.height,
      skipExtensionImports: true,
      gcActive: false,
    });
    Ticker.system.stop();
    this.#renderer = renderer;
    this.#reset();
    canvas.addEventListener("webglcontextrestored", () => {
      this.generation++;
      this.#reset();
    });
    return context;
  }

  resize(width: number, height: number): void {
    this.reclaim();
    this.#renderer?.resize(width, height, 1);
  }

  /** The context is the borrower's until another needs it. False if it still is from last time. */
  lend(borrower: object): boolean {
    if (borrower === this.#borrower) return false;
    const { renderer } = this;
    if (!renderer) return false;
    this.#borrower = borrower;
    renderer.gl.disable(renderer.gl.STENCIL_TEST);
    // Otherwise PixiJS would unbind vertex arrays that are destroyed while another renderer uses the context.
    renderer.geometry.resetState();
    renderer.texture.resetState();
    return true;
  }

  /** Before PixiJS draws or uploads a texture. */
  reclaim(): void {
    if (this.#borrower) this.#reset();
  }

  /** Puts the context into the state that PixiJS takes for granted, whoever had it before. */
  #reset(): void {
    const { renderer } = this;
    if (!renderer) return;
    this.#borrower = null;
    const { gl } = renderer;
    for (const feature of [gl.DITHER, gl.SCISSOR_TEST, gl.STENCIL_TEST, gl.SAMPLE_ALPHA_TO_COVERAGE])
      gl.disable(feature);
    gl.clearColor(0, 0, 0, 0);
    gl.colorMask(true, true, true, true);
    gl.stencilMask(0xff);
    gl.blendEquation(gl.FUNC_ADD);
    gl.pixelStorei(gl.UNPACK_FLIP_Y_WEBGL, false);
    gl.pixelStorei(gl.UNPACK_ALIGNMENT, 4);
    gl.pixelStorei(gl.UNPACK_COLORSPACE_CONVERSION_WEBGL, gl.NONE);
    renderer.resetState();
  }
}

export const device = new Device();
