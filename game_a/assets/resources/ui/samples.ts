// The framework's sample screens, which no game creates. @unseen
import { middle } from "#engine/layout";
import { component, timeline, use } from "#engine/ui";
import { PAGE } from "../../pieces";
import { cell, field, ground, plainButton, plate, sheet, slot, words } from "./plain";

/**
 * Rows are addressed through cell, so a control is moved by changing its row number rather than a
 * coordinate.
 */
export const sampleMain = component("Main", PAGE, [
  ground("bg"),
  plate("top", { w: PAGE.w, h: 140, radius: 0, follow: { w: 1 } }),
  words("name", "Marvoly", cell(0)),
  plate("bottom", { y: PAGE.h - 140, w: PAGE.w, h: 140, radius: 0, follow: { y: 1, w: 1 } }),
  plainButton("btn", "开始游戏", cell(3, -1)),
  plainButton("btnSidebar", "侧边栏", cell(3, 1)),
  plainButton("btnShortcut", "添加到桌面", cell(4, -1)),
  plainButton("btn_ad", "观看视频", cell(4, 1)),
  plainButton("btn_rank", "排行榜", cell(5, -1)),
  plainButton("btn_getUserinfo", "用户信息", cell(5, 1)),
  slot("avatar", cell(1, -1)),
  words("userName", "玩家", cell(1, 1)),
  plainButton("btnFeed", "意见反馈", cell(6, -1)),
  plainButton("btn_sub1", "小游戏", cell(6, 1)),
  plainButton("btn_testNet", "网络测试", cell(7, -1)),
  plainButton("btn_test", "测试", cell(7, 1)),
  plainButton("btn_test1", "测试 1", cell(8, -1)),
]);

export const sampleGame = component("Game", PAGE, [words("text", "游戏", cell(4))]);

/**
 * The label userName and the input userNameInput are separate elements, so typing a new name does
 * not by itself change the one displayed.
 */
export const testNet = component("TestNet", PAGE, [
  ground("bg"),
  plainButton("btn_getUserinfo", "用户信息", cell(3, 1)),
  plainButton("btn_modifyName", "修改昵称", cell(4, 1)),
  words("userName", "玩家", cell(3, -1)),
  field("userNameInput", "新的昵称", cell(4, -1)),
  slot("avatar", cell(2)),
  plainButton("btn_close", "关闭", cell(6)),
]);

/**
 * Starts and ends at dx 0, so the loop repeats without a jump.
 */
const point = timeline(
  {
    _mark: [
      [0, { dx: 0 }],
      [0.4, { dx: 12 }],
      [0.8, { dx: 0 }],
    ],
  },
  { loops: true, plays: true },
);

/**
 * Has the same component name and transition key, t0, as the pointer of the reward panels, but
 * animates a plain text mark.
 */
export const sampleHand = component("handcmp", { transitions: { t0: point } }, [words("_mark", ">", middle(0, 0))]);

const GIFT = { w: 600, h: 640 };
/**
 * Rows are 80 apart from y = 70 and may be fractional: line(2) lies at 230, line(5.4) at 502 and
 * line(6.2) at 566.
 */
const line = (row: number, x = GIFT.w / 2) => middle(x, 70 + row * 80);

/**
 * Uses the component name of the real sidebar panel and its first three steps, without the
 * claimable and claimed states. The hand keeps x = 130 and only its y follows the step: 230, then
 * 310, then 390, level with the matching line of text.
 */
export const sampleGift = component("giftCmp", { ...GIFT, controllers: { step: ["first", "second", "third"] } }, [
  plate("", { ...GIFT, fill: "#e6e6e6" }),
  words("", "侧边栏奖励", line(0)),
  words("", "1.进入侧边栏", line(2)),
  words("txt_step2", "2.点击游戏", line(3)),
  words("", "3.领取奖励", line(4)),
  use("", sampleHand, { x: 130, y: line(2).y, looks: { step: { second: { y: line(3).y }, third: { y: line(4).y } } } }),
  words("text_value", "+100", line(1, 470)),
  words("text_desc", "每天一次", line(5)),
  slot("gameIcon", line(1, 130)),
  words("txt_name", "Marvoly", line(1)),
  plate("", { ...line(5.4), w: 520, h: 2, fill: "#b4b4b4" }),
  plainButton("btn_get", "领取奖励", line(6.2)),
]);

/**
 * The gift panel is embedded as guide, the name that the real sidebar page also gives its panel,
 * but here it is visible all the time because there is no state controller.
 */
export const sampleSidebar = component("Sidebar", PAGE, [
  ground("img_bg"),
  sheet(8),
  words("", "福利", cell(0)),
  use("guide", sampleGift, cell(3.8)),
  plainButton("btn_back", "返回", cell(8, -1)),
  plainButton("btn_feed", "意见反馈", cell(8, 1)),
]);
