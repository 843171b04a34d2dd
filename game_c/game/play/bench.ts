import type { Point3 } from "#engine/math";
import type { Node } from "#engine/node";
import { type Hit, type Ray, raycast, type Scene3D, SpaceView } from "#engine/space";
import { type StageEvent, type StageNode, stage } from "#engine/stage";
import { stopTweens } from "#engine/time";
import { Staging } from "../../assets/main/models/workshop/staging";
import { Fw } from "../../framework";
import { StoneScript } from "./models/stone-script";

/** Manages the 3D scene of the play screen: adds objects, and finds what a finger points at. */
export class Bench {
  readonly camera: Node;
  readonly staging: Staging;
  readonly #movePanel: Node;
  readonly #view: SpaceView;

  constructor(
    private readonly scene: Scene3D,
    holder: StageNode,
  ) {
    this.camera = scene.getChildByName("MainCamera")!;
    this.staging = scene.getComponent(Staging)!;
    this.#movePanel = scene.getChildByName("movePanel")!;
    this.#view = holder.node.addComponent(SpaceView, { scene });
  }

  /** Adds a sprite, which must be loaded. */
  bring(name: string, position: Point3): Node {
    const sprite = Fw.d3.createSprite3d(name)!;
    sprite.position = position;
    return this.scene.addChild(sprite);
  }

  /** The selected stone. */
  get stone(): StoneScript | null {
    const node = this.scene.children.find(({ serial }) => serial === Fw.state.selectStoneId);
    return node?.getComponent(StoneScript) ?? null;
  }

  /** Moves an invisible plane to this depth, on which dragged objects follow the finger. */
  dragAt(z: number): void {
    this.#movePanel.setPosition(0, 0, z);
    this.#movePanel.active = true;
  }

  /** Whether the scene has appeared. Before that, its shaders are compiled. */
  get isShown(): boolean {
    return !this.scene.isFrozen;
  }

  rayAt({ stageX, stageY }: StageEvent): Ray {
    return this.#view.rayThrough(stage.toWorld({ x: stageX, y: stageY }))!;
  }

  cast(ray: Ray): Hit | null {
    return raycast(this.scene, ray);
  }

  /** Returns pooled objects to the cache. All others are destroyed with the scene. */
  clear(): void {
    for (const child of this.scene.children.toReversed()) {
      stopTweens(child);
      Fw.d3.clearSprite3d2id(child.serial);
    }
    this.scene.destroy();
  }
}
