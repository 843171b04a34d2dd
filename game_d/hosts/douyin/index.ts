import { douyinAds } from "./ads";
import { douyinAudio } from "./audio";
import { douyinRecorder } from "./recorder";
import { douyinSystem } from "./system";

export { douyin } from "./host";
export { ShareOrigin } from "./sharing";

/** All that the game can ask of the Douyin host; elsewhere it does nothing. */
export const TtAdapter = { ...douyinSystem, ...douyinRecorder, ...douyinAudio, ...douyinAds };
