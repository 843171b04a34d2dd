export { AudioSource } from "./audio-source";
export { Clip, SOUND } from "./clip";
export { music } from "./music";
export { loadRemoteClip } from "./remote-clip";
export { sound } from "./sound";
export { speaker } from "./speaker";
export { type Playable, Voice, type VoiceOptions } from "./voice";
