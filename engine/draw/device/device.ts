import { Ticker, WebGLRenderer } from "pixi.js";
import "./batch-shaders";
import { newContext } from "./new-context";

/** The built page creates the WebGL context before any module has loaded. */
const { earlyContext } = globalThis as { earlyContext?: { antialias: boolean; gl: WebGL2RenderingContext | null } };

/** The WebGL context and its renderer. Without a page there is none, and nothing is drawn. */
class Device {
  /** Increased when a lost context is restored. Everything on the GPU that was created before is lost. */
  generation = 0;

  #renderer: WebGLRenderer | null = null;
  /** The other renderer that used the context last, or null if it was PixiJS. */
  #borrower: object | null = null;

  /** Null before `open`, and while the context is lost. */
  get renderer(): WebGLRenderer | null {
    return this.#renderer?.gl.isContextLost() ? null : this.#renderer;
  }

  async open(antialias: boolean): Promise<WebGL2RenderingContext> {
    const early = earlyContext?.antialias === antialias ? earlyContext.gl : null;
    const context = early && !early.isContextLost() ? early : newContext(antialias);
    if (!context) throw new Error("This browser has no WebGL 2");
    const canvas = context.canvas as HTMLCanvasElement;
    const renderer = new WebGLRenderer();
    // Importing extensions would delay the start. Garbage collection isn't needed, because every texture is destroyed
    // by its owner.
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
      // PixiJS caches functions that set uniforms. Those created while the context was being lost would set none.
      // biome-ignore lint/complexity/useLiteralKeys: the field is private
      renderer.uniformGroup["_uniformGroupSyncHash"] = {};
      this.#reset();
    });
    return context;
  }

  resize(width: number, height: number): void {
    this.reclaim();
    this.#renderer?.resize(width, height, 1);
  }

  /** Prepares the context for another renderer. Returns false if this renderer was also the last one to use it. */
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

  /** Must be called before PixiJS draws or uploads a texture. */
  reclaim(): void {
    if (this.#borrower) this.#reset();
  }

  /** Sets the context to the state that PixiJS expects. */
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
