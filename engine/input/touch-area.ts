import type { Point } from "../math";
import { Component, type Node } from "../node";

/**
 * Options for the hit test of its node. By default, a point hits a node if it is within its size and the node has a
 * touch listener.
 */
export class TouchArea extends Component {
  static override stored = ["solid", "passThrough", "clips", "multitouch", "contains"];

  /** The node can be hit even if it has no touch listener. */
  solid = false;
  /** Neither the node nor its descendants can be hit. */
  passThrough = false;
  /** Descendants can only be hit inside the node's own area. */
  clips = false;
  /** The node also gets events of further fingers while one is down. */
  multitouch = false;
  /** Replaces the test against the node's size. The point is in the node's local coordinates. */
  contains: ((local: Point, node: Node) => boolean) | null = null;
}
