/*
 * Provides a drawing function for each crop number, either a plain emoji from `PLAIN` or a
 * composition from `DRAWN`. `DRAWN` is spread last in `CROPS`, so it wins if a number is in both.
 * The functions in `CROPS` are used for the item icon, the seed sack and the plot alike, so a
 * change to a drawing shows in all three. Small helpers above the table hold parts that several
 * crops share.
 */
import { box, fill, type Markup, oval, radial } from "#art/kit";
import { blossom, fruit, gourd, leaf, pumpkin, radish, stem } from "../../art/items/plants";
import { at, draw, flow, form, glint, INK, icon, line } from "../../art/kit";

/** Crops for which an emoji is used unchanged. */
const PLAIN: Record<number, string> = {
  80003: "tomato",
  80005: "cucumber",
  80006: "eggplant",
  80008: "pea-pod",
  80010: "ear-of-corn",
  80020: "bell-pepper",
  80022: "blossom",
  80025: "tulip",
  80027: "hyacinth",
  80032: "sunflower",
  80036: "peach",
  80040: "tangerine",
  80041: "pear",
  80043: "mango",
  80047: "strawberry",
  85001: "hot-pepper",
};

/**
 * The parts are placed relative to the point between the eyes. With `face(0, 2)` the eyes are at
 * -9 and 9 on y 2, and the mouth runs from y 9 down to 12 in its middle.
 */
const face = (x: number, y: number) => [
  fill(oval(x - 9, y, 3), INK),
  fill(oval(x + 9, y, 3), INK),
  line(`M${x - 6},${y + 7}Q${x},${y + 13} ${x + 6},${y + 7}`, INK, 3),
  fill(oval(x - 15, y + 6, 4, 3), "#ff8f8a"),
  fill(oval(x + 15, y + 6, 4, 3), "#ff8f8a"),
];
/**
 * Made once when the module loads and shared by 80037 and 80052, so a change here alters both. The
 * upper middle fruit is last and lies over the other two.
 */
const loquats = [
  [-18, 16],
  [18, 14],
  [0, -6],
].map(([x, y]) => fruit(x, y, 18, "#f7b53c", fill(oval(x, y + 15, 4, 3), "#8a5a2a"), 20));
const dots = (spots: readonly (readonly [number, number])[], colour: string, size = 3) =>
  spots.map(([x, y]) => fill(oval(x, y, size), colour));
/**
 * Five rows of four spots around 0, 0. Odd rows move 6 to the left, so row 1 has its spots at -22,
 * -10, 2 and 14. A fruit that uses them has to be drawn at 0, 0 too.
 */
const BUMPS = [-20, -10, 0, 10, 20].flatMap((y, row) => [-16, -4, 8, 20].map((x) => [x - (row % 2) * 6, y] as const));

/** For drawings that are larger than their box. */
const smaller = (body: Markup) => at(0, 0, body, 0, 0.88);

/**
 * Arrays are painted from first to last, so leaves and stems that belong behind a fruit come
 * before it.
 */
