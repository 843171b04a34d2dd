import { box, fill, linear } from "#art/kit";
import { at, flow, icon, line } from "../art/kit";
import {
  cloud,
  crate,
  distance,
  generalStore,
  mountain,
  pole,
  SEEN,
  sand,
  signpost,
  tuft,
  washing,
} from "../art/scenery";

const ROAD = flow(
  "-40,962 200,930 470,948 790,920 790,1030 560,1062 440,1140 470,1330 560,1740 60,1740 190,1330 210,1140 100,1066 -40,1080",
);

const road = () => [
  fill(ROAD, "#a9683f", { opacity: 0.35, transform: "translate(0 9)" }),
  fill(ROAD, linear("#fff0c6 #ffe3ae #f0c084")),
  line(ROAD, "#fff3cf", 5, { opacity: 0.8 }),
];

const dusk = () => fill(box(0, 1000, 750, SEEN.foot - 1000), linear("#8a3f5e@0@0 #8a3f5e@1@.3"));

/** The street behind the loading screen. */
export const street = () => [
  distance(780),
  cloud(120, 420, 0.62, 0.9),
  at(590, 880, mountain(), 0, 0.86),
  sand(850, SEEN.foot),
  road(),
  at(272, 962, generalStore(), 0, 1.04),
  icon("cat", 392, 566, 74),
  at(604, 992, signpost(), 0, 0.84),
  [
    [70, 1010, 0.9],
    [520, 990, 0.8],
  ].map(([x, y, scale]) => tuft(x, y, scale, "#86bf4f")),
  at(690, 1256, pole(), 0, 0.6),
  at(540, 1272, pole(), 0, 0.62),
  washing(546, 1084, 692, 1068, 26),
  at(106, 1180, crate(4), 0, 1.1),
  at(92, 1119, crate(7), 0, 0.82),
  icon("potted-plant", 176, 1152, 76),
  dusk(),
];
