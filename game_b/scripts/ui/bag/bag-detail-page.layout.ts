/*
 * Builds the item dialog with empty texts and no picture, because BagDetailPage fills them for the
 * item at hand. It looks the nodes up by these names without the "$", so both sides must be
 * renamed together.
 */
import { middle, part, picture, text } from "#engine/layout";
import { AMOUNT, dialog, mainButton, page, price, rays, sized, TALK } from "../../../assets/pieces";
import { BagDetailPage } from "./bag-detail-page";

export const bagDetailPage = page("BagDetailPage", { parts: [part(BagDetailPage)] }, [
  dialog("", { h: 620, titleName: "$nameLb", ribbonWidth: 330, close: "$closeBtn" }, [
    rays("$lightNd", { ...middle(353, 210, 460, 460), alpha: 0.6 }),
    picture("$iconSp", null, middle(353, 206, 230, 230)),
    text("$numLb", "", sized(AMOUNT, 46), { x: 490, y: 330, pivot: [1, 1] }),
    price("$priceLb", "", 353, 380, 34),
    text("$descLb", "", sized(TALK, 27), middle(353, 438, 590, 76)),
    mainButton("$sureBtn", "", { x: 143, y: 478, w: 420, follow: { y: 1 } }),
  ]),
]);
