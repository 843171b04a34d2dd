export { loadTexFromLocal, removeTexesExcept, removeTexFromLocal, saveTexToLocal } from "./image-store";
export { clearStoneMaskTexture, storeStoneMaskTexture } from "./mask-images";
export { stockEvents } from "./stock-events";
export type { CarvedJadeData, StockStoneData, WorldPose } from "./stock-stone";
export {
  cacheMaskTexBySeed,
  freeMaskTexIfUnused,
  peekMaskTexCache,
  releaseMaskTexCache,
  setMaskTexInUseChecker,
} from "./texture-cache";
