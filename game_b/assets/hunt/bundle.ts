import { SKELETON } from "#engine/figures";
import { huntSkeletons } from "../figures/story/games";
import { hand } from "./hand";

export default [SKELETON.at({ ...huntSkeletons, "skel/hand": hand })];
