export { clock, type PageTimer } from "./clock";
export { type Easing, ease } from "./easing";
export { timeFor } from "./frozen";
export { loop } from "./loop";
export { pauses } from "./pauses";
export { pick, random, seededRandom, setRandomSource } from "./random";
export { Schedules } from "./schedules";
export { advanceTweens, scaled, stopTweens, Tween, type TweenOptions, type TweenValues, tween } from "./tween";
