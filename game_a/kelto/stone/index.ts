export { KeltoAssetPool } from "./asset-pool";
export { generateStoneData } from "./generate";
export { KeltoStone } from "./kelto-stone";
export {
  KIND_BASE_VALUE,
  kindFromNodeName,
  kindOfPiece,
  kindToNameTag,
  MaterialKind,
  type PieceNode,
  SEED_TYPES,
  seedKindFromSpriteName,
} from "./material-kind";
export { kindColor, piecesOf } from "./pieces";
export type { Recipe } from "./rules";
export {
  getStoneSePricingBySeed,
  pickSeConfigBySeed,
  pickStoneSeColorBySeed,
  SE_ROWS,
  SeConfig,
  type SeRow,
} from "./se-colour";
export { hashSeed, makeRng } from "./seeded";
export { INTERIOR_SIZE, STONE_SIZE } from "./size";
export type { StoneData, StoneGenRules, StonePiece } from "./stone-data";
export { sweepPlace } from "./sweep";
