// The screens around sub-games, of which this game has none. @unseen
import { type Child, middle } from "#engine/layout";
import { component, label, list, progressBar, slider, timeline, use } from "#engine/ui";
import { PAGE } from "../../pieces";
import { cell, field, ground, plainButton, plate, sheet, slot, words } from "./plain";

const DARK = "#707070";
const ROW = { w: 600, h: 120 };

const fade = (from: number, to: number) =>
  timeline({
    "": [
      [0, { alpha: from }],
      [0.2, { alpha: to }],
    ],
  });
const transitions = { show: fade(0, 1), close: fade(1, 0) };
const view = (name: string, children: readonly Child[]) => component(name, { ...PAGE, transitions }, children);
const rule = () => plate("", { ...cell(0.5), w: ROW.w, h: 2, fill: DARK });
const LIST = { ...cell(4), w: ROW.w, h: 680, gap: 12 };

const shake = timeline({
  "": [
    [0, { dx: 0 }],
    [0.05, { dx: -8 }],
    [0.15, { dx: 8 }],
    [0.2, { dx: 0 }],
  ],
});

export const adButton = plainButton("btnAd", "", { controllers: { ad: true } }, [
  words("", "AD", { ...middle(36, 44), shownOn: { ad: true } }),
]);

export const unlockButton = plainButton("btnUnlock", "解锁", { w: 240 }, [
  words("", "AD", middle(36, 44)),
  words("txt_cnt", "0/1", middle(196, 44)),
]);

export const levelButton = plainButton("TextBtn2", "", { controllers: { red: false }, transitions: { shake } }, [
  words("txt_lv", "", middle(230, 44)),
  plate("", { ...middle(272, 8, 24, 24), fill: "#c9472f", shownOn: { red: true } }),
]);

export const volumeRow = label("tog_set", { w: ROW.w, h: 88, controllers: { button: true } }, [
  plate("", { w: ROW.w, h: 88, fill: "#e6e6e6" }),
  words("title", "", middle(80, 44)),
  slider("slide", { x: 180, w: 380, h: 88, value: 100 }, [
    plate("", { y: 38, w: 380, h: 12, fill: "#b4b4b4" }),
    plate("bar", { y: 38, w: 380, h: 12, fill: DARK }),
    plate("grip", { ...middle(0, 44, 44, 44), fill: DARK }),
  ]),
]);

const whilePaused = { shownOn: { state: "paused" } };

export const setting = component("Setting", { ...PAGE, controllers: { state: ["hall", "paused"] }, transitions }, [
  ground("bg"),
  sheet(6),
  words("title", "设置", cell(0)),
  plainButton("btn_close", "关闭", cell(6)),
  plainButton("btn_code", "兑换", cell(4, 1)),
  plate("", { ...cell(4, -1), w: 296, h: 88, fill: "#e6e6e6" }),
  field("input_code", "兑换码", cell(4, -1)),
  use("cmp_msc", volumeRow, { ...cell(1), title: "音乐" }),
  use("cmp_sound", volumeRow, { ...cell(2), title: "音效" }),
  plainButton("btn_virb", "震动", { ...cell(3), toggles: true }, [
    plate("", { ...middle(44, 44, 28, 28), fill: DARK, shownOn: { selected: true } }),
  ]),
  plainButton("btn_exit", "退出", { ...cell(5, -1), ...whilePaused }),
  plainButton("btn_cont", "继续", { ...cell(5, 1), ...whilePaused }),
]);

const [lost, won] = [{ shownOn: { win: false } }, { shownOn: { win: true } }];

export const end = component("End", { ...PAGE, controllers: { win: false }, transitions: { t0: fade(0, 1) } }, [
  ground(""),
  use("adBtn", adButton, { ...cell(6), title: "再试一次", ...lost }),
  plainButton("noBtn", "返回大厅", cell(7)),
  words("", "用时", cell(3, -1)),
  words("", "击败", cell(4, -1)),
  use("btnNext", levelButton, { ...cell(6), title: "下一关", ...won }),
  words("title1", "胜利", { ...cell(1), ...won }),
  words("titile2", "失败", { ...cell(1), ...lost }),
  words("txt_timer", "00:00", cell(3, 1)),
  words("txt_damage", "0", cell(4, 1)),
  words("title", "本关成绩", cell(2)),
  progressBar("progress", { ...cell(5), w: 480, h: 24 }, [
    plate("", { w: 480, h: 24 }),
    plate("bar", { w: 480, h: 24, fill: DARK }),
  ]),
]);

export const subGames = view("SubGames", [
  ground("bg"),
  sheet(8),
  words("", "小游戏", cell(0)),
  list("list", { ...LIST, item: plainButton("game", "", ROW, [slot("icon", middle(60, 60))]) }),
  plainButton("btn_close", "关闭", cell(8)),
]);

export const levelRow = component("itemSubLevel", { ...ROW, controllers: { hot: false } }, [
  plate("", { ...ROW, fill: "#e6e6e6" }),
  plate("iconBG", middle(60, 60, 96, 96)),
  plainButton("btnStart", "开始", middle(468, 60, 240)),
  use("btnUnlock", unlockButton, middle(468, 60)),
  plate("", { x: 120, y: 59, w: 210, h: 2, fill: "#b4b4b4" }),
  plate("zb", { ...middle(12, 12, 24, 24), fill: "#c9472f", shownOn: { hot: true } }),
  words("txt_name", "", middle(225, 34, 210, 44)),
  words("txt_lv", "", middle(225, 86, 210, 44)),
  slot("icon", middle(60, 60)),
]);

export const subLevels = view("SubLevels", [
  ground("bg"),
  sheet(8),
  words("", "关卡", cell(0)),
  rule(),
  list("list", { ...LIST, item: levelRow }),
  plainButton("btn_close", "关闭", cell(8)),
]);

export const coolDownTip = view("TipsSubGame", [
  ground("bg"),
  sheet(4),
  rule(),
  words("title", "提示", cell(0)),
  plainButton("btn_close", "关闭", cell(4, -1)),
  words("text_des", "", { ...cell(2), w: ROW.w, h: 240, rich: true }),
  use("btn_get", adButton, { ...cell(4, 1), title: "立即进入" }),
]);
