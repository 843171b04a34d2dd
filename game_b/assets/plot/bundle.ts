import { SKELETON } from "#engine/figures";
import { PREFAB } from "#engine/layout";
import { plotPage } from "../../scripts/ui/plot/plot-page.layout";
import { plotSkeletons } from "../figures/story/plot";

export default [SKELETON.at(plotSkeletons), PREFAB.at({ "page/PlotPage": plotPage })];
