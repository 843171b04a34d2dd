import { Core } from "../../core";
import { LAYER } from "../../layer";
import { UI_PATH } from "../../ui-path";

const BREATH_SECONDS = 2;

/** Celebrates one of the greatest moments. The next dialogue or hint waits until the player has seen it. */
export function celebrate(): void {
  Core.ui.rest(BREATH_SECONDS);
  const layer = Core.ui.getLayer(LAYER.TOP_LAYER);
  if (layer) Core.ui.addUI(layer, UI_PATH.Triumph);
}
