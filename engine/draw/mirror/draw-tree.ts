import { Matrix, type WebGLRenderer } from "pixi.js";
import type { Color, Mat4, Rect, Size } from "../../math";
import { Change, type Node } from "../../node";
import { bindSurface, drawOnto, flatten, type Surface } from "../device/surface";
import { GuestLook } from "../guest-look";
import { findCovered } from "./covers";
import { Mirror } from "./mirror";

/** A render target and the part of the world that is drawn into it. Each camera has its own object. */
export interface Shot {
  surface: Surface;
  pixels: Size;
  /** In the camera's units. The camera is in the middle. */
  field: Size;
  layers: number;
}

const [lens, flatPose, toGuest] = [new Matrix(), new Matrix(), new Matrix()];

/**
 * `pose` is the transformation of the root relative to the camera. It is calculated with double precision, so that the
 * GPU only gets small numbers. Returns false if there is nothing to draw. The surface isn't cleared in this case.
 */
export function drawTree(renderer: WebGLRenderer, root: Node, pose: () => Mat4, shot: Shot, clearTo?: Color): boolean {
  const { surface, pixels, layers } = shot;
  const mirror = Mirror.of(root);
  if (!mirror.refresh(layers)) return false;
  const { lowest } = mirror;
  findCovered(mirror.guestsAndCovers);
  if (surface === "screen" && lowest instanceof GuestLook && !lowest.isCovered) {
    // If a 3D view is behind everything else, it is drawn first. If it covers the whole surface, this needn't be
    // cleared.
    const viewport = lowest.viewportIn(shot, () => placeIn(root, lowest.node).prepend(toPixels(pose(), shot)));
    if (clearTo && !(lowest.isOpaque && covers(viewport, pixels))) bindSurface(renderer, surface, clearTo);
    lowest.drawAhead(viewport, () => {
      if (mirror.seenLooks > 1) drawOnto(renderer, surface, mirror.holder, toPixels(pose(), shot));
    });
  } else {
    if (clearTo) bindSurface(renderer, surface, clearTo);
    drawOnto(renderer, surface, mirror.holder, toPixels(pose(), shot));
  }
  // The mirror must be refreshed again for the camera that normally draws this subtree.
  if (root.parent?.watcher) mirror.changed(Change.Shown);
  return true;
}

function toPixels(pose: Mat4, { pixels: { width, height }, field }: Shot): Matrix {
  lens.set(width / field.width, 0, 0, height / field.height, width / 2, height / 2);
  return new Matrix().appendFrom(flatten(pose, flatPose), lens);
}

/**
 * Returns the transformation from the node's coordinates to those of the root. The result is overwritten by the next
 * call.
 */
function placeIn(root: Node, node: Node): Matrix {
  if (node === root) return toGuest.identity();
  const { holder } = Mirror.of(node);
  holder.updateLocalTransform();
  return placeIn(root, node.parent!).append(holder.localTransform);
}

function covers({ x, y, xMax, yMax }: Rect, { width, height }: Size): boolean {
  return x <= 0 && y <= 0 && xMax >= width && yMax >= height;
}
