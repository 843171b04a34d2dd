import type { Matrix4, Object3D } from "three";
import { Change, Component, type Node } from "../../node";

/** What a node shows in a 3D scene. */
export abstract class Thing extends Component {
  constructor(node: Node) {
    super(node);
    node.watcher?.changed(Change.Shown);
  }

  /** What the renderer gets for it in this frame, standing at `world`. For the engine only. */
  abstract present(world: Matrix4): Object3D | null;

  override release(): void {
    this.node.watcher?.changed(Change.Shown);
  }
}
