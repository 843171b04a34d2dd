import { box, fill, group, linear, type Markup, oval, radial } from "#art/kit";
import { at, cast, draw, form, glow, INK, icon, line } from "../art/kit";
import { patch, quad, tin, wood } from "../art/materials";
import { cloud, mendingBoard, shanties, skyline } from "../art/scenery";
import { boards, dusk, walled } from "./drawing";
import { MENDED_FLOOR, MENDED_WINDOW } from "./mended";
import { FLOOR, OUTSIDE, WINDOW } from "./places";

// The first home. What can be mended lies in pictures of its own.

/** The slum and the golden city, seen from every window. */
export const outside = () => {
  const { h } = OUTSIDE;
  return [
    fill(box(0, 0, 750, h), linear("#3fa9e4 #7fd0f2@.35 #d9f0e6@.62 #ffedbf@.8")),
    glow(620, 40, 260, "#ffffff"),
    at(196, 400, skyline(), 0, 0.74),
    at(500, 414, skyline(), 0, 0.6),
    at(-40, 414, skyline(), 0, 0.52),
    fill(box(0, 270, 750, 170), linear("#fff0c8@0@0 #fff0c8@1@.75")),
    fill(`M0,400Q160,352 330,388T750,366V${h}H0Z`, "#cfe0b0"),
    at(0, 412, shanties(13, 760, 8, 0.42)),
    fill(`M0,440Q200,410 420,440T750,430V${h}H0Z`, "#a9cf86"),
    at(-10, 486, shanties(10, 780, 4, 0.12)),
    fill(box(0, 500, 750, h - 500), "#8fbf70"),
  ];
};

const hole = box(WINDOW.x - WINDOW.w / 2, WINDOW.y - WINDOW.h / 2, WINDOW.w, WINDOW.h);

/** Daylight falls through the joints of the boards. */
const slits = () => {
  const places = [
    [69, 470, 120],
    [206, 700, 90],
    [548, 420, 170],
    [616, 700, 100],
    [137, 250, 100],
    [479, 230, 80],
  ];
  return places.map(([x, y, length]) => [
    fill(oval(x, y + length / 2, 16, length * 0.62), radial("#bfe6ff@0@.5 #bfe6ff@1@0")),
    line(`M${x},${y}v${length}`, "#e8f8ff", 4, { opacity: 0.85 }),
  ]);
};

const shelf = () => [
  icon("teapot", 606, FLOOR - 184, 70),
  icon("candle", 668, FLOOR - 190, 66),
  icon("potted-plant", 722, FLOOR - 190, 70),
  wood(quad(566, FLOOR - 156, 760, FLOOR - 152, 760, FLOOR - 132, 566, FLOOR - 136), 1, "#a8714c", {
    seed: 3,
    lying: true,
    w: 5,
  }),
  line(`M590,${FLOOR - 134}l26,34M722,${FLOOR - 132}l-20,32`, INK, 9),
  line(`M590,${FLOOR - 134}l26,34M722,${FLOOR - 132}l-20,32`, "#8a5a48", 4),
];

const paper = (x: number, y: number, turn: number) =>
  at(
    x,
    y,
    [
      draw(
        form("M-46,-58L44,-60L48,52L20,60L-44,56Z", "#efe2c4", {
          w: 4,
          by: [-3, -4],
          inside: [
            line("M-32,-40H30M-32,-26H30", "#6b5360", 6),
            fill(box(-32, -12, 28, 30), "#a9969a"),
            line("M4,-8H30M4,2H30M4,12H30M-32,28H30M-32,38H16", "#a08c90", 3.4),
          ],
        }),
      ),
      fill(box(-12, -70, 24, 16), "#f2d27a", { opacity: 0.9 }),
    ],
    turn,
  );

/** Beams under a roof that leans. */
const rafters = () => [
  fill("M0,0H750V190L375,120L0,214Z", "#3a2440"),
  fill("M0,0H750V170L375,100L0,194Z", linear("#523050 #6b4258")),
  at(0, 0, [
    wood(quad(-20, 196, 380, 96, 384, 136, -20, 240), 1, "#9a6a50", { seed: 4, lying: true, w: 6 }),
    wood(quad(366, 96, 780, 180, 780, 222, 366, 136), 1, "#a8714c", { seed: 6, lying: true, w: 6 }),
    wood(quad(352, 0, 398, 0, 396, 156, 354, 156), 1, "#8a5a48", { seed: 2, w: 6 }),
  ]),
];

