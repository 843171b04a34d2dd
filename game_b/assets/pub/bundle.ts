import { SKELETON } from "#engine/figures";
import { pubSkeletons } from "../figures/story/games";
import { cup, die } from "./dice";

export default [SKELETON.at({ ...pubSkeletons, "skel/die": die, "skel/cup": cup })];
