import {
  type BatcherPipe,
  colorBitGl,
  compileHighShaderGlProgram,
  extensions,
  type Geometry,
  GlBatchAdaptor,
  generateTextureBatchBitGl,
  getBatchSamplersUniformGroup,
  roundPixelsBitGl,
  Shader,
  UniformGroup,
  type WebGLRenderer,
} from "pixi.js";
import { pen } from "./pen";

const GREY = { end: "finalColor.rgb = vec3(dot(finalColor.rgb, vec3(.299, .587, .114)));" };
const WHITE = { end: "finalColor.rgb = vec3(finalColor.a);" };
const SHAPE = { header: "uniform float uThreshold;", end: "if (outColor.a <= uThreshold) discard;" };

/** Draws batches with the current state of `pen`. Therefore masks and grey nodes need no render texture. */
class PenBatchAdaptor extends GlBatchAdaptor {
  readonly #cut = new UniformGroup({ uThreshold: { value: 0, type: "f32" } });
  #grey?: Shader;
  #white?: Shader;
  #shape?: Shader;

  override start(pipe: BatcherPipe, geometry: Geometry, plain: Shader): void {
    const renderer = pipe.renderer as WebGLRenderer;
    if (pen.threshold !== null) {
      this.#shape ??= batchShader(renderer, "shape", SHAPE, { cut: this.#cut });
      this.#cut.uniforms.uThreshold = pen.threshold;
      super.start(pipe, geometry, this.#shape);
      renderer.shader.updateUniformGroup(this.#cut);
    } else if (pen.washes.white > 0) {
      this.#white ??= batchShader(renderer, "white", WHITE);
      super.start(pipe, geometry, this.#white);
    } else if (pen.washes.grey > 0) {
      this.#grey ??= batchShader(renderer, "grey", GREY);
      super.start(pipe, geometry, this.#grey);
    } else {
      super.start(pipe, geometry, plain);
    }
  }
}

function batchShader({ limits }: WebGLRenderer, name: string, fragment: object, resources = {}): Shader {
  const textures = limits.maxBatchableTextures;
  const bits = [colorBitGl, generateTextureBatchBitGl(textures), roundPixelsBitGl, { name, fragment }];
  return new Shader({
    glProgram: compileHighShaderGlProgram({ name, bits }),
    resources: { batchSamplers: getBatchSamplersUniformGroup(textures), ...resources },
  });
}

extensions.remove(GlBatchAdaptor).add(PenBatchAdaptor);
