/*
 * Draws colliders as lines in a temporary scene, rendered with the caller's camera. Each collider
 * becomes a geometry in its node's coordinates, and the world matrix of the node's pose places it.
 * The geometries live for one call, while the line material is shared.
 */
import {
  BoxGeometry,
  type BufferGeometry,
  type Camera,
  EdgesGeometry,
  LineBasicMaterial,
  LineSegments,
  Scene,
  type WebGLRenderer,
  WireframeGeometry,
} from "three";
import type { Node } from "../../node";
import { Pose } from "../pose";
import { BoxCollider, Collider, MeshCollider } from "./colliders";
import { collidersIn } from "./raycast";

const LINE = new LineBasicMaterial({ color: "#4dff88", toneMapped: false, fog: false });

/** For debugging: draws the edges of all active colliders. They are created again in each frame. */
export function drawOutlines(root: Node, renderer: WebGLRenderer, eye: Camera): void {
  const stage = new Scene();
  // Otherwise the renderer would recompute the world matrices and replace those copied from the
  // poses.
  stage.matrixWorldAutoUpdate = false;
  const shapes = collidersIn(root, Collider).flatMap((collider) => {
    const edges = edgesOf(collider);
    if (!edges) return [];
    const lines = new LineSegments(edges, LINE);
    lines.matrixWorld.copy(Pose.of(collider.node).world);
    stage.children.push(lines);
    return edges;
  });
  renderer.render(stage, eye);
  // Only after rendering, which creates GPU buffers that would otherwise pile up with each frame.
  for (const edges of shapes) edges.dispose();
}

function edgesOf(collider: Collider): BufferGeometry | null {
  if (collider instanceof BoxCollider) {
    const { size, center } = collider;
    return new EdgesGeometry(new BoxGeometry(size.x, size.y, size.z).translate(center.x, center.y, center.z));
  }
  // Other kinds of collider give null and are left out.
  const shape = collider instanceof MeshCollider ? collider.surface : null;
  return shape && new WireframeGeometry(shape.geometry);
}
