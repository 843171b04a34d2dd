export { type Ground, type GroundOptions, openGround } from "./ground";
export { type OpenTile, Tile, type TileGround, tile } from "./tile";
