import { SKELETON } from "#engine/figures";
import { auctionPlotSkeletons } from "../figures/story/auction";

export default [SKELETON.at(auctionPlotSkeletons)];
