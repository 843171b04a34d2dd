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
  /** In the units of the eye, around its origin. */
  field: Size;
  layers: number;
}

const [lens, flatPose, toGuest] = [new Matrix(), new Matrix(), new Matrix()];

/**
 * `pose` is the root's, as the eye sees it: worked out in doubles, so only small numbers reach the graphics card.
 * False if the tree has nothing to show: then the surface isn't cleared either.
 */
export function drawTree(renderer: WebGLRenderer, root: Node, pose: () => Mat4, shot: Shot, clearTo?: Color): boolean {
  const { surface, pixels, layers } = shot;
  const mirror = Mirror.of(root);
  if (!mirror.refresh(layers)) return false;
  const { lowest } = mirror;
  findCovered(mirror.guestsAndCovers);
  if (surface === "screen" && lowest instanceof GuestLook && !lowest.isCovered) {
    // A 3D view at the very bottom is drawn before the 2D pass, which then needn't clear, or isn't needed at all.
    const viewport = lowest.viewportIn(shot, () => placeIn(root, lowest.node).prepend(toPixels(pose(), shot)));
    if (clearTo && !(lowest.isOpaque && covers(viewport, pixels))) bindSurface(renderer, surface, clearTo);
    lowest.drawAhead(viewport, () => {
      if (mirror.seenLooks > 1) drawOnto(renderer, surface, mirror.holder, toPixels(pose(), shot));
    });
  } else {
    if (clearTo) bindSurface(renderer, surface, clearTo);
    drawOnto(renderer, surface, mirror.holder, toPixels(pose(), shot));
  }
  // This subtree was refreshed for other layers than those of the camera that normally draws it.
  if (root.parent?.watcher) mirror.changed(Change.Shown);
  return true;
}

function toPixels(pose: Mat4, { pixels: { width, height }, field }: Shot): Matrix {
  lens.set(width / field.width, 0, 0, height / field.height, width / 2, height / 2);
  return new Matrix().appendFrom(flatten(pose, flatPose), lens);
}

/** From a node's flat space to its root's. Holds until the next call. */
function placeIn(root: Node, node: Node): Matrix {
  if (node === root) return toGuest.identity();
  const { holder } = Mirror.of(node);
  holder.updateLocalTransform();
  return placeIn(root, node.parent!).append(holder.localTransform);
}

function covers({ x, y, xMax, yMax }: Rect, { width, height }: Size): boolean {
  return x <= 0 && y <= 0 && xMax >= width && yMax >= height;
}
