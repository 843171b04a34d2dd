import { PREFAB } from "#engine/layout";
import { plotPage } from "../../scripts/ui/plot/plot-page.layout";

export default [PREFAB.at({ "page/PlotPage": plotPage })];
