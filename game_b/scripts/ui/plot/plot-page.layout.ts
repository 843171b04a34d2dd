import type { ParticleEffect } from "#engine/draw";
import { skeleton } from "#engine/figures";
import { at, box, FILL, mask, middle, part, particles, picture, shape, text } from "#engine/layout";
import {
  coloured,
  mainButton,
  PAGE,
  page,
  ribbon,
  SIGN,
  signKey,
  sized,
  sparks,
  TALK_LIGHT,
  ui,
} from "../../../assets/pieces";
import { face } from "../prefabs/stage/face";
import { speech } from "../prefabs/stage/speech";
import { PlotPage } from "./plot-page";
import { clue, role, shadow, words } from "./stage";

const screen = { ...PAGE, ...at(0, 0, PAGE.w, PAGE.h), follow: FILL };
/** A `scene` behind the stage. */
const set = (address: string) => picture("", address, at(0, 0, 750, 1624));

/** A skip button at the upper right, above everything. */
const pass = (name: string, title: string) =>
  box(name, { x: 574, y: 20, w: 176, h: 104, follow: { x: 1, y: 0 } }, [
    shape("", { ...middle(92, 44, 148, 60), fill: "#1a1030b0", radius: Number.POSITIVE_INFINITY }),
    text("", title, sized(coloured(SIGN, "#ffffff"), 30), middle(78, 43)),
    text("", ">>", sized(coloured(SIGN, "#ffd75e"), 26), middle(138, 43)),
  ]);

const rainScene = box("$plot1Nd", { ...at(0, 0, 750, 2400), hidden: true }, [
  picture("", "plot://rain/valley", at(0, 0, 750, 2400)),
  skeleton("$plot1Skel", "plot://skel/rain", at(0, 0)),
]);

/** The news ticker, which is slanted like its text's movement. */
const TICKER = { y: -270, slant: 5.23 };

/** It doesn't follow the screen's size, since each change of that would undo its movement. */
const newsScene = box("$plot2Nd", { ...at(0, 0, PAGE.w, PAGE.h), hidden: true }, [
  box("$plot2bg2", screen, [
    set("plot://news/gate"),
    skeleton("$griefAuntSkel", null, { ...at(-172, -290), scale: 1.16 }),
    skeleton("$griefUncleSkel", null, { ...at(176, -290), scale: [-1.16, 1.16] }),
  ]),
  box("$plot2bg1", screen, [set("plot://news/studio")]),
  box("ticker", at(0, TICKER.y), [
    picture("", "plot://news/band", { ...at(0, -8), turn: TICKER.slant }),
    text("$plot2Word", "玉商林某连人带玉下落不明。钱家表示：很痛心，已换锁。", sized(SIGN, 28), {
      x: 1010,
      y: -100,
      from: "anchor",
      // Ahead of the moving anchor, so that the last words can be read before the screen goes dark.
      pivot: [1.28, 0.5],
      turn: TICKER.slant,
    }),
  ]),
  box("$plot2dialog", screen, [
    picture("$plot2BombNd", "plot://crash/river", at(0, 0, 790, 1710)),
    text("$plot2BombLb", "数个小时过后......", sized(SIGN, 54), at(0, 470)),
  ]),
]);

/** Height of the feet of the characters in the back row, above the middle of the screen. */
const STAGE_Y = 100;

/** Soup that is spilled from the bowl over the uncle's trousers. */
const SOUP: ParticleEffect = {
  burst: 34,
  life: [0.5, 0.8],
  speed: [320, 620],
  direction: 90,
  spread: 130,
  gravity: 1500,
  size: [26, 60],
  spin: [-200, 200],
  sizeOverLife: [0.7, 1, 0.5],
};

