/*
 * Draws five house fronts as nested lists of markup, with x 0 at the middle, y 0 at the ground and
 * heights as negative y. List order is paint order: the cast shadow comes first, the body, doors
 * and sign follow, and the steps and the light on the ground come last. The steps hide the foot of
 * the building, so their count and the foot have to agree: three steps reach up to -45 and go with
 * walls, columns and doors at -44, while the five steps of the auction house reach -75 and go with
 * -72.
 */
import { box, fill, linear, oval, radial, ring } from "#art/kit";
import { at, cast, draw, form, glint, INK, icon, line } from "../art/kit";
import {
  archWindow,
  column,
  doorBoard,
  doors,
  flagPole,
  GOLD,
  moulding,
  sawBlade,
  shine,
  steps,
  tiles,
  wall,
} from "./parts";

// The five houses of the rich district. Each has a different silhouette, and stands on 0, 0.

const shadowOf = (width: number) =>
  cast(
    `M${-width / 2},4H${width / 2 + 10}L${width / 2 + 70},-16L${width / 2 + 84},10Q0,44 ${-width / 2 + 30},24Z`,
    0.22,
  );

/** 琳琅玉市: two green roofs below a ring of jade. 440 wide and 560 high. */
export const jadeMarket = () => [
  shadowOf(400),
  line(ring(0, -506, 52, 24), INK, 10),
  fill(ring(0, -506, 52, 24), linear("#d8ffe4 #63d39a@.5 #1f8a68"), { fillRule: "evenodd" }),
  line("M-34,-528Q-20,-548 4,-548", "#ffffff", 6, { opacity: 0.85 }),
  tiles(300, -396, 62, "#2f9d74"),
  wall(
    190,
    -396,
    -300,
    "#fff0cf",
    [-62, 0, 62].map((x) => archWindow(x, -312, 34, 66)),
  ),
  tiles(456, -262, 74, "#2f9d74"),
  wall(348, -262, -44, "#fff0cf", [
    [-112, 112].map((x) => [
      fill(box(x - 44, -170, 88, 104, 8), linear("#2f5f60 #58aca4@.6 #a8e6c0")),
      line(box(x - 44, -170, 88, 104, 8), "#c98a3f", 7),
      icon(x < 0 ? "gem-stone" : "ring", x, -108, 56, { tint: "#4fc08d" }),
      fill(box(x - 40, -80, 80, 12), "#b5443f"),
    ]),
  ]),
  [-164, -58, 58, 164].map((x) => [
    draw(form(box(x - 12, -252, 24, 208), "#d8433f", { w: 4, by: [-5, 0] })),
    moulding(x, -58, 36, 14),
  ]),
  at(0, -44, doors(82, 84, "#8a2f3f")),
  doorBoard(0, -164, 216),
  steps(420, 3, 92),
  shine(300),
];

/** 拍卖行: a temple with a dome. 520 wide and 590 high. */
export const auctionHouse = () => [
  shadowOf(500),
  flagPole(0, -520, 66),
  draw(
    form("M-110,-424C-110,-560 110,-560 110,-424Z", "#f2b53c", {
      by: [-14, -10],
      inside: line("M-62,-424Q-54,-500 -14,-526M0,-424V-526M62,-424Q54,-500 14,-526", "#b9702f", 5, { opacity: 0.7 }),
    }),
  ),
  wall(
    240,
    -440,
    -390,
    "#fff3d8",
    [-80, -40, 0, 40, 80].map((x) => fill(box(x - 8, -430, 16, 30, 8), "#f0a04a")),
  ),
  moulding(0, -446, 256, 18),
  draw(
    form("M-262,-318L0,-420L262,-318Z", "#fff3d8", {
      by: [-8, -10],
      inside: fill("M-196,-328L0,-404L196,-328Z", linear("#c9384a #8a2145")),
    }),
  ),
  line("M-250,-322L0,-418L250,-322", "#f7c95a", 8),
  icon("hammer", 0, -350, 58, { tint: "#f7c04a", turn: -20 }),
  wall(440, -240, -72, "#f6d9a8", [
    [-150, 150].map((x) => archWindow(x, -84, 58, 130)),
    fill(box(-90, -240, 180, 170), radial("#fff6c8@0@.9 #ffd27a@1@0")),
  ]),
  at(0, -72, doors(104, 128, "#8a2f3f")),
  [-206, -104, 104, 206].map((x) => column(x, -240, -72, 40)),
  draw(form(box(-252, -322, 504, 84), "#fff6e2", { by: [-4, -8], sh: 0.16 })),
  moulding(0, -330, 528, 16),
  moulding(0, -250, 516, 14),
  doorBoard(0, -286, 236),
  steps(560, 5, 116),
  shine(400),
];

/** 美玉精雕: a tall glass hall with a lit jade dragon. 380 wide and 520 high. */
export const carvingHall = () => [
  shadowOf(350),
  draw(
    form("M-178,-44V-330C-178,-540 178,-540 178,-330V-44Z", "#fff6e6", {
      by: [-12, -8],
      sh: 0.2,
    }),
  ),
  archWindow(0, -204, 268, 262, "#9fe4ec #d8f8f0@.5 #fff6d0", [
    line("M-134,-330H134M-134,-268H134M-68,-470V-200M68,-470V-200", "#ffffff", 5, { opacity: 0.7 }),
    fill(oval(0, -300, 110), radial("#ffffff@0@.95 #fff6c8@.5@.6 #fff6c8@1@0")),
    draw(form(box(-54, -226, 108, 30, 5), linear(GOLD), { sh: 0, w: 4 })),
    icon("dragon", 0, -292, 140, { tint: "#4fc08d", ring: 5 }),
    [glint(-62, -352, 1.1), glint(70, -318, 0.8)],
  ]),
  moulding(0, -206, 372, 18),
  [-140, 140].map((x) => column(x, -188, -44, 36)),
  at(0, -44, doors(96, 78, "#2f7d70")),
  doorBoard(-8, -160, 196),
  draw(form("M-22,-486L0,-560L22,-486Z", linear("#d8ffe4 #63d39a@.5 #1f8a68"), { sh: 0 })),
  moulding(0, -492, 74, 16),
  steps(400, 3, 0),
  shine(260),
];

