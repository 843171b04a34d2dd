import {
  ACESFilmicToneMapping,
  Fog,
  NoToneMapping,
  type Object3D,
  PCFShadowMap,
  Scene,
  VSMShadowMap,
  WebGLRenderer,
  type WebGLRendererParameters,
} from "three";
import type { Rect, Size } from "../../math";
import type { Node } from "../../node";
import { Pose } from "../pose";
import { Texture3D } from "../surface/texture";
import { Thing } from "../things/thing";
import { LinearTone } from "../triple";
import { nextRehearsal } from "./rehearsal";
import type { Scene3D } from "./scene";

/** Draws scenes on one context. The renderer never sees a tree, only this frame's things with their matrices. */
export class Painter {
  readonly renderer: WebGLRenderer;

  readonly #stages = new WeakMap<Scene3D, Scene>();
  readonly #background = new LinearTone();
  readonly #fog = new LinearTone();

  constructor(parameters: WebGLRendererParameters) {
    this.renderer = new WebGLRenderer(parameters);
    this.renderer.autoClear = false;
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
    if (background !== null) renderer.setClearColor(this.#background.of(background));
    renderer.clear(background !== null, true, false);
    const eye = camera.present(view);
    renderer.render(stage, eye);
    for (const thing of nextRehearsal(scene)) renderer.compile(thing, eye, stage);
    stage.children.length = 0;
  }

  #stageFor(scene: Scene3D): Scene {
    const stage = this.#stages.get(scene) ?? Object.assign(new Scene(), { matrixWorldAutoUpdate: false });
    this.#stages.set(scene, stage);
    const { environment, fog } = scene;
    stage.environment = environment?.native ?? null;
    stage.environmentIntensity = scene.environmentIntensity;
    stage.fog = fog && Object.assign(stage.fog ?? new Fog(0), fog, { color: this.#fog.of(fog.color) });
    gather(scene, null, stage.children);
    return stage;
  }
}

const isThing = (component: unknown) => component instanceof Thing;

function gather(node: Node, above: Pose | null, things: Object3D[]): void {
  if (!node.active || !node.visible) return;
  if (node.children.length === 0 && !node.components.some(isThing)) return;
  const pose = Pose.of(node, above);
  for (const component of node.components) {
    const thing = isThing(component) && component.enabled && component.present(pose.world);
    if (thing) things.push(thing);
  }
  for (const child of node.children) gather(child, pose, things);
}
