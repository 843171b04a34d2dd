// Not on the first screen: @late
import { box, type Child, type ElementOptions, middle, picture, text } from "#engine/layout";
import { component, type LoaderOptions, loader, use } from "#engine/ui";
import { GOLDEN, goldButton, ON_PAPER, sized, slate, ui, WINDOW_WIDTH, windowFrame } from "../../../pieces";
import { PHONE, phone, pointer, type Screen, SPOT } from "./phone";

export const PANEL = { w: WINDOW_WIDTH, h: 860 };

const MIDDLE = PANEL.w / 2;
/**
 * The same size as the reward card's slate, but positioned within the panel.
 */
const CASE = { x: 56, y: 140, w: 496, h: 304 };
/** The lower part of the phone is hidden by the edge of the showcase. */
const PHONE_AT = { x: CASE.x + 26, y: CASE.y + CASE.h - 6 - PHONE.h };
/**
 * Centre of the reward; the glow, icon, sparkles, arrow and amount are all placed from it, so they
 * move together.
 */
const PRIZE = { x: 440, y: 266 };
const PROSE = { ...sized(ON_PAPER, 32), lineHeight: 1.5 };

/**
 * Converts a spot on a phone to panel coordinates. PHONE_AT is (82, 166), so onPhone("sidebar",
 * 38, -14) gives x = 82 + 100 + 38 = 220 and y = 166 + 142 - 14 = 294.
 */
const onPhone = (screen: Screen, right = 0, down = 0) => ({
  x: PHONE_AT.x + SPOT[screen].x + right,
  y: PHONE_AT.y + SPOT[screen].y + down,
});

export const frame = (title: string) => windowFrame("", title, { h: PANEL.h, closes: false });
/**
 * The phones come last so that they cover the slate and the glow.
 */
const showcase = (phones: Child) =>
  box("", {}, [slate(CASE), ui("glow", { ...middle(PRIZE.x, PRIZE.y, 210), alpha: 0.8 }), phones]);
const arrow = () => ui("sign-back", { ...middle(346, PRIZE.y, 44), turn: 180 });
const sparkles = () =>
  box("", PRIZE, [ui("sparkle", middle(58, -66, 44)), ui("sparkle", { ...middle(-50, 54, 26), alpha: 0.8 })]);
const rewardIcon = () => loader("icon", { ...middle(PRIZE.x, PRIZE.y, 132, 132), url: "resources://gold" });
const amount = () => text("text_value", "", sized(GOLDEN, 48), middle(PRIZE.x - 4, PRIZE.y + 108, 190, 60));
/**
 * The order of the spreads matters: middle gives the size and centring, onPhone then replaces its
 * x and y, and the caller's options win over both.
 */
const gameIcon = (screen: Screen, options: LoaderOptions = {}) =>
  loader("gameIcon", { ...middle(0, 0, 80, 80), ...onPhone(screen), ...options });
const gameName = (name: string, screen: Screen, options: ElementOptions = {}) =>
  text(name, "", sized(ON_PAPER, 26), { ...middle(0, 0, 150, 40), ...onPhone(screen, 0, 68), ...options });
const prose = (words: string, options: ElementOptions = {}) =>
  text("text_desc", words, { ...PROSE, size: 36 }, { ...middle(MIDDLE, 566, 480, 170), ...options });
/**
 * Each panel names its button btn_get; only the title, and optionally the looks for a step,
 * differ.
 */
const claim = (title: string, looks?: ElementOptions["looks"]) =>
  goldButton("btn_get", title, { ...middle(MIDDLE, 744, 400, 116), looks });
const panel = (name: string, step: readonly string[], children: readonly Child[]) =>
  component(name, { ...PANEL, opaque: true, controllers: { step } }, children);

/**
 * The order counts, since step() finds the state that highlights a line by its index here.
 */
const STEPS = ["first", "second", "third"];
const DONE = ["claimable", "claimed"];
/**
 * The sidebar phone returns after the third step and stays for both finished states.
 */
const inSidebar = { shownOn: { step: ["second", ...DONE] } };

/**
 * Lines sit 60 apart, at y = 478, 538 and 598. All three show during STEPS, and the line whose
 * index matches the current step turns opaque and red while the others stay at alpha 0.62.
 */
const step = (name: string, words: string, at: number) =>
  text(name, words, PROSE, {
    ...{ x: 76, y: 478 + at * 60, w: 460, h: 56, align: "left", alpha: 0.62, shownOn: { step: STEPS } },
    looks: { step: { [STEPS[at]]: { alpha: 1, style: { ...PROSE, fill: "#a5281a" } } } },
  });

/**
 * The step controller drives everything: the phone changes with each of the first three steps
 * while the pointer glides to its next spot, and in the finished states the prose takes the place
 * of the three lines. The button keeps its first title until claimable replaces it.
 */
export const sidebarPanel = panel(
  "giftCmp",
  [...STEPS, ...DONE],
  [
    frame("侧边栏奖励"),
    showcase([
      phone("feed", { ...PHONE_AT, shownOn: { step: "first" } }),
      phone("sidebar", { ...PHONE_AT, ...inSidebar }),
      phone("shop", { ...PHONE_AT, shownOn: { step: "third" } }),
      picture("", "resources://ui/chest", { ...middle(0, 0, 116), ...onPhone("shop"), shownOn: { step: "third" } }),
    ]),
    step("", "1.点击下方按钮进入侧边栏", 0),
    step("txt_step2", "", 1),
    step("", "3.回到游戏领取奖励", 2),
    arrow(),
    amount(),
    prose("每天从侧边栏进入游戏\n都能领取一次奖励", { shownOn: { step: DONE } }),
    gameIcon("sidebar", inSidebar),
    gameName("txt_name", "sidebar", inSidebar),
    use("", pointer, {
      ...{ ...onPhone("feed", 14, 14), glide: 0.2, shownOn: { step: STEPS } },
      looks: { step: { second: onPhone("sidebar", 38, -14), third: onPhone("shop", 22, 14) } },
    }),
    claim("进入侧边栏", { step: { claimable: { text: "领取奖励" }, claimed: { text: "已领取" } } }),
    sparkles(),
    rewardIcon(),
  ],
);

/**
 * The button is passed in as a finished child, so a panel can vary it by step without this
 * function knowing the steps.
 */
const offer = (title: string, screen: Screen, words: string, action: Child) => [
  [frame(title), showcase(phone(screen, PHONE_AT)), arrow()],
  [amount(), prose(words), action, rewardIcon(), sparkles()],
  box(""),
];

export const subscribePanel = panel(
  "giftCmp1",
  ["missing", "present"],
  [
    offer("订阅奖励", "notice", "订阅游戏的消息\n即可领取奖励", claim("订阅")),
    gameIcon("notice", { url: "resources://icon" }),
  ],
);

/**
 * Keeps the add title while the step is missing and switches to the claim title once it is
 * present.
 */
const addOrClaim = claim("添加到桌面", { step: { present: { text: "领取奖励" } } });

export const shortcutPanel = panel(
  "giftCmp2",
  ["missing", "present"],
  [
    offer("桌面奖励", "home", "把游戏添加到桌面\n即可领取一次奖励", addOrClaim),
    ui("sparkle", { ...middle(0, 0, 40), ...onPhone("home", 42, -42) }),
    gameIcon("home"),
    gameName("gameName", "home"),
  ],
);
