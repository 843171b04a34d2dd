import type { WebGLRenderer } from "pixi.js";
import { type Mat4, Rect, type Size } from "../math";
import { type Node, scenes } from "../node";
import { Canvas } from "./canvas";
import { drawTree, type Shot } from "./mirror/draw-tree";

/** Each root of the scene is drawn by itself, so its distance from the origin costs no precision. */
export function drawScene(renderer: WebGLRenderer, eye: Mat4, shot: Shot): void {
  const toEye = eye.inverse();
  if (!toEye) return;
  for (const root of scenes.current.children) {
    if (isOffscreenCanvas(root) && !root.worldRect.overlaps(sightOf(eye, shot.field))) continue;
    drawTree(renderer, root, () => toEye.times(root.worldMatrix), shot);
  }
}

export function isOffscreenCanvas(node: Node): boolean {
  return node.getComponent(Canvas)?.fitsScreen === false;
}

function sightOf(eye: Mat4, { width, height }: Size): Rect {
  const { corners } = new Rect(-width / 2, -height / 2, width, height);
  return Rect.around(corners.map((corner) => eye.transformPoint(corner)));
}
