import type { Samples } from "../../../trial/samples";
import { Core, UI_PATH } from "../../core";

const [JADE, GUANYIN] = [130008, 140020];

export default {
  [UI_PATH.JadeSculptureResultPage]: () => ({
    jadeSculptureConfig: Core.config.getJadeSculptureConfig(JADE).find(({ AccId }) => AccId === GUANYIN),
    reward: Core.data.owe([{ itemId: GUANYIN, itemNum: 1 }]),
  }),
} satisfies Samples;
