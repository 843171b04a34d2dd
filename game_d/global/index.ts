export { drawBelow } from "./chance";
export { NativeSlot, Sound, VideoType } from "./codes";
export { news } from "./events";
export { GlobalData } from "./global-data";
export { type GameData, type Mission, type MissionKey, MissionState, NO_TRIAL } from "./records";
export { NO_VIDEO } from "./toast";
