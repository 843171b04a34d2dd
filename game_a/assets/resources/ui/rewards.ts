/*
 * Builds the pages that hand out rewards: one with an overview and three guides, and one for
 * returning players. Small functions make the parts that the guides have in common, at fixed
 * places in a panel of one size. Two levels of controllers decide what is visible: `state` on the
 * page picks the overview or a guide, and `step` inside a guide picks its progress. Cards have a
 * `state` of their own, separate from the page's.
 */
import { box, type Child, type ElementOptions, middle, shape, text } from "#engine/layout";
import { ease } from "#engine/time";
import { component, label, loader, type Pose, timeline, use } from "#engine/ui";
import {
  GOLDEN,
  goldButton,
  knobButton,
  ON_PAPER,
  ON_WOOD,
  PAGE,
  sized,
  slate,
  ui,
  veil,
  WINDOW_WIDTH,
  windowFrame,
  woodButton,
} from "../../pieces";

const PANEL = { w: WINDOW_WIDTH, h: 760 };
const MIDDLE = PANEL.w / 2;
const PROSE = { ...sized(ON_PAPER, 32), lineHeight: 1.5 };

/**
 * Without a close button, because the sidebar page has one knob, "btn_back", for all its panels.
 */
const frame = (title: string) => windowFrame("", title, { h: PANEL.h, closes: false });
/**
 * The glow's centre is at 64 + 350 = 414, the same x as the reward's icon, which is drawn later
 * and so lies above it.
 */
const showcase = () => slate({ x: 64, y: 140, w: 480, h: 216 }, [ui("glow", { ...middle(350, 84, 160), alpha: 0.7 })]);
const arrow = () => ui("sign-back", { ...middle(MIDDLE, 226, 52), turn: 180 });
const gameIcon = () => loader("gameIcon", middle(190, 222, 124, 124));
const gameName = (name: string) => text(name, "", sized(ON_WOOD, 30), middle(190, 314, 200, 48));
const rewardIcon = () => loader("icon", middle(414, 222, 116, 116));
const amount = () => text("text_value", "", sized(GOLDEN, 42), middle(414, 312, 200, 56));
const prose = (words: string, options: ElementOptions = {}) =>
  text("text_desc", words, PROSE, { ...middle(MIDDLE, 470, 480, 170), ...options });
/**
 * Variants of the label are given through `looks`, keyed by the panel's `step`.
 */
const claim = (title: string, looks?: ElementOptions["looks"]) =>
  goldButton("btn_get", title, { ...middle(MIDDLE, 644, 400, 116), looks });
/**
 * All panels call their controller `step`, but each passes its own pages. The names in `shownOn`
 * and `looks` must be among them.
 */
const panel = (name: string, step: readonly string[], children: readonly Child[]) =>
  component(name, { ...PANEL, opaque: true, controllers: { step } }, children);

/**
 * Moves the mark 8 to the right and back. It uses the offset `dx`, so it works wherever the mark
 * is placed.
 */
const point = timeline(
  {
    _mark: [
      [0, { dx: 0 }],
      [0.4, { dx: 8 }, ease.sineInOut],
      [0.8, { dx: 0 }, ease.sineInOut],
    ],
  },
  { loops: true, plays: true },
);

/**
 * The mark is an inner element, so its swing doesn't interfere with a layout that moves the whole
 * pointer, as `sidebarPanel` does.
 */
export const pointer = component("handcmp", { transitions: { t0: point } }, [
  box("_mark", {}, [shape("", { ...middle(0, 0, 20, 20), fill: "#c9472f", radius: 4, turn: 45 })]),
]);

const STEPS = ["first", "second", "third"];
/**
 * Centres of the lines: 412, 472 and 532.
 */
const stepY = (at: number) => 412 + at * 60;
const whileTold = { shownOn: { step: STEPS } };
/**
 * A line is faint until the controller reaches its own step, then fully opaque; `at` picks both
 * the row and the step. The box is 56 high and begins 28 above the row's centre, so the first one
 * spans 384 to 440.
 */
const step = (name: string, words: string, at: number) =>
  text(name, words, PROSE, {
    ...{ x: 116, y: stepY(at) - 28, w: 430, h: 56, align: "left", alpha: 0.5, ...whileTold },
    looks: { step: { [STEPS[at]]: { alpha: 1 } } },
  });

/**
 * The instructions and the pointer are shown during the three steps, the prose in their place
 * afterwards. The pointer starts at the first row, so `looks` lists just the second and third. In
 * the same way the button keeps its first label during all the steps and changes with "claimable"
 * and "claimed".
 */
export const sidebarPanel = panel(
  "giftCmp",
  [...STEPS, "claimable", "claimed"],
  [
    frame("侧边栏奖励"),
    showcase(),
    step("", "1.点击下方按钮进入侧边栏", 0),
    step("txt_step2", "", 1),
    step("", "3.回到游戏领取奖励", 2),
    use("", pointer, {
      ...{ x: 84, y: stepY(0), glide: 0.15, ...whileTold },
      looks: { step: { second: { y: stepY(1) }, third: { y: stepY(2) } } },
    }),
    amount(),
    prose("每天从侧边栏进入游戏\n都能领取一次奖励", { shownOn: { step: ["claimable", "claimed"] } }),
    gameIcon(),
    gameName("txt_name"),
    arrow(),
    claim("进入侧边栏", { step: { claimable: { text: "领取奖励" }, claimed: { text: "已领取" } } }),
    box(""),
    rewardIcon(),
  ],
);

