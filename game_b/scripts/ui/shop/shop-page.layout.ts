import { skeleton } from "#engine/figures";
import { box, mask, middle, part, picture, text, use } from "#engine/layout";
import { autoLayout, Button } from "#engine/widgets";
import {
  BELOW,
  bubble,
  page,
  price,
  rays,
  SIGN,
  signKey,
  sized,
  tag,
  videoButton,
  wanted,
} from "../../../assets/pieces";
import { BUILDING_ID, FMButton } from "../../core";
import { menuGold } from "../prefabs/menu/menu-gold.layout";
import { taskPromise } from "../prefabs/order/task-promise.layout";
import { dusk, nightGlow } from "../prefabs/street/night.layout";
import { Sway } from "../prefabs/street/sway";
import { ShopItem } from "./shop-item";
import { ShopPage } from "./shop-page";

/**
 * Position of the counter on the shortest phone. The shop is aligned to the bottom; taller phones show more of the
 * wall.
 */
const COUNTER = 390;
const CASE = { w: 216, h: 232 };

const WORDS = "没有需要的商品，\n可以试试\n[color=#d93123][重新进货][/color]";

export const shopPage = page("ShopPage", { parts: [part(ShopPage)] }, [
  picture("wall", "shop://wall", { y: 1334 - 1760, w: 750, h: 1760, ...BELOW }),
  picture("lamp", "shop://lamp", { x: 378, y: -430, pivot: [0.5, 0], ...BELOW, parts: [part(Sway, { degrees: 2 })] }),
  dusk({ y: 1334 - 1760, w: 750, h: 1760, ...BELOW }, { strength: 0.35 }),
  nightGlow({ ...middle(378, -10), scale: 4, ...BELOW }),
  skeleton("$keeper", "figures://shopkeeper", { x: 382, y: COUNTER + 234, scale: 1.62, plays: "idle", ...BELOW }),
  picture("counter", "shop://counter", { y: COUNTER - 44, ...BELOW }),
  bubble("$words", WORDS, { x: 484, y: 102, w: 254, h: 150, size: 27, rich: true, ...BELOW }),
  autoLayout(
    "$shopLayer",
    { x: 33, y: COUNTER + 22, w: 684, h: 720, runs: "grid", gap: [18, 12], fitsChildren: false, ...BELOW },
    [],
  ),
  videoButton("$refreshShopBtn", "重新进货", { x: 165, y: 1154, w: 420, ...BELOW }),
  taskPromise(BUILDING_ID.shop, { x: 375, y: 1284, ...BELOW }),
  signKey("$closeBtn", "close", { x: 22, y: 26, follow: { y: 0 } }),
  use(menuGold, { x: 530, y: 40, follow: { y: 0 } }),
  box("$orderNd", { x: 22, y: 132, follow: { y: 0 } }),
]);

export const shopItem = box(
  "ShopItem",
  { ...CASE, pivot: [0.5, 0.5], parts: [part(Button), part(FMButton), part(ShopItem)] },
  [
    picture("$haloNd", "shop://halo", { ...CASE, hidden: true }),
    picture("$frameSp", "shop://frame-0", middle(108, 116, CASE.w, CASE.h)),
    mask("$shineNd", { x: 17, y: 19, w: 182, h: 140, hidden: true }, [rays("$lightNd", middle(91, 70, 420, 420))]),
    picture("$iconSp", null, middle(108, 84, 124, 124)),
    picture("$nameSp", "publicRes://ui/tag-red", { ...middle(108, 160, 100, 42) }, [
      text("$nameLb", "", sized(SIGN, 27), { ...middle(50, 20), follow: { x: 0.5 } }),
    ]),
    price("$goldLb", "", 108, 204, 27),
    wanted("$taskSignNd", 200, 12, { hidden: true }),
    picture("$selloutSignNd", "shop://sold-out", { ...CASE, hidden: true }, [
      tag("", "售罄", "grey", { x: 108, y: 92, size: 38 }),
    ]),
  ],
);
