/*
 * Gives sample data for three auction pages, keyed by page path. Each entry is a function, so the
 * config is read only when a sample is requested.
 */
import type { Samples } from "../../../trial/samples";
import { Core, UI_PATH } from "../../core";
import type { AuctionResult } from "./auction-result-page";

const GUITAR = 150005;

export default {
  [UI_PATH.AuctionEnterPage]: () => ({ npcAuctionItemTotalNum: 3 }),
  [UI_PATH.AuctionItemDetailPage]: () => ({ itemConfig: Core.config.getItem(GUITAR) }),
  [UI_PATH.AuctionResultPage]: (): AuctionResult => ({
    bNpcItem: true,
    currItemTotalPrice: 10_000,
    currAuctionPrice: 12_000,
    itemData: { itemId: GUITAR, itemNum: 1 },
  }),
} satisfies Samples;
