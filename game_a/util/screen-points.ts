import { Camera, screen } from "#engine/draw";
import { type Point, type Point3, Vec2, type Vec3 } from "#engine/math";
import { type Node, scenes } from "#engine/node";
import { UiRoot } from "#engine/ui";

const firstCamera = () => scenes.current.getComponentInChildren(Camera)!;

/** Draws the outlines of all 3D colliders. */
export function debugDraw(): void {
  screen.showsColliders = true;
}

/** Converts a point of the UI root to screen pixels, which start at the lower left. */
export function UIPosToScreen({ x, y }: Point): Vec2 {
  const [root, { width, height }] = [UiRoot.current!, screen.viewport];
  return new Vec2((x / root.width) * width, (1 - y / root.height) * height);
}

/** The point of the UI root at which the camera shows a point in world space. */
export function getWorldUIPos(point: Point3, camera = firstCamera()): Vec2 {
  const [root, { width, height }] = [UiRoot.current!, screen.viewport];
  const { x, y } = camera.worldToScreen(point);
  return new Vec2((x / width) * root.width, (1 - y / height) * root.height);
}

export function getNodeUIPos(node: Node, camera = firstCamera()): Vec2 {
  return getWorldUIPos(node.worldPosition, camera);
}

/** The point in world space that the camera shows at a point of the UI root. */
export function getUINodePos(point: Point, camera = firstCamera()): Vec3 {
  return camera.screenToWorld(UIPosToScreen(point));
}
