import { SKELETON } from "#engine/figures";
import { begSkeletons } from "../figures/story/games";

export default [SKELETON.at(begSkeletons)];
