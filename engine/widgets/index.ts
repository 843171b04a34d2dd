export { Animation, type AnimationClip } from "./animation";
export { FingerScroll } from "./finger-scroll";
export { FullScreen } from "./full-screen";
export { ProgressBar } from "./progress-bar";
