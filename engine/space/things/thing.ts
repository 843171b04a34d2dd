import type { Matrix4, Object3D } from "three";
import { Change, Component, type Node } from "../../node";

/** The base class of everything in a 3D scene that the renderer gets: meshes, instances and lights. */
export abstract class Thing extends Component {
  constructor(node: Node) {
    super(node);
    node.watcher?.changed(Change.Shown);
  }

  /**
   * Returns the object for the renderer in this frame, or null. `world` is its world matrix. Only used inside
   * `engine/space`.
   */
  abstract present(world: Matrix4): Object3D | null;

  override release(): void {
    this.node.watcher?.changed(Change.Shown);
  }
}