/** 宝玉鉴真: an opened raw stone and a saw above a plain front. 360 wide and 600 high. */
export const slicingHouse = () => [
  shadowOf(330),
  sawBlade(74, -462, 116),
  draw(
    form("M-138,-372C-166,-470 -120,-580 -14,-588C70,-592 118,-520 108,-440L96,-372Z", "#9a6a4c", {
      by: [-12, -12],
      sh: 0.34,
    }),
  ),
  fill(
    "M-104,-372C-126,-462 -90,-548 -14,-552C52,-554 86,-498 78,-436L68,-372Z",
    linear("#c9ffdd #5fd49b@.45 #1f8a68"),
    {
      stroke: "#f6e2b4",
      strokeWidth: 8,
    },
  ),
  line("M-74,-420Q-40,-470 -56,-516M-20,-384Q18,-440 0,-520M34,-392Q54,-440 44,-480", "#eafff2", 7, { opacity: 0.6 }),
  [glint(-50, -500, 1.2), glint(30, -430, 0.9)],
  moulding(0, -380, 330, 22),
  wall(
    300,
    -360,
    -44,
    "#f7d39a",
    [-86, 0, 86].map((x) => archWindow(x, -224, 48, 104)),
  ),
  [-134, 134].map((x) => column(x, -360, -44, 36)),
  moulding(0, -212, 316, 14),
  [-92, 92].map((x) => [
    fill(box(x - 22, -112, 44, 60, 5), linear("#fff4bf #f0a04a"), { stroke: "#c98a3f", strokeWidth: 6 }),
    icon("magnifying-glass-tilted-left", x, -82, 36),
  ]),
  at(0, -44, doors(84, 76, "#6f3f63")),
  doorBoard(0, -160, 210),
  steps(360, 3, 84),
  shine(260),
];

/** 蓝调酒吧: dark blue, with neon lights. 340 wide and 570 high. */
export const pub = () => {
  // The outline is mirrored about x 0 and narrows in three stages: 312 wide up to -330, 236 wide
  // up to -392 and 144 wide up to -440. The pink neon path below repeats these corners 16 units
  // further in, for example -140 and -314 against -156 and -330. Nothing derives one path from the
  // other, so a change to a corner here needs the same change there.
  const front = "M-156,-44V-330H-118V-392H-72V-440H72V-392H118V-330H156V-44Z";
  // Makes a glowing tube by stroking one path three times, from the widest to the narrowest: a
  // faint halo of 16, the colour itself at 7 and a nearly white core of 2.6. In another order the
  // wide strokes would cover the thin ones. The halo reaches 8 units to either side of the path,
  // so with the inset of 16 it still ends 8 units inside the outline of the front.
  const neon = (outline: string, colour: string) => [
    line(outline, colour, 16, { opacity: 0.28 }),
    line(outline, colour, 7),
    line(outline, "#ffffff", 2.6, { opacity: 0.9 }),
  ];
  // Glows come before the icons they surround, and the moulding comes before its bulbs. The 13
  // bulbs run from -150 to 150 in steps of 25, at y -204, which is the middle of the moulding that
  // spans -212 to -196. Even indexes are gold and odd ones pale, so an odd number of bulbs gives
  // both ends the same gold. The open ends of the neon stop at -214, just above that moulding. In
  // the pair of lower windows the sign of x chooses which drink is shown.
  return [
    shadowOf(320),
    draw(form(front, "#3f4f9a", { by: [-12, -8], sh: 0.34, rim: 0.2 })),
    neon("M-140,-214V-314H-102V-376H-56V-424H56V-376H102V-314H140V-214", "#ff6fb5"),
    fill(oval(0, -316, 92), radial("#ffe08a@0@.7 #ff6fb5@.5@.35 #ff6fb5@1@0")),
    icon("saxophone", 0, -318, 148, { ring: 5 }),
    fill(oval(0, -506, 84), radial("#ffe08a@0@.8 #ff6fb5@.5@.3 #ff6fb5@1@0")),
    icon("cocktail-glass", 0, -502, 124, { ring: 5 }),
    [icon("musical-note", -92, -262, 40), icon("musical-notes", 92, -268, 46)],
    moulding(0, -212, 336, 16),
    [-104, 104].map((x) => [
      fill(box(x - 32, -118, 64, 68, 8), linear("#ffd98a #f08a5a"), { stroke: "#f7c95a", strokeWidth: 6 }),
      icon(x < 0 ? "cocktail-glass" : "tropical-drink", x, -84, 46),
    ]),
    at(0, -44, doors(88, 78, "#7f2f6f")),
    doorBoard(0, -162, 218),
    Array.from({ length: 13 }, (_, i) => fill(oval(-150 + i * 25, -204, 5), i % 2 ? "#fff6c8" : "#ffc93c")),
    steps(340, 3, 90),
    shine(280),
  ];
};
