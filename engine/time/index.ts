export { clock, type PageTimer } from "./clock";
export { type Easing, ease } from "./easing";
export { loop } from "./loop";
export { random, seededRandom, setRandomSource } from "./random";
export { Schedules } from "./schedules";
export { advanceTweens, stopTweens, Tween, type TweenOptions, type TweenValues, tween } from "./tween";
