/*
 * Defines the alert, the loading screen and the window that offers more of a resource, together
 * with the frame that this window uses. Pages put a veil first, so it lies below the content and
 * covers the page behind. Texts left empty here are filled in by whoever shows the dialog.
 */
import { box, middle, text } from "#engine/layout";
import { ease } from "#engine/time";
import { component, loader, timeline, use } from "#engine/ui";
import {
  CENTRED,
  GOLDEN,
  goldButton,
  ON_PAPER,
  ON_WOOD,
  PAGE,
  POPS_IN,
  sized,
  slate,
  twinkling,
  ui,
  veil,
  WINDOW_WIDTH,
  windowFrame,
} from "../../pieces";

const MIDDLE = WINDOW_WIDTH / 2;

/**
 * The title is empty because each use sets its own, as `windowRes` does along with its height.
 */
export const frame = windowFrame("frame", "", {});

export const alertCmp = component("alertCmp", { w: WINDOW_WIDTH, h: 520, opaque: true, parts: POPS_IN }, [
  ui("window", { w: WINDOW_WIDTH, h: 520 }),
  ui("groove-filling", middle(MIDDLE, 134, 200, 4)),
  text("txt_title", "提示", sized(ON_PAPER, 46), middle(MIDDLE, 88)),
  text("txt_content", "", { ...ON_PAPER, lineHeight: 1.45 }, middle(MIDDLE, 244, 480, 180)),
  goldButton("btn_ok", "确定", middle(MIDDLE, 408, 300, 112)),
]);

export const alert = component("Alert", PAGE, [veil("bg"), use("view", alertCmp, CENTRED)]);

/**
 * Squeezing the coin to 0.06 of its width and widening it again looks like half a turn, so one
 * loop is a full turn. Meanwhile it rises by 20 and returns. The path must match the names in
 * `loading`.
 */
const spin = timeline(
  {
    "_wait/coin": [
      [0, { scaleX: 1, dy: 0 }],
      [0.25, { scaleX: 0.06, dy: -14 }, ease.sineIn],
      [0.5, { scaleX: 1, dy: -20 }, ease.sineOut],
      [0.75, { scaleX: 0.06, dy: -14 }, ease.sineIn],
      [1, { scaleX: 1, dy: 0 }, ease.sineOut],
    ],
  },
  { loops: true, plays: true },
);

/**
 * The text is no child of "_wait", so its place is given in the page: 667 + 72 = 739, inside the
 * slate, which spans 537 to 797.
 */
export const loading = component("Loading", { ...PAGE, transitions: { t1: spin } }, [
  veil("mask"),
  box("_wait", CENTRED, [
    slate(middle(0, 0, 340, 260)),
    ui("glow", { ...middle(0, -36, 200), alpha: 0.5 }),
    loader("coin", { ...middle(0, -26, 116, 116), url: "resources://gold" }),
  ]),
  text("text", "加载中...", sized(ON_WOOD, 32), { ...CENTRED, y: PAGE.h / 2 + 72, w: 290, h: 56 }),
]);

/**
 * The slate is a child of the icon and needs `z: -1` to lie behind its picture. The icon's corner
 * is at 304 - 80 = 224, so the slate begins at 114 and, being 380 wide, is centred in the window.
 * The glow's centre is at 114 + 190 = 304, the icon's own.
 */
export const windowRes = component(
  "WindowRes",
  { w: WINDOW_WIDTH, h: 680, controllers: { state: ["gold", "diamond", "energy"] } },
  [
    use("frame", frame, { h: 680, title: "再来一些" }),
    goldButton("ad", "免费领取", { ...middle(MIDDLE, 562, 400, 116), video: true }),
    loader("icon", middle(MIDDLE, 262, 160, 160), [
      slate({ x: -110, y: -40, w: 380, h: 320, z: -1 }, [ui("glow", { ...middle(190, 120, 240), alpha: 0.7 })]),
      twinkling(140, 18, 56),
    ]),
    text("count", "+100", sized(GOLDEN, 64), middle(MIDDLE, 396)),
  ],
);
