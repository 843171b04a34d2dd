import type { Samples } from "../../../trial/samples";
import { Core, UI_PATH } from "../../core";

const WINDOW_LINE = 2;

export default {
  [UI_PATH.PlotDialoguePage]: () => ({
    plotConfigArr: Core.config.get("Chapter").filter(({ Id, Type }) => Id === 3 && Type === WINDOW_LINE),
  }),
} satisfies Samples;
