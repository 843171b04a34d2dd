import { SKELETON } from "#engine/figures";
import { boxingSkeletons } from "../figures/story/games";
import { fists } from "./fists";

export default [SKELETON.at({ ...boxingSkeletons, "skel/fists": fists })];
