import type { Samples } from "../../../trial/samples";
import { Core, DATA_NAME, UI_PATH } from "../../core";

const WINDOW_LINE = 2;

/** The dialogue that is waiting, or the first one. */
const dialogue = () => ({
  dialogueData: Core.data.get(DATA_NAME.dialogueDataArr).findLast(({ bFinished }) => !bFinished) ?? {
    dialogueId: 10001,
    bFinished: false,
  },
});

export default {
  [UI_PATH.DialoguePage]: dialogue,
  [UI_PATH.DialoguePage2]: dialogue,
  [UI_PATH.PlotDialoguePage]: () => ({
    plotConfigArr: Core.config.get("Chapter").filter(({ Id, Type }) => Id === 3 && Type === WINDOW_LINE),
  }),
} satisfies Samples;
