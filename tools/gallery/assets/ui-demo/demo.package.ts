/*
 * Builds a UI demo of four pages: controls, a list, fill modes and motion. The home component
 * holds them all, and its `page` controller ties them together: a tab selects a value, and the
 * page with that value is shown. The exported package also lists the toast and the question, which
 * no page places.
 */
import { box, FILL, middle, picture, shape, text } from "#engine/layout";
import { ease } from "#engine/time";
import {
  button,
  component,
  type FillMode,
  list,
  loader,
  progressBar,
  textInput,
  timeline,
  uiPackage,
  use,
} from "#engine/ui";
import { art, CAPTION, groove, key, ON_PAPER, ON_WOOD, panel, rail, tab, toggle } from "./pieces";

const FILLS: FillMode[] = ["none", "scale", "matchHeight", "matchWidth", "free", "noBorder"];
/**
 * The pivot is the middle of the left edge, so `y` is the middle line of the control beside it: 70
 * for a rail of height 64 at 38.
 */
const caption = (words: string, y: number) => text("", words, ON_WOOD, { x: 50, y, pivot: [0, 0.5] });

/**
 * The shape for the selected state lies over the texts, so its color has an alpha of 40 in hex,
 * about a quarter, to let them show through.
 */
const row = button("row", { w: 650, h: 130, squeeze: 0.97 }, [
  panel("paper", 650, 130),
  loader("icon", { x: 24, y: 17, w: 96, h: 96 }),
  text("title", "茶壶", ON_PAPER, { x: 144, y: 65, pivot: [0, 0.5] }),
  text("price", "[color=#cd5801]{price=9999}[/color] 文", ON_PAPER, { x: 620, y: 65, pivot: [1, 0.5], rich: true }),
  shape("", { x: 6, y: 6, w: 638, h: 118, fill: "#0f844640", radius: 15, shownOn: { selected: true } }),
]);

/**
 * The toast rises by 40 while it fades in, stays until 1.6 seconds and is gone at 1.9. The
 * keyframe at 1.6 repeats the alpha of 1, or else the fade would begin at 0.25.
 */
const toast = component(
  "toast",
  {
    w: 480,
    h: 88,
    transitions: {
      show: timeline({
        "": [
          [0, { alpha: 0, dy: 40 }],
          [0.25, { alpha: 1, dy: 0 }, ease.backOut],
          [1.6, { alpha: 1 }],
          [1.9, { alpha: 0 }],
        ],
      }),
    },
  },
  [panel("lacquer", 480, 88), text("content", "一条消息", ON_WOOD, middle(240, 43))],
);

/**
 * `opener` toggles the `open` controller, on which the text beside it is shown. The empty `follow`
 * replaces the FILL that `panel` sets by default, because this panel backs only the text field and
 * not the whole component.
 */
const controls = component("controls", { w: 750, h: 1100, controllers: { open: false } }, [
  caption("音量", 70),
  rail("volume", { x: 190, y: 38, value: 20 }),
  caption("档位", 180),
  rail("steps", { x: 190, y: 148, max: 5, value: 2, wholeNumbers: true, reversed: true }),
  caption("进度", 290),
  progressBar("progress", { x: 190, y: 258, w: 400, h: 64, value: 20 }, [
    groove(400),
    text("title", "", ON_WOOD, middle(475, 32)),
  ]),
  caption("开张", 400),
  toggle("opener", { x: 190, y: 368, toggles: "open" }),
  text("", "店已开张", { ...ON_WOOD, fill: "#9be3ae" }, { ...middle(440, 400), shownOn: { open: true } }),
  panel("paper", 650, 88, { x: 50, y: 480, follow: {} }),
  textInput("sign", ON_PAPER, { x: 76, y: 490, w: 600, h: 68, prompt: "给店起个名字", maxLength: 12 }),
  key("ask", "成交", { x: 50, y: 620, w: 310, enabled: false }),
  key("tell", "吆喝", { x: 390, y: 620, w: 310 }),
]);

/**
 * Two columns and three rows: index 3 gets x = 70 + 350 = 420 and y = 60 + 300 = 360. The pale
 * shape has the size of the loader, so it shows how much of the area each mode fills.
 */