export const shack = () => [
  walled(
    hole,
    wood(quad(-20, -20, 770, -20, 770, FLOOR + 20, -20, FLOOR + 20), 11, "#c0926a", { seed: 5 }),
    fill(box(0, 0, 750, FLOOR), "#4b2a6b", { opacity: 0.22 }),
    slits(),
    fill(oval(WINDOW.x, WINDOW.y, 330, 330), radial("#cfeeff@0@.5 #cfeeff@.5@.18 #cfeeff@1@0")),
    tin(quad(590, 470, 712, 462, 720, 566, 586, 560), 6, "#7fa9b0", 5),
    patch(96, 556, 92, 84, -7, "#58aca4"),
    patch(520, 330, 84, 74, 6, "#c9826a"),
    paper(72, 700, -5),
    shelf(),
    rafters(),
    icon("spider-web", 706, 262, 90, { ring: 0.01 }),
    fill(box(0, FLOOR - 120, 750, 130), linear("#3a1746@0@0 #3a1746@1@.4")),
  ),
  boards("#b07c54"),
  fill(oval(430, 1120, 330, 90), radial("#cfeeff@0@.28 #cfeeff@1@0")),
  dusk("#2f1a4a", 0.42),
];

/** The frame lies round 0, 0, and its hole over that of the wall. */
const frame = (colour: string) => {
  const { w, h } = WINDOW;
  const edge = box(-w / 2, -h / 2, w, h, 6);
  const bars = `M0,${-h / 2}V${h / 2}M${-w / 2},0H${w / 2}`;
  return [
    line(bars, INK, 20),
    line(bars, colour, 10),
    line(edge, INK, 40),
    line(edge, colour, 28),
    line(`M${-w / 2 - 10},${h / 2}V${-h / 2 - 10}H${w / 2}`, "#f0c890", 4, { opacity: 0.75 }),
    draw(form(box(-w / 2 - 34, h / 2 + 8, w + 68, 26, 8), colour, { by: [-3, -4] })),
  ];
};

const glass = (opacity: number) => fill(box(-WINDOW.w / 2, -WINDOW.h / 2, WINDOW.w, WINDOW.h), "#bfe3f7", { opacity });

/** Two of its panes are gone, and the others won't last. */
export const brokenWindow = () => {
  const shard = (outline: string) =>
    fill(outline, "#dff4ff", { opacity: 0.78, stroke: "#ffffff", strokeWidth: 4, strokeLinejoin: "round" });
  return [
    fill(box(-118, -112, 236, 224), "#2b4a86", { opacity: 0.3 }),
    shard("M-118,-112H-14L-40,-84L-70,-92L-88,-50L-118,-36Z"),
    shard("M-118,-14V-2H-10V-30L-46,-10Z"),
    shard("M118,-112V-60L92,-78L70,-40L44,-84L10,-92V-112Z"),
    shard("M10,112V66L34,84L60,50L80,92L118,40V112Z"),
    shard("M-118,10H-10V112H-118Z"),
    line("M-96,30l36,24l-14,30l40,22M-60,54l34,-22", "#5f86b8", 5),
    frame("#a8714c"),
  ];
};

/** Boards over it, and the sun shines in between. */
export const mendedWindow = () => [
  glass(0.14),
  line("M-96,-20L-50,-84M-70,-14L-36,-60M30,96L84,20", "#ffffff", 8, { opacity: 0.55 }),
  frame("#b9773f"),
  MENDED_WINDOW.map(({ x, y, turn, width }) => mendingBoard(x, y, turn, width)),
];

const brokenFloorEdge = "M-124,2L-70,-36L-34,-22L40,-46L104,-24L132,8L108,40L46,44L4,66L-64,44L-98,40Z";
export const brokenFloor = () => [
  draw(form(brokenFloorEdge, "#2a1834", { by: [7, 11], sh: 0.1, w: 6 })),
  line("M-100,8l46,10l-12,14M128,6l-44,10l10,12M-30,-20l16,26M42,-42l-6,26", "#d9a06a", 9),
  icon("mouse-face", 28, 14, 54),
];

export const mendedFloor = () => MENDED_FLOOR.map(({ x, y, turn, width }) => mendingBoard(x, y, turn, width));

/** What is to be mended next blinks in this. */
const highlight = (edge: string) => [
  line(edge, "#fff3a8", 34, { opacity: 0.4 }),
  line(edge, INK, 22),
  line(edge, "#ffe14f", 13),
  line(edge, "#fffbe0", 4, { opacity: 0.9 }),
];
export const windowLight = () => highlight(box(-152, -146, 304, 304, 26));
export const bedLight = () => highlight(box(-314, -150, 628, 300, 40));
export const floorLight = () => highlight(box(-160, -84, 320, 178, 40));

