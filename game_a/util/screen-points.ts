import { Camera, screen } from "#engine/draw";
import { type Point, type Point3, Vec2, type Vec3 } from "#engine/math";
import { type Node, scenes } from "#engine/node";
import { UiRoot } from "#engine/ui";

const firstCamera = () => scenes.current.getComponentInChildren(Camera)!;

/** Shows the edges of all 3D colliders. */
export function debugDraw(): void {
  screen.showsColliders = true;
}

/** From the root's point to the screen's pixel, which counts from the lower left. */
export function UIPosToScreen({ x, y }: Point): Vec2 {
  const [root, { width, height }] = [UiRoot.current!, screen.viewport];
  return new Vec2((x / root.width) * width, (1 - y / root.height) * height);
}

/** The root's point at which the camera shows a point of the world. */
export function getWorldUIPos(point: Point3, camera = firstCamera()): Vec2 {
  const [root, { width, height }] = [UiRoot.current!, screen.viewport];
  const { x, y } = camera.worldToScreen(point);
  return new Vec2((x / width) * root.width, (1 - y / height) * root.height);
}

export function getNodeUIPos(node: Node, camera = firstCamera()): Vec2 {
  return getWorldUIPos(node.worldPosition, camera);
}

/** The point of the world that the camera shows at the root's point. */
export function getUINodePos(point: Point, camera = firstCamera()): Vec3 {
  return camera.screenToWorld(UIPosToScreen(point));
}
