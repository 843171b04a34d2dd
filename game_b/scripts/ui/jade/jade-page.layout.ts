import { skeleton } from "#engine/figures";
import { at, box, middle, part, picture, text, use } from "#engine/layout";
import {
  ABOVE,
  BELOW,
  bubble,
  dialog,
  mainButton,
  page,
  price,
  SIGN,
  signKey,
  sized,
  TALK,
  videoButton,
  wanted,
} from "../../../assets/pieces";
import { menuGold } from "../prefabs/menu/menu-gold.layout";
import { secretaryItem } from "../prefabs/secretary/secretary-item.layout";
import { nightGlow, roundWindow } from "../prefabs/street/night.layout";
import { Sway } from "../prefabs/street/sway";
import { JadeDialogPage } from "./jade-dialog-page";
import { JadeItem } from "./jade-item";
import { JadePage } from "./jade-page";

/**
 * Position of the counter's edge on the shortest phone. The room is aligned to the bottom; taller phones show more
 * wall.
 */
const COUNTER = 1334 - 640;
const STONE = { w: 440 * 0.6, h: 300 * 0.6 };

const jadeItem = box("JadeItem", { w: 230, h: 260, pivot: [0.5, 0.5], parts: [part(JadeItem)] }, [
  box("$stoneNd", middle(115, 90, STONE.w, STONE.h), [
    picture("$iconSp", null, middle(STONE.w / 2, STONE.h / 2, STONE.w, STONE.h)),
    picture("$sellOutSign", "jade://sold-out", { ...middle(STONE.w / 2, STONE.h / 2), turn: -10, hidden: true }, [
      text("", "售罄", sized(SIGN, 36), middle(95, 35)),
    ]),
  ]),
  wanted("$taskSignNd", 200, 18, { hidden: true }),
  picture("$nameSp", "publicRes://ui/tag-grey", middle(115, 192, 100, 40), [
    text("$nameLb", "", sized(SIGN, 24), { ...middle(50, 19), follow: { x: 0.5 } }),
  ]),
  price("$goldLb", "", 115, 236, 28, { fill: "#fff6d8" }),
]);

const lantern = (x: number, y: number, degrees: number) =>
  picture("", "jade://lantern", { x, y, pivot: [0.5, 0], ...BELOW, parts: [part(Sway, { degrees })] }, [
    nightGlow({ ...at(0, -778), scale: 1.3 }),
  ]);

export const jadePage = page("JadePage", { parts: [part(JadePage)] }, [
  picture("room", "jade://room", { y: 1334 - 1760, w: 750, h: 1760, ...BELOW }),
  roundWindow(COUNTER - 400, 174),
  lantern(132, COUNTER - 1190, 2),
  lantern(618, COUNTER - 1190, -2.4),
  skeleton("$keeper", "jade://skel/keeper", { x: 375, y: COUNTER + 250, scale: 1.5, plays: "idle", ...BELOW }),
  picture("counter", "jade://counter", { y: COUNTER - 20, w: 750, ...BELOW }),
  bubble("words", "", { x: 474, y: COUNTER - 318, w: 258, h: 136, size: 26, wordsName: "$dialogLb", ...BELOW }),
  picture("board", "jade://board", { ...middle(375, COUNTER + 404), ...BELOW }, [
    text("", "琳琅玉市", { ...sized(SIGN, 44), fill: "#ffe27a" }, middle(142, 36)),
  ]),
  box(
    "$jageItemLayer",
    { y: COUNTER + 40, w: 750, h: 260, ...BELOW },
    [140, 375, 610].map((x, index) => use(jadeItem, { name: `item_${index + 1}`, x, y: 130 })),
  ),
  videoButton("$refreshBtn", "换一批", { x: 26, y: 1334 - 152, w: 296, ...BELOW }),
  mainButton("$bargainBtn", "讲价", { x: 344, y: 1334 - 162, w: 380, h: 114, size: 46, ...BELOW }),
  box("$goodHintLayer", { y: COUNTER - 480, w: 750, h: 130, hidden: true, ...BELOW }, [
    picture("plate", "jade://good-hint", middle(375, 65), [
      text("", "有好石头！", { ...sized(SIGN, 50), fill: "#ffffff" }, middle(350, 62)),
    ]),
  ]),
  signKey("$backBtn", "back", { x: 22, y: 26, ...ABOVE }),
  use(menuGold, { x: 126, y: 41, ...ABOVE }),
  box("$orderNd", { x: 22, y: 136, ...ABOVE }),
  use(secretaryItem, { name: "$SecretaryItem", x: 612, y: 26, ...ABOVE }),
]);

export const jadeDialogPage = page("JadeDialogPage", { parts: [part(JadeDialogPage)] }, [
  dialog("换一批", { h: 380, close: "$closeBtn" }, [
    text("", "换三块新的原石？", sized(TALK, 34), middle(353, 140, 560, 60)),
    videoButton("$sureBtn", "换一批", { x: 153, y: 220, w: 400 }),
  ]),
]);
