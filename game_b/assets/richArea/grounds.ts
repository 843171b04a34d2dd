/*
 * Draws the ground, the sky, the distant city and the furnishings of the rich area. The ground is
 * computed in the coordinates of the street and then shifted to its own origin, while most objects
 * stand with their foot at y = 0 and grow towards negative y. Within a drawing, later shapes cover
 * earlier ones, so the order of the lists matters. Random details come from fixed seeds and
 * therefore look the same each time.
 */
import { box, dice, fill, linear, type Markup, oval, radial } from "#art/kit";
import { at, bend, cast, draw, form, INK, icon, line, lit } from "../art/kit";
import { EVERYWHERE, puff, SEEN, skyline } from "../art/scenery";
import { column, GOLD, moulding } from "./parts";

/** The y position of the ground's picture in the street. */
export const TOP = 940;
export const WIDTH = 2100;
const FOOT = SEEN.foot;

/** Marble slabs in perspective. Their vanishing point is behind the auction house. */
export function ground(): Markup {
  // The joints between the slabs converge at this point, (1050, 560), which lies above the upper
  // edge of the ground.
  const [eye, horizon] = [WIDTH / 2, 560];
  // The gaps grow from 34 to 128 towards the viewer, which gives the rows their depth.
  const rows = [0, 34, 78, 134, 204, 290, 396, 524].map((y) => TOP + 50 + y);
  // 31 joints, 86 apart at the upper edge, run from x = -240 to 2340 there and so reach past both
  // sides of the ground.
  const joints = Array.from({ length: 31 }, (_, i) => {
    const x = eye + (i - 15) * 86;
    // Scales the distance from the middle by the distance from the horizon. A joint at 1136 on the
    // upper edge, 86 from the middle, is 172 away at y = 1320, since 760 / 380 = 2. This `at`
    // hides the imported one only within the callback.
    const at = (y: number) => eye + ((x - eye) * (y - horizon)) / (TOP - horizon);
    return `M${at(TOP)},${TOP}L${at(FOOT)},${FOOT}`;
  });
  const roll = dice(9);
  const glints = Array.from({ length: 26 }, () =>
    fill(oval(roll(0, WIDTH), roll(1030, 1600), roll(20, 70), roll(3, 7)), "#ffffff", { opacity: 0.35 }),
  );
  // Shifts the street coordinates up by TOP, so that the picture begins at 0. The red drive is
  // painted after the golden band and crosses it, and the final gradient darkens the edges of
  // everything below it.
  return at(0, -TOP, [
    fill(box(0, TOP, WIDTH, FOOT - TOP), linear("#fff3d2 #fbdca6@.3 #eab877@.7 #c98a5c")),
    line(joints.join(""), "#c98d55", 3, { opacity: 0.4 }),
    line(rows.map((y) => `M0,${y}H${WIDTH}`).join(""), "#c98d55", 3, { opacity: 0.4 }),
    glints,
    // A golden band along the houses, and one along the drive.
    fill(box(0, TOP + 92, WIDTH, 12), linear(GOLD)),
    line(`M0,${TOP + 92}H${WIDTH}M0,${TOP + 104}H${WIDTH}`, INK, 3, { opacity: 0.6 }),
    fill(`M1072,${TOP + 60}H1188L1322,${FOOT}H938Z`, linear("#ef5a50 #c9384a@.4 #8a2145")),
    line(`M1081,${TOP + 60}L962,${FOOT}M1179,${TOP + 60}L1298,${FOOT}`, "#ffd75e", 8),
    fill(box(0, TOP, WIDTH, FOOT - TOP), radial("#ffffff@0@0 #a0608a@.6@0 #8a4a86@1@.28", [0.5, 0.2, 0.75])),
  ]);
}

/**
 * `top` selects the roof: 0 is a spire, 1 a dome, and 2 a block with a mast. Other values have no
 * roof path.
 */
const tower = (x: number, width: number, height: number, colour: string, top: number) => {
  // Upper edges of the window rows, counted from the roof down. A height of 430 gives 12 rows from
  // -400 to -70, so the foot of the tower stays free of windows.
  const storeys = Array.from({ length: Math.floor((height - 60) / 30) }, (_, i) => 30 + i * 30 - height);
  // The width of a window with its gap, after margins of 12 on both sides. A tower 120 wide has
  // windows every 24, each 17 wide.
  const wide = (width - 24) / 4;
  // A spire is as high as the tower is wide. The tallest tower in `farAway` thus reaches 640 + 104
  // = 744, just below the picture's height of 760.
  const roofs = [
    `M${x + width * 0.15},${-height}L${x + width / 2},${-height - width}L${x + width * 0.85},${-height}Z`,
    `M${x + width * 0.1},${-height}C${x + width * 0.1},${-height - width * 0.7} ${x + width * 0.9},${-height - width * 0.7} ${x + width * 0.9},${-height}Z`,
    box(x + width * 0.2, -height - 26, width * 0.6, 28) + box(x + width * 0.46, -height - 90, width * 0.08, 66),
  ];
  // The wall follows the roof and hides the lower 2 of the block roof, which leaves no gap between
  // them.
  return [
    fill(roofs[top], linear("#ffe9a8 #eeb04f")),
    fill(box(x, -height, width, height), linear(`${colour} ${lit(colour, 0.55)}`)),
    fill(box(x + width * 0.7, -height, width * 0.3, height), "#e09a5a", { opacity: 0.28 }),
    fill(
      storeys.flatMap((y) => [0, 1, 2, 3].map((i) => box(x + 12 + i * wide, y, wide - 7, 16, 2))).join(""),
      "#fffdf0",
      {
        opacity: 0.75,
      },
    ),
  ];
};

