import type { Frame, Sprite } from "#engine/draw";
import type { Size } from "#engine/math";
import type { Node } from "#engine/node";
import type { UiLoader } from "#engine/ui";

/** With its clear borders: a jade's pictures lie on each other only by their whole boxes. */
export function spriteFrameDisplaySize(frame: Frame | null | undefined): Size {
  return { width: Math.max(1, frame?.width ?? 1), height: Math.max(1, frame?.height ?? 1) };
}

export function jadeOutlineSpriteSize(sprite: Sprite | null): Size {
  return spriteFrameDisplaySize(sprite?.frame);
}

export function syncSpriteNodeSizeFromFrame(node: Node | null, frame: Frame | null): void {
  if (!node?.isValid || !frame) return;
  const { width, height } = spriteFrameDisplaySize(frame);
  node.setSize(width, height);
}

/** The node that shows what a loader holds. */
export function previewLoaderContentNode(loader: UiLoader | null): Node | null {
  return [loader?.content, loader?.container].find((node) => node?.isValid) ?? null;
}
