export { NativeSlot } from "./ads";
export { drawBelow } from "./chance";
export { Sound } from "./device";
export { news, VideoType } from "./events";
export { GlobalData, NO_VIDEO } from "./global-data";
export { type GameData, type Mission, type MissionKey, MissionState } from "./records";
