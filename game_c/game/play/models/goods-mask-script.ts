import { type Point3, Vec3 } from "#engine/math";
import { Component, type Node } from "#engine/node";
import { type Material, Mesh, raycast, Scene3D } from "#engine/space";
import { Fw } from "../../../framework";
import { GameEvent } from "../../names";
import { HAND, MOVE_MS } from "../motion";
import { noise } from "../noises";
import { FACES } from "./stone-faces";
import { tracingOf } from "./tracing";

/** Used in place of an id in the names of its events. */
export const MASK_KEY = "GoodsMask";

const MAX_PROBES = 20;
const [UP, AHEAD] = [new Vec3(0, 1, 0), new Vec3(0, 0, 1)];

/**
 * The stencil of a carving. If all its probes hit the sawn face it turns white, and the state `putRes` becomes true.
 */
export class GoodsMaskScript extends Component {
  #probes: Node[] = [];
  #white: Material | null = null;
  #red: Material | null = null;

  override onEnable(): void {
    this.#white = Fw.d3.getMaterial("white");
    this.#red = Fw.d3.getMaterial("red");
    this.#probes = [];
    while (this.#probes.length < MAX_PROBES) {
      const probe = this.node.getChildByName(`p (${this.#probes.length})`);
      if (!probe) break;
      this.#probes.push(probe);
    }
    Fw.on(GameEvent.Position + MASK_KEY, this, this.onPosition);
    Fw.on(GameEvent.Remove + MASK_KEY, this, this.remove);
  }

  override onDisable(): void {
    Fw.offAllCaller(this);
  }

  onPosition(position: Point3, milliseconds = MOVE_MS): void {
    if (milliseconds > 0) Fw.d3.tween(this.node, { position }, milliseconds);
    else this.node.position = position;
    const scene = Scene3D.of(this.node);
    if (!scene) return;
    const fits = this.#probes.every((probe) => meetsFace(scene, probe));
    this.node.getChildByPath("relief/ink")!.getComponent(Mesh)!.material = fits ? this.#white : this.#red;
    if (fits && !Fw.state.putRes) noise("glint");
    Fw.state.putRes = fits;
  }

  /**
   * Beside the stone, a ray hits the plane far behind it. The position is corrected so that the stencil seems to stay
   * at the same depth.
   */
  override lateUpdate(): void {
    const [relief, eye] = [this.node.getChildByName("relief")!, Scene3D.of(this.node)?.camera?.node.position];
    if (!eye) return;
    const [outwards, sight] = [relief.worldMatrix.transformDirection(AHEAD), this.node.position.minus(eye)];
    const share = HAND.minus(eye).dot(outwards) / sight.dot(outwards);
    relief.visible = share > 0;
    relief.worldPosition = eye.plus(sight.times(share));
  }

  remove(): void {
    Scene3D.of(this.node)?.addChild(tracingOf(this.node));
    Fw.d3.clearSprite3d2id(this.node.serial);
  }
}

function meetsFace(scene: Scene3D, { worldMatrix }: Node): boolean {
  const ray = { origin: worldMatrix.position, direction: worldMatrix.transformDirection(UP) };
  return raycast(scene, ray)?.node.name === FACES.big;
}
