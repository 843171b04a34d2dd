import { SKELETON } from "#engine/figures";
import { PREFAB } from "#engine/layout";
import { plotPage } from "../../scripts/ui/plot/plot-page.layout";
import { plotSkeletons } from "../figures/story/plot";
import { grabStick } from "./grab-stick";

export default [
  SKELETON.at({ ...plotSkeletons, "skel/grabStick": grabStick }),
  PREFAB.at({ "page/PlotPage": plotPage }),
];
