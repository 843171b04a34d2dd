import { SKELETON } from "#engine/figures";
import { stallSkeletons } from "../figures/story/games";

export default [SKELETON.at(stallSkeletons)];
