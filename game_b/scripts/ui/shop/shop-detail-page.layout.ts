import { middle, part, picture, text } from "#engine/layout";
import {
  AMOUNT,
  dialog,
  goldSlider,
  mainButton,
  page,
  price,
  rays,
  signKey,
  sized,
  slate,
  TALK,
} from "../../../assets/pieces";
import { ShopDetailPage } from "./shop-detail-page";

export const shopDetailPage = page("ShopDetailPage", { parts: [part(ShopDetailPage)] }, [
  dialog("", { h: 722, titleName: "$nameLb", ribbonWidth: 330, close: "$closeBtn" }, [
    rays("$lightNd", { ...middle(353, 196, 430, 430), alpha: 0.6 }),
    picture("$iconSp", null, middle(353, 190, 220, 220)),
    text("$priceLb", "", sized(TALK, 33), middle(353, 344, 500, 50)),
    signKey("$subBtn", "minus", { x: 38, y: 392 }),
    goldSlider("$numSl", { x: 168, y: 413, w: 370 }, [text("$numLb", "", sized(AMOUNT, 34), middle(35, 32, 60, 50))]),
    signKey("$addBtn", "plus", { x: 584, y: 392 }),
    slate("", { x: 223, y: 498, w: 260, h: 62 }, [price("$goldLb", "", 130, 30, 35)]),
    mainButton("$buyBtn", "购买", { x: 143, y: 576, w: 420 }),
  ]),
]);
