/*
 * Shows the shared pieces side by side on one sheet, so that their look can be judged together.
 * The sheet is declared once as a component; the tile then loads the pictures and adds one
 * instance of it to the root of its canvas.
 */
import { assets } from "#engine/assets";
import { PICTURE } from "#engine/draw";
import { box, middle, picture, text } from "#engine/layout";
import { buildItem, component, UiRoot } from "#engine/ui";
import { tile } from "#tools/tile";
import * as pieces from ".";

const { CAPTION, GOLDEN, ON_PAPER, sized } = pieces;
const { brassSlider, brassToggle, goldButton, knobButton, redButton, woodButton } = pieces;

/**
 * The button "deal" and the toggle "withVideo" meet through the controller `video`, so the three
 * names must agree. The window stands at x = (750 - 608) / 2 = 71. Its captions are centred at
 * 196, 302 and 408, and each control begins 32 above its caption's centre, at 164, 270 and 376.
 */
const sheet = component("Pieces", { w: 750, h: 1624, controllers: { video: true } }, [
  picture("", "resources://places/planks"),
  goldButton("gold", "完成", { x: 16, y: 30, w: 232 }),
  redButton("red", "打烊", { x: 259, y: 30, w: 232 }),
  woodButton("wood", "算了", { x: 502, y: 30, w: 232 }),
  goldButton("off", "完成", { x: 16, y: 150, w: 232, enabled: false }),
  goldButton("deal", "成交", { x: 259, y: 150, video: "video" }),
  brassToggle("withVideo", { x: 560, y: 166, toggles: "video" }),
  goldButton("open", "开张", { x: 16, y: 270, w: 400, h: 136 }),
  ["cross", "question", "turn"].map((sign, i) =>
    knobButton(sign, `resources://ui/sign-${sign}`, { x: 436 + i * 100, y: 290 }),
  ),
  pieces.slate({ x: 24, y: 430, w: 300, h: 150 }, [
    text("", "估价", CAPTION, middle(150, 36)),
    text("", "3250", sized(GOLDEN, 72), middle(150, 92)),
  ]),
  pieces.pill({ x: 350, y: 430, w: 206 }, [text("", "2764", GOLDEN, middle(103, 28))]),
  pieces.tipStrip("tip", "点击原石选购", { x: 350, y: 506 }),
  box("", { x: 71, y: 640, w: pieces.WINDOW_WIDTH, h: 660 }, [
    pieces.windowFrame("frame", "设置", { h: 660 }),
    ["音乐", "音效", "震动"].map((name, i) => text("", name, ON_PAPER, middle(104, 196 + i * 106))),
    brassSlider("music", { x: 167, y: 164, value: 60 }),
    brassSlider("effects", { x: 167, y: 270, value: 0 }),
    brassToggle("vibration", { x: 417, y: 376 }),
    woodButton("back", "返回首页", middle(304, 540, 360, 116)),
  ]),
]);

export const all = tile("The shared pieces", async ({ canvas }) => {
  // Waits for the pictures before the sheet is built. If the bundle is missing, the load is
  // skipped and the sheet is still added.
  await (await assets.loadBundle("resources"))?.loadFolder(PICTURE, "");
  UiRoot.create(canvas).addChild(buildItem(sheet));
});
