import { Texture as FlatTexture, Matrix, State, type TextureSource, type WebGLRenderer } from "pixi.js";
import { reportError } from "../../events";
import type { Blend } from "../blend";
import { device } from "../device/device";
import { bindSurface } from "../device/surface";
import type { Box } from "../look";
import type { Texture } from "../textures/texture";
import { beginLink, type Linked } from "./link";

/**
 * Values by their names in GLSL. Vectors, matrices and arrays are lists of numbers. A missing or destroyed texture is
 * transparent.
 */
export type Uniforms = Record<string, number | readonly number[] | Float32Array | Texture | null>;

/** The rectangle to draw. */
export interface Quad {
  box: Box;
  /** Converts to pixels of the surface, from its top left corner. */
  transform: Matrix;
  alpha: number;
  blend: Blend | null;
}

const VERTEX = `#version 300 es
uniform mat3 quadProjection, quadTransform;
uniform vec4 quadBox;
uniform float quadAlpha;
out vec2 vUV, vPlace;
flat out vec4 vTurn;
flat out float vAlpha;
void main() {
  vUV = vec2(gl_VertexID & 1, gl_VertexID >> 1);
  vPlace = quadBox.xy + quadBox.zw * vUV;
  vTurn = vec4(normalize(quadTransform[0].xy), normalize(quadTransform[1].xy));
  vAlpha = quadAlpha;
  gl_Position = vec4((quadProjection * quadTransform * vec3(vPlace, 1.)).xy, 0., 1.);
}`;

const FRAGMENT_HEAD = `#version 300 es
precision highp float;
precision highp sampler2D;
in vec2 vUV, vPlace;
flat in vec4 vTurn;
flat in float vAlpha;
out vec4 finalColor;
#line 1
`;

const state = State.for2d();

/**
 * A fragment shader of the game in GLSL ES 3.00, without the header. Create it once, as a constant. Its inputs, with y
 * down, are: `vUV`, from 0 to 1 over the rectangle; `vPlace`, the position relative to the node's anchor; `vTurn`, the
 * node's x and y axis on the screen; `vAlpha`, the opacity of the node and its ancestors. The output `finalColor` must
 * have premultiplied alpha.
 */
export class ShaderProgram {
  #linked: Linked | null = null;
  #finishLink: (() => Linked) | null = null;
  #generation = -1;

  constructor(private readonly fragment: string) {}

  /** Compiles it now, so that the first frame isn't delayed. */
  prepare(): void {
    const gl = device.renderer?.gl;
    if (!gl || this.#generation === device.generation) return;
    this.#generation = device.generation;
    this.#linked = null;
    this.#finishLink = beginLink(gl, VERTEX, FRAGMENT_HEAD + this.fragment);
  }

  /** Only used inside `engine/draw`. */
  fill(renderer: WebGLRenderer, surface: TextureSource, uniforms: Uniforms): void {
    bindSurface(renderer, surface);
    const box = { x: 0, y: 0, width: surface.pixelWidth, height: surface.pixelHeight };
    this.draw(renderer, { box, transform: Matrix.IDENTITY, alpha: 1, blend: null }, uniforms);
  }

  /** Only used inside `engine/draw`. Draws to the current surface. */
  draw(renderer: WebGLRenderer, { box, transform, alpha, blend }: Quad, uniforms: Uniforms): void {
    const { gl } = renderer;
    const linked = this.#link();
    if (!linked) return;
    const own: Uniforms = {
      quadProjection: renderer.renderTarget.projectionMatrix.toArray(true),
      quadTransform: transform.toArray(true, new Float32Array(9)),
      quadBox: [box.x, box.y, box.width, box.height],
      quadAlpha: alpha,
    };
    gl.useProgram(linked.program);
    for (const { name, set } of linked.numbers) set((own[name] ?? uniforms[name] ?? 0) as number | Float32Array);
    linked.samplers.forEach((name, unit) => {
      const texture = uniforms[name] as Texture | null | undefined;
      renderer.texture.bind(texture?.isValid ? texture.flat : FlatTexture.EMPTY, unit);
    });
    state.blendMode = blend ?? "none";
    renderer.state.set(state);
    renderer.geometry.resetState();
    gl.drawArrays(gl.TRIANGLE_STRIP, 0, 4);
    renderer.shader.resetState();
  }

  /** Errors are logged once. The program draws nothing then. */
  #link(): Linked | null {
    this.prepare();
    const finish = this.#finishLink;
    this.#finishLink = null;
    try {
      if (finish) this.#linked = finish();
    } catch (error) {
      reportError(error);
    }
    return this.#linked;
  }
}
