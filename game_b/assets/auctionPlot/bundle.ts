/*
 * Exports the page of the auction's story scene and its skeletons; the separately built figure is
 * spread in last and wins if keys coincide.
 */
import { SKELETON } from "#engine/figures";
import { PREFAB } from "#engine/layout";
import { auctionPlotPage } from "../../scripts/ui/auctionPlot/auction-plot-page.layout";
import { auctionPlotSkeletons } from "../figures/story/auction";
import { secondUncle } from "./second-uncle";

export default [
  PREFAB.at({ "page/AuctionPlotPage": auctionPlotPage }),
  SKELETON.at({ ...auctionPlotSkeletons, "skel/wyx": secondUncle }),
];
