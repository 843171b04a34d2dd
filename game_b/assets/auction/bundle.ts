import { SKELETON } from "#engine/figures";
import { auctionSkeletons } from "../figures/story/auction";

export default [SKELETON.at(auctionSkeletons)];