/** The golden city from a short distance, 1160 wide and 760 high. */
export const farAway = () => [
  at(20, 640, skyline(), 0, 1.5),
  at(600, 640, skyline(), 0, 1.4),
  fill(box(0, 240, 1160, 420), linear("#fff3cf@0@0 #fff3cf@1@.75")),
  at(0, 760, [
    tower(10, 120, 430, "#f7c873", 0),
    tower(150, 96, 560, "#ffdf9a", 2),
    tower(268, 130, 470, "#f5bd68", 1),
    tower(430, 104, 640, "#ffe3a0", 0),
    tower(556, 130, 520, "#f7c873", 1),
    tower(706, 96, 610, "#ffdf9a", 2),
    tower(820, 130, 450, "#f5bd68", 0),
    tower(968, 150, 540, "#ffe3a0", 1),
  ]),
  fill(box(0, 300, 1160, 460), linear("#fff0c8@0@0 #fff0c8@.6@.45 #fff0c8@1@.95")),
];

/**
 * The five rays start near the sun and end at y = 900, each 90 wide and 230 from the next.
 */
export const sky = () => [
  fill(EVERYWHERE, linear("#2a86d6 #62c3f0@.2 #bfeaf2@.36 #fff0c0@.5 #ffe2a0")),
  fill(oval(560, 80, 560), radial("#ffffff@0@1 #fffbe6@.16@.9 #fff6cf@.45@.3 #fff6cf@1@0")),
  [0, 1, 2, 3, 4].map((i) => fill(`M540,60L${-200 + i * 230},900H${-110 + i * 230}Z`, "#ffffff", { opacity: 0.1 })),
];

/** Flowers in a bed of marble, 230 wide. */
export const flowerBed = () => {
  const flowers = ["tulip", "rose", "tulip", "hibiscus", "tulip"];
  // The marble box comes after the plants and hides their lower parts. Flowers at odd positions
  // stand 12 higher.
  return [
    cast("M-120,2H130L150,16H-100Z", 0.22),
    draw(
      form(puff(-56, -54, 66, 36, 9, 4), "#5fb356", { w: 4 }),
      form(puff(52, -54, 68, 38, 9, 6), "#6cc65c", { w: 4 }),
    ),
    flowers.map((name, i) => icon(name, -84 + i * 42, -66 - (i % 2) * 12, 44)),
    draw(form(box(-116, -40, 232, 40, 6), "#fff6e2", { by: [-4, -8] })),
    moulding(0, -44, 246, 13),
  ];
};

/**
 * The glow comes first, so it stays behind the post and the lamp. The arm is drawn twice: the
 * golden line of 5 leaves a dark border of 3 on either side of the line of 11.
 */
export const streetLamp = () => [
  cast("M-14,2L64,-6L72,2L-8,12Z", 0.22),
  fill(oval(0, -252, 66), radial("#fff6c8@0@.9 #ffe08a@.4@.4 #ffe08a@1@0")),
  draw(form("M-7,-210H7L10,-20L22,4H-22L-10,-20Z", linear(GOLD), { sh: 0, w: 4 })),
  line("M0,-204H66", INK, 11),
  line("M0,-204H66", "#f7c95a", 5),
  draw(form("M-24,-284H24L17,-212H-17Z", linear("#fffdf0 #ffe9a0"), { sh: 0 })),
  draw(form("M-32,-282Q0,-322 32,-282Z", linear(GOLD), { sh: 0, w: 4 })),
  moulding(0, -216, 40, 12),
];

/** A fountain with two bowls, 330 wide and 230 high. The page adds the moving water. */
export const fountain = () => [
  cast("M-170,4H180L210,18H-130Z", 0.24),
  draw(form("M-166,-54H166L140,8H-140Z", "#fff6e2", { by: [-8, -8] })),
  fill(oval(0, -54, 160, 24), linear("#a8ecf2 #3fa9d6")),
  line(oval(0, -54, 164, 27), INK, 5),
  line("M-110,-58q30,-10 60,0M40,-46q30,-8 56,0", "#ffffff", 5, { opacity: 0.85 }),
  column(0, -148, -46, 36),
  draw(form("M-78,-166H78Q60,-122 0,-122Q-60,-122 -78,-166Z", "#fff6e2", { by: [-5, -6] })),
  fill(oval(0, -166, 76, 13), linear("#c9f6f6 #5fc0e0"), { stroke: INK, strokeWidth: 5 }),
  line(
    "M-66,-160Q-74,-110 -84,-62M66,-160Q74,-110 84,-62M-30,-154Q-34,-110 -40,-56M30,-154Q34,-110 40,-56",
    "#dff8ff",
    8,
    { opacity: 0.85 },
  ),
  draw(form("M0,-226Q26,-196 0,-170Q-26,-196 0,-226Z", linear("#d8ffe4 #63d39a@.5 #1f8a68"), { sh: 0, w: 4 })),
];

