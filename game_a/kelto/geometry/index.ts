export * from "./carried-poses";
export { findClashes } from "./clashes";
export {
  computeHullFromSpriteFrame,
  computeRingSubHullsFromSpriteFrame,
  computeSubHullsFromSpriteFrame,
  type HullResult,
  layOnPicture,
  type SubHullResult,
} from "./frame-hulls";
export { inflateConvexHull } from "./inflate-hull";
export {
  hullPointsBetweenNodes,
  hullPointsToWorldXY,
  hullsBetweenNodes,
  hullYUpCenterToNodeLocal,
  localLengthBetweenNodes,
} from "./mapping";
export { type Ground, JADE_MIN_GAP_PX, judgePlacement } from "./placement";
export { type Hull, pointInAnyConvex, pointInConvex, polygonsInside, polygonsOverlap, transformHull } from "./polygons";
export {
  getRelativeTransform,
  type JadeLoc,
  logStoneRelSceneVerify,
  rollSellJadeDisplayLoc,
  sampleJadeLocInStone,
  sampleStoneLocInJade,
  sampleWorldPose,
} from "./poses";
export * from "./resource-hulls";
export { type Room, type RoomSearch, searchRoom } from "./room";
export {
  jadeOutlineSpriteSize,
  previewLoaderContentNode,
  spriteFrameDisplaySize,
  syncSpriteNodeSizeFromFrame,
} from "./sprite-sizes";
export {
  buildDeepCrackHulls,
  buildPieceContainmentHull,
  buildStoneContainmentHull,
  type DeepCrackHullEntry,
  fallbackRectHull,
  resolveStoneOutlineSpriteFrame,
} from "./stone-hulls";