// The bed stands on 0, 0. One sits on its edge.
const POST = "#9a6248";
const RAIL = "#b9773f";

const head = () => draw(form("M-292,0V-232Q-292,-262 -262,-262T-232,-232V0Z", POST, { by: [-5, -5] }));
const foot = () => draw(form("M244,0V-146Q244,-172 268,-172T292,-146V0Z", POST, { by: [-5, -5] }));
const pillow = (x = -160, y = -146) =>
  at(
    x,
    y,
    draw(
      form("M-66,-22Q-70,-40 -48,-36Q0,-48 50,-36Q72,-40 66,-18Q76,10 62,24Q0,34 -56,26Q-76,22 -66,-22Z", "#ffffff", {
        inside: line("M-50,10Q-20,20 10,12M40,-24Q54,-14 52,0", "#d6c6da", 5),
      }),
    ),
    -4,
  );

/** Springs and straw look out, and a leg has given way. */
export const brokenBed = () => {
  const spring = "M0,0q18,-8 0,-14q-18,-6 0,-14q18,-6 0,-14q-18,-6 0,-14q14,-4 4,-16";
  return [
    cast("M-300,0H280L310,16H-260Z", 0.35),
    head(),
    at(0, 0, [
      draw(
        form("M-236,-140L-20,-134L40,-92L110,-126L252,-128L246,-46L120,-40L44,-14L-30,-44L-236,-52Z", "#f2e2c6", {
          by: [-6, -8],
          inside: [
            line("M-170,-150V-40M-90,-150V-40M170,-140V-30M226,-140V-30", "#d99a94", 12, { opacity: 0.6 }),
            fill(box(-70, -120, 46, 40, 5), "#58aca4"),
          ],
        }),
      ),
      [0, 1].map((i) => [
        at(26 + i * 46, -96 + i * 6, line(spring, INK, 13), -12 + i * 34),
        at(26 + i * 46, -96 + i * 6, line(spring, "#c9d6e6", 6), -12 + i * 34),
      ]),
      pillow(-164, -150),
      wood(quad(-238, -62, 20, -54, 14, -22, -238, -30), 1, RAIL, { seed: 3, lying: true, w: 5 }),
      wood(quad(52, -14, 262, -66, 268, -34, 60, 14), 1, RAIL, { seed: 7, lying: true, w: 5 }),
    ]),
    at(10, 6, foot(), 7),
    line("M18,-52l14,10l-10,12l12,8M58,-12l-12,-8l6,-12", "#f0c890", 6),
  ];
};

/** Mended, without bedclothes. */
const mendedFrame = () => [
  cast("M-300,0H280L310,16H-260Z", 0.35),
  head(),
  foot(),
  draw(form("M-236,-146H246V-40H-236Z", "#fff0d2", { by: [-6, -8] })),
  pillow(),
  wood(quad(-238, -66, 248, -66, 248, -30, -238, -30), 1, RAIL, { seed: 3, lying: true, w: 5 }),
];
const patches = () => mendingBoard(60, -42, -2, 236);

const SQUARES = ["#e8776a", "#ffd98a", "#58aca4", "#f2a08c", "#8fb4dc"];
const quiltWork = (left: number, top: number): Markup =>
  Array.from({ length: 48 }, (_, i) => {
    const [x, y] = [left + (i % 12) * 44, top + Math.floor(i / 12) * 44];
    return fill(box(x, y, 44, 44), SQUARES[(i * 3 + Math.floor(i / 12)) % 5], {
      stroke: "#fff3dc",
      strokeWidth: 3,
      strokeDasharray: "7 5",
    });
  });
const quilt = (edge: string) => draw(form(edge, "#e8776a", { by: [-6, -8], inside: quiltWork(-120, -240) }));
const shaded = (edge: string) => fill(edge, linear("#5a2a6e@.5@0 #5a2a6e@1@.3"));

export const mendedBed = () => {
  const edge = "M-84,-152Q60,-162 250,-150Q262,-100 252,-62Q200,-46 150,-60T40,-60T-90,-62Q-100,-110 -84,-152Z";
  return [mendedFrame(), patches(), quilt(edge), shaded(edge)];
};

