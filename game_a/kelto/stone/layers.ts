// A stone's three layers, from outside to inside: outline, skin and interior.
import { type Frame, Sprite } from "#engine/draw";
import type { Point } from "#engine/math";
import type { Node } from "#engine/node";
import type { KeltoStone } from "./kelto-stone";

/** Finds by name the nodes that the prefab doesn't set. */
export function resolveLayerNodes(stone: KeltoStone): void {
  const child = (parent: Node | null, name: string) => parent?.getChildByName(name) ?? null;
  const sprite = (parent: Node | null, name: string) => child(parent, name)?.getComponent(Sprite) ?? null;
  // Nodes that are already set are kept, so repeated calls only fill gaps. The base and mask nodes
  // have to be found before the parts that are looked up inside them.
  stone.outlineNode ??= child(stone.node, "outline");
  stone.baseNode ??= child(stone.node, "base");
  stone.maskNode ??= child(stone.node, "mask");
  stone.skinTexSprite ??= sprite(stone.baseNode, "skin_tex");
  stone.stoneTexSprite ??= sprite(stone.maskNode, "stone_tex");
  stone.flowSprite ??= sprite(stone.maskNode, "flow");
  stone.baseContainer ??= child(stone.maskNode, "base_container") ?? child(stone.maskNode, "glue");
  stone.jadeContainer ??= child(stone.maskNode, "jade");
  stone.crackContainer ??= child(stone.maskNode, "crack");
}

export function layOut(stone: KeltoStone, shape: Frame): void {
  // Insets count on both sides: a shape 200 wide with an outline of 5 and a skin of 15 gives
  // layers of 200, 190 and 160. The minimum of 1 keeps thick borders from producing zero or
  // negative sizes.
  const size = (layer: Node | null, inset: number) =>
    layer?.setSize(Math.max(1, shape.width - 2 * inset), Math.max(1, shape.height - 2 * inset));
  size(stone.outlineNode, 0);
  size(stone.baseNode, stone.outlineWidth);
  size(stone.maskNode, stone.outlineWidth + stone.skinWidth);
  const outline = stone.outlineNode?.getComponent(Sprite);
  if (outline) Object.assign(outline, { sizing: "node", frame: shape });
  // This comes last because the mask is given the node sizes set above.
  handShapeToMask(stone, shape);
}

export function handShapeToMask({ mask, maskNode, outlineNode }: KeltoStone, shape: Frame | null): void {
  mask?.applyBaseShape(shape, maskNode?.width, maskNode?.height, outlineNode?.width, outlineNode?.height);
}

/** Shifts a pattern by a fraction of the length by which it exceeds its layer. */
export function shiftPattern(pattern: Sprite | null, layer: Node | null, share: Point): void {
  if (!pattern?.frame || !layer) return;
  // Half the excess is available in each direction. A pattern 500 wide on a layer of 300 has 100,
  // so a share of 0.5 moves it by 50; a smaller pattern stays centred.
  const slack = (side: "width" | "height") => Math.max(0, (pattern.frame![side] - layer[side]) / 2);
  pattern.node.setPosition(slack("width") * share.x, slack("height") * share.y);
}
