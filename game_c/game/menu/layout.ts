import { asset, box, type Element, middle, part, partAt, picture, text } from "#engine/layout";
import { CoversWindow, PressEffect, VIEW } from "#engine/stage";
import { COIN, Views, WORK_FOOT } from "../addresses";
import { coinCounter, starCounter } from "../coins/counters";
import {
  BRUSHED,
  Button,
  badgeButton,
  breathes,
  button,
  dust,
  ENGRAVED,
  glints,
  glow,
  icon,
  lampLight,
  PLAIN,
  SpansWindow,
  STAGE,
  sparks,
} from "../pieces";
import { type GoodsRow, GoodsTable } from "../tables/goods-table";
import { GoodsPrefab, STARS, starPicture } from "./goods-prefab";
import { GoodsView } from "./goods-view";

const CARD = { w: 240, h: 340 };
/** In the corner, so that the silhouette stays visible. */
const LOCK = middle(182, 170, 52, 52);
const WORK = { w: 188, h: 188, pivot: WORK_FOOT };
const [SHELF_TOP, SHELF_FOOT] = [112, 1132];
const BUTTONS_Y = SHELF_FOOT + 98;
const BUTTONS_FOOT = BUTTONS_Y + 64;

const PRESSED = { parts: [part(PressEffect)] };
const PALE_NUMBER = { ...PLAIN, size: 32, fill: "#f0bd7c" };
const COUNTDOWN = {
  ...PLAIN,
  size: 40,
  fill: "#ff0400",
  shadows: [],
  outline: { color: "#0c0403", width: 0.22 },
};

function card({ id, motto }: GoodsRow): Element {
  const [column, shelf] = [(id - 1) % 3, Math.floor((id - 1) / 3)];
  const place = middle(375 + (column - 1) * CARD.w, SHELF_TOP + (shelf + 0.5) * CARD.h, CARD.w, CARD.h);
  const script = part(GoodsPrefab, { goodsId: id, tipsEarnPrefab: asset(VIEW, Views.tipsEarn) });
  return box(`goodsItem${id}`, { ...place, parts: [script, part(PressEffect)] }, [
    picture("back", "cabinet/niche-back.png", middle(120, 119)),
    picture("next", "cabinet/niche-back.png", { ...middle(120, 119), blend: "add", parts: [breathes(0.5, 2.4)] }),
    picture("jadeLight", "ui/glow.png", { ...middle(120, 200, 200, 48), tint: "#2fc583" }),
    text("id", `${id}`, PALE_NUMBER, middle(44, 42)),
    glow("addLight", { ...middle(120, 120, 260, 250), alpha: 0.7, parts: [breathes(0.25, 2)] }),
    picture("rim", null, { ...WORK, x: 122, y: 206, tint: "#ffb266", alpha: 0.85 }),
    picture("hollow", null, { ...WORK, x: 120, y: 203, tint: "#1c0e07", alpha: 0.9 }),
    picture("shadow", null, { ...WORK, x: 138, y: 198, scale: 0.92, tint: "#000000", alpha: 0.3 }),
    picture("icon", null, { ...WORK, x: 120, y: 203 }),
    picture("bg", "cabinet/niche.png"),
    picture("add", "ui/plus.png", middle(182, 174, 84, 84)),
    picture("lock", "ui/lock.png", LOCK),
    picture("fallingLock", "ui/lock.png", { ...LOCK, hidden: true }),
    picture("idBg", "ui/plate.png", middle(44, 41, 44, 38), [
      text("id2", `${id}`, { ...ENGRAVED, size: 26 }, middle(22, 18)),
    ]),
    // Playing the card costs coins.
    picture("coin", COIN, middle(196, 42, 44, 44)),
    text("mean", motto, BRUSHED, middle(120, 262)),
    STARS.map((count) => picture(`star${count}`, starPicture(false), middle(12 + count * 36, 304, 34, 34))),
    box("sheen", {}, [glints(120, 112, 80, 110, 0.15 + id * 0.013)]),
    sparks(120, 120),
  ]);
}

export const goodsScene = () =>
  box(
    "GoodsView",
    { ...STAGE, parts: [part(GoodsView, { btnSuper: partAt("BtnSuper", Button), contentFoot: BUTTONS_FOOT })] },
    [
      picture("Bg", "cabinet/wall.png", { ...STAGE, parts: [part(CoversWindow)] }),
      picture("top", "cabinet/top.png", { y: SHELF_TOP - 260, w: 750, h: 260, parts: [part(SpansWindow)] }),
      picture("foot", "cabinet/foot.png", { y: SHELF_FOOT, w: 750, h: 520, parts: [part(SpansWindow)] }),
      box(
        "frets",
        {},
        [0, 1, 2].map((band) => picture(`fret${band}`, "cabinet/fret.png", middle(375, 0))),
      ),
      picture("shade", "cabinet/shade.png", { ...STAGE, alpha: 0.45, parts: [part(CoversWindow)] }),
      lampLight(0),
      Object.values(GoodsTable).map(card),
      picture("arriving", null, { ...WORK, z: 2, hidden: true }),
      dust(620),
      coinCounter(36, 26),
      starCounter(292, 26),
      glow("startLight", { ...middle(375, BUTTONS_Y, 560, 240), alpha: 0.3, parts: [breathes(0.2, 2.4)] }),
      badgeButton("BtnCoin", "免费金币", COIN, { ...middle(108, BUTTONS_Y, 172, 128), ...PRESSED }),
      button("BtnStart", "gold", "购买原石", {
        ...middle(375, BUTTONS_Y, 328, 128),
        size: 48,
        after: icon(COIN, 52),
        ...PRESSED,
      }),
      badgeButton(
        "BtnSuper",
        "超级矿区",
        "ui/crown.png",
        { ...middle(642, BUTTONS_Y, 172, 128), ...PRESSED },
        text("BtnSuperCd", "00:00", COUNTDOWN, { ...middle(0, -21), hidden: true }),
      ),
    ],
  );
