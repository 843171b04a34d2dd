import { PREFAB } from "#engine/layout";
import { plotDialoguePage } from "../../scripts/ui/dialogue/plot-dialogue-page.layout";

export default [PREFAB.at({ "page/PlotDialoguePage": plotDialoguePage })];
