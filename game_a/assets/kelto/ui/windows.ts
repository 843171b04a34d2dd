// Not on the first screen: @late
import { box, type Child, middle, picture, shape, text } from "#engine/layout";
import { component, loader } from "#engine/ui";
import { ReviveGold, SELL_CUSTOMER_CAP_PER_AD } from "../../../kelto/tuning";
import {
  brassSlider,
  brassToggle,
  goldButton,
  knobButton,
  ON_PAPER,
  ON_RED,
  PRICE_COLOR,
  sized,
  slate,
  ui,
  WINDOW_WIDTH,
  windowFrame,
  woodButton,
} from "../../pieces";
import { worriedCat } from "./worried-cat";

const MIDDLE = WINDOW_WIDTH / 2;
const OFFER_HEIGHT = 720;
const PROSE = { ...sized(ON_PAPER, 34), lineHeight: 1.5 };

/**
 * Markup for an amount, which needs a text with rich: true, as offerWords sets it. Placeholders
 * such as {total=4000} go inside, so the amount keeps the colour and size.
 */
const price = (words: string) => `[color=${PRICE_COLOR}][size=42]${words}[/size][/color]`;
/**
 * The height is given again to windowFrame by the callers, and both must agree.
 */
const sheet = (name: string, h: number, children: readonly Child[]) =>
  component(name, { w: WINDOW_WIDTH, h, opaque: true }, children);

/** A dark, lit field in which an offer shows its subject. */
const showcase = (children: readonly Child[] = []) =>
  slate({ x: 84, y: 142, w: 440, h: 236 }, [ui("glow", { ...middle(220, 118, 230), alpha: 0.75 }), children]);
const offerWords = (name: string, words: string) =>
  text(name, words, PROSE, { ...middle(MIDDLE, 460, 480, 130), rich: true });
/**
 * The three offers share the button name "ok". With video: true the title moves right by 32, half
 * of the mark and its gap, to make room for the mark.
 */
const accept = (title: string) => goldButton("ok", title, { ...middle(MIDDLE, 602, 400, 116), video: true });
const coin = (x: number, y: number, size: number, turn: number) =>
  picture("", "resources://gold", { ...middle(x, y, size), turn });

export const windowNoMoney = sheet("WindowNoMoney", OFFER_HEIGHT, [
  windowFrame("", "金币不足", { h: OFFER_HEIGHT }),
  showcase([coin(128, 140, 112, -20), coin(312, 140, 112, 16), coin(220, 114, 164, 0)]),
  offerWords("info", `钱庄可以借你${price("{total=4000}")}金币\n打烊时只需归还${price("{perday=1000}")}`),
  accept("借款"),
]);

/**
 * The pivot is the middle of the right edge, so a mirrored hand flips about that edge and reaches
 * in from the other side.
 */
const reaching = (hand: number, x: number, y: number, mirrored = false) =>
  picture("", `kelto://res/手/shou_${hand}`, { x, y, w: 400, pivot: [1, 0.5], scale: [mirrored ? -1 : 1, 1] });

/**
 * The hands are clipped to a box inset by 7 in the showcase. Their x values, 164 and 262, have
 * their middle at 213, which is the pendant's 220 less that inset.
 */
export const windowMoreCustomer = sheet("WindowMoreCustomer", OFFER_HEIGHT, [
  windowFrame("", "招揽顾客", { h: OFFER_HEIGHT }),
  showcase([
    component("", { x: 7, y: 7, w: 426, h: 222, clips: true }, [reaching(2, 164, 128), reaching(5, 262, 128, true)]),
    picture("", "kelto://shop/pendant", middle(220, 112, 150)),
  ]),
  offerWords("info", `到门口吆喝一声\n从此每天多来${price(`${SELL_CUSTOMER_CAP_PER_AD}`)}位顾客`),
  accept("招揽"),
]);

/**
 * The band comes last, so it covers part of the three lines that stand for writing.
 */
