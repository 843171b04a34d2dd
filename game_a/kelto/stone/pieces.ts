// The nodes of the pieces inside a stone. Both its look and its price are derived from these.
import { type Frame, Sprite } from "#engine/draw";
import { type Color, toDegrees } from "#engine/math";
import { Node } from "#engine/node";
import type { KeltoAssetPool } from "./asset-pool";
import type { KeltoStone } from "./kelto-stone";
import { kindOfPiece, kindToNameTag, MaterialKind, type PieceNode } from "./material-kind";
import { pickStoneSeColorBySeed } from "./se-colour";
import type { StoneData, StonePiece } from "./stone-data";

/** In this order: white jade, colour, cracks. */
export function piecesOf({ baseContainer, jadeContainer, crackContainer }: KeltoStone): PieceNode[] {
  // A missing container simply adds no pieces.
  return [baseContainer, jadeContainer, crackContainer].flatMap((container) => container?.children ?? []);
}

export function fillContainers(stone: KeltoStone, data: StoneData, pool: KeltoAssetPool): void {
  const refill = (container: Node | null, pieces: StonePiece[], poolName: "seedSprites" | "seSprites") => {
    if (!container) return;
    // With an empty pool the existing children stay, and spawn adds nothing to them because it
    // finds no pictures.
    if (pool[poolName].length > 0) container.destroyAllChildren();
    else stone.warn(`assetPool.${poolName} 为空 → 保留 ${container.name} 已有 ${container.children.length} 个子节点`);
    spawn(container, pieces, pool[poolName]);
  };
  refill(stone.baseContainer, data.seeds, "seedSprites");
  refill(stone.jadeContainer, data.ses, "seSprites");
  if (!stone.crackContainer) return;
  // Both kinds of crack share this container, so it is emptied once before either is added. Unlike
  // the others, it is emptied even if its pools have no pictures.
  stone.crackContainer.destroyAllChildren();
  spawn(stone.crackContainer, data.shallowCracks, pool.shallowCrackSprites);
  spawn(stone.crackContainer, data.deepCracks, pool.deepCrackSprites);
}

function spawn(container: Node, pieces: StonePiece[], frames: Frame[]): void {
  for (const [index, { spriteIndex, x, y, rotation, scale, kind }] of pieces.entries()) {
    const frame = frames[spriteIndex];
    // A piece without a picture is skipped but keeps its number, so names can have gaps, such as
    // seed_0 followed by seed_2.
    if (!frame) continue;
    const piece: PieceNode = new Node(`${kindToNameTag(kind)}_${index}`);
    // The stored kind takes precedence over the name when the piece is later coloured. Rotation is
    // generated in radians, while nodes use degrees.
    Object.assign(piece, { __kind: kind, layer: container.layer, x, y, angle: toDegrees(rotation) });
    piece.setScale(scale);
    piece.setSize(frame.width, frame.height);
    piece.addComponent(Sprite, { sizing: "node", frame });
    container.addChild(piece);
  }
}

/** The alpha of a piece's colour is also its weight in the price. */
export function applyColors(stone: KeltoStone): void {
  if (stone.skinTexSprite) stone.skinTexSprite.color = stone.skinColor;
  // Pieces placed by hand are recoloured too, including sprites nested inside them.
  for (const piece of piecesOf(stone))
    for (const sprite of piece.getComponentsInChildren(Sprite)) sprite.color = kindColor(stone, kindOfPiece(piece));
}

export function kindColor(stone: KeltoStone, kind: MaterialKind): Color {
  // The colour depends only on the stone's seed, so all coloured pieces of a stone match and keep
  // their colour when it is generated again. The stone's own setting applies only if no colour is
  // picked.
  if (kind === MaterialKind.SE) return pickStoneSeColorBySeed(stone.randomSeed) ?? stone.seColor;
  if (kind === MaterialKind.CRACK_SHALLOW) return stone.shallowCrackColor;
  return kind === MaterialKind.CRACK_DEEP ? stone.deepCrackColor : stone.seedColor;
}
