import { SKELETON } from "#engine/figures";
import { hand } from "./hand";

export default [SKELETON.at({ "skel/hand": hand })];
