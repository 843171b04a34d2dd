import { skeleton } from "#engine/figures";
import { at, box, middle, part, picture, text } from "#engine/layout";
import { autoLayout, Button, button, scrollView } from "#engine/widgets";
import {
  card,
  coloured,
  mainButton,
  page,
  panel,
  signKey,
  sized,
  switchFace,
  TALK,
  tag,
  travelButton,
} from "../../../assets/pieces";
import { FMButton } from "../../core";
import { outdoors } from "../prefabs/street/night.layout";
import { PortraitItem } from "./portrait-item";
import { SetPage } from "./set-page";

const SHEET = { w: 706, h: 812 };
const SWITCH = { w: 204, h: 206 };

const switchKey = (name: string, title: string, index: number) =>
  button(`$${name}Btn`, { ...SWITCH, x: 35 + index * 216, y: 92, parts: [part(FMButton)] }, [
    card("paper", SWITCH),
    picture("icon", `set://${name}`, middle(62, 68)),
    text("title", title, sized(TALK, 32), middle(144, 68)),
    switchFace(`$close${capital(name)}Nd`, false, { x: 46, y: 126 }),
    switchFace(`$open${capital(name)}Nd`, true, { x: 46, y: 126 }),
  ]);

const capital = (name: string) => name[0].toUpperCase() + name.slice(1);

export const setPage = page("SetPage", { parts: [part(SetPage)] }, [
  outdoors,
  box("mainLayer", at(0, -110, SHEET.w, SHEET.h), [
    skeleton("$hero", "figures://hero", { x: SHEET.w / 2, y: 130, scale: 1.05, plays: "idle" }),
    panel("panel", { ...SHEET, title: "设置", titleName: "$titleLb" }, [
      tag("", "音效设置", "blue", { x: 112, y: 74, size: 27 }),
      switchKey("music", "音乐", 0),
      switchKey("sound", "音效", 1),
      switchKey("shake", "震动", 2),
      tag("", "头像设置", "blue", { x: 112, y: 340, size: 27 }),
      card("", { x: 35, y: 358, w: 636, h: 196 }),
      scrollView(
        "$portraitSv",
        { x: 43, y: 366, w: 620, h: 180 },
        autoLayout("portraits", { w: 620, runs: "grid", gap: 6, margins: { top: 16, left: 2, bottom: 16 } }, []),
      ),
      travelButton("$replayGameBtn", "重置游戏", { x: 35, y: 588, w: 308 }),
      mainButton("$shareBtn", "分享", { x: 363, y: 588, w: 308 }),
      travelButton("$saveDataBtn", "数据存档", { x: 35, y: 700, w: 308, h: 76 }),
      text("$versionLb", "", coloured(sized(TALK, 24), "#8a6470"), middle(SHEET.w / 2, 738)),
    ]),
  ]),
  signKey("$closeBtn", "close", { x: 22, y: 26, follow: { y: 0 } }),
]);

export const portraitItem = box(
  "PortraitItem",
  { w: 150, h: 150, pivot: [0.5, 0.5], parts: [part(Button), part(PortraitItem)] },
  [
    picture("$iconSp", null, middle(75, 75, 128, 128)),
    picture("ring", "set://ring", middle(75, 75)),
    picture("$iconMaskNd", "set://locked", middle(75, 75)),
    picture("$adIconNd", "publicRes://ui/video", middle(75, 128)),
    picture("$selectedMarkNd", "set://chosen", middle(75, 75)),
  ],
);
