import { SKELETON } from "#engine/figures";
import { quarrySkeletons } from "../figures/story/games";

export default [SKELETON.at(quarrySkeletons)];
