import {
  ACESFilmicToneMapping,
  Fog,
  NoToneMapping,
  PCFShadowMap,
  Scene,
  VSMShadowMap,
  WebGLRenderer,
  type WebGLRendererParameters,
} from "three";
import type { Rect, Size } from "../../math";
import { Texture3D } from "../surface/texture";
import { LinearTone } from "../triple";
import { Cast } from "./cast";
import { nextRehearsal } from "./rehearsal";
import type { Scene3D } from "./scene";

/** Draws scenes on one context. The renderer never sees a tree, only this frame's things with their matrices. */
export class Painter {
  readonly renderer: WebGLRenderer;

  readonly #stages = new WeakMap<Scene3D, { stage: Scene; cast: Cast }>();
  readonly #background = new LinearTone();
  readonly #fog = new LinearTone();

  constructor(parameters: WebGLRendererParameters) {
    this.renderer = new WebGLRenderer(parameters);
    this.renderer.autoClearStencil = false;
    this.renderer.shadowMap.enabled = true;
  }

  /** `area` is in the canvas's own pixels from its lower left corner, `view` in those that the camera counts in. */
  draw(scene: Scene3D, area: Rect, view: Size): void {
    const { renderer } = this;
    const { camera, background } = scene;
    if (!camera) return;
    Texture3D.upload(renderer);
    const stage = this.#stageFor(scene);
    renderer.toneMapping = scene.toneMapping === "filmic" ? ACESFilmicToneMapping : NoToneMapping;
    renderer.toneMappingExposure = scene.exposure;
    renderer.shadowMap.type = scene.shadows === "blurred" ? VSMShadowMap : PCFShadowMap;
    renderer.setViewport(area.x, area.y, area.width, area.height);
    renderer.setScissor(area.x, area.y, area.width, area.height);
    renderer.setScissorTest(true);
    renderer.autoClearColor = background !== null;
    const eye = camera.present(view);
    renderer.render(stage, eye);
    for (const thing of nextRehearsal(scene)) renderer.compile(thing, eye, stage);
    stage.children.length = 0;
  }

  #stageFor(scene: Scene3D): Scene {
    const { stage, cast } = this.#stages.get(scene) ?? this.#setUp(scene);
    const { background, environment, fog } = scene;
    stage.background = background === null ? null : this.#background.of(background);
    stage.environment = environment?.native ?? null;
    stage.environmentIntensity = scene.environmentIntensity;
    stage.fog = fog && Object.assign(stage.fog ?? new Fog(0), fog, { color: this.#fog.of(fog.color) });
    cast.presentTo(stage.children);
    return stage;
  }

  #setUp(scene: Scene3D): { stage: Scene; cast: Cast } {
    const made = { stage: Object.assign(new Scene(), { matrixWorldAutoUpdate: false }), cast: new Cast(scene) };
    this.#stages.set(scene, made);
    return made;
  }
}
