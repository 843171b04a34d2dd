/*
 * Exports the begging page, its role item and the skeletons, to which the animated coins are added
 * under a key of their own.
 */
import { SKELETON } from "#engine/figures";
import { PREFAB } from "#engine/layout";
import { begPage } from "../../scripts/ui/beg/beg-page.layout";
import { begRoleItem } from "../../scripts/ui/beg/beg-role-item.layout";
import { begSkeletons } from "../figures/story/games";
import { alms } from "./alms";

export default [
  PREFAB.at({ "page/BegPage": begPage, "prefab/BegRoleItem": begRoleItem }),
  SKELETON.at({ ...begSkeletons, "skel/alms": alms }),
];
