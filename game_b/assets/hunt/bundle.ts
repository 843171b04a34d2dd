/*
 * Bundles the hunt's page and item layouts as prefabs, and the runners together with the throwing
 * hand as skeletons.
 */
import { SKELETON } from "#engine/figures";
import { PREFAB } from "#engine/layout";
import { huntItem } from "../../scripts/ui/hunt/hunt-item.layout";
import { huntPage } from "../../scripts/ui/hunt/hunt-page.layout";
import { hand } from "./hand";
import { runners } from "./runners";

export default [
  PREFAB.at({ "page/HuntPage": huntPage, "prefab/HuntItem": huntItem }),
  SKELETON.at({ ...runners, "skel/hand": hand }),
];
