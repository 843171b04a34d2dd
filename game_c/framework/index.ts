export { Fw } from "./fw";
export { getLocalItem, setLocalItem } from "./local-items";
export { FwEvent, OverlayIndex, PlatformName } from "./names";
export type { PlatformConf } from "./platform/conf";
export type { SoundConf } from "./sound";
