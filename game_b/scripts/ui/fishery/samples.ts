import type { Samples } from "../../../trial/samples";
import { UI_PATH } from "../../core";

export default {
  [UI_PATH.FishingPage]: () => ({ poolId: 0 }),
} satisfies Samples;
