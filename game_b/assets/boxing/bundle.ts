import { SKELETON } from "#engine/figures";
import { boxingSkeletons } from "../figures/story/games";

export default [SKELETON.at(boxingSkeletons)];
