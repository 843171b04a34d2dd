import type { Point } from "../math";
import { Component, type Node } from "../node";

/** Tells the hit test more about a node. Without one, a node is hit within its size if it listens to touches. */
export class TouchArea extends Component {
  static override stored = ["solid", "passThrough", "clips", "multitouch", "contains"];

  /** It is hit although it doesn't listen itself. */
  solid = false;
  /** Neither it nor anything below it is hit. */
  passThrough = false;
  /** Its children are hit only within its area. */
  clips = false;
  /** Its node also hears the fingers that land while one is down. */
  multitouch = false;
  /** Takes the place of the node's size. The point is in the node's own space. */
  contains: ((local: Point, node: Node) => boolean) | null = null;
}
