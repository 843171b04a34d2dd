import { skeleton } from "#engine/figures";
import { TouchArea } from "#engine/input";
import { box, type Child, middle, part, picture, text } from "#engine/layout";
import { autoLayout, button } from "#engine/widgets";
import {
  card,
  coloured,
  dialog,
  GAIN,
  mainButton,
  PRICE,
  page,
  price,
  sized,
  slate,
  TALK,
  TALK_LIGHT,
  turningButton,
  ui,
  videoButton,
} from "../../../assets/pieces";
import { FMButton } from "../../core";
import { MerchantItem } from "./merchant-item";
import { MerchantPage } from "./merchant-page";
import { MerchantPage2 } from "./merchant-page2";

const PANEL = { w: 706, h: 736 };
const ROW = { w: 650, h: 82 };
/** Horizontal middles of the columns in a row. */
const COLUMNS = { icon: 44, name: 166, place: 282, count: 346, price: 452, paid: 578 };

const head = (title: string, x: number) =>
  text("", title, coloured(sized(TALK, 24), "#8a6470"), middle(28 + x, 78, 130, 40));

/** A speech bubble whose anchor is at its lower left corner, so that it grows upwards. */
const speech = (w: number) =>
  ui("bubble", { x: 330, y: -36, w, h: 180, pivot: [0, 1] }, [
    ui("bubble-tail", { x: 3, y: 100, turn: 90, follow: { y: 0.6 } }),
    text("$descRt", "", sized(TALK, 26), { ...middle(w / 2, 90), w: w - 40, follow: { y: 0.5 }, rich: true }),
  ]);

const order = (bubbleWidth: number, buttons: readonly Child[], others: readonly Child[] = []) =>
  dialog(
    "订单标题",
    {
      ...PANEL,
      up: -90,
      titleName: "$titleLb",
      ribbonWidth: 330,
      behind: [
        skeleton("$merchant", "figures://merchant", { x: 190, y: 110, scale: 1.02, plays: "idle" }),
        speech(bubbleWidth),
      ],
    },
    [
      box("$bgNd", { ...PANEL, parts: [part(TouchArea)] }),
      box("$listNd", PANEL, [
        head("货品名", COLUMNS.name),
        head("数量", COLUMNS.count),
        head("价格", COLUMNS.price),
        head("收购价", COLUMNS.paid),
        autoLayout("$itemLayer", { x: 28, y: 102, w: ROW.w, gap: 5 }, []),
        price("$totalPriceLb", "收购总价：0", PANEL.w / 2, 568, 34),
      ]),
      others,
      buttons,
      text("", "点击空白处关闭", sized(TALK_LIGHT, 26), middle(PANEL.w / 2, PANEL.h + 44)),
    ],
  );

const deliver = mainButton("$submitBtn", "交货", { x: 368, y: 604, w: 304 });

export const merchantPage = page("MerchantPage", { parts: [part(MerchantPage)] }, [
  order(346, [videoButton("$raisePriceBtn", "加价出售", { x: 34, y: 604, w: 304, size: 38 }), deliver]),
]);

export const merchantPage2 = page("MerchantPage2", { parts: [part(MerchantPage2)] }, [
  order(
    220,
    [
      turningButton("$raisePriceBtn", {
        title: "加价出售",
        videoName: "$raisePriceBtnAdIcon",
        x: 34,
        y: 604,
        w: 304,
        h: 104,
        size: 38,
      }),
      deliver,
      videoButton("$addRandomIndentBtn", "召唤商人", { x: 173, y: 604, w: 360 }),
    ],
    [
      box("$awayNd", PANEL, [
        picture("away", "merchant://away", middle(PANEL.w / 2, 250)),
        text("$countDownLb", "", sized(TALK, 48), middle(PANEL.w / 2, 444)),
      ]),
    ],
  ),
]);

export const merchantItem = card("MerchantItem", { ...ROW, parts: [part(MerchantItem)] }, [
  picture("$iconSp", null, middle(COLUMNS.icon, 39, 62, 62)),
  text("$nameLb", "货品名字", sized(TALK, 26), middle(COLUMNS.name, 39, 168, 60)),
  text("$numLb", "1/1", sized(TALK, 28), middle(COLUMNS.count, 39)),
  text("$basePriceLb", "10万", sized(TALK, 26), middle(COLUMNS.price, 26, 110, 36)),
  picture("rise", "merchant://rise", middle(COLUMNS.price - 40, 56)),
  text("$raiseCoefLb", "10%", coloured(sized(TALK, 22), GAIN), middle(COLUMNS.price + 12, 57)),
  text("$realPriceLb", "11万", coloured(sized(TALK, 30), PRICE), middle(COLUMNS.paid, 39, 120, 44)),
  button("$hintBtn", { ...middle(COLUMNS.place, 39, 60, 60), parts: [part(FMButton)] }, [
    picture("place", "merchant://place", middle(30, 30)),
  ]),
  slate("$hintNd", { x: COLUMNS.place - 95, y: -40, w: 190, h: 56, hidden: true }, [
    text("$hintLb", "产出地点", sized(TALK_LIGHT, 26), middle(95, 27, 170, 44)),
  ]),
]);
