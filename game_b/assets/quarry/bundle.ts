/*
 * Bundles the layout of the quarry page with the skeletons of its figures and of the heap.
 */
import { SKELETON } from "#engine/figures";
import { PREFAB } from "#engine/layout";
import { quarryPage } from "../../scripts/ui/quarry/quarry-page.layout";
import { quarrySkeletons } from "../figures/story/games";
import { pick } from "./heap";

/**
 * `skel/pick` follows the spread, so it wins over an equal key there.
 */
export default [PREFAB.at({ "page/QuarryPage": quarryPage }), SKELETON.at({ ...quarrySkeletons, "skel/pick": pick })];
