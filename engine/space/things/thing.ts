import type { Matrix4, Object3D } from "three";
import { Component } from "../../node";

/** What a node shows in a 3D scene. */
export abstract class Thing extends Component {
  /** What the renderer gets for it in this frame, standing at `world`. For the engine only. */
  abstract present(world: Matrix4): Object3D | null;
}