const bill = ui("tile", { ...middle(94, 112, 230, 170), scale: 0.64, turn: -9 }, [
  text("", "租金", sized(ON_PAPER, 54), middle(115, 54)),
  [104, 124, 144].map((y) => shape("", { x: 30, y, w: 170, h: 3, fill: "#b0763a80" })),
  picture("", "kelto://shop/band", { ...middle(128, 124), turn: -9 }, [
    text("", "未付", sized(ON_RED, 32), middle(68, 25)),
  ]),
]);

/**
 * The coin is a child of the sheet, not of the showcase, so its position counts from the window's
 * corner: 338 is 196 below the showcase's top at 142. As the last child it lies above the cat and
 * the bill.
 */
export const windowLose = sheet("WindowLose", OFFER_HEIGHT, [
  windowFrame("", "付不起租金了", { h: OFFER_HEIGHT }),
  showcase([bill, worriedCat({ x: 294, y: 198, scale: 0.355 })]),
  offerWords("", `再撑一天：今日应付全免\n另得${price(`${ReviveGold}`)}金币`),
  accept("东山再起"),
  loader("icon", { ...middle(MIDDLE - 76, 338, 52, 52), turn: 18, url: "resources://gold" }),
]);

/**
 * Middle of a row: 200, 312 and 424 for rows 0 to 2. The controls are 64 high, so they subtract 32
 * to be centred on it.
 */
const rowY = (row: number) => 200 + row * 112;

/**
 * The frame's own closing button is turned off, because the window brings one named "close". The
 * rows of the controls must match the order of the captions: bgm belongs to row 0, sfx to row 1.
 */
export const windowSettings = sheet("WindowSettings", 700, [
  windowFrame("", "设置", { h: 700, closes: false }),
  box(
    "",
    {},
    ["音乐", "音效", "震动"].map((name, row) => text("", name, ON_PAPER, middle(104, rowY(row)))),
  ),
  knobButton("close", "resources://ui/sign-cross", { x: WINDOW_WIDTH - 67, y: -26 }),
  woodButton("back", "返回首页", middle(MIDDLE, 572, 360, 116)),
  brassSlider("sfx", { x: 167, y: rowY(1) - 32 }),
  brassSlider("bgm", { x: 167, y: rowY(0) - 32 }),
  brassToggle("vibrate", { x: 417, y: rowY(2) - 32 }),
]);

/**
 * Icon, title and words, in the order of display. The words have room for two lines, so the line
 * break is set by hand.
 */
const LESSONS = [
  ["kelto://shop/stone", "进货", "挑一块原石买下。\n皮下有没有玉，全凭眼力。"],
  ["kelto://shop/chisel", "开石", "磨开石皮：越绿越透越值钱，\n裂纹会让它跌价。"],
  ["kelto://res/加工/pingan_ui", "雕刻", "摆上器型送去加工，隔天取货。\n红色：出界、压黑裂或太挤。"],
  ["kelto://shop/pendant", "出售", "每位顾客自选一件玉器出价，\n合适就成交，不卖他便离开。"],
  ["resources://gold", "打烊", "打烊时付清今日应付。\n租金一天比一天贵。"],
];

/**
 * Rows are 138 apart. The fifth begins at 692 and its slate ends at 810, above the button's top at
 * 846. A sixth would begin at 830 and run into the button, unless the window grows.
 */
function lesson([icon, name, words]: string[], row: number) {
  return box("", { x: 58, y: 140 + row * 138 }, [
    slate({ y: 6, w: 112, h: 112 }, [picture("", icon, middle(56, 56, 84))]),
    text("", name, { ...sized(ON_PAPER, 32), fill: "#a5281a" }, { x: 132, w: 360, h: 44, align: "left" }),
    text("", words, { ...sized(ON_PAPER, 27), weight: 700 }, { x: 132, y: 44, w: 372, h: 78, align: "left" }),
  ]);
}

/**
 * map passes the index as the row. The last lesson is added outside that box, so it needs its row,
 * 4, spelled out.
 */
export const windowHelp = sheet("WindowHelp", 1010, [
  windowFrame("", "玩法", { h: 1010 }),
  box("", {}, LESSONS.slice(0, -1).map(lesson)),
  lesson(LESSONS.at(-1)!, LESSONS.length - 1),
  goldButton("back", "知道了", middle(MIDDLE, 900, 320, 108)),
]);
