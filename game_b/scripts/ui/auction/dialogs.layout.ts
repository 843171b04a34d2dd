/*
 * Describes four auction dialogs as trees of nodes, each tied to the page class that is given as
 * its part. Sizes and positions are fixed numbers within the dialog, while texts and pictures that
 * depend on the item are left empty or null here. Names with a leading $ identify the nodes for
 * code, so they must stay in step with the page classes.
 */
import { skeleton } from "#engine/figures";
import { middle, part, picture, text } from "#engine/layout";
import { autoLayout } from "#engine/widgets";
import {
  AMOUNT,
  coloured,
  dialog,
  mainButton,
  page,
  rays,
  sized,
  slate,
  TALK,
  TALK_LIGHT,
  travelButton,
  videoButton,
} from "../../../assets/pieces";
import { AuctionAccidentPage } from "./auction-accident-page";
import { AuctionEnterPage } from "./auction-enter-page";
import { AuctionItemDetailPage } from "./auction-item-detail-page";
import { AuctionResultPage } from "./auction-result-page";

/**
 * The button spans x from 143 to 563, so its middle is 353, the same as that of the text. It ends
 * at y 342, within the height of 380.
 */
export const auctionEnterPage = page("AuctionEnterPage", { parts: [part(AuctionEnterPage)] }, [
  dialog(
    "拍卖安排",
    {
      h: 380,
      up: -100,
      behind: [skeleton("", "auction://skel/auctioneer", { x: 353, y: 160, scale: 1.15, plays: "idle2" })],
    },
    [
      text("$descRt", "", sized(TALK, 34), { ...middle(353, 140, 590, 130), rich: true }),
      mainButton("$sureBtn", "进入会场", { x: 143, y: 232, w: 420, h: 110 }),
    ],
  ),
]);

/**
 * The rays and the icon share the middle (353, 212), so the rays surround the icon evenly. Move
 * both together.
 */
export const auctionItemDetailPage = page("AuctionItemDetailPage", { parts: [part(AuctionItemDetailPage)] }, [
  dialog("", { h: 600, titleName: "$nameLb", ribbonWidth: 360 }, [
    rays("$lightNd", { ...middle(353, 212, 520, 520), alpha: 0.7 }),
    picture("$iconSp", null, middle(353, 212, 270, 270)),
    text("$priceLb", "", sized(TALK, 36), middle(353, 400, 560, 54)),
    mainButton("$sureBtn", "知道了", { x: 143, y: 454, w: 420, h: 110 }),
  ]),
]);

/**
 * The two buttons span 34 to 344 and 362 to 672. With the gap of 18 they are centred on 353 like
 * the text.
 */
export const auctionAccidentPage = page("AuctionAccidentPage", { parts: [part(AuctionAccidentPage)] }, [
  dialog(
    "突发事件",
    { h: 360, up: -120, behind: [skeleton("", "figures://bruiser", { x: 353, y: 170, scale: 1.2, plays: "angry" })] },
    [
      text("$descLb", "", sized(TALK, 34), middle(353, 130, 590, 110)),
      travelButton("$option1Btn", "放弃竞拍", { x: 34, y: 214, w: 310, h: 108 }),
      videoButton("$option2Btn", "赶走混混", { x: 362, y: 214, w: 310, h: 108 }),
    ],
  ),
]);

/**
 * A line is 50 high around `y`: the two prices at 92 and 146 leave a gap of 4 between them.
 */
const line = (name: string, y: number) => text(name, "", sized(TALK, 34), middle(353, y, 560, 50));

export const auctionResultPage = page("AuctionResultPage", { parts: [part(AuctionResultPage)] }, [
  dialog(
    "成交",
    {
      h: 470,
      up: -150,
      behind: [rays("$raysNd", middle(353, -170, 1080, 1080)), picture("$iconSp", null, middle(353, -180, 290, 290))],
    },
    [
      line("$price1Lb", 92),
      line("$price2Lb", 146),
      slate("", { x: 103, y: 190, w: 500, h: 84 }, [
        autoLayout("", { ...middle(250, 41, 0, 70), runs: "row", gap: 26, align: "center" }, [
          text("$descLb", "本次盈亏", sized(TALK_LIGHT, 32)),
          text("$price3Lb", "", coloured(sized(AMOUNT, 46), "#ffffff")),
        ]),
      ]),
      autoLayout("", { ...middle(353, 364, 0, 110), runs: "row", gap: 18, align: "center" }, [
        videoButton("$sureBtn", "挽回损失", { w: 310, h: 108 }),
        mainButton("$closeBtn", "确定", { w: 310, h: 108 }),
      ]),
    ],
  ),
]);