/** A striped balloon, 150 wide and 210 high. It hangs from its upper edge. */
export const balloon = () => {
  const edge = bend("-66,76,.3 0,8,.3 66,76,.3 22,150,.12 -22,150,0");
  // The ropes come first. The balloon overlaps their upper ends and the basket their lower ends by
  // 2 each, which hides the joins.
  return [
    line("M-18,148L-13,176M18,148L13,176", INK, 4),
    draw(
      form(edge, "#f2b53c", {
        by: [-8, -8],
        inside: [fill("M-34,0H-10V160H-22Z", "#e8574a"), fill("M10,0H34L22,160H10Z", "#e8574a")],
      }),
    ),
    draw(form(box(-15, 174, 30, 22, 4), "#b9773f", { w: 4 })),
  ];
};

/** A trimmed bush in a golden pot, 150 wide and 260 high. */
export const topiary = () => [
  cast("M-44,2H60L84,14H-30Z", 0.24),
  draw(
    form("M-9,-110H9V-50H-9Z", "#9a6242", { w: 4 }),
    form(puff(0, -148, 66, 60, 11, 4, 0.2), "#4fa65a", { by: [-9, -11], sh: 0.34 }),
    form(puff(0, -218, 42, 38, 10, 7, 0.2), "#6cbf55", { by: [-7, -8], sh: 0.3 }),
  ),
  [-34, 6, 40].map((x, i) => fill(oval(x, -136 - (i % 2) * 32, 8), "#ffe3ef", { stroke: "#e8577a", strokeWidth: 4 })),
  draw(form("M-46,-62H46L36,0H-36Z", linear(GOLD), { sh: 0 })),
  moulding(0, -70, 108, 16),
];

/** A limousine, 470 wide and 140 high. */
export const limousine = () => {
  // The centre at -24 and the radius of 34 let a wheel reach 10 below the origin, onto the shadow.
  const wheel = (x: number) => [
    fill(oval(x, -24, 34), INK),
    fill(oval(x, -24, 23), linear(GOLD)),
    line(oval(x, -24, 12), "#8a5a2c", 3),
  ];
  // The wheels come last, since they have to cover the lower edge of the body at -30.
  return [
    cast("M-220,4H230L262,16H-190Z", 0.3),
    draw(
      form(
        "M-222,-30Q-226,-72 -170,-78L-128,-128Q-118,-138 -100,-138H86Q104,-138 116,-126L152,-84L206,-74Q226,-68 224,-30Z",
        "#fff3dc",
        {
          by: [-8, -9],
          inside: [fill("M-230,-52H230V-40H-230Z", "#f2b53c"), line("M-62,-80V-30M26,-80V-30", "#c9a06a", 3)],
        },
      ),
    ),
    ["M-148,-82L-114,-122H-74V-82Z", "M-60,-82V-122H20V-82Z", "M34,-82V-122H86L122,-82Z"].map((pane) =>
      fill(pane, linear("#bfefff #4f8fb8"), { stroke: INK, strokeWidth: 4, strokeLinejoin: "round" }),
    ),
    fill(oval(212, -58, 9, 12), "#fff6a8", { stroke: INK, strokeWidth: 4 }),
    fill(box(-226, -66, 12, 22, 4), "#e8574a", { stroke: INK, strokeWidth: 4 }),
    wheel(-140),
    wheel(140),
  ];
};

/** Roses behind a golden railing in the foreground, behind the buttons. 750 wide and 170 high. */
export const railing = () => {
  const roll = dice(12);
  // The position is also part of the seed, so each bush gets its own outline.
  const clump = (x: number) => fill(puff(x, 128, 92, 66, 10, x + 3), linear("#7cc65c #3f8f4a@.5 #245a58"));
  return [
    [20, 150, 280, 410, 540, 670, 760].map(clump),
    Array.from({ length: 24 }, (_, i) => {
      // 24 roses at steps of 32 run from x = 12 to 748 and so span the width of 750. Only their
      // height and size are random.
      const [x, y, size] = [12 + i * 32, roll(82, 128), roll(13, 20)];
      // Every third rose is pale, beginning with the first. The highlight is shifted to the upper
      // left and is small enough to stay inside the flower.
      return [
        fill(oval(x, y, size), i % 3 ? "#e8574a" : "#ffd9c9"),
        fill(oval(x - size * 0.2, y - size * 0.2, size * 0.55), i % 3 ? "#ff8f7a" : "#fff6ee"),
      ];
    }),
  ];
};
