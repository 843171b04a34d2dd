import type { Samples } from "../../../trial/samples";
import { UI_PATH } from "../../core";

export default {
  [UI_PATH.GetItemPage]: () => ({
    itemDataArr: [51004, 50007, 50011].map((itemId, at) => ({ itemId, itemNum: at + 1 })),
  }),
} satisfies Samples;
