import type { ParticleEffect } from "#engine/draw";
import { at, box, middle, part, particles, picture, text } from "#engine/layout";
import { button } from "#engine/widgets";
import { SIGN, sized, tag } from "../../../assets/pieces";
import { FMButton } from "../../core";
import { nightGlow } from "../prefabs/street/night.layout";
import { building, hanging, merchant, passer, stand, street } from "../prefabs/street/street.layout";
import { SlumPage } from "./slum-page";

const SMOKE: ParticleEffect = {
  rate: 1.6,
  carried: true,
  life: [3, 4.5],
  speed: [26, 40],
  direction: 76,
  spread: 16,
  size: [34, 52],
  sizeOverLife: [0.4, 1, 1.7],
  alphaOverLife: [0, 0.75, 0.5, 0],
};

const sign = (words: string, x: number, y: number, size: number, turn: number) =>
  text("", words, { ...sized(SIGN, size), fill: "#ffffff" }, { ...middle(x, y), turn });

const LANTERNS = { x: 1064, y: 906 };

/** What the player has put up in the street is shown once the task with this number is finished. */
const stepLamp = box("$gift_10019", { hidden: true }, [
  stand("slum://step-lamp", 396, 898, [-1, 1]),
  nightGlow({ ...middle(452, 688), scale: 1.7 }, 0.9),
]);

const lanterns = box("$gift_10041", { hidden: true }, [
  stand("slum://lantern-poles", LANTERNS.x, LANTERNS.y),
  ["慢", "慢", "走"].map((word, i) => {
    const [x, y] = [LANTERNS.x + (i - 1) * 54, LANTERNS.y - 196 + (i === 1 ? 6 : 0)];
    return [
      hanging("slum://lantern", x, y, { seconds: 2.8, delay: i * 0.4, degrees: 4 }, 0.94),
      text("", word, { ...SIGN, size: 30, outline: undefined }, middle(x, y + 43)),
      nightGlow({ ...middle(x, y + 43), scale: 0.7 }),
    ];
  }),
]);

/** Mountain and quarry are in the background, the player's buildings at the road. */
const buildings = [
  building("$mountain", { x: 1000, y: 560, area: [790, 290, 1200, 776], lock: { x: 1000, y: 690 } }, [
    stand("slum://mountain", 1000, 800),
    lanterns,
  ]),
  building("$quarry", { x: 190, y: 650, area: [0, 640, 370, 940], lock: { x: 160, y: 886 } }, [
    stand("slum://quarry", 190, 890),
    tag("", "石料堆", "red", { x: 82, y: 896, size: 30 }),
  ]),
  building("$fishery", { x: 1318, y: 900, area: [1170, 510, 1500, 960], lock: { x: 1226, y: 664 } }, [
    stand("slum://fishery", 1318, 900),
    hanging("slum://lantern", 1214, 752, { seconds: 2.6, degrees: 7 }, 0.8),
    tag("", "渔场", "blue", { x: 1358, y: 656, size: 30 }),
  ]),
  building("$shop", { x: 600, y: 775, area: [392, 490, 822, 900], lock: { x: 440, y: 570 } }, [
    stand("slum://shop", 588, 884),
    particles("", SMOKE, { x: 707, y: 484, pictures: ["slum://smoke"] }),
    text("", "杂货铺", { ...sized(SIGN, 57), fill: "#ffe9a8" }, { ...middle(561, 534), turn: -5 }),
    hanging("slum://lantern", 790, 676, { seconds: 3.1, degrees: 6, delay: 1 }),
    stepLamp,
  ]),
  building("$stall", { x: 500, y: 1010, area: [370, 905, 632, 1130], lock: { x: 520, y: 950 } }, [
    stand("slum://stall", 500, 1114),
    tag("", "地摊", "blue", { x: 436, y: 946, size: 28 }),
  ]),
  building("$farm", { x: 984, y: 1010, area: [810, 925, 1150, 1120], lock: { x: 958, y: 966 } }, [
    stand("slum://farm", 984, 1104),
    tag("", "种植园", "green", { x: 854, y: 964, size: 28 }),
  ]),
  merchant(742, 1124),
];

const laundry = [
  hanging("slum://shirt", 118, 1113, { seconds: 2.9 }),
  hanging("slum://socks", 162, 1124, { seconds: 2.3, delay: 0.6, degrees: 7 }),
  hanging("slum://briefs", 204, 1128, { seconds: 2.6, delay: 1.1, degrees: 6 }),
  hanging("slum://jeans", 250, 1124, { seconds: 3.3, delay: 0.3 }),
];

export const slumPage = street(
  "SlumPage",
  {
    width: 1500,
    parts: [part(SlumPage)],
    sky: "slum://sky",
    far: { address: "slum://far", y: 800, share: 0.42 },
    clouds: [
      [-360, 560, 0.9],
      [-120, 480, 0.7],
      [150, 590, 0.55],
      [380, 520, 1],
      [610, 600, 0.7],
      [-600, 500, 0.7],
    ],
    lights: [
      [520, 800, 1.5],
      [698, 800, 0.9],
      [790, 730, 0.8],
      [1214, 790, 0.8],
      [1382, 706, 0.8],
      [500, 1030, 1.1],
    ],
  },
  [
    picture("ground", "slum://ground", { x: 0, y: 690 }),
    box("$buildingLayer", at(0, 0, 1500, 1624), buildings),
    box("$mouseSign", { x: 983, y: 736 }, [
      stand("slum://signpost", 900 - 983, 902 - 736),
      sign("后山", 903 - 983, 751 - 736, 28, -5),
      sign("石料堆", 900 - 983, 801 - 736, 24, 4),
    ]),
    passer("oldMan", 190, 1160, 0.66, { distance: 150, speed: 26, rest: 5 }),
    laundry,
    box("$roofCat", {}, [passer("cat", 612, 492, 0.5, { distance: 34, speed: 12, rest: 9, rests: "sleep" })]),
    passer("housewife", 1190, 1306, 0.7, { distance: 130, speed: 34, rest: 4 }),
    passer("rooster", 520, 1216, 1, { distance: 70, speed: 30, rest: 4, rests: "eat" }),
    button("$refugeBtn", { ...middle(722, 1106, 260, 190), hidden: true, parts: [part(FMButton)] }, [
      stand("slum://bridge", 130, 180),
      tag("", "躲避点", "violet", { x: 52, y: 44, size: 29 }),
    ]),
    passer("boy", 900, 1300, 0.66, { distance: 130, speed: 52, rest: 5, rests: "cheer" }),
    passer("dog", 560, 1316, 0.8, { distance: 280, speed: 70, rest: 3 }),
  ],
  [picture("leaves", "slum://leaves", { x: 0, y: 1334 + 20, pivot: [0, 1], follow: { x: 0, y: 1 } })],
);
