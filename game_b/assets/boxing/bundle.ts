/*
 * Binds the boxing page and its skeletons to their keys; `skel/fists` wins over an equal key in
 * the spread.
 */
import { SKELETON } from "#engine/figures";
import { PREFAB } from "#engine/layout";
import { boxingPage } from "../../scripts/ui/boxing/boxing-page.layout";
import { boxingSkeletons } from "../figures/story/games";
import { fists } from "./fists";

export default [PREFAB.at({ "page/BoxingPage": boxingPage }), SKELETON.at({ ...boxingSkeletons, "skel/fists": fists })];
