import { SKELETON } from "#engine/figures";
import { jadePlotSkeletons } from "../figures/story/jade-plot";

export default [SKELETON.at(jadePlotSkeletons)];
