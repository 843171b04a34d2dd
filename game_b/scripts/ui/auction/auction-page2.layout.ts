import { skeleton } from "#engine/figures";
import { Blocker } from "#engine/input";
import { at, box, middle, part, picture, text, use } from "#engine/layout";
import {
  ABOVE,
  AMOUNT,
  BELOW,
  bubble,
  coloured,
  page,
  pictureKey,
  signKey,
  sized,
  TALK,
  tag,
  turningButton,
  videoButton,
  wanted,
} from "../../../assets/pieces";
import { ToastPlace } from "../../../FrameWork/dialogs/toast-place";
import { menuGold } from "../prefabs/menu/menu-gold.layout";
import { AuctionNpcItem } from "./auction-npc-item";
import { AuctionPage2 } from "./auction-page2";

/**
 * The rear edge of the stage on the shortest phone. Everything is aligned to the bottom; taller phones show more above.
 */
const STAGE = 1334 - 750;
const SEAT = { w: 160, h: 190 };

const seat = box("AuctionNpcItem", { ...SEAT, pivot: [0.5, 0.5], parts: [part(AuctionNpcItem)] }, [
  box("$signNd", middle(138, 12, 0, 0), [
    picture("paddle", "auction://paddle", at(0, 0)),
    text("$signLb", "", { ...coloured(sized(AMOUNT, 46), "#e6303f"), outline: undefined }, at(0, 22)),
  ]),
  picture("$leadNd", "auction://seat-lead", middle(80, 102)),
  picture("$seatSp", "auction://seat", middle(80, 102)),
  picture("$npcSp", null, middle(80, 82, 148, 220)),
  picture("plate", "publicRes://ui/chip", middle(80, 174, 68, 42), [
    text("$idLb", "", sized(TALK, 27), middle(34, 20)),
  ]),
  picture("$talkSign", "auction://talk", middle(18, 34)),
  tag("$selfSignNd", "我", "blue", { x: 18, y: 36, size: 28 }),
  box("$dialogNd"),
]);

const seatAt = (index: number) =>
  use(seat, { name: `seat_${index + 1}`, x: 102 + (index % 4) * 182, y: 95 + Math.floor(index / 4) * 206 });

export const auctionPage2 = page("AuctionPage2", { parts: [part(AuctionPage2)] }, [
  picture("hall", "auction://hall", { y: 1334 - 1760, w: 750, h: 1760, ...BELOW }),
  box("$stageNd", { w: 750, h: 1334, ...BELOW }, [
    skeleton("$roleSkel", "auction://skel/auctioneer", { x: 208, y: STAGE + 80, scale: [-1.25, 1.25], plays: "idle1" }),
    picture("lectern", "auction://lectern", middle(244, STAGE - 18)),
    picture("pedestal", "auction://pedestal", middle(540, STAGE + 2)),
    picture("$iconSp", null, middle(540, STAGE - 150, 190, 190)),
    wanted("$taskSignNd", 626, STAGE - 226, { hidden: true }),
    picture("$bangNd", "auction://bang", { ...middle(284, STAGE - 124), hidden: true }),
  ]),
  skeleton("$curtainSkel", "auction://skel/curtain", { x: 375, y: STAGE + 94, plays: "idle1", ...BELOW }),
  picture("valance", "auction://valance", { w: 750, ...ABOVE }),
  box("$auctionNpcLayer", { y: 1334 - 654, w: 750, h: 400, ...BELOW }, [0, 1, 2, 3, 4, 5, 6, 7].map(seatAt)),
  picture("$hushNd", "auction://hush", { y: 1334 - 1760, w: 750, h: 1760, alpha: 0, ...BELOW }),
  picture("$soldSp", null, { ...middle(375, 600, 190, 190), hidden: true, ...BELOW }),
  box("$talkNd", { ...middle(318, 86, 396, 116), ...BELOW }, [
    bubble("$dialogNd", "", { ...middle(198, 58), w: 396, h: 116, size: 31, wordsName: "$dialogLb", rich: true }),
  ]),
  pictureKey("$checkBtn", "auction://magnifier", "", { x: 648, y: STAGE - 70, w: 84, h: 84, ...BELOW }),
  videoButton("$nextItemBtn", "下一件", { x: 26, y: 1334 - 156, w: 262, size: 36, ...BELOW }),
  turningButton("$auctionBtn", {
    x: 306,
    y: 1334 - 166,
    w: 418,
    h: 118,
    size: 48,
    titleName: "$auctionNumLb",
    videoName: "$auctionAdIcon",
    ...BELOW,
  }),
  box("$pellucid", { ...at(0, 0, 4000, 4000), parts: [part(Blocker)] }),
  signKey("$backBtn", "back", { x: 22, y: 26, ...ABOVE }),
  use(menuGold, { x: 532, y: 40, ...ABOVE }),
  box("$orderNd", { x: 464, y: 152, ...ABOVE }),
  box("toasts", { ...middle(320, 67, 410, 112), ...ABOVE, parts: [part(ToastPlace)] }),
]);