const fills = component(
  "fills",
  { w: 750, h: 1100 },
  FILLS.map((fill, index) =>
    box(fill, { x: 70 + (index % 2) * 350, y: 60 + Math.floor(index / 2) * 300 }, [
      shape("", { y: 50, w: 260, h: 130, fill: "#f9ecce" }),
      loader("", { y: 50, w: 260, h: 130, fill, url: "ui-demo://wares/teapot" }),
      text("", fill, CAPTION, middle(130, 260)),
    ]),
  ),
);

/**
 * `swing` loops, so its last keyframe equals its first, or the lantern would jump. The coin seems
 * to flip because its scaleX passes through zero to -1 and back, while it slows down on the way up
 * and speeds up on the way down.
 */
const motion = component(
  "motion",
  {
    w: 750,
    h: 1100,
    transitions: {
      swing: timeline(
        {
          lantern: [
            [0, { turn: -10 }],
            [1, { turn: 10 }, ease.sineInOut],
            [2, { turn: -10 }, ease.sineInOut],
          ],
        },
        { loops: true, plays: true },
      ),
      toss: timeline({
        coin: [
          [0, { dy: 0, scaleX: 1 }],
          [0.4, { dy: -260, scaleX: -1 }, ease.quadOut],
          [0.8, { dy: 0, scaleX: 1 }, ease.quadIn],
        ],
      }),
    },
  },
  [
    picture("lantern", "ui-demo://wares/red-paper-lantern", { x: 200, y: 60, w: 200, pivot: [0.5, 0] }),
    picture("coin", "ui-demo://wares/coin", middle(540, 400, 140)),
    key("throw", "抛", { x: 415, y: 520 }),
    picture("gem", "ui-demo://wares/gem-stone", { ...middle(200, 540, 160), draggable: true }),
    text("", "宝石可以拖动", CAPTION, middle(200, 660)),
  ],
);

/**
 * The keys keep their default width of 250, which gives equal gaps: 40 + 250 + 40 + 250 + 40 =
 * 620.
 */
const question = component("question", { w: 620, h: 400 }, [
  panel("paper", 620, 400),
  text("info", "买家出价[color=#cd5801]{price=9999}[/color]，同意吗？", ON_PAPER, { ...middle(310, 130), rich: true }),
  key("more", "加价", { x: 40, y: 250 }),
  key("ok", "成交", { x: 330, y: 250 }),
]);

/**
 * The keys are the values of the `page` controller and also begin the names of the tabs, so a new
 * entry needs a page in `home` that is shown on it.
 */
const PAGES = { controls: "控件", wares: "列表", fills: "填充", motion: "动画" };

/**
 * The bottom bar begins where the pages end, at 60 + 1100 = 1160. Tabs 170 wide at steps of 182
 * span 17 to 733, centred in 750. The toasts come last to lie above the pages, and take no touches
 * so that the page below them can still be used.
 */
const home = component("Home", { w: 750, h: 1334, controllers: { page: Object.keys(PAGES) } }, [
  shape("", { w: 750, h: 1334, fill: "#402112", follow: FILL }),
  use("controls", controls, { y: 60, shownOn: { page: "controls" } }),
  list("wares", { y: 60, w: 750, h: 1100, item: row, gap: 16, margin: 16, follow: FILL, shownOn: { page: "wares" } }),
  use("fills", fills, { y: 60, shownOn: { page: "fills" } }),
  use("motion", motion, { y: 60, shownOn: { page: "motion" } }),
  shape("", { y: 1160, w: 750, h: 174, fill: "#1f130d", follow: { y: 1 } }),
  Object.entries(PAGES).map(([page, title], index) =>
    tab(`${page}Tab`, title, { x: 17 + index * 182, y: 1190, follow: { y: 1 }, selects: { page } }),
  ),
  list("toasts", { y: 820, w: 750, h: 320, gap: 12, scrolls: false, closesUp: true, touchable: false }),
]);

export default uiPackage("Demo", "demo0001", {
  home0: home,
  ctrl0: controls,
  fill0: fills,
  moti0: motion,
  row00: row,
  toas0: toast,
  ques0: question,
  knob0: picture("knob", art("knob")),
});
