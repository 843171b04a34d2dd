import type { ParticleEffect } from "#engine/draw";
import { at, box, middle, part, particles, picture, text } from "#engine/layout";
import { SIGN, sized } from "../../../assets/pieces";
import { building, hanging, merchant, passer, stand, street } from "../prefabs/street/street.layout";
import { RichAreaPage } from "./rich-area-page";

const WIDTH = 2100;
/** The ground line, on which all houses stand. */
const GROUND = 1000;

const WATER: ParticleEffect = {
  rate: 34,
  carried: true,
  life: [0.8, 1],
  speed: [230, 290],
  direction: 90,
  spread: 34,
  gravity: 640,
  size: [9, 17],
  alphaOverLife: [0.4, 1, 0.9, 0.2],
};
const GLITTER: ParticleEffect = {
  rate: 3,
  carried: true,
  area: [300, 380],
  life: [0.7, 1.2],
  size: [20, 44],
  sizeOverLife: [0, 1, 0],
  spin: [-60, 60],
  colors: ["#ffffff", "#fff3a8"],
  blend: "add",
};

interface House {
  name: string;
  title: string;
  x: number;
  /** Height of the anchor above the ground. */
  up: number;
  size: readonly [width: number, height: number];
  board: readonly [x: number, up: number, width: number];
}

const house = ({ name, title, x, up, size: [w, h], board: [aside, high, wide] }: House) =>
  building(
    `$${name}`,
    {
      x,
      y: GROUND - up,
      area: [x - w / 2, GROUND - h, x + w / 2, GROUND + 24],
      lock: { x: x + aside + wide / 2 + 12, y: GROUND - high - 32 },
    },
    [
      stand(`richArea://${name}`, x, GROUND),
      text("", title, sized(SIGN, 40), middle(x + aside, GROUND - high - 1, wide - 26, 60)),
      particles("", GLITTER, { x, y: GROUND - h * 0.6, pictures: ["publicRes://ui/spark"] }),
    ],
  );

const LAMPS = [36, 436, 1404, 1764, 2068];
const lamps = LAMPS.map((x, i) => [
  hanging("richArea://banner", x + 42, GROUND - 168, { degrees: 4, seconds: 2.8 + i * 0.2, delay: i * 0.7 }, 0.8),
  stand("richArea://lamp", x, GROUND + 34),
]);
const flowers = [110, 540, 1510, 1690].map((x) => stand("richArea://flowers", x, GROUND + 74, 0.8));

export const richAreaPage = street(
  "RichAreaPage",
  {
    width: WIDTH,
    parts: [part(RichAreaPage)],
    sky: "richArea://sky",
    far: { address: "richArea://far", y: 960, share: 0.28 },
    clouds: [
      [-500, 560, 1],
      [-180, 470, 0.7],
      [120, 600, 0.8],
      [420, 500, 1],
      [640, 590, 0.6],
    ],
    lights: [
      ...LAMPS.map((x) => [x, GROUND - 250, 0.9] as const),
      ...[230, 660, 1130, 1590, 1932].map((x) => [x, GROUND - 90, 1.4] as const),
    ],
  },
  [
    picture("ground", "richArea://ground", { x: 0, y: 940 }),
    hanging("richArea://balloon", 890, 250, { degrees: 5, seconds: 6 }),
    hanging("richArea://balloon", 1820, 300, { degrees: 6, seconds: 7, delay: 2 }, 0.7),
    box("$buildingLayer", at(0, 0, WIDTH, 1624), [
      house({ name: "slicing", title: "宝玉鉴真", x: 230, up: 335, size: [350, 590], board: [0, 160, 210] }),
      house({ name: "jade", title: "琳琅玉市", x: 660, up: 335, size: [440, 560], board: [0, 164, 216] }),
      house({ name: "auction", title: "拍卖行", x: 1130, up: 190, size: [530, 590], board: [0, 286, 236] }),
      house({ name: "sculpture", title: "美玉精雕", x: 1590, up: 200, size: [370, 560], board: [-8, 160, 196] }),
      house({ name: "pub", title: "蓝调酒吧", x: 1932, up: 335, size: [330, 560], board: [0, 162, 218] }),
      merchant(1318, 1150),
    ]),
    lamps,
    flowers,
    stand("richArea://fountain", 800, 1150),
    particles("", WATER, { x: 800, y: 930, pictures: ["richArea://drop"] }),
    stand("richArea://limousine", 560, 1330),
    stand("richArea://topiary", 930, 1400),
    stand("richArea://topiary", 1330, 1400, [-1, 1]),
    stand("richArea://limousine", 1700, 1344, [-1, 1]),
    passer("crane", 986, 1168, 0.8, { distance: 40, speed: 20, rest: 6 }),
    passer("madam", 380, 1160, 0.7, { distance: 180, speed: 40, rest: 4 }),
    passer("banker", 1050, 1196, 0.74, { distance: 100, speed: 34, rest: 5, rests: "talk" }),
    passer("waitress", 1640, 1150, 0.7, { distance: 240, speed: 46, rest: 3 }),
    passer("walker", 150, 1190, 0.72, { distance: 220, speed: 36, rest: 4 }),
  ],
  [picture("railing", "richArea://railing", { x: 0, y: 1334 + 30, pivot: [0, 1], follow: { x: 0, y: 1 } })],
);
