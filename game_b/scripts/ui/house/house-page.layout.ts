import type { ParticleEffect } from "#engine/draw";
import { skeleton } from "#engine/figures";
import { Blocker } from "#engine/input";
import { at, box, FILL, middle, part, picture, shape, use } from "#engine/layout";
import { autoLayout } from "#engine/widgets";
import { CURTAIN, FLOOR, GROUND, OUTSIDE, ROOM, SEAT, WINDOW } from "../../../assets/house/places";
import { mainButton, PAGE, page, sparks } from "../../../assets/pieces";
import { dusk, nightGlow } from "../prefabs/street/night.layout";
import { hanging } from "../prefabs/street/street.layout";
import { darkClouds, during, rain } from "../prefabs/street/weather.layout";
import { Answer } from "./answer";
import { houseBg1 } from "./house-bg1.layout";
import { HousePage } from "./house-page";
import { Sunlight } from "./sunlight";

const CLOUDS = [
  [-250, 60, 0.6],
  [-20, 20, 0.8],
  [230, 70, 0.5],
  [430, 30, 0.7],
];

/** As long as the window is high. */
const RAIN: ParticleEffect = {
  rate: 120,
  area: [560, 40],
  life: [0.5, 0.6],
  speed: [900, 1100],
  direction: 262,
  spread: 3,
  angle: "along",
  size: [4, 7],
};

const outside = box("outside", { y: OUTSIDE.y, w: ROOM.w, h: OUTSIDE.h }, [
  picture("town", "house://outside", { w: ROOM.w, h: OUTSIDE.h }),
  box(
    "$cloudLayer",
    { w: ROOM.w, h: 320 },
    CLOUDS.map(([x, y, scale]) => picture("", "publicRes://scenery/cloud", at(x, y, 256 * scale, 130 * scale))),
  ),
  during("overcast", [darkClouds({ w: ROOM.w, h: OUTSIDE.h })], { w: ROOM.w, h: OUTSIDE.h }),
  dusk({ w: ROOM.w, h: OUTSIDE.h }, { isSky: true }),
  nightGlow({ ...middle(375, 340), scale: [3, 1.4] }),
  during("rain", [rain(RAIN, { x: 400, y: 60 })], { w: ROOM.w, h: OUTSIDE.h }),
]);

const curtains = (address: string) => [
  hanging(address, WINDOW.x - CURTAIN.x, WINDOW.y + CURTAIN.y, { seconds: 4.2, degrees: 1.6 }),
  hanging(address, WINDOW.x + CURTAIN.x, WINDOW.y + CURTAIN.y, { seconds: 3.7, degrees: 1.6, delay: 1 }),
];

/** What the player has given to the heroine is shown once the task with this number is finished. */
const gifts = box("$giftsLayer", {}, [
  box("gift_11014", { hidden: true }, [
    curtains("house://gifts/curtain"),
    picture("table", "house://gifts/table", middle(590, GROUND + 130)),
  ]),
  box("gift_10060", { hidden: true }, [picture("vase", "house://gifts/vase", middle(60, FLOOR - 172))]),
]);

/** The room isn't quite dark, since its lamps are lit. The tallest phones also show what is above and below it. */
const evening = dusk({ y: -100, w: ROOM.w, h: ROOM.h + 200 }, { strength: 0.3 });

/** Animated parts of the two better homes. */
const things = box("$thingsLayer", { w: ROOM.w, h: ROOM.h }, [
  box("things_2", {}, [
    box("sunlight", { parts: [part(Sunlight)] }, [
      during("clear", [picture("", "house://cosy/sunlight", { y: 1204 })], {}),
    ]),
    evening,
    curtains("house://cosy/curtain"),
    gifts,
    picture("valance", "house://cosy/valance", middle(WINDOW.x, WINDOW.y - 156)),
    hanging("house://cosy/lamp", 596, -70, { seconds: 5, degrees: 2 }),
    nightGlow({ ...middle(602, 350), scale: 2.6 }),
  ]),
  box("things_3", {}, [
    picture("$doorNd", "house://grand/door", { ...middle(676, 660), hidden: true }),
    evening,
    hanging("house://grand/chandelier", 410, -70, { seconds: 6, degrees: 1.2 }),
    nightGlow({ ...middle(410, 300), scale: 3.4 }),
  ]),
]);

export const housePage = page("HousePage", { parts: [part(HousePage)] }, [
  box("room", at(0, 0, ROOM.w, ROOM.h), [
    outside,
    picture("$bgSp", null, { w: ROOM.w, h: ROOM.h }),
    things,
    use(houseBg1, { name: "$bg1" }),
    picture("$bearNd", "house://bear", { ...middle(548, GROUND - SEAT - 62), parts: [part(Answer)] }),
    skeleton("$heroineSkel", "house://skel/heroine", {
      ...{ x: 400, y: GROUND, pivot: [0.5, 1], scale: 1.5, plays: "idle" },
      parts: [part(Answer, { way: "smile", sound: "hm" })],
    }),
    skeleton("$catSkel", "house://skel/cat", {
      ...{ x: 150, y: FLOOR + 300, pivot: [0.5, 1], scale: 1.3, plays: "idle" },
      parts: [part(Answer, { sound: "mews" })],
    }),
  ]),
  sparks("$sparksNd", at(0, 60)),
  autoLayout(
    "asks",
    { x: PAGE.w / 2, y: 934, h: 108, pivot: [0.5, 0], runs: "row", gap: 24, follow: { x: 0.5, y: 1 } },
    [
      mainButton("$submitTaskBtn", "提交任务", { w: 340, h: 108, size: 48, titleName: "$submitTaskLb" }),
      mainButton("$goDownstairsBtn", "下楼", { w: 340, h: 108, size: 48 }),
    ],
  ),
  box("$uiLayer", { ...PAGE, follow: FILL }),
  shape("$blackNd", { ...at(0, 0, 4000, 4000), fill: "#000000", parts: [part(Blocker)] }),
]);
