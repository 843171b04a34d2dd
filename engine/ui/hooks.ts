import type { UiComponent } from "./objects/component";

/** Callbacks that a game sets once, for all its screens. */
export const uiHooks: {
  /** Called for every click on a button that is built after this is set, even if the button's listeners are removed. */
  onButtonClick?: () => unknown;
  /** Binding classes call it once their members are bound. */
  translateUI?: (component: UiComponent) => void;
} = {};
