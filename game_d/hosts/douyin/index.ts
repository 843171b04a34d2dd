import { douyinAds } from "./ads";
import { douyinAudio } from "./audio";
import { douyinRecorder } from "./recorder";
import { douyinSystem } from "./system";

export { douyin } from "./host";
export { ShareOrigin } from "./sharing";

/** All functions of the Douyin host that the game uses. On other hosts they do nothing. */
export const TtAdapter = { ...douyinSystem, ...douyinRecorder, ...douyinAudio, ...douyinAds };