/**
 * The part that two guides share, in the order in which it is drawn. The empty boxes draw nothing
 * but still take places among the children, so removing one would shift those that follow.
 */
const offer = (title: string, words: string, action: Child) => [
  [frame(title), showcase(), arrow()],
  [amount(), prose(words), action, rewardIcon()],
  [box(""), box("")],
];

export const subscribePanel = panel(
  "giftCmp1",
  ["missing", "present"],
  [offer("订阅奖励", "订阅游戏的消息\n即可领取奖励", claim("订阅")), gameIcon()],
);

/**
 * When the shortcut is present, the same button changes its label from adding to claiming.
 */
export const shortcutPanel = panel(
  "giftCmp2",
  ["missing", "present"],
  [
    offer(
      "桌面奖励",
      "把游戏添加到桌面\n即可领取一次奖励",
      claim("添加到桌面", { step: { present: { text: "领取奖励" } } }),
    ),
    box(""),
    gameIcon(),
    gameName("gameName"),
  ],
);

const CARD = { w: 490, h: 250 };
/**
 * The three buttons of a card share one place, and each belongs to one state, so they replace each
 * other.
 */
const cardButton = (state: string) => ({ ...middle(352, 170, 216, 96), shownOn: { state } });

/**
 * The button for "claimed" is disabled and serves as a notice. The title and the amount are empty
 * until they are set from outside.
 */
export const rewardCard = label(
  "itemDailyReward",
  { ...CARD, controllers: { state: ["offer", "claimable", "claimed"] } },
  [
    slate(CARD, [ui("glow", { ...middle(116, 100, 170), alpha: 0.7 })]),
    goldButton("btnStart", "领取", cardButton("claimable")),
    loader("icon", middle(116, 100, 124, 124)),
    text("txt_lv", "", sized(GOLDEN, 42), middle(116, 196, 190, 56)),
    text("title", "", ON_WOOD, middle(352, 72, 236, 56)),
    goldButton("btnGuide", "前往", cardButton("offer")),
    goldButton("btnStartG", "已领取", { ...cardButton("claimed"), enabled: false }),
  ],
);

/**
 * The empty path addresses the component itself, so the whole page fades within 0.2.
 */
const fade = (from: Pose, to: Pose) =>
  timeline({
    "": [
      [0, from],
      [0.2, to, ease.quadOut],
    ],
  });
/**
 * Unlike `point`, these don't set `plays` or `loops`: the page has to be told to play them.
 */
const transitions = { show: fade({ alpha: 0 }, { alpha: 1 }), close: fade({ alpha: 1 }, { alpha: 0 }) };

/** A place in the panel that stands in the middle of the page. */
const inPanel = (x: number, y: number, state?: string) => ({
  x: (PAGE.w - PANEL.w) / 2 + x,
  y: (PAGE.h - PANEL.h) / 2 + y,
  follow: { x: 0.5, y: 0.5 },
  shownOn: state ? { state } : undefined,
});
/**
 * Cards are 250 high and rows 280 apart, which leaves 30 between them. The margin of 59 centres a
 * card: 59 + 490 + 59 = 608.
 */
const card = (name: string, title: string, row: number) =>
  use(name, rewardCard, { ...inPanel(59, 150 + row * 280, "overview"), title });

/**
 * The veil and "btn_back" are given no state, so they stay on every page of the controller. The
 * knob follows the panels in the list, so it is drawn above them. The overview's frame comes
 * before the cards for the same reason.
 */
export const sidebar = component(
  "Sidebar",
  { ...PAGE, controllers: { state: ["overview", "sidebar", "subscribe", "shortcut"] }, transitions },
  [
    veil("img_bg"),
    use("guide", sidebarPanel, inPanel(0, 0, "sidebar")),
    use("cmpSubscribe", subscribePanel, inPanel(0, 0, "subscribe")),
    use("cmpShortcut", shortcutPanel, inPanel(0, 0, "shortcut")),
    box("", inPanel(0, 0, "overview"), [frame("福利")]),
    knobButton("btn_back", "resources://ui/sign-cross", inPanel(PANEL.w - 67, -26)),
    card("side", "侧边栏", 0),
    card("scribe", "订阅", 2),
    card("shortcut", "添加到桌面", 1),
    woodButton("btn_test", "测试", { ...inPanel(0, PANEL.h + 20), hidden: true }),
  ],
);

/**
 * Has no controller, so `inPanel` is called without a state and nothing here depends on one. The
 * coin is centred by 304 - 70 with a width of 140, and the button by 104 + 400 + 104 = 608.
 */
export const feedReward = component("FeedReward", { ...PAGE, transitions }, [
  veil("img_bg"),
  woodButton("btn_test", "测试", { ...inPanel(0, PANEL.h + 20), hidden: true }),
  box("", inPanel(0, 0), [frame("回归奖励")]),
  goldButton("btn_get", "领取奖励", { ...inPanel(104, 586), w: 400, h: 116 }),
  box("", inPanel(0, 0), [showcase()]),
  loader("", { ...inPanel(MIDDLE - 70, 178), w: 140, h: 140, url: "resources://gold" }),
  text("txt_time", "", ON_PAPER, { ...inPanel(64, 430), w: 480, h: 60 }),
]);
