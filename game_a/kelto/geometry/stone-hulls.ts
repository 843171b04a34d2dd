// The outline and the deep cracks of a stone, which limit where carvings fit.
import { type Frame, Sprite } from "#engine/draw";
import type { Size } from "#engine/math";
import type { Node } from "#engine/node";
import type { KeltoStone } from "../stone";
import { computeHullFromSpriteFrame, computeSubHullsFromSpriteFrame, layOnPicture } from "./frame-hulls";
import { hullsBetweenNodes } from "./mapping";
import { boxAround, type Hull } from "./polygons";

/** Size in pixels of the square tiles that approximate a crack. */
export const CRACK_TILE = 16;

export interface DeepCrackHullEntry {
  node: Node;
  localSubHulls: Hull[];
  maskLocalSubHulls: Hull[];
}

export function resolveStoneOutlineSpriteFrame({ outlineNode, mask, maskNode }: KeltoStone): Frame | null {
  const sprites = [outlineNode?.getComponent(Sprite), mask?.shapeRef, maskNode?.getComponent(Sprite)];
  return sprites.find((sprite) => sprite?.frame?.isValid)?.frame ?? null;
}

/** The stone's outline scaled to its interior, so that carvings stay off the skin. */
export function buildStoneContainmentHull(frame: Frame | null, interior: Size): Hull | null {
  const result = frame && computeHullFromSpriteFrame(frame);
  return (result && layOnPicture(result, interior)[0]) ?? null;
}

export function buildPieceContainmentHull(piece: Node): Hull | null {
  return buildStoneContainmentHull(piece.getComponent(Sprite)?.frame ?? null, piece);
}

export function buildPieceSubHulls(piece: Node, tile = CRACK_TILE, step = 1): Hull[] | null {
  const frame = piece.getComponent(Sprite)?.frame;
  const result = frame && computeSubHullsFromSpriteFrame(frame, undefined, tile, step);
  return result ? layOnPicture(result, piece) : null;
}

export function buildDeepCrackHulls({ crackContainer, maskNode }: KeltoStone): DeepCrackHullEntry[] {
  if (!maskNode?.isValid || !crackContainer?.isValid) return [];
  return crackContainer.children.flatMap((node) => {
    const localSubHulls = node.name.toLowerCase().includes("crack_deep") && buildPieceSubHulls(node);
    if (!localSubHulls) return [];
    const maskLocalSubHulls = hullsBetweenNodes(node, maskNode, localSubHulls);
    return { node, localSubHulls, maskLocalSubHulls };
  });
}

export function fallbackRectHull({ width, height }: Size): Hull {
  return boxAround([-0.5, 0.5].map((half) => ({ x: half * width, y: half * height })));
}
