export {
  button,
  component,
  label,
  list,
  loader,
  progressBar,
  slider,
  textInput,
  use,
  usedBy,
} from "./authoring/elements";
export type * from "./authoring/options";
export { type PackageItem, type PackagePlan, uiPackage } from "./authoring/package-plan";
export { type Key, type Pose, type Timeline, timeline } from "./authoring/timeline";
export { uiHooks } from "./hooks";
export { Controller, pagesOf } from "./motion/controller";
export { Transition } from "./motion/transition";
export { UiButton } from "./objects/button";
export { UiComponent } from "./objects/component";
export { UiLabel } from "./objects/label";
export { UiList } from "./objects/list";
export { UiLoader } from "./objects/loader";
export { UiObject } from "./objects/object";
export { UiPicture } from "./objects/picture";
export { UiProgressBar } from "./objects/progress-bar";
export { UiRoot } from "./objects/root";
export { UiShape } from "./objects/shape";
export { UiSkeletonLoader } from "./objects/skeleton-loader";
export { UiSlider } from "./objects/slider";
export { UiText } from "./objects/text";
export { UiTextInput } from "./objects/text-input";
export { UiVirtualList } from "./objects/virtual-list";
export { UiWindow } from "./objects/window";
export { branched, uiBranch } from "./packages/branches";
export { baseClassOf, buildItem } from "./packages/build";
export { registerUiClass, type UiClass } from "./packages/classes";
export { UI_PACKAGE, UiPackage } from "./packages/package";
export { UiEvent, type UiEvents } from "./touch/event";
