/** The layers of the main scene, from bottom to top. */
export const LAYER = {
  MAIN_LAYER: "MAIN_LAYER",
  MENU_LAYER: "MENU_LAYER",
  WINDOW_LAYER: "WINDOW_LAYER",
  DIALOG_LAYER: "DIALOG_LAYER",
  GUIDE_LAYER: "GUIDE_LAYER",
  TOP_LAYER: "TOP_LAYER",
} as const;

export type Layer = keyof typeof LAYER;
