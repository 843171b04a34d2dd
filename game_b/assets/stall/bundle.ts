import { SKELETON } from "#engine/figures";
import { PREFAB } from "#engine/layout";
import { stallPage, stallRole } from "../../scripts/ui/stall/stall-page.layout";
import { stallSkeletons } from "../figures/story/games";

export default [PREFAB.at({ "page/StallPage": stallPage, "prefab/StallRole": stallRole }), SKELETON.at(stallSkeletons)];