export const bedUnder = () => [mendedFrame(), patches()];
/** Over whoever lies there. */
export const blanket = () => {
  const edge =
    "M-92,-196Q-10,-232 90,-214Q190,-212 250,-176Q264,-110 252,-62Q200,-46 150,-60T40,-60T-100,-62Q-116,-130 -92,-196Z";
  return [quilt(edge), shaded(edge), line("M-78,-190Q-100,-130 -88,-70", "#fff3dc", 16)];
};
/** Thin and full of holes. */
export const rag = () => {
  const edge =
    "M-96,-190Q0,-222 90,-210Q190,-222 256,-196L250,-84L214,-98L190,-64L150,-92L104,-60L60,-90L10,-58L-40,-84L-102,-70Q-110,-130 -96,-190Z";
  return draw(
    form(edge, "#a9a3b8", {
      by: [-6, -8],
      inside: [
        line("M-60,-230V-40M20,-230V-40M100,-230V-40M180,-230V-40", "#8d86a3", 12),
        fill(box(110, -170, 50, 44, 5), "#c98a8f"),
        fill(oval(40, -126, 20, 13), "#4a3358"),
      ],
    }),
  );
};

export const bucket = () => [cast("M-44,0H48L62,10H-34Z", 0.35), icon("bucket", 0, -42, 96)];
export const drop = () =>
  draw(form("M0,-16Q14,4 11,12A11,11 0 0 1 -11,12Q-14,4 0,-16Z", "#8fd6f7", { w: 3, by: [-2, -3] }));
export const splash = () => line("M-26,6Q-22,-12 -12,-18M0,2V-24M26,6Q22,-12 12,-18", "#dff4ff", 7);
export const gust = () => {
  const curls =
    "M110,-40C60,-52 10,-24 -50,-34C-96,-42 -98,-84 -66,-82C-46,-80 -48,-58 -62,-58M116,4C50,-8 0,24 -84,8M104,44C60,34 30,58 -18,52C-60,46 -70,84 -42,86C-24,86 -24,68 -36,68";
  return [line(curls, "#5f8fc4", 13, { opacity: 0.55 }), line(curls, "#ffffff", 7)];
};

/** A lamp of tin, which hangs from the middle of its upper edge. */
export const lamp = (isOn: boolean) => [
  line("M0,0V176", INK, 7),
  isOn && fill(oval(0, 238, 30), "#fff3b0", { opacity: 0.6 }),
  draw(form(oval(0, 232, 21, 24), isOn ? "#fff6c2" : "#c9c0d0", { w: 4 })),
  draw(form("M-20,166H20L30,186Q72,196 78,232Q0,216 -78,232Q-72,196 -30,186Z", "#58aca4")),
];

/** The light that falls from it. */
export const lightCone = () => [
  fill(oval(0, -250, 150), radial("#fff6c8@0@.8 #ffd98a@.4@.3 #ffd98a@1@0")),
  fill(oval(0, 0, 360, 330), radial("#ffe29a@0@.42 #ffd08a@.6@.16 #ffd08a@1@0")),
];

/** The cold that comes in while anything is broken. */
export const cold = () => [
  fill(box(0, 0, 750, 1624), "#2f4f9a", { opacity: 0.24 }),
  fill(oval(WINDOW.x, WINDOW.y, 460, 420), radial("#bfe6ff@0@.32 #bfe6ff@1@0")),
  fill(box(0, 0, 750, 1624), linear("#1d2a5e@0@.3 #1d2a5e@.4@0 #1d2a5e@.7@0 #1d2a5e@1@.3")),
];

export const hammer = () => [
  draw(
    form("M-9,-150L9,-150L13,-40Q18,0 0,4Q-18,0 -13,-40Z", "#e8574a", {
      by: [-3, -3],
      inside: line("M-16,-56H16M-16,-44H16", "#fff0d2", 5),
    }),
  ),
  draw(
    form("M-14,-182H22Q52,-184 66,-154Q40,-164 22,-146H-14Z", "#8f9bb5", { by: [-4, -5] }),
    form("M-52,-186H-12V-142H-52Z", "#c9d6e6", { by: [-4, -5] }),
    form("M-66,-192H-48V-136H-66Z", "#a9b4c9", { by: [-3, -4] }),
  ),
];
export const dust = () => group({}, cloud(0, 10, 0.62));
export const hit = () => [
  draw(form("M0,-54L14,-20L50,-34L28,0L56,24L18,24L4,58L-14,24L-52,34L-28,4L-56,-22L-18,-18Z", "#ffd75e", { w: 5 })),
  fill("M0,-26L8,-8L26,-14L14,2L28,14L8,12L0,28L-8,12L-26,16L-14,2L-28,-12L-8,-8Z", "#fffbe0"),
];
export const boardPicture = (seed: number) => () => mendingBoard(0, 0, seed, 250);
