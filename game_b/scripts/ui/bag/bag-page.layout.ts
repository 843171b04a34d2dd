/*
 * Describes two bag pages that share one frame, and the cell that fills their lists. The general
 * bag adds a row of tabs above the list, while the bag for a purpose has no tabs and an empty
 * title that BagPage2 writes when it opens.
 */
import { box, type Child, FILL, middle, part, picture } from "#engine/layout";
import { Button, scrollView } from "#engine/widgets";
import { itemCell, PAGE, page, panel, signKey, tab } from "../../../assets/pieces";
import { ToastPlace } from "../../../FrameWork/dialogs/toast-place";
import { FMButton } from "../../core";
import { outdoors } from "../prefabs/street/night.layout";
import { Sway } from "../prefabs/street/sway";
import { BagItem } from "./bag-item";
import { BagPage } from "./bag-page";
import { BagPage2 } from "./bag-page2";

/**
 * The sheet starts at 172 and is 202 shorter than the page, which leaves 30 below it.
 */
const SHEET = { x: 16, y: 172, w: 718, h: PAGE.h - 202, follow: FILL };
const RIM = 17;

/**
 * The list starts at `top` within the panel and is 718 - 2 * 17 = 684 wide, which is exactly four
 * columns of CellList's pitch of 171. Change these numbers together.
 */
const bag = (title: string, top: number, above: readonly Child[] = []): Child[] => [
  outdoors,
  box("mainLayer", { ...PAGE, pivot: [0.5, 0.5], x: PAGE.w / 2, y: PAGE.h / 2, follow: FILL }, [
    panel("panel", { ...SHEET, title, titleName: "$titleLb", ribbonWidth: 260 }, [
      scrollView(
        "$bagSv",
        { x: RIM, y: top, w: SHEET.w - 2 * RIM, h: SHEET.h - top - RIM, follow: FILL },
        box("content", { w: SHEET.w - 2 * RIM, h: 0 }),
      ),
      box("$emptyNd", { x: SHEET.w / 2, y: SHEET.h / 2, alpha: 0.6, hidden: true, follow: { y: 0.5 } }, [
        picture("bag", "bag://empty", middle(0, 0)),
        picture("moth", "bag://moth", { x: 40, y: -400, pivot: [0.5, -2.5], parts: [part(Sway, { degrees: 16 })] }),
      ]),
      above,
    ]),
    signKey("$closeBtn", "close", { x: 22, y: 26, follow: { y: 0 } }),
    // Above the items.
    box("toasts", { ...middle(420, 72, 600, 96), follow: { y: 0 }, parts: [part(ToastPlace)] }),
  ]),
];

/**
 * The order must match KINDS in BagPage, which finds the kind by the tab's index.
 */
const TABS = ["全部", "物品", "道具", "其他"].map((title, index) =>
  tab(`typeBtn${index + 1}`, title, { x: index * 165 }),
);

export const bagPage = page("BagPage", { parts: [part(BagPage)] }, [
  bag("背包", 144, [box("$typeBtnLayer", { x: 35, y: 58, w: 647, h: 80 }, TABS)]),
]);

export const bagPage2 = page("BagPage2", { parts: [part(BagPage2)] }, [bag("", 54)]);

export const bagItem = itemCell("BagItem", {
  size: 144,
  pivot: [0.5, 0.5],
  parts: [part(Button), part(FMButton), part(BagItem)],
});
