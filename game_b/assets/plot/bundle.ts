/*
 * Gathers the skeletons and the page of the plot under the paths by which they are loaded; the
 * three entries written out override equal keys from `plotSkeletons`.
 */
import { SKELETON } from "#engine/figures";
import { PREFAB } from "#engine/layout";
import { plotPage } from "../../scripts/ui/plot/plot-page.layout";
import { plotSkeletons } from "../figures/story/plot";
import { grabStick } from "./grab-stick";
import { rain, road } from "./rain";

export default [
  SKELETON.at({ ...plotSkeletons, "skel/grabStick": grabStick, "skel/rain": rain, "skel/road": road }),
  PREFAB.at({ "page/PlotPage": plotPage }),
];