const DRAWN: Record<number, () => Markup> = {
  // The middle stalk has side 0 and comes last, so it lies over the outer two. Side -1 is moved 10
  // to the left and turned by -16 degrees. Both outer sides count as true and get the darker leaf.
  80001: () =>
    [-1, 1, 0].map((side) =>
      at(
        side * 10,
        0,
        [stem("M0,44Q-2,20 0,-4", "#f4faea", 10), leaf(0, 4, 48, 0, side ? "#4fa65a" : "#6cbf55", 0.5)],
        side * 16,
      ),
    ),
  80002: () =>
    draw(
      form(flow("-34,-18 -22,-38 -6,-32 4,-44 16,-34 30,-34 36,-14 30,20 20,42 -18,42 -32,18"), "#b9e08a", {
        w: 4.4,
        by: [-5, -5],
      }),
      form(flow("-14,-10 0,-26 14,-10 18,20 12,41 -12,41 -18,20"), "#f4faea", {
        w: 3.6,
        by: [-3, -3],
        inside: line("M0,-20V44M-8,0V40M8,0V40", "#cfe0b8", 3),
      }),
    ),
  80004: () => [stem("M4,-30Q4,-44 18,-42Q30,-42 26,-32T36,-26", "#4fa65a", 4), gourd("#a5d95e")],
  // The red band is last, so that the three stems run beneath it between y 16 and 27 and look
  // tied.
  80007: () => [
    stem("M-10,44L-4,-4M0,44V-8M10,44L4,-4", "#dff0b8", 5),
    [-44, -16, 16, 44].map((turn) => leaf(0, -2, 40, turn, "#6cbf55", 0.5)),
    draw(form(box(-16, 16, 32, 11, 4), "#e8574a", { w: 3.6, by: [-2, -2] })),
  ],
  80009: () => pumpkin("#ff9a3c"),
  // The yellow oval has the same middle as the purple one and is 7 smaller at the sides and 6
  // above and below, which leaves a rim. Both are in one `at`, so they turn together.
  80011: () => [
    at(
      0,
      0,
      draw(
        form("M-46,10C-40,-20 0,-34 30,-22C46,-12 44,6 26,12C0,22 -34,30 -46,10Z", "#a8477a", {
          w: 4.4,
          inside: line("M-24,-6h8M0,-14h8M14,2h8", "#7a2f5a", 3),
        }),
      ),
      0,
      0.92,
    ),
    at(
      14,
      22,
      draw(
        form(oval(0, 0, 27, 18), "#8f3f6a", { w: 4.2, by: [-2, -3] }),
        form(oval(0, 0, 20, 12), "#ffc45a", { w: 2, by: [-2, -2] }),
      ),
      -8,
    ),
  ],
  // The six ovals are drawn above 0, 0 and then turned in steps of 60 degrees around the point to
  // which `at` moves them. That point has to stay 4, 22, the middle of the round slice.
  80012: () => [
    draw(
      form(
        "M-46,-16C-44,-32 -22,-34 -12,-24Q0,-30 12,-24C22,-34 44,-30 46,-14C44,2 22,2 12,-6Q0,0 -12,-6C-22,2 -44,0 -46,-16Z",
        "#f0dcc4",
        { w: 4.4 },
      ),
    ),
    draw(form(oval(4, 22, 24), "#fff3e4", { w: 4.2, by: [-3, -3] })),
    [0, 60, 120, 180, 240, 300].map((degrees) => at(4, 22, fill(oval(0, -13, 4.5, 5.5), "#b98f7a"), degrees)),
    fill(oval(4, 22, 4), "#b98f7a"),
  ],
  80013: () => radish("#fbfbf4", line("M-20,6h10M8,16h10M-8,26h8", "#d5d3c4", 3), 1.3),
  80014: () => pumpkin("#f08a34", "#ffd54a"),
  // The `undefined` leaves out the marks that 80013 passes, which keeps the place free for the
  // face. The two strokes below are mirror images and cross at x 0.
  80015: () => [radish("#fbfbf4", undefined, 1.1), face(0, 2), stem("M-12,30L10,42M12,30L-10,42", "#fbfbf4", 6)],
  80016: () => [
    icon("eggplant", -12, -6, 68, { tint: "#c3a0f0" }),
    icon("eggplant", 14, 10, 68, { tint: "#b58aea" }),
    glint(22, 6, 0.7),
  ],
  // The strands bulge outwards and draw together below the band, with the middle one longest. The
  // first starts at -18, bends towards -34 and ends at -10.8, 34, while the middle one runs
  // straight down to 42.
  80017: () => [
    [-18, -9, 0, 9, 18].map((x, i) =>
      stem(`M${x},-40Q${x + (i - 2) * 8},0 ${x * 0.6},${42 - Math.abs(i - 2) * 4}`, i % 2 ? "#8ed15a" : "#5fae55", 6),
    ),
    draw(form(box(-26, -12, 52, 12, 5), "#e8574a", { w: 3.6, by: [-2, -2] })),
  ],
  // The triples are x, y and turn of a leaf. Two leaves share 0, -28 with turns of -30 and 30, so
  // they spread from one point on the upright stem.
  80018: () =>
    smaller([
      draw(form("M-22,-22H22L15,8H-15Z", "#d9825a", { w: 4.2, by: [-3, -3] })),
      stem("M-12,-22Q-40,-20 -34,14T-30,40M12,-22Q40,-20 34,10T28,34M0,-24V-34", "#4fa65a", 3),
      [
        [-36, 0, -60],
        [-30, 20, 70],
        [-30, 40, 160],
        [35, -2, 60],
        [32, 16, -70],
        [28, 36, 170],
        [0, -28, -30],
        [0, -28, 30],
        [-20, -18, -50],
        [20, -18, 50],
      ].map(([x, y, turn]) => leaf(x, y, 19, turn, "#6cbf55", 0.6)),
    ]),
  80019: () => icon("beans", 0, 0, 88, { tint: "#a5d95e" }),
  80021: () => [stem("M0,6V44"), leaf(0, 40, 28, -54), blossom(0, -8, 36, 12, "#3f6fe0", "#2f3f9a", 0.18)],
  // The first five discs cover the five upper ends of the stems. When a stem end moves, its disc
  // has to move too, or the bare end shows. The white disc and its yellow middle use the same pair
  // and can't drift apart.
  80023: () => [
    stem("M0,44V-4M0,30L-22,-10M0,30L22,-10M0,12L-10,-28M0,12L12,-28", "#6cbf55", 2.5),
    [
      [-26, -14],
      [-14, -30],
      [0, -10],
      [12, -34],
      [26, -14],
      [-34, 2],
      [34, 2],
      [0, -40],
      [-14, -8],
      [16, -14],
      [-24, -34],
      [28, -34],
    ].map(([x, y]) => [
      fill(oval(x, y, 7), "#ffffff", { stroke: INK, strokeWidth: 3 }),
      fill(oval(x, y, 2.4), "#ffd54a"),
    ]),
  ],
  // Five petals in steps of 72 degrees. Their inner ends meet around 0, -12, where the round
  // middle is painted last and covers them.
  80024: () => [
    stem("M0,0V44"),
    leaf(0, 40, 28, 54),
    leaf(0, 32, 26, -54),
    [0, 72, 144, 216, 288].map((turn) =>
      at(0, -12, draw(form(oval(0, -15, 17, 16), "#ffc21e", { w: 3.6, by: [-2, -3] })), turn),
    ),
    fruit(0, -12, 17, "#ffd84a", line("M-9,-14Q0,-25 9,-14Q12,-3 1,-4Q-7,-7 0,-13", "#d98a1f", 3.4)),
  ],
  80026: () => [
    leaf(0, 4, 48, -112, "#2f8a52", 0.5),
    leaf(0, 4, 48, 112, "#2f8a52", 0.5),
    leaf(0, 4, 46, 180, "#3f9a5a", 0.5),
    blossom(0, -4, 34, 8, "#e0243f", "#ffd54a", 0.5),
  ],
  // The petals start at 30 degrees and are 60 apart, so the three stamens at 0, 120 and 240 fall
  // into gaps between them. With petals from 0 on, the stamens would lie along petals instead.
  80028: () => [
    stem("M0,0V44"),
    leaf(0, 44, 32, -40),
    [30, 90, 150, 210, 270, 330].map((turn) => leaf(0, -8, 38, turn, "#fbfbff", 0.46)),
    [0, 120, 240].map((turn) => at(0, -8, line("M0,0V-17", "#d98a1f", 3) + fill(oval(0, -18, 4, 3), "#b5502a"), turn)),
  ],
  // The INK disc fills the gaps between the twelve small flowers. Flowers 0, 3, 6 and 9 are pink
  // and the others blue, and the turn of 20 degrees per flower keeps them from looking the same.
  // The four lobes are joined before the middle is added, since `+` on an array would put commas
  // between them.
  80029: () => [
    leaf(0, 16, 36, -128, "#4fa65a", 0.5),
    leaf(0, 16, 36, 128, "#4fa65a", 0.5),
    fill(oval(0, -4, 37), INK),
    [
      [0, -32],
      [-20, -26],
      [20, -26],
      [-30, -8],
      [30, -8],
      [-28, 12],
      [28, 12],
      [-10, -12],
      [12, -12],
      [0, 6],
      [-14, 22],
      [14, 22],
    ].map(([x, y], i) =>
      at(
        x,
        y,
        [0, 90, 180, 270]
          .map((turn) => at(0, 0, fill(oval(0, -5.5, 5.5), i % 3 ? "#8fb4ff" : "#ff9fd0"), turn))
          .join("") + fill(oval(0, 0, 2.2), "#fff6c0"),
        i * 20,
      ),
    ),
  ],
  80030: () => [
    leaf(-8, 44, 62, -24, "#4f9a5a", 0.14),
    leaf(10, 44, 58, 26, "#4f9a5a", 0.14),
    stem("M0,0V44"),
    leaf(0, -8, 38, 0, "#6f7af0", 0.5),
    leaf(0, -10, 36, -110, "#3f4fd0", 0.5),
    leaf(0, -10, 36, 110, "#3f4fd0", 0.5),
    leaf(0, -14, 28, 180, "#4f5fe0", 0.5),
    fill(oval(0, -4, 4, 9), "#ffd54a"),
  ],
  // The second blossom has the same middle and about half the size, so the first stays visible as
  // a ring around it.
  80031: () => [
    leaf(0, 14, 34, -120, "#4fa65a", 0.5),
    leaf(0, 14, 34, 120, "#4fa65a", 0.5),
    blossom(0, -2, 40, 11, "#ffffff", "#ffe9a0", 0.34),
    blossom(0, -2, 22, 7, "#fff3f6", "#ffd54a", 0.4),
  ],
  // The pole and flag are behind the sunflower and come before it, while the red band lies across
  // it and comes after.
  80033: () => [
    stem("M30,44V-40", "#c98a4b", 4),
    draw(form("M32,-42L50,-32L32,-22Z", "#e8413c", { w: 3.6, by: [-2, -2] })),
    icon("sunflower", -8, 0, 80),
    draw(form("M-30,-26Q-8,-36 14,-26L13,-17Q-8,-27 -29,-17Z", "#e8413c", { w: 3, by: [-1, -2] })),
  ],
  // The fruits are drawn at 0, 0 and then moved, because `BUMPS` is centred there. With the
  // position given to `fruit` instead, the dots would stay in the middle of the picture.
  80034: () => [
    leaf(0, -14, 34, -50),
    leaf(0, -14, 34, 50),
    [
      [-20, 16],
      [20, 16],
      [0, -6],
    ].map(([x, y]) => at(x, y, fruit(0, 0, 21, "#a8203f", dots(BUMPS, "#d9486a", 3.2)))),
  ],
  // The two hanging branches end 2 below the tops of their fruits, at y -8 and 0, and the fruits
  // are painted later to hide those ends.
  80035: () =>
    smaller([
      stem("M-36,-34Q0,-44 40,-26M-14,-38V-8M18,-36V0", "#8a5a3a", 5),
      leaf(-8, -38, 26, 60),
      fruit(-16, 12, 22, "#9fd04f"),
      fruit(20, 20, 22, "#b5dc5a"),
    ]),
  80037: () => [leaf(4, -14, 44, -64, "#3f8a4a", 0.3), leaf(0, -14, 40, 50, "#4f9a55", 0.3), loquats],
  // The dotted fruit is moved with `at` for the sake of `BUMPS`; the white one has no dots and
  // takes its position directly. The red form spans x -3 to 43, nearly the whole width of the
  // white fruit, and covers only its lower part.
  80038: () => [
    leaf(0, -20, 32, 60),
    at(-18, 2, fruit(0, 0, 26, "#e0405a", dots(BUMPS, "#b5243f", 2.8))),
    fruit(20, 14, 24, "#fdf6f4"),
    draw(form("M-3,20Q20,30 43,20Q40,40 20,40Q0,40 -3,20Z", "#d93a54", { w: 4, by: [-2, -3] })),
  ],
  // The six seeds have to stay within the pale oval, which spans x -3 to 23 and y -3 to 31.
  80039: () => [
    draw(form("M-12,-28L-16,-46L-6,-38L0,-48L6,-38L16,-46L12,-28Z", "#d9484a", { w: 4, by: [-2, -2] })),
    fruit(0, 8, 36, "#e0484a", fill(oval(10, 14, 13, 17), "#ffdfc0"), 34),
    [
      [6, 6],
      [14, 8],
      [4, 16],
      [12, 18],
      [8, 26],
      [17, 18],
    ].map(([x, y]) => fill(oval(x, y, 4), "#c41f3f")),
  ],
  // These pairs hold the turn first and then a distance, unlike the pairs of x and y elsewhere.
  // The distance is scaled: -40 gives x -28 and 0 gives x -12. The white oval is 6 smaller than
  // the pink one beneath it on all sides, which leaves the skin, and the seeds lie within it.
  80042: () => [
    [
      [-40, -40],
      [-30, 0],
      [10, -60],
      [-4, -28],
    ].map(([turn, x]) => leaf(x * 0.4 - 12, -12, 30, turn, "#8ed15a", 0.3)),
    draw(
      form(oval(-14, 4, 28, 34), "#ef3f8a", {
        w: 4.2,
        inside: line("M-34,-6q8,-8 12,2M-14,6q8,-8 12,2M-30,20q8,-8 12,2", "#8ed15a", 5),
      }),
    ),
    draw(form(oval(20, 14, 25, 29), "#ef3f8a", { w: 4.2, by: [-1, -2] })),
    fill(oval(20, 14, 19, 23), "#ffffff"),
    dots(
      [
        [12, 2],
        [20, -2],
        [28, 4],
        [14, 12],
        [24, 12],
        [10, 22],
        [20, 22],
        [30, 20],
        [18, 31],
      ],
      INK,
      1.9,
    ),
  ],
  80044: () => [icon("grapes", 0, 0, 90, { tint: "#8fd4ff" }), glint(-12, 0, 0.7), glint(18, 16, 0.6)],
  // The three strokes cross at 20, 18, the middle of both ovals, and so divide the slice into six.
  // The strokes and the ovals have to move together.
  80045: () => [
    fruit(-14, -6, 30, "#ffb01f"),
    leaf(-12, -34, 24, 60),
    draw(
      form(oval(20, 18, 25), "#ff9a1f", { w: 4.2, by: [-1, -2] }),
      form(oval(20, 18, 19), "#ffe27a", {
        w: 0,
        by: [-1, -1],
        inside: line("M20,-4V40M0,7L40,29M0,29L40,7", "#ffb02e", 3),
      }),
    ),
  ],
  // The oval with the radial fill comes first and is wider than the fruit, 48 against 37, so it
  // shows around it.
  80046: () => [
    fill(oval(0, 6, 48, 42), radial("#ffb45a@0@.8 #ffb45a@1@0")),
    fruit(0, 8, 37, "#ff7f24", fill(oval(12, 20, 18, 12), "#ffd9a0", { opacity: 0.7 }), 31),
    [-66, -22, 22, 66].map((turn) => leaf(0, -20, 22, turn, "#5fae55", 0.5)),
    glint(-16, 0, 1),
  ],
  80048: () => [
    icon("peach", 0, 0, 92),
    line("M-8,-8H12M2,-14V-2M-5,-2H9M-5,4H9V10H-5ZM-10,15H14M-5,20H9V28H-5Z", "#d1263a", 3),
  ],
  80049: () =>
    smaller([
      stem("M-34,-30Q0,-42 34,-30", "#7a5a3a", 5),
      fruit(-20, 10, 24, "#ff9a2e"),
      fruit(20, 10, 24, "#ff9a2e"),
      leaf(-20, -28, 20, -70),
      leaf(24, -28, 20, 70),
      draw(
        form("M0,-26L-18,-38V-14ZM0,-26L18,-38V-14Z", "#e0243f", { w: 3.6, by: [-2, -2] }),
        form("M-3,-22L-12,2L-3,-2L0,-18L3,-2L12,2L3,-22Z", "#e0243f", { w: 3.4, by: [-1, -2] }),
      ),
    ]),
  80050: () => [
    fruit(0, 2, 33, "#a8322e", undefined, 40),
    draw(form("M-24,8Q0,20 24,8Q18,30 0,30Q-18,30 -24,8Z", "#ffe3a8", { w: 3.6, by: [0, -3] })),
    fill(oval(-11, -6, 4), INK),
    fill(oval(11, -6, 4), INK),
  ],
  80051: () => [
    line("M-12,-34q-8,-6 0,-12M4,-36q-8,-6 0,-11", "#ffffff", 5),
    icon("pear", -10, 6, 76),
    draw(
      form(flow("6,26 14,14 24,16 28,4 38,8 36,20 46,26 38,38 24,36 12,40"), "#e3b56a", {
        w: 4,
        by: [-3, -3],
        inside: line("M16,20l6,14M30,12l4,14", "#b9853f", 2.6),
      }),
    ),
  ],
  // The leaves and fruits are those of 80037. The red strip goes across all three fruits and
  // therefore comes after them.
  80052: () => [
    leaf(4, -14, 44, -64, "#3f8a4a", 0.3),
    leaf(0, -14, 40, 50, "#4f9a55", 0.3),
    loquats,
    draw(
      form("M-36,6Q0,20 36,4L36,16Q0,32 -35,18Z", "#e0243f", { w: 3.8, by: [-2, -3] }),
      form("M14,16L30,14L34,42L20,44Z", "#e0243f", {
        w: 3.8,
        by: [-2, -2],
        inside: line("M18,36L36,34", "#ffd54a", 4),
      }),
    ),
  ],
  // After its starting point a wisp uses relative steps only, so changing the numbers after `M`
  // moves it whole.
  85002: () => [
    icon("herb", 0, 8, 80, { tint: "#5fd0a0" }),
    line("M-22,-22q-10,-8 0,-14t0,-12M0,-28q-10,-8 0,-12t0,-8M22,-22q-10,-8 0,-14t0,-12", "#ffffff", 5),
  ],
  85003: () => [icon("melon", 0, 4, 88), icon("coin", 4, 8, 42)],
};

/** By icon number, each in a box of 100. */
export const CROPS: Record<number, () => Markup> = {
  ...Object.fromEntries(Object.entries(PLAIN).map(([crop, emoji]) => [crop, () => icon(emoji, 0, 0, 90)])),
  ...DRAWN,
};
