import { at, middle, part } from "#engine/layout";
import { autoLayout, scrollView } from "#engine/widgets";
import { BELOW, dialog, itemCell, mainButton, page, price, rays, sparks, videoButton } from "../../../assets/pieces";
import { GetItemPage } from "./get-item-page";

export const getItemPage = page("GetItemPage", { parts: [part(GetItemPage)] }, [
  dialog("获得物品", { h: 560, up: -20, behind: [rays("$lightNd", middle(353, 120, 1080, 1080))] }, [
    scrollView(
      "$itemSv",
      { ...middle(353, 167, 668, 250), runs: "none" },
      autoLayout("$itemsNd", { ...at(0, 0, 0, 158), runs: "row", gap: 20 }, [
        itemCell("$itemNd", { ...middle(58, 79), hidden: true }),
      ]),
    ),
    price("$allPriceLb", "", 353, 332, 33, BELOW),
    mainButton("$getAwardBtn", "放入背包", { x: 34, y: 394, w: 296, size: 38, ...BELOW }),
    videoButton("$getDoubleAwardBtn", "双倍领取", { x: 354, y: 394, w: 318, size: 38, ...BELOW }),
    sparks("$sparksNd", { x: 353, y: 0 }),
  ]),
]);