const dinnerScene = box("$plot3Nd", { ...screen, hidden: true }, [
  box("$stageNd", screen, [
    set("plot://set/dining-room"),
    box("$roleSpLayer", at(0, STAGE_Y), [
      shadow(2, [-50, 140]),
      shadow(3, [168, 50]),
      shadow(5, [95, 90]),
      shadow(6, [252, 20]),
      shadow(1, [-228, 10]),
    ]),
    box("$roleSkelLayer", at(0, STAGE_Y), [
      role(2, [-50, 140]),
      role(3, [168, 50]),
      role(5, [95, 90], 110),
      role(6, [252, 20]),
      role(1, [-228, 10]),
      role(4, [-66, -60]),
      picture("$huskNd", "plot://dinner/husk", { ...at(0, 0), z: 1000, hidden: true }),
      particles("$soupNd", SOUP, { ...at(190, -330), z: 1000, idle: true, pictures: ["plot://dinner/drop"] }),
      picture("$hitNd", "plot://dinner/hit", { ...at(0, 0), z: 1001, hidden: true }),
    ]),
    box("$wordsLayer", at(0, STAGE_Y), [
      words(1, { x: -110, y: 20, share: 0, tail: 130 }),
      words(2, { x: 0, y: 170, share: 0.5, w: 530 }),
      words(3, { x: 0, y: 170, share: 0.75 }),
      words(4, { x: 0, y: 186, share: 0.36 }),
      words(5, { x: 0, y: 130, share: 0.5 }),
      words(6, { x: 0, y: 186, share: 0.75 }),
    ]),
  ]),
  box("$plot3Title", { ...middle(375, 56, 600, 80), follow: { y: 0 }, hidden: true }, [
    ribbon("还原男主受辱场景", 300, 40, { ribbonWidth: 460 }),
  ]),
  box("$plotIconLayer", { ...middle(375, 1206), follow: { y: 1 }, hidden: true }, [
    clue(1, -264, "瓜子皮"),
    clue(2, -88, "指着门"),
    clue(3, 88, "一脚踢"),
    clue(4, 264, "替签的欠条"),
    clue(5, -176, "拆掉的床"),
    clue(6, 0, "晾衣杆"),
    clue(7, 176, "发抖的手"),
  ]),
  box("$plot3ClickLayer", { ...screen, hidden: true }),
  box("$roleIconLayer", { ...middle(375, 1190), follow: { y: 1 } }, [
    face("plot://face", 1, -222),
    face("plot://face", 2, 0),
    face("plot://face", 3, 222),
    face("plot://face", 5, -116),
    face("plot://face", 6, 116),
  ]),
  signKey("$plot3SpeedBtn", "plus", { x: 640, y: 130, hidden: true }),
  picture("$fingerNd", "plot://dinner/finger", { ...at(0, 0), pivot: [0.23, 0.08], hidden: true }),
]);

const RAIN: ParticleEffect = {
  rate: 130,
  area: [560, 20],
  life: [0.5, 0.6],
  speed: [1100, 1300],
  direction: 258,
  spread: 3,
  angle: "along",
  size: [4, 7],
};

const stickGame = box("$plot4Nd", { ...screen, hidden: true }, [
  set("plot://set/threshold"),
  mask("", at(0, 168, 432, 590), [particles("", RAIN, { ...at(60, 330), pictures: ["plot://rain/drop"] })]),
  skeleton("$grabStickSkel", null, { ...at(0, -390), scale: 1.2 }),
  sparks("$plot4Sparks", at(0, -70)),
  speech("$plot4Dialog1Nd", "$plot4Dialog1Lb", { x: -345, y: 236, share: 0, tail: 110 }),
  speech("$plot4Dialog2Nd", "$plot4Dialog2Lb", { x: 345, y: 200, share: 1, tail: 200 }),
  box("top", { w: 750, h: 300, follow: { y: 0 } }, [
    box("$plot4Bar", { ...middle(375, 88, 560, 56), pivot: [0.5, 0.5] }, [
      ui("groove", { w: 560, h: 56 }),
      picture("$plot4ProgressSp", "publicRes://ui/filling-sun", {
        x: 8,
        y: 8,
        w: 544,
        h: 40,
        fill: "horizontal",
        fillRange: 0,
      }),
      picture("$plot4Fist", "plot://dinner/fist", middle(8, 28)),
    ]),
    text("", "抢棍子", sized(SIGN, 62), middle(375, 180)),
  ]),
  mainButton("$grabStickBtn", "抢", { x: 195, y: 1140, w: 360, h: 130, size: 62, follow: { y: 1 } }),
]);

export const plotPage = page("PlotPage", { parts: [part(PlotPage)] }, [
  shape("night", { ...at(0, 0, 4000, 4000), fill: "#0d0a1c" }),
  box("$plotLayer", screen, [rainScene, newsScene, dinnerScene, stickGame]),
  shape("$black2", { ...at(0, 0, 4000, 4000), fill: "#000000" }, [
    text("$black2Lb", "", sized(TALK_LIGHT, 36), at(0, 0, 624)),
  ]),
  pass("$speedNd", "快进"),
  pass("$skipNd", "跳过"),
]);
