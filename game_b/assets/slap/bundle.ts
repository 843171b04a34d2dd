import { SKELETON } from "#engine/figures";
import { slapSkeletons } from "../figures/story/jade-plot";

export default [SKELETON.at(slapSkeletons)];
