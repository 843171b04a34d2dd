import {
  ACESFilmicToneMapping,
  type Color,
  Fog,
  NoToneMapping,
  PCFShadowMap,
  Scene,
  VSMShadowMap,
  WebGLRenderer,
  type WebGLRendererParameters,
} from "three";
import { screen } from "../../draw";
import type { Rect, Size } from "../../math";
import { drawOutlines } from "../contact/outlines";
import { Texture3D } from "../surface/texture";
import { LinearTone, type Tone, toLinear } from "../triple";
import { Cast } from "./cast";
import { Programs } from "./programs";
import type { Scene3D } from "./scene";

/**
 * Draws scenes with one WebGL context. The renderer gets no tree, but a list of the visible things with their world
 * matrices.
 */
export class Painter {
  readonly renderer: WebGLRenderer;

  readonly #programs: Programs;
  readonly #stages = new WeakMap<Scene3D, { stage: Scene; cast: Cast }>();
  #background: { tone: Tone; shown: Color } | null = null;
  readonly #fog = new LinearTone();
  #area: Rect | null = null;

  constructor(parameters: WebGLRendererParameters) {
    this.renderer = new WebGLRenderer(parameters);
    this.renderer.autoClear = false;
    this.renderer.shadowMap.enabled = true;
    this.#programs = new Programs(this.renderer);
  }

  /** Must be called when another renderer has used the context, or when the canvas has changed. */
  forgetState(): void {
    this.renderer.resetState();
    this.#area = null;
  }

  /** `area` is in device pixels from the lower left corner of the canvas, `view` is the size in design pixels. */
  draw(scene: Scene3D, area: Rect, view: Size): void {
    const { renderer } = this;
    const { camera, background } = scene;
    if (!camera) return;
    Texture3D.upload(renderer);
    const stage = this.#stageFor(scene);
    renderer.toneMapping = scene.toneMapping === "filmic" ? ACESFilmicToneMapping : NoToneMapping;
    renderer.toneMappingExposure = scene.exposure;
    renderer.shadowMap.type = scene.shadows === "blurred" && this.#canBlur ? VSMShadowMap : PCFShadowMap;
    this.#confineTo(area);
    this.#clear(background);
    const eye = camera.present(view);
    if (!this.#programs.canDraw(scene, stage, eye)) return;
    renderer.render(stage, eye);
    if (screen.showsColliders) drawOutlines(scene, renderer, eye);
    this.#programs.update(scene, stage, eye);
  }

  /** Blurred shadows are drawn to half floats, which some old phones can't. */
  get #canBlur(): boolean {
    const { extensions } = this.renderer;
    return extensions.has("EXT_color_buffer_float") || extensions.has("EXT_color_buffer_half_float");
  }

  #confineTo(area: Rect): void {
    const { x, y, width, height } = area;
    const before = this.#area;
    if (x === before?.x && y === before.y && width === before.width && height === before.height) return;
    this.#area = area;
    this.renderer.setViewport(x, y, width, height);
    this.renderer.setScissor(x, y, width, height);
    this.renderer.setScissorTest(true);
  }

  #clear(tone: Tone | null): void {
    if (tone !== null) {
      if (tone !== this.#background?.tone) this.#background = { tone, shown: toLinear(tone).convertLinearToSRGB() };
      const { r, g, b } = this.#background.shown;
      this.renderer.state.buffers.color.setClear(r, g, b, 1, false);
    }
    this.renderer.clear(tone !== null, true, false);
  }

  #stageFor(scene: Scene3D): Scene {
    const { stage, cast } = this.#stages.get(scene) ?? this.#setUp(scene);
    const { environment, fog } = scene;
    stage.environment = environment?.native ?? null;
    stage.environmentIntensity = scene.environmentIntensity;
    stage.fog = fog && Object.assign(stage.fog ?? new Fog(0), fog, { color: this.#fog.of(fog.color) });
    cast.presentTo(stage.children);
    return stage;
  }

  #setUp(scene: Scene3D): { stage: Scene; cast: Cast } {
    // With any other value, even null, the renderer would set its own clear colour in each frame.
    const stage = Object.assign(new Scene(), { matrixWorldAutoUpdate: false, background: undefined });
    const made = { stage, cast: new Cast(scene) };
    this.#stages.set(scene, made);
    return made;
  }
}
