/*
 * Bundles the pub's page and skeletons. `die` and `cup` come last, so they win over equal keys in
 * `pubSkeletons`.
 */
import { SKELETON } from "#engine/figures";
import { PREFAB } from "#engine/layout";
import { pubPage } from "../../scripts/ui/pub/pub-page.layout";
import { pubSkeletons } from "../figures/story/games";
import { cup, die } from "./dice";

export default [
  PREFAB.at({ "page/PubPage": pubPage }),
  SKELETON.at({ ...pubSkeletons, "skel/die": die, "skel/cup": cup }),
];
