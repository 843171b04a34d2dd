import { SKELETON } from "#engine/figures";
import { auctionPlotSkeletons } from "../figures/story/auction";
import { secondUncle } from "./second-uncle";

export default [SKELETON.at({ ...auctionPlotSkeletons, "skel/wyx": secondUncle })];
