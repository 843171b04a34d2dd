import type { UiComponent } from "./objects/component";

/** Functions that a game can set for all its screens. */
export const uiHooks: {
  /** Called for every click on a button that is built after this is set, even if the button's listeners are removed. */
  onButtonClick?: () => unknown;
  /** Called by binding classes when all their members are set. */
  translateUI?: (component: UiComponent) => void;
} = {};
