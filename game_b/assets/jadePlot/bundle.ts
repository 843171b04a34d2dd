import { SKELETON } from "#engine/figures";
import { jadePlotSkeletons } from "../figures/story/jade-plot";
import { melonBearers } from "./melon-bearers";

export default [SKELETON.at({ ...jadePlotSkeletons, "skel/whxAndHxq": melonBearers })];
