/*
 * Draws the slum street in three layers: the sky, the distant hills with the city, and the ground
 * with its road and clutter. The ground is written in the coordinates of the whole street and
 * moved up at the end, while the far layer has coordinates of its own. Within a layer the farther
 * things come first, so nearer ones cover them.
 */
import { box, dice, fill, linear, type Markup, oval, radial } from "#art/kit";
import { at, cast, flow, icon, line } from "../art/kit";
import { crate, EVERYWHERE, pole, SEEN, shanties, skyline, tuft } from "../art/scenery";

/** The y position of the ground's picture in the street. */
export const TOP = 690;
const [WIDTH, FOOT] = [1500, SEEN.foot];

const puddle = () => [
  fill(flow("1010,1250 1090,1232 1180,1246 1196,1270 1100,1286 1016,1276"), linear("#a8dff0 #5fb3d6")),
  line("M1050,1258q24,-8 50,0M1110,1268q20,-6 40,0", "#ffffff", 5, { opacity: 0.8 }),
];

/** Without the water of the emoji, since it lies on the sand. */
const canoe = () => icon("canoe", 1340, 1170, 150, { turn: 20 }).replace(/<path [^>]*d="M29\.949 23[^>]*>/g, "");

function pebbles(): Markup {
  // A fixed seed keeps the scatter the same from one drawing to the next. Every pebble takes its
  // rolls in turn, so an added or removed roll changes all that follow.
  const roll = dice(4);
  return Array.from({ length: 110 }, () => {
    const [x, y] = [roll(0, WIDTH), roll(880, 1600)];
    // Scales a stone by its distance: 0.4 at y 880, the far end, and about 1.43 at y 1600, the
    // near end.
    const near = (y - 600) / 700;
    const stone = oval(x, y, roll(5, 18) * near, roll(2, 6) * near);
    return fill(stone, roll() > 0.5 ? "#fff0c9" : "#d79d62", { opacity: 0.6 });
  });
}

/**
 * Each row holds x, y in the street and the scale of a tuft.
 */
const TUFTS = [
  [34, 1150, 1],
  [420, 1190, 0.9],
  [1080, 1220, 1.1],
  [1460, 1160, 1],
  [300, 1340, 1.2],
  [1180, 1400, 1.2],
  [470, 1300, 1],
  [1110, 850, 0.8],
];

/** The road, and the things at its sides. */
export function ground(): Markup {
  // The road starts at x -40 and runs to 1540, beyond both sides of the 1500 wide picture, so its
  // rounded ends and outline are cut off there.
  const road = flow(
    "-40,930 250,900 520,922 800,900 1120,920 1540,880 1540,1020 1120,1040 860,1110 900,1300 1010,1740 360,1740 500,1300 560,1110 300,1040 -40,1070",
  );
  // Moves street coordinates into the picture, so y 690 becomes 0. The darkening of the corners
  // has to stay last, because it tints everything beneath it.
  return at(0, -TOP, [
    fill(`M0,750Q400,708 800,734T1500,716V${FOOT}H0Z`, linear("#f3d795 #e9c07a@.35 #cf9259")),
    fill(road, "#a9683f", { opacity: 0.35, transform: "translate(0 9)" }),
    fill(road, linear("#fff0c6 #ffe3ae #f0c084")),
    line(road, "#fff3cf", 5, { opacity: 0.8 }),
    pebbles(),
    puddle(),
    TUFTS.map(([x, y, scale]) => tuft(x, y, scale, "#86bf4f")),
    at(70, 1290, pole(), 0, 0.66),
    at(286, 1300, pole(), 0, 0.62),
    line("M76,1100Q181,1161 290,1118", "#3b2136", 4),
    at(448, 1276, crate(4), 0, 1.05),
    at(434, 1218, crate(7), 0, 0.8),
    icon("potted-plant", 512, 1250, 72),
    icon("wheel", 402, 1262, 64),
    cast("M1270,1216L1430,1226L1470,1240L1290,1236Z"),
    canoe(),
    icon("bucket", 1430, 1196, 60),
    // Darkens the corners.
    fill(box(0, TOP, WIDTH, FOOT - TOP), radial("#ffffff@0@0 #a0608a@.6@0 #8a4a86@1@.3", [0.5, 0.2, 0.75])),
  ]);
}

/** The slums on their hills, with the golden city behind them. 1100 wide and 560 high. */
export const farAway = () => [
  fill(oval(540, 260, 258), radial("#fffdf0@0@.8 #ffe9a8@.5@.45 #ffe9a8@1@0")),
  at(330, 424, skyline(), 0, 1.16),
  fill("M0,414Q160,324 350,370T710,364T1100,324V600H0Z", "#cfe0b0"),
  at(0, 376, shanties(15, 1100, 8, 0.5)),
  fill("M0,454Q220,380 480,430T1100,404V600H0Z", "#dcc795"),
  at(0, 444, shanties(14, 1100, 3, 0.22)),
  fill(box(0, 224, 1100, 336), linear("#fff0c8@0@0 #fff0c8@.7@.5 #fff0c8@1@0")),
];

/**
 * The gradient reaches its last colour at half the height and keeps it below. The white glow goes
 * on top of it.
 */
export const sky = () => [
  fill(EVERYWHERE, linear("#2f9fe0 #6fcbf2@.22 #d9f0e6@.38 #ffedbf@.5")),
  fill(oval(150, 60, 520), radial("#ffffff@0@1 #fffef5@.16@.85 #ffffff@.45@.25 #ffffff@1@0")),
];
