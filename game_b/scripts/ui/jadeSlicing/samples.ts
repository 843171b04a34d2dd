import type { Samples } from "../../../trial/samples";
import { Core, DATA_NAME, UI_PATH } from "../../core";

const STONE = 120001;

/** Returns a stone that was just bought. */
function buyStone() {
  Core.data.addItem(STONE, { itemPrice: 60_000, bHint: false });
  return { itemData: Core.data.get(DATA_NAME.bagData).at(-1), itemConfig: Core.config.getItem(STONE) };
}

export default {
  [UI_PATH.JadeSlicingResultPage]: () => ({ jadeData: buyStone() }),
} satisfies Samples;
