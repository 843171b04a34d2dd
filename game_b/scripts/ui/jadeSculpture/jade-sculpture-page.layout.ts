import type { ParticleEffect } from "#engine/draw";
import { skeleton } from "#engine/figures";
import { Blocker } from "#engine/input";
import { at, box, middle, part, particles, picture, text, use } from "#engine/layout";
import { autoLayout, button, scrollView } from "#engine/widgets";
import {
  ABOVE,
  advice,
  BELOW,
  mainButton,
  page,
  pictureKey,
  price,
  rays,
  SIGN,
  signKey,
  sized,
  travelButton,
  turningButton,
} from "../../../assets/pieces";
import { FMButton } from "../../core";
import { secretaryItem } from "../prefabs/secretary/secretary-item.layout";
import { nightGlow, roundWindow } from "../prefabs/street/night.layout";
import { Sway } from "../prefabs/street/sway";
import { JadeSculptureModelItem } from "./jade-sculpture-model-item";
import { JadeSculpturePage } from "./jade-sculpture-page";

/** Position of the workbench on the shortest phone. The room is aligned to the bottom; taller phones show more wall. */
const BENCH = 1334 - 830;
const CARD = { w: 220, h: 310 };

const CHIPS: ParticleEffect = {
  life: [0.4, 0.8],
  speed: [260, 760],
  spread: 170,
  gravity: 1700,
  size: [10, 26],
  spin: [-500, 500],
  sizeOverLife: [1, 1, 0.4],
};

const SPARKS: ParticleEffect = {
  life: [0.25, 0.5],
  speed: [120, 420],
  drag: 3,
  size: [14, 40],
  sizeOverLife: [0.5, 1, 0],
  colors: ["#ffffff", "#e8ffe0", "#fff3a8"],
  blend: "add",
};

const lantern = (x: number, degrees: number) =>
  picture(
    "",
    "jadeSculpture://lantern",
    {
      x,
      y: BENCH - 1000,
      pivot: [0.5, 0],
      ...BELOW,
      parts: [part(Sway, { degrees })],
    },
    [nightGlow({ ...at(0, -581), scale: 1.3 })],
  );

export const jadeSculpturePage = page("JadeSculpturePage", { parts: [part(JadeSculpturePage)] }, [
  picture("room", "jadeSculpture://room", { y: 1334 - 1760, w: 750, h: 1760, ...BELOW }),
  roundWindow(BENCH - 330, 198),
  lantern(92, 2),
  lantern(658, -2.4),
  box("$standNd", { x: 375, y: BENCH - 4, w: 0, h: 0, ...BELOW }, [
    rays("$raysNd", { ...middle(0, -262, 760, 760), tint: "#fff0b8", alpha: 0.75 }),
    box("model", middle(0, -252, 0, 0), [picture("$modelSp", null, middle(0, 0, 390, 480))]),
  ]),
  button("$addBtn", { ...middle(375, BENCH + 24, 210, 176), parts: [part(FMButton)], ...BELOW }, [
    picture("place", "jadeSculpture://add", middle(105, 88)),
  ]),
  picture("$jadeSp", null, { ...middle(375, BENCH + 24, 190, 160), ...BELOW }),
  skeleton("$sculptureSkel", "jadeSculpture://skel/carving", { x: 375, y: BENCH + 104, hidden: true, ...BELOW }),
  particles("$chipsNd", CHIPS, { x: 390, y: BENCH, idle: true, pictures: ["jadeSculpture://chip"], ...BELOW }),
  particles("$sparksNd", SPARKS, { x: 390, y: BENCH, idle: true, pictures: ["publicRes://ui/spark"], ...BELOW }),
  box("$hintLayer1", { y: BENCH + 130, w: 750, h: 60, ...BELOW }, [
    advice("", "放上切好的玉石，看看它能变成什么", 375, 30),
  ]),
  box("$hintLayer2", { y: BENCH + 130, w: 750, h: 60, ...BELOW }, [advice("", "选一个模具，就可以动刀了", 375, 30)]),
  picture("$nameBg", "publicRes://ui/tag-violet", { ...middle(375, BENCH + 142, 300, 64), ...BELOW }, [
    text("$nameLb", "", sized(SIGN, 38), middle(150, 31, 270, 56)),
  ]),
  box("$priceLayer", { y: BENCH + 184, w: 750, h: 60, ...BELOW }, [
    price("$goldLb", "", 375, 30, 38, { fill: "#fff0c4" }),
  ]),
  box("$modelLayer", { y: BENCH + 256, w: 750, h: 360, ...BELOW }, [
    scrollView(
      "$modelSv",
      { w: 750, h: 360, runs: "right" },
      autoLayout("models", { x: 0, y: 0, h: 360, runs: "row", gap: 24, margins: { left: 21, right: 21 } }, []),
    ),
  ]),
  picture("$sourceNd", "jadeSculpture://source", { ...middle(375, BENCH + 436), hidden: true, ...BELOW }),
  turningButton("$sureBtn", {
    x: 125,
    y: 1334 - 190,
    w: 500,
    h: 118,
    size: 50,
    titleName: "$sureLb",
    videoName: "$adIcon",
    ...BELOW,
  }),
  pictureKey("$bagBtn", "jadeSculpture://bag", "换玉", { x: 612, y: BENCH - 44, w: 108, h: 106, size: 25, ...BELOW }),
  box("$lockNd", { y: BENCH - 60, w: 750, h: 676, hidden: true, parts: [part(Blocker)], ...BELOW }),
  signKey("$backBtn", "back", { x: 22, y: 26, ...ABOVE }),
  travelButton("$hintBtn", "？", { x: 124, y: 26, w: 84, h: 84, size: 46, ...ABOVE }),
  box("$orderNd", { x: 22, y: 136, ...ABOVE }),
  use(secretaryItem, { name: "$SecretaryItem", x: 612, y: 26, ...ABOVE }),
]);

export const jadeSculptureModelItem = box(
  "JadeSculptureModelItem",
  { ...CARD, y: 180, pivot: [0.5, 0.5], parts: [part(JadeSculptureModelItem)] },
  [
    picture("$bgSp", "jadeSculpture://img/_itemBg/icon_0", CARD),
    picture("$iconSp", null, middle(110, 116, 172, 212)),
    picture("$maskSign", "jadeSculpture://locked", CARD, [picture("lock", "jadeSculpture://lock", middle(110, 104))]),
    text("$nameLb", "", sized(SIGN, 29), middle(110, 208, 200, 44)),
    mainButton("$goldUnlockBtn", "", { x: 14, y: 228, w: 192, h: 76 }, [price("$goldLb", "", 96, 34, 30)]),
    turningButton("$adUnlockBtn", { x: 14, y: 228, w: 192, h: 76, size: 31, title: "解锁", videoName: "$adIcon" }),
    box("$checkedSign", CARD, [
      picture("frame", "jadeSculpture://chosen", CARD),
      picture("check", "jadeSculpture://check", middle(196, 22)),
    ]),
  ],
);
