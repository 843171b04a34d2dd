export { type Ground, type GroundOptions, openGround } from "./ground";
export { madeAddress, ownerOfFile } from "./owner";
export { type OpenTile, type TileGround, tile, tilesOf } from "./tile";
