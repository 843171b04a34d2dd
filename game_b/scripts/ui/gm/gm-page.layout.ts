import { box, FILL, middle, part, picture, text } from "#engine/layout";
import { autoLayout, button, editBox, scrollView, toggle } from "#engine/widgets";
import {
  backdrop,
  card,
  mainButton,
  PAGE,
  page,
  panel,
  signKey,
  sized,
  switchFace,
  TALK,
  travelButton,
} from "../../../assets/pieces";
import { FMButton } from "../../core";
import { GmPage } from "./gm-page";

const SHEET = { x: 16, y: 140, w: 718, h: PAGE.h - 170, follow: FILL };
const KEY = { w: 210, h: 76, size: 30 };

const flag = (name: string, title: string, x: number) =>
  toggle(name, { x, y: 54, w: 320, h: 88, parts: [part(FMButton)] }, [
    switchFace("off", false, { x: 0, y: 14 }),
    switchFace("mark", true, { x: 0, y: 14 }),
    text("title", title, sized(TALK, 28), { x: 128, y: 44, pivot: [0, 0.5] }),
  ]);

const ways = [
  ["startPlotBtn", "开场剧情"],
  ["auctionPlotBtn", "拍卖剧情"],
  ["jadePlotBtn", "赌石剧情"],
  ["slapBtn", "扇耳光"],
  ["boxingBtn", "街头打架"],
  ["clearCarBtn", "躲避点"],
].map(([name, title], i) =>
  travelButton(`$${name}`, title, { ...KEY, x: 34 + (i % 3) * 220, y: 250 + Math.floor(i / 3) * 90 }),
);

const item = button("$itemNd", { w: 60, h: 56, hidden: true, parts: [part(FMButton)] }, [
  picture("chip", "publicRes://ui/chip", { w: 60, h: 56, follow: FILL }),
  text("descLb", "", sized(TALK, 26), { ...middle(30, 27), follow: { x: 0.5 } }),
]);

export const gmPage = page("GmPage", { parts: [part(GmPage)] }, [
  backdrop(),
  box("mainLayer", { ...PAGE, pivot: [0.5, 0.5], x: PAGE.w / 2, y: PAGE.h / 2, follow: FILL }, [
    panel("panel", { ...SHEET, title: "调试" }, [
      flag("$freeWatchAdTg", "免看视频", 34),
      flag("$unlockAllBuildTg", "开放全部建筑", 364),
      editBox("$chatIdEditBox", sized(TALK, 30), { x: 34, y: 154, w: 210, h: 80, prompt: "剧情编号", maxLength: 8 }, [
        card("paper", { w: 210, h: 80 }),
      ]),
      mainButton("$skipChatBtn", "跳转", { ...KEY, x: 254, y: 156 }),
      mainButton("$finishTaskBtn", "补齐任务物品", { ...KEY, x: 474, y: 156, size: 28 }),
      ways,
      scrollView(
        "$gmListSv",
        { x: 17, y: 436, w: SHEET.w - 34, h: SHEET.h - 453, follow: FILL },
        autoLayout("items", { w: SHEET.w - 34, runs: "flow", gap: 12, margins: 16 }, [item]),
      ),
    ]),
    signKey("$closeBtn", "close", { x: 22, y: 26, follow: { y: 0 } }),
  ]),
]);
