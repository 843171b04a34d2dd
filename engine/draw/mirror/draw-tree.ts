import { Matrix, type WebGLRenderer } from "pixi.js";
import type { Mat4, Size } from "../../math";
import { Change, type Node } from "../../node";
import { drawOnto, flatten, type Surface } from "../device/surface";
import { Mirror } from "./mirror";

/** Where a picture goes, and what of the world it shows. */
export interface Shot {
  surface: Surface;
  pixels: Size;
  /** In the units of the eye, around its origin. */
  field: Size;
  layers: number;
}

/** `pose` is the root's, as the eye sees it: worked out in doubles, so only small numbers reach the graphics card. */
export function drawTree(renderer: WebGLRenderer, root: Node, pose: () => Mat4, shot: Shot): void {
  const { surface, pixels, field, layers } = shot;
  const mirror = Mirror.of(root);
  if (!mirror.refresh(layers)) return;
  const lens = new Matrix(
    pixels.width / field.width,
    0,
    0,
    pixels.height / field.height,
    pixels.width / 2,
    pixels.height / 2,
  );
  drawOnto(renderer, surface, mirror.holder, lens.append(flatten(pose())));
  // A branch of a tree was made ready for other layers than its own camera sees.
  if (root.parent?.watcher) mirror.changed(Change.Shown);
}
