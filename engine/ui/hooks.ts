import type { UiComponent } from "./objects/component";

/** What a game puts in once, for all its screens. */
export const uiHooks: {
  /** Hears the clicks of every button built from then on, whatever becomes of the button's listeners. */
  onButtonClick?: () => unknown;
  /** Binding classes call it once their members are bound. */
  translateUI?: (component: UiComponent) => void;
} = {};
