/*
 * Registers the plot page and its skeletons; `melonBearers` comes last, so it wins over an equal
 * key in `jadePlotSkeletons`.
 */
import { SKELETON } from "#engine/figures";
import { PREFAB } from "#engine/layout";
import { jadePlotPage } from "../../scripts/ui/jadePlot/jade-plot-page.layout";
import { jadePlotSkeletons } from "../figures/story/jade-plot";
import { melonBearers } from "./melon-bearers";

export default [
  PREFAB.at({ "page/JadePlotPage": jadePlotPage }),
  SKELETON.at({ ...jadePlotSkeletons, "skel/whxAndHxq": melonBearers }),
];
