import { PREFAB } from "#engine/layout";
import { dialoguePage } from "../../scripts/ui/dialogue/dialogue-page.layout";
import { dialoguePage2 } from "../../scripts/ui/dialogue/dialogue-page2.layout";
import { plotDialoguePage } from "../../scripts/ui/dialogue/plot-dialogue-page.layout";

export default [
  PREFAB.at({
    "page/DialoguePage": dialoguePage,
    "page/DialoguePage2": dialoguePage2,
    "page/PlotDialoguePage": plotDialoguePage,
  }),
];
