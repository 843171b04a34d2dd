import { skeleton } from "#engine/figures";
import { box, middle, part, picture, shape, text, use } from "#engine/layout";
import { button } from "#engine/widgets";
import { ABOVE, BELOW, mainButton, page, price, SIGN, signKey, sized } from "../../../assets/pieces";
import { FMButton } from "../../core";
import { menuGold } from "../prefabs/menu/menu-gold.layout";
import { secretaryItem } from "../prefabs/secretary/secretary-item.layout";
import { AuctionPage1 } from "./auction-page1";
import { AuctionStallItem } from "./auction-stall-item";

const SLOT = { w: 206, h: 190 };
/** Position of the cabinet's upper edge on the shortest phone. */
const CABINET = 256;

const stall = box("AuctionStallItem", { ...SLOT, pivot: [0.5, 0.5], parts: [part(AuctionStallItem)] }, [
  picture("niche", "auction://niche", SLOT),
  button("$addBtn", { ...SLOT, parts: [part(FMButton)] }, [picture("add", "auction://add", middle(103, 92))]),
  picture("$iconSp", null, middle(103, 86, 128, 128)),
  button("$unlockBtn", { ...SLOT, parts: [part(FMButton)] }, [
    picture("shutter", "auction://shutter", SLOT),
    picture("$adIcon", "publicRes://ui/video", middle(103, 94, 92, 72)),
    box("$goldLayer", middle(103, 94, 160, 50), [price("$goldLb", "", 80, 25, 32, { fill: "#fff6d8" })]),
  ]),
]);

const person = (address: string, x: number, y: number, scale: number, plays: string) => [
  shape("", { ...middle(x, y, 150 * scale, 26), fill: "#43215f50", radius: Number.POSITIVE_INFINITY, ...BELOW }),
  skeleton("", address, { x, y, scale, plays, ...BELOW }),
];

const stallAt = (index: number) =>
  use(stall, { name: `stall_${index + 1}`, x: 125 + (index % 3) * 232, y: 125 + Math.floor(index / 3) * 218 });

export const auctionPage1 = page("AuctionPage1", { parts: [part(AuctionPage1)] }, [
  picture("hall", "auction://foyer", { y: 1334 - 1760, w: 750, h: 1760, ...BELOW }),
  picture("cabinet", "auction://cabinet", { x: 18, y: CABINET, ...BELOW }),
  picture("board", "auction://board", { ...middle(375, CABINET - 34), ...BELOW }, [
    text("", "拍卖行", { ...sized(SIGN, 44), fill: "#ffe27a" }, middle(142, 36)),
  ]),
  box("$auctionStallLayer", { x: 18, y: CABINET + 20, w: 714, h: 460, ...BELOW }, [0, 1, 2, 3, 4, 5].map(stallAt)),
  person("figures://madam", 566, 1130, 0.8, "idle"),
  person("auction://skel/auctioneer", 210, 1150, 0.92, "idle1"),
  mainButton("$sureBtn", "开始拍卖", { x: 145, y: 1334 - 162, w: 460, h: 114, size: 46, ...BELOW }),
  signKey("$backBtn", "back", { x: 22, y: 26, ...ABOVE }),
  use(menuGold, { x: 120, y: 40, ...ABOVE }),
  use(secretaryItem, { name: "$SecretaryItem", x: 612, y: 26, ...ABOVE }),
]);
