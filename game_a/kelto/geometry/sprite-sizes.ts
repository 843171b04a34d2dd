import type { Frame, Sprite } from "#engine/draw";
import type { Size } from "#engine/math";
import type { Node } from "#engine/node";
import type { UiLoader } from "#engine/ui";

/** Includes trimmed transparent borders, since a carving's pictures only align by their untrimmed boxes. */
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

/** The node that displays the loader's content. */
export function previewLoaderContentNode(loader: UiLoader | null): Node | null {
  return [loader?.content, loader?.container].find((node) => node?.isValid) ?? null;
}
