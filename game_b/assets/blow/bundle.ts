import { SKELETON } from "#engine/figures";
import { blowSkeletons } from "../figures/story/games";

export default [SKELETON.at(blowSkeletons)];
