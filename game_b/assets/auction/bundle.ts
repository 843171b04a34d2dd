/*
 * Exports the auction's assets as a list of two groups, each a table from string keys to
 * definitions. The first holds the skeletons, the second the six page layouts.
 */
import { SKELETON } from "#engine/figures";
import { PREFAB } from "#engine/layout";
import { auctionPage1 } from "../../scripts/ui/auction/auction-page1.layout";
import { auctionPage2 } from "../../scripts/ui/auction/auction-page2.layout";
import {
  auctionAccidentPage,
  auctionEnterPage,
  auctionItemDetailPage,
  auctionResultPage,
} from "../../scripts/ui/auction/dialogs.layout";
import { auctionSkeletons } from "../figures/story/auction";
import { curtain } from "./curtain";

/**
 * The curtain is spread in after the auction skeletons, so it would replace one of theirs that had
 * the same key.
 */
export default [
  SKELETON.at({ ...auctionSkeletons, "skel/curtain": curtain }),
  PREFAB.at({
    "page/AuctionPage1": auctionPage1,
    "page/AuctionPage2": auctionPage2,
    "page/AuctionEnterPage": auctionEnterPage,
    "page/AuctionItemDetailPage": auctionItemDetailPage,
    "page/AuctionAccidentPage": auctionAccidentPage,
    "page/AuctionResultPage": auctionResultPage,
  }),
];
