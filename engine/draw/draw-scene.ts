import type { WebGLRenderer } from "pixi.js";
import { type Color, type Mat4, Rect, type Size } from "../math";
import { type Node, scenes } from "../node";
import { Canvas } from "./canvas";
import { bindSurface } from "./device/surface";
import { drawTree, type Shot } from "./mirror/draw-tree";

/**
 * Each root is drawn separately, relative to the camera, so that its distance from the origin causes no rounding
 * errors.
 */
export function drawScene(renderer: WebGLRenderer, eye: Mat4, shot: Shot, clearTo?: Color): void {
  const toEye = eye.inverse();
  let owed = clearTo;
  for (const root of scenes.current.children) {
    if (!toEye) break;
    if (isOffscreenCanvas(root) && !root.worldRect.overlaps(sightOf(eye, shot.field))) continue;
    if (drawTree(renderer, root, () => toEye.times(root.worldMatrix), shot, owed)) owed = undefined;
  }
  if (owed) bindSurface(renderer, shot.surface, owed);
}

export function isOffscreenCanvas(node: Node): boolean {
  return node.getComponent(Canvas)?.fitsScreen === false;
}

function sightOf(eye: Mat4, { width, height }: Size): Rect {
  const { corners } = new Rect(-width / 2, -height / 2, width, height);
  return Rect.around(corners.map((corner) => eye.transformPoint(corner)));
}
