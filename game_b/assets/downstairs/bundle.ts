import { SKELETON } from "#engine/figures";
import { PREFAB } from "#engine/layout";
import { downstairsPage } from "../../scripts/ui/downstairs/downstairs-page.layout";
import { beast } from "../figures/skeletons";

export default [SKELETON.at({ "skel/dog": beast("dog") }), PREFAB.at({ "page/DownstairsPage": downstairsPage })];
