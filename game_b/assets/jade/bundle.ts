/*
 * Bundles the three pages of the jade stall and its table item as prefabs, and the keeper as a
 * skeleton that moves with the common motions of a person.
 */
import { figure, SKELETON } from "#engine/figures";
import { PREFAB } from "#engine/layout";
import { jadeBargainPage, jadeTableItem } from "../../scripts/ui/jade/jade-bargain-page.layout";
import { jadeDialogPage, jadePage } from "../../scripts/ui/jade/jade-page.layout";
import { PERSON } from "../figures/motions/person";

export default [
  PREFAB.at({
    "page/JadePage": jadePage,
    "page/JadeBargainPage": jadeBargainPage,
    "page/JadeDialogPage": jadeDialogPage,
    "prefab/JadeTableItem": jadeTableItem,
  }),
  SKELETON.at({ "skel/keeper": figure("jade://keeper", PERSON) }),
];
