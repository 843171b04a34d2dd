/*
 * Finds the layer for a page's path in a small table of exceptions. A path without an entry gets
 * the window layer, so only pages of other layers have to be listed.
 */
import { LAYER, type Layer, UI_PATH } from "../scripts/core";

/**
 * The search stops at the first entry that contains the path, so a path listed under two layers
 * would get the earlier one.
 */
const PAGES: [Layer, string[]][] = [
  [LAYER.MAIN_LAYER, [UI_PATH.HousePage, UI_PATH.SlumPage, UI_PATH.RichAreaPage, UI_PATH.RefugePage, UI_PATH.PlotPage]],
  [
    LAYER.DIALOG_LAYER,
    [
      UI_PATH.FishingPage,
      UI_PATH.JadeBargainPage,
      UI_PATH.jadeSculptureHintPage,
      UI_PATH.GamePlanDetailPage,
      UI_PATH.ChatMemoryPage,
      UI_PATH.ShopDetailPage,
      UI_PATH.GetItemPage,
      UI_PATH.BagDetailPage,
      UI_PATH.HintPage,
      UI_PATH.ReplayPage,
      UI_PATH.JadeSlicingResultPage,
      UI_PATH.JadeSculptureResultPage,
      UI_PATH.AuctionEnterPage,
      UI_PATH.AuctionItemDetailPage,
      UI_PATH.AuctionResultPage,
      UI_PATH.AuctionAccidentPage,
      UI_PATH.BlowLevelPage,
      UI_PATH.BlowResultPage,
      UI_PATH.BlowSkillDetailPage,
      UI_PATH.ContractPage,
    ],
  ],
  [LAYER.GUIDE_LAYER, [UI_PATH.GuidePage]],
];

/** The layer in which the game opens a page. By default, that of windows. */
export const layerOf = (path: string): Layer =>
  PAGES.find(([, paths]) => paths.includes(path))?.[0] ?? LAYER.WINDOW_LAYER;
