export { Alignment } from "../layout";
export { Animation, type AnimationClip } from "./animation";
export { arrange } from "./arrange";
export { AutoLayout, type AutoLayoutOptions, autoLayout, type LayoutRun, type Margins } from "./auto-layout";
export { Button, type ButtonOptions, button } from "./button";
export { FingerScroll } from "./finger-scroll";
export { FullScreen } from "./full-screen";
export { ProgressBar } from "./progress-bar";
export { ScrollView, type ScrollViewOptions, type ScrollWay, scrollView } from "./scroll-view";
