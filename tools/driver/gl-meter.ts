/** The GPU load of one frame. */
export interface Load {
  draws: number;
  triangles: number;
  /** Total area of all render targets, in multiples of the screen. Each mask and filter adds its own. */
  passes: number;
  /** Textures and render buffers. */
  megabytes: number;
}

type Gl = WebGL2RenderingContext;

/**
 * Which draw calls are counted but not executed, since they are slow without a GPU. "show" includes everything that is
 * drawn for the screen, so shadow maps and cached textures stay empty too.
 */
export type Skipped = "none" | "screen" | "show";

/** Counts the calls to a WebGL context. Create it before the first texture. */
export class GlMeter {
  static skipped: Skipped = "none";
  static isShowing = false;

  #draws = 0;
  #triangles = 0;
  #passes = 0;
  #target: object | null = null;
  #lastDrawnTo?: object | null;
  #area = 0;
  readonly #bytes = new Map<object, Map<string, number>>();

  constructor(readonly gl: Gl) {
    this.#countDraws();
    this.#countTextures();
    this.#countBuffers();
  }

  get textureCount(): number {
    return this.#bytes.size;
  }

  /** Returns the load since the last call. */
  take(): Load {
    let bytes = 0;
    for (const levels of this.#bytes.values()) for (const size of levels.values()) bytes += size;
    const load = { draws: this.#draws, triangles: this.#triangles, passes: this.#passes, megabytes: bytes / 2 ** 20 };
    this.#draws = this.#triangles = this.#passes = 0;
    this.#lastDrawnTo = undefined;
    return load;
  }

  /** `before` is called for each call of the context's function, and may return "skip". */
  // biome-ignore lint/suspicious/noExplicitAny: each watcher says itself which arguments it reads
  #watch(name: keyof Gl, before: (...values: any[]) => unknown): void {
    const { gl } = this;
    const original = gl[name] as (...values: unknown[]) => unknown;
    const watched = (...values: unknown[]) => (before(...values) === "skip" ? undefined : original.apply(gl, values));
    Object.assign(gl, { [name]: watched });
  }

  #countDraws(): void {
    const { gl } = this;
    const skipIfDry = () => {
      const { skipped, isShowing } = GlMeter;
      return skipped !== "none" && (this.#target === null || (skipped === "show" && isShowing)) && "skip";
    };
    const draw = (mode: number, vertices: number, instances = 1) => {
      this.#draws++;
      if (mode === gl.TRIANGLES) this.#triangles += (vertices / 3) * instances;
      if (mode === gl.TRIANGLE_STRIP || mode === gl.TRIANGLE_FAN) this.#triangles += (vertices - 2) * instances;
      if (this.#lastDrawnTo !== this.#target) this.#passes += this.#area / (gl.canvas.width * gl.canvas.height);
      this.#lastDrawnTo = this.#target;
      return skipIfDry();
    };
    this.#watch("drawArrays", (mode, _first, vertices) => draw(mode, vertices));
    this.#watch("drawElements", (mode, vertices) => draw(mode, vertices));
    this.#watch("drawArraysInstanced", (mode, _first, vertices, instances) => draw(mode, vertices, instances));
    this.#watch("drawElementsInstanced", (mode, vertices, _type, _at, instances) => draw(mode, vertices, instances));
    this.#watch("clear", skipIfDry);
    this.#watch("bindFramebuffer", (use, target) => {
      if (use !== gl.READ_FRAMEBUFFER) this.#target = target;
    });
    this.#watch("viewport", (_x, _y, width, height) => {
      this.#area = width * height;
    });
  }

  #countTextures(): void {
    const { gl } = this;
    const bound = new Map<number, object>();
    let unit = 0;
    const isFace = (target: number) =>
      target >= gl.TEXTURE_CUBE_MAP_POSITIVE_X && target <= gl.TEXTURE_CUBE_MAP_NEGATIVE_Z;
    const slot = (target: number) => unit * 65536 + (isFace(target) ? gl.TEXTURE_CUBE_MAP : target);
    this.#watch("activeTexture", (name) => {
      unit = name - gl.TEXTURE0;
    });
    this.#watch("bindTexture", (target, texture) => bound.set(slot(target), texture));
    this.#watch("texImage2D", (target, level, format, ...rest) => {
      const [width, height] = rest.length > 3 ? rest : [rest.at(-1).width, rest.at(-1).height];
      this.#keep(bound.get(slot(target)), `${target}/${level}`, width * height * bytesPerPixel(gl, format));
    });
    this.#watch("texStorage2D", (target, levels, format, width, height) => {
      const layers = (target === gl.TEXTURE_CUBE_MAP ? 6 : 1) * (levels > 1 ? 4 / 3 : 1);
      this.#keep(bound.get(slot(target)), "all", width * height * bytesPerPixel(gl, format) * layers);
    });
    this.#watch("generateMipmap", (target) => {
      const texture = bound.get(slot(target));
      const whole = texture && this.#bytes.get(texture)?.get(`${target}/0`);
      if (whole) this.#keep(texture, "mipmaps", whole / 3);
    });
    this.#watch("deleteTexture", (texture) => this.#bytes.delete(texture));
  }

  #countBuffers(): void {
    let bound: object | undefined;
    const store = (samples: number, format: number, width: number, height: number) =>
      this.#keep(bound, "all", width * height * bytesPerPixel(this.gl, format) * Math.max(1, samples));
    this.#watch("bindRenderbuffer", (_target, buffer) => {
      bound = buffer;
    });
    this.#watch("renderbufferStorage", (_target, format, width, height) => store(1, format, width, height));
    this.#watch("renderbufferStorageMultisample", (_target, samples, format, width, height) =>
      store(samples, format, width, height),
    );
    this.#watch("deleteRenderbuffer", (buffer) => this.#bytes.delete(buffer));
  }

  #keep(owner: object | undefined, part: string, size: number): void {
    if (owner) this.#bytes.set(owner, (this.#bytes.get(owner) ?? new Map()).set(part, size));
  }
}

function bytesPerPixel(gl: Gl, format: number): number {
  if (format === gl.R8 || format === gl.ALPHA || format === gl.LUMINANCE) return 1;
  if (format === gl.RG8 || format === gl.R16F || format === gl.DEPTH_COMPONENT16) return 2;
  if (format === gl.RGBA16F) return 8;
  return format === gl.RGBA32F ? 16 : 4;
}
