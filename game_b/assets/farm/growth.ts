import { fill, type Markup, oval } from "#art/kit";
import { fruit, leaf, plotOf, plotPicture, stem } from "../art/items/plants";
import { at, draw, form, INK, line } from "../art/kit";
import { puff } from "../art/scenery";

/** Each plant is about 90 high and stands on the lower edge of its box of 100. */
const FOOT = 40;

const mound = () =>
  draw(
    form(`M-34,${FOOT + 6}Q-26,${FOOT - 14} 0,${FOOT - 14}T34,${FOOT + 6}Q0,${FOOT + 14} -34,${FOOT + 6}Z`, "#7d4936", {
      w: 4,
      by: [-3, -4],
    }),
  );

const sprout = () => [
  mound(),
  stem(`M0,${FOOT - 10}Q-3,14 0,0`, "#8ed15a", 6),
  leaf(0, 4, 40, -62, "#8ed15a", 0.6),
  leaf(0, 4, 40, 62, "#a5e06a", 0.6),
];

const petals = (colour: string, rim = 0) =>
  [0, 72, 144, 216, 288].map((turn) => at(0, 0, fill(oval(0, -6, 4.6 + rim, 5.6 + rim), colour), turn));

const bloom = (x: number, y: number) => at(x, y, [petals("#ffffff"), fill(oval(0, 0, 3.2), "#ffc93c")]);

const largeBloom = (x: number, y: number) => at(x, y, [petals(INK, 2), bloom(0, 0)], 0, 1.35);

/** Long leaves, and later blossoms, as on any vegetable. */
const fieldCrop = (isHigh: boolean) => {
  const reach = isHigh ? 84 : 56;
  return [
    mound(),
    leaf(0, FOOT - 6, reach * 0.8, -46, "#4fa65a", 0.36),
    leaf(0, FOOT - 6, reach * 0.8, 46, "#4fa65a", 0.36),
    leaf(-2, FOOT - 4, reach, -18, "#6cbf55", 0.34),
    leaf(2, FOOT - 4, reach, 18, "#8ed15a", 0.34),
    isHigh && [largeBloom(-18, -14), largeBloom(10, -32), largeBloom(6, 6)],
  ];
};

/** A stalk with a bud, whose colour is visible later. */
const flower = (isHigh: boolean) => [
  mound(),
  stem(`M0,${FOOT - 8}Q${isHigh ? -5 : -3},10 0,${isHigh ? -22 : 2}`, "#5fae55", 6),
  leaf(0, 26, 40, -56, "#6cbf55", 0.5),
  leaf(0, 20, 40, 56, "#8ed15a", 0.5),
  isHigh
    ? draw(
        form("M0,-50C22,-36 18,-12 0,-10C-18,-12 -22,-36 0,-50Z", "#ff9ec4", {
          w: 4,
          by: [-3, -3],
          inside: line("M0,-46V-14", "#d9608f", 3),
        }),
        form("M-15,-22Q-8,-14 0,-24Q8,-14 15,-22Q14,-6 0,-5Q-14,-6 -15,-22Z", "#6cbf55", { w: 3.4, by: [-2, -2] }),
      )
    : draw(form("M0,-24C14,-14 12,4 0,6C-12,4 -14,-14 0,-24Z", "#a5e06a", { w: 4, by: [-2, -3] })),
];

/** A small tree, which later has blossoms and the first fruit. */
const bush = (isHigh: boolean) => {
  const [middle, across] = isHigh ? [-8, 40] : [6, 29];
  return [
    mound(),
    stem(`M0,${FOOT - 6}V${middle + 10}`, "#a9704a", 8),
    draw(
      form(puff(0, middle, across, across * 0.86, 8, 5), isHigh ? "#5fb356" : "#7cc65c", {
        w: 4.2,
        by: [-5, -6],
        inside: fill(puff(-across * 0.3, middle - across * 0.34, across * 0.32, across * 0.2, 6, 2), "#b4e583"),
      }),
    ),
    isHigh && [
      [
        [-17, -20],
        [10, -30],
        [24, -8],
      ].map(([x, y]) => bloom(x, y)),
      fruit(-8, 8, 9, "#ffe27a"),
      fruit(14, 12, 8, "#ffe27a"),
    ],
  ];
};

const growth = (plant: () => Markup) => ({ ...plotPicture(() => plotOf(plant())), atlas: "growth" });

/** The keys are the kinds of crops: field crops, flowers and fruit. */
export const growthPictures = {
  "img/cropIcon/cz_1": growth(sprout),
  "img/cropIcon/nongzuowu1": growth(() => fieldCrop(false)),
  "img/cropIcon/nongzuowu2": growth(() => fieldCrop(true)),
  "img/cropIcon/hua_1": growth(() => flower(false)),
  "img/cropIcon/hua_2": growth(() => flower(true)),
  "img/cropIcon/guo_1": growth(() => bush(false)),
  "img/cropIcon/guo_2": growth(() => bush(true)),
};
