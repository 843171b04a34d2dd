import { SKELETON } from "#engine/figures";
import { pubSkeletons } from "../figures/story/games";

export default [SKELETON.at(pubSkeletons)];
