import type { Samples } from "../../../trial/samples";
import { BUILDING_ID, UI_PATH } from "../../core";

export default {
  [UI_PATH.SecretaryPage]: () => ({ buildingId: BUILDING_ID.farm }),
} satisfies Samples;
