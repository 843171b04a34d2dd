// Transfers a stone's pose relative to its carving to a jade that is shown at another size.
import { Mat4, type Quat, type Size, toDegrees, type Vec3 } from "#engine/math";
import type { Node } from "#engine/node";
import { reparent } from "../../util";
import { type JadeLoc, sampleStoneLocInJade, TINY } from "./poses";

export interface NodeWorldTRS {
  position: Vec3;
  rotation: Quat;
  scale: Vec3;
}

/** World transforms of a stone and its carving, sampled at the same moment. */
export interface MakeWorldRel {
  stone: NodeWorldTRS;
  jade: NodeWorldTRS;
  preview: Size;
}

/** As fractions of the jade's size; the scale is relative to its width. */
export function sampleStoneLocInJadeNormalized(jade: Node, stone: Node): JadeLoc | null {
  const loc = sampleStoneLocInJade(jade, stone);
  const { width, height } = atLeastTiny(jade);
  return loc && { x: loc.x / width, y: loc.y / height, rot: loc.rot, scale: loc.scale / width };
}

/** `node` is a child of `host`. */
export function applyNormalizedStoneLocToJadeHost(host: Node, node: Node, loc: JadeLoc): void {
  if (!host.isValid || !node.isValid) return;
  const { width, height } = atLeastTiny(host);
  node.setPosition(loc.x * width, loc.y * height, 0);
  node.angle = toDegrees(loc.rot);
  node.setScale(Math.max(TINY, loc.scale * width));
}

export function sampleNodeWorldTRS(node: Node): NodeWorldTRS | null {
  return node.isValid ? { position: node.worldPosition, rotation: node.worldRotation, scale: node.worldScale } : null;
}

export function sampleMakeWorldRel(stoneNode: Node, jadeNode: Node, preview: Size): MakeWorldRel | null {
  const [stone, jade] = [stoneNode, jadeNode].map(sampleNodeWorldTRS);
  return stone && jade && { stone, jade, preview: atLeastTiny(preview) };
}

export function previewToOutlineSizeRatio(preview: Size, outline: Size): number {
  const [from, to] = [preview, outline].map(atLeastTiny);
  return Math.min(from.width / to.width, from.height / to.height);
}

/**
 * Puts the stone under `stoneParent`, in the same pose relative to `jadeAnchor` as it had to its carving. The first
 * call also sets the scale of the jade.
 */
export function applySellStoneJadeRelFromMakeWorld(
  { jade, jadeAnchor, stone, stoneParent }: Record<"jade" | "jadeAnchor" | "stone" | "stoneParent", Node>,
  rel: MakeWorldRel,
  outline: Size,
): void {
  const stoneInJade = matrixOf(rel.jade).inverse()?.times(matrixOf(rel.stone));
  if (!stoneInJade || ![jade, jadeAnchor, stone, stoneParent].every((node) => node.isValid)) return;
  if (stone.parent !== stoneParent) {
    const { x, y } = rel.jade.scale.times(previewToOutlineSizeRatio(rel.preview, outline));
    jade.worldScale = { x, y };
    reparent(stone, stoneParent);
  }
  stone.worldMatrix = jadeAnchor.worldMatrix.times(stoneInJade);
}

const matrixOf = ({ position, rotation, scale }: NodeWorldTRS) => Mat4.compose(position, rotation, scale);

function atLeastTiny({ width, height }: Size): Size {
  return { width: Math.max(TINY, width), height: Math.max(TINY, height) };
}
