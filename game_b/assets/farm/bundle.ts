import { SKELETON } from "#engine/figures";
import { PREFAB } from "#engine/layout";
import { farmPage } from "../../scripts/ui/farm/farm-page.layout";
import { cropItem, farmItem } from "../../scripts/ui/farm/plots.layout";
import { bird } from "../figures/skeletons";
import { careSkeletons } from "./care";

export default [
  PREFAB.at({ "page/FarmPage": farmPage, "prefab/FarmItem": farmItem, "prefab/CropItem": cropItem }),
  SKELETON.at({ ...careSkeletons, "skel/rooster": bird("rooster") }),
];
