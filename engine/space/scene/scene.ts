import { Node } from "../../node";
import { exchange } from "../shared";
import { Camera3D } from "../things/camera";
import type { Tone } from "../triple";
import type { Environment } from "./environment";

export interface Atmosphere {
  /** If it is null, the 2D nodes behind the view are visible. */
  background: Tone | null;
  environment: Environment | null;
  environmentIntensity: number;
  fog: { color: Tone; near: number; far: number } | null;
  toneMapping: "none" | "filmic";
  exposure: number;
  /** "blurred" shadows can be much softer, but require two additional small render passes. */
  shadows: "soft" | "blurred";
}

/** The root of a 3D tree. It is live while a `SpaceView` shows it. */
export class Scene3D extends Node implements Atmosphere {
  background: Tone | null = null;
  environmentIntensity = 1;
  fog: Atmosphere["fog"] = null;
  toneMapping: Atmosphere["toneMapping"] = "none";
  exposure = 1;
  shadows: Atmosphere["shadows"] = "soft";

  #environment: Environment | null = null;
  #camera: Camera3D | null = null;
  #air?: Node;
  #running = false;

  constructor(atmosphere: Partial<Atmosphere> = {}, ...children: Node[]) {
    super("scene");
    Object.assign(this, atmosphere);
    for (const child of children) this.addChild(child);
    this.once("destroyed", () => {
      this.environment = null;
    });
  }

  static of(node: Node | null): Scene3D | null {
    return !node || node instanceof Scene3D ? node : Scene3D.of(node.parent);
  }

  get environment(): Environment | null {
    return this.#environment;
  }

  set environment(environment: Environment | null) {
    this.#environment = exchange(this.#environment, environment);
  }

  /** By default, the first camera in the tree. */
  get camera(): Camera3D | null {
    if (!this.#camera?.node.isValid || !this.contains(this.#camera.node))
      this.#camera = this.getComponentInChildren(Camera3D);
    return this.#camera;
  }

  set camera(camera: Camera3D | null) {
    this.#camera = camera;
  }

  /** Contains all particles. Destroy it to remove them. */
  get air(): Node {
    if (!this.#air?.isValid) this.#air = this.addChild(new Node("air"));
    return this.#air;
  }

  /** Whether components are updated. It is set by the view, or by tests without a view. */
  get running(): boolean {
    return this.#running;
  }

  set running(running: boolean) {
    this.#running = running;
    this.refreshLife();
  }

  protected override get hasLiveGround(): boolean {
    return this.#running;
  }
}
