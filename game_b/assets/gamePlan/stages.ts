import { box, clipped, dice, fill, linear, type Markup, oval, radial } from "#art/kit";
import { JADE, ORNAMENTS, RINDS, rawStone, slice } from "../art/jade";
import { at, draw, form, glint, glow, INK, icon, join, line } from "../art/kit";
import { awning } from "../art/materials";
import { headshot } from "../art/people/headshot";
import { bed, bush, cloud, cosyRoom, farm, fishery, quarry, shabbyRoom, shanties, skyline, sofa } from "../art/scenery";
import { PEOPLE } from "../figures/cast/people";

export const STAGE = { width: 300, height: 190 };
const ALL = box(0, 0, STAGE.width, STAGE.height);

const sky = (colours: string) => fill(ALL, linear(colours));
const ground = (y: number, colours: string) =>
  fill(`M0,${y}Q90,${y - 12} 170,${y - 4}T300,${y - 8}V190H0Z`, linear(colours));
const head = (who: keyof typeof PEOPLE, x: number, y: number, scale: number, look = {}) =>
  at(x, y, headshot(PEOPLE[who], look), 0, scale);

function rain(seed: number): string {
  const roll = dice(seed);
  const drops = Array.from({ length: 34 }, () => `M${roll(0, 320)},${roll(-10, 180)}l-6,20`);
  return line(drops.join(""), "#cfe2ff", 2, { opacity: 0.55 });
}

const curtain = (x: number, width: number) => [
  fill(`M${x},0H${x + width}Q${x + width - 8},100 ${x + width},190H${x}Z`, linear("#e0463c #a32236")),
  [0.25, 0.5, 0.75].map((share) =>
    line(`M${x + width * share},0Q${x + width * share - 5},100 ${x + width * share},190`, "#7e1730", 4, {
      opacity: 0.5,
    }),
  ),
];

const GOOSE = { w: 3.6, by: [-4, -4] } as const;
/** Centred at 0, 0, about 90 wide. */
const goose = [
  line("M4,26V44H-5M18,26V44H9", INK, 9),
  line("M4,26V44H-5M18,26V44H9", "#ff9c33", 4),
  draw(form("M-22,-36L-42,-27L-21,-23Z", "#ff9c33", GOOSE)),
  draw(
    join(
      form("M-20,4C-4,-8 26,-2 48,-16C50,8 38,30 12,30C-14,30 -28,18 -20,4Z", "#ffffff", GOOSE),
      form("M-20,14C-24,0 -16,-14 -24,-24C-28,-44 -2,-48 -2,-28C-2,-12 -6,-4 8,6Z", "#ffffff", GOOSE),
    ),
  ),
  line("M8,10C18,14 30,10 38,0", "#b9a9c8", 3.6),
  fill(oval(-15, -33, 3, 3.6), INK),
];

/** A scene from the story for each stage. */
const SCENES: (() => Markup)[] = [
  // Driven out, at night in the rain.
  () => [
    sky("#28305f #4d5a94 #7c80b0"),
    at(176, 178, skyline(), 0, 0.42),
    fill(ALL, "#2b2f66", { opacity: 0.45 }),
    ground(160, "#5c5a86 #3e3c66"),
    icon("luggage", 226, 136, 74),
    head("hero", 108, 92, 0.42, { mouth: "sad", eyes: "open", brow: 10, frown: -10 }),
    rain(4),
  ],
  // Three boards for a hut.
  () => [at(0, -46, shabbyRoom(700, 480), 0, 0.4), at(112, 128, bed(false), 0, 0.42), icon("mouse", 252, 160, 44)],
  // A ring, a heap of stones, and a goose.
  () => [
    sky("#5fb9e8 #ffeebb"),
    at(0, 118, shanties(7, 300, 3, 0.5), 0, 0.8),
    ground(130, "#f6d694 #dba56a"),
    at(98, 168, quarry(), 0, 0.48),
    icon("ring", 262, 74, 50),
    at(232, 140, goose, 0, 0.72),
  ],
  // The new home.
  () => [
    at(0, -46, cosyRoom(700, 480), 0, 0.4),
    at(118, 142, [sofa("#e8695c").back, sofa("#e8695c").seat], 0, 0.42),
    icon("shallow-pan-of-food", 226, 154, 60),
  ],
  // The pond.
  () => [sky("#5fb9e8 #d9f0e6"), cloud(70, 44, 0.3), ground(118, "#c9e07a #6fb552"), at(156, 150, fishery(), 0, 0.38)],
  // What father owed the lane: a long table for a hundred families.
  () => [
    sky("#ffd08a #ffedbf"),
    at(0, 96, shanties(8, 300, 9, 0.35)),
    head("granny", 58, 92, 0.28, { mouth: "grin" }),
    head("cook", 150, 84, 0.28, { mouth: "grin" }),
    head("bruiser", 242, 92, 0.28, { mouth: "grin", turn: -0.4 }),
    draw(form("M-10,140H310V200H-10Z", "#d8394b", { w: 5, by: [0, -8] })),
    icon("pot-of-food", 150, 140, 62),
    icon("steaming-bowl", 72, 146, 46),
    icon("dumpling", 228, 146, 46),
  ],
  // The field.
  () => [
    sky("#5fb9e8 #ffeebb"),
    icon("sun", 248, 40, 54, { ring: 0 }),
    ground(96, "#c9e07a #8fc957 #57a352"),
    at(150, 180, farm(), 0, 0.66),
  ],
  // The rich district.
  () => [
    sky("#4aa5e6 #ffe9ad"),
    glow(150, 120, 150, "#ffe08a"),
    at(18, 158, skyline(), 0, 0.66),
    ground(160, "#fff2cf #ecc27e"),
    bush(40, 170, 0.5),
    bush(262, 170, 0.5),
    icon("carrot", 150, 138, 66, { turn: -20 }),
  ],
  // Two people and a cat.
  () => [
    sky("#ffb59e #ffe9bd"),
    glow(150, 84, 130, "#fff3c9"),
    head("hero", 84, 96, 0.42, { turn: 0.7, mouth: "grin" }),
    head("heiress", 216, 96, 0.42, { turn: -0.7, mouth: "grin" }),
    icon("red-heart", 150, 46, 44),
    icon("cat", 150, 152, 62),
  ],
  // The jade market.
  () => [
    sky("#7a4a3c #b97a4f"),
    glow(150, 110, 150, "#ffd98f"),
    awning(-6, 0, 312, 52),
    fill(box(0, 132, 300, 60), linear("#3f9a80 #226b5f")),
    at(58, 118, rawStone(RINDS.blackSand), 0, 0.3),
    at(150, 118, slice(JADE.appleGreen, 0.8), 0, 0.36),
    at(244, 118, rawStone(RINDS.yellowPear), 0, 0.3),
  ],
  // The stone is cut.
  () => [
    sky("#3b2c56 #6b4a78"),
    glow(140, 96, 140, "#9ff0c0"),
    at(128, 94, slice(JADE.violet, 0.9, 8), 0, 0.6),
    icon("magnifying-glass-tilted-left", 212, 122, 112),
  ],
  // The carving.
  () => [
    sky("#204f52 #3f8f80"),
    glow(150, 100, 150, "#d8ffc9"),
    at(150, 102, ORNAMENTS.buddha(JADE.emperorGreen, 0.8), 0, 0.76),
    glint(82, 54, 1.2),
    glint(226, 74, 1.6),
  ],
  // The landslide, and a candle.
  () => [
    sky("#2d2f52 #5d5a78"),
    at(104, 186, quarry(), 0, 0.5),
    icon("high-voltage", 210, 44, 66, { turn: 12 }),
    fill(oval(238, 116, 76), radial("#ffe9a8@0@.8 #ffe9a8@1@0")),
    icon("candle", 238, 128, 84),
    rain(9),
  ],
  // The third uncle on his stage.
  () => [
    sky("#5a2036 #8f3344"),
    fill("M96,0H204L262,190H38Z", linear("#fff3c0@0@.75 #fff3c0@1@.15")),
    head("actor", 150, 98, 0.52, { mouth: "grin", turn: 0.3 }),
    curtain(0, 62),
    curtain(238, 62),
  ],
  // Who was behind it all.
  () => [
    curtain(0, 300),
    fill("M62,200Q70,122 126,112Q116,90 118,64H182Q184,90 174,112Q230,122 238,200Z", "#1d1330"),
    fill("M84,66Q150,46 216,66Q214,74 150,74T84,66ZM114,62Q110,24 128,20Q150,30 172,20Q190,24 186,62Z", "#1d1330"),
    line("M116,56Q150,46 184,56", "#a32236", 7),
    fill(`${oval(137, 86, 7, 4)}${oval(163, 86, 7, 4)}`, "#ffd75e"),
    icon("classical-building", 50, 146, 70),
    icon("balance-scale", 250, 146, 66),
  ],
];

export const stageScene = (index: number) => clipped(box(0, 0, STAGE.width, STAGE.height, 16), SCENES[index]());
export const STAGE_COUNT = SCENES.length;
