/*
 * Defines the artwork for a third numbered series, with local helpers for the shapes that recur.
 * The helpers return finished fragments that already include their position, and the table's
 * functions place them among imported parts such as hung, tassel, lot and wishBottle. Lists are
 * painted in order, so hangers and stems usually come first and faces, flowers or signs last.
 * Coordinates centre on 0,0. The ids have gaps, and nothing here depends on their being
 * consecutive.
 */
import { box, fill, linear, oval, ring } from "#art/kit";
import { hung, lot, tassel, teaTin, wishBottle } from "../../art/items/charms";
import { flower } from "../../art/items/containers";
import { glyph } from "../../art/items/glyphs";
import { fruit, leaf, stem } from "../../art/items/plants";
import { at, draw, flow, form, glint, INK, icon, line } from "../../art/kit";
import { itemIcons } from "./items";

/**
 * Used as the stroke paint in 71035, where other lines pass a flat colour. It is built once when
 * the module loads and not on every call.
 */
const RAINBOW = linear("#ef4a55 #ffb02e #ffe04a #6cbf55 #35a3d3 #8a6fc0", [0, 0, 1, 0.6]);
/**
 * The point x,y is the middle of the bell at the height where the rim starts to flare. From there
 * it reaches 12 up, 7 down and 10 to each side. In 70017 the bells are 20 apart, so their rims
 * just touch; closer spacing would make them overlap.
 */
const bell = (x: number, y: number, colour: string) =>
  draw(form(`M${x - 7},${y}q0,-12 7,-12t7,12q0,5 3,7h-20q3,-2 3,-7Z`, colour, { w: 3, by: [-1.6, -2] }));
/**
 * Ten points are set 36 degrees apart, with even ones at the full size and odd ones at half of it,
 * which gives five tips. Sine for x and minus cosine for y put the first tip straight up and go
 * round clockwise. For star(0, -22, 20) the first two points are 0.0,-42.0 and 5.9,-30.1.
 */
const star = (x: number, y: number, size: number, colour: string) => {
  const spots = Array.from({ length: 10 }, (_, i) => {
    const [angle, reach] = [(i / 5) * Math.PI, i % 2 ? size * 0.5 : size];
    return `${(x + Math.sin(angle) * reach).toFixed(1)},${(y - Math.cos(angle) * reach).toFixed(1)}`;
  });
  return draw(form(`M${spots.join("L")}Z`, colour, { w: 2.8, by: [-1.6, -2] }));
};
/**
 * The first arc goes the long way round, from the top through the left and bottom to the
 * right-hand side, three quarters of a circle centred on x,y. The second returns by a short arc
 * that bulges inwards and bites the hollow out of the upper right. Its radius factor of 0.8 must
 * stay above about 0.71, half the distance between the two ends, or SVG enlarges the arc by
 * itself. A factor nearer to 0.71 makes the hollow deeper.
 */
const moon = (x: number, y: number, size: number) =>
  fill(
    `M${x},${y - size}A${size},${size} 0 1 0 ${x + size},${y}A${size * 0.8},${size * 0.8} 0 0 1 ${x},${y - size}Z`,
    "#ffd54a",
    { stroke: INK, strokeWidth: 3 },
  );
const cloud = (x: number, y: number, scale: number, colour = "#ffffff") =>
  at(
    x,
    y,
    draw(
      form("M-30,14C-44,12 -42,-6 -28,-6C-26,-24 0,-28 8,-14C22,-22 38,-8 30,2C38,8 34,14 28,14Z", colour, {
        w: 4,
        by: [-3, -4],
      }),
    ),
    0,
    scale,
  );
/**
 * The points are mirrored about x 0, so 16,-16 pairs with -16,-16 and 44,2 with -44,2. Move both
 * of a pair to keep the shape even.
 */
const cloudLock = flow("0,-26 16,-16 36,-18 44,2 32,18 16,30 0,26 -16,30 -32,18 -44,2 -36,-18 -16,-16", true, 0.2);

/** Items from the wish tree. */
export const wishIcons = itemIcons("wishes", {
  // The leaves are turned first and the whole ring is then squashed to 0.62 of its height. That
  // order makes the four leaves lie flat around the top of the fruit; squashing each leaf before
  // its turn would give a different shape.
  70003: () => [
    fruit(0, 10, 42, "#ff8a2e", undefined, 30),
    [45, 135, 225, 315].map((turn) => at(0, -12, leaf(0, 2, 24, turn, "#5fae55", 0.7), 0, 1, 0.62)),
  ],
  // The index alternates the sideways shift and the tilt: the first and third fruit sit at x -3
  // turned by -10, the middle one at x 3 turned by 12. The stick comes first, so it is seen only
  // between the fruits and at the ends.
  70004: () => [
    stem("M0,-46V46", "#f0e2c0", 3),
    [-28, -2, 24].map((y, i) =>
      at(
        i % 2 ? 3 : -3,
        y,
        fruit(0, 0, 15, "#b5302e", line("M-4,-8v14M5,-6v10", "#7f1f24", 2.6), 12),
        i % 2 ? 12 : -10,
      ),
    ),
  ],
  // The stick and the five fruits are laid out upright, 17 units apart from y -40 to 28, and then
  // tilted together by 14 degrees. Tilting them as one group keeps the fruits threaded on the
  // stick.
  70005: () =>
    at(
      0,
      0,
      [stem("M0,-44V48", "#e3c08a", 4), [-36, -19, -2, 15, 32].map((y) => at(0, y - 4, fruit(0, 0, 11, "#e8303c")))],
      14,
    ),
  // One blade is drawn from the hub upwards and reused at 0, 90, 180 and 270 degrees. The blades
  // turn about their own 0,0, which is placed at 0,-8, so the pin has to stay at that point to
  // cover the join.
  70006: () => [
    stem("M0,0V46", "#c98a4b", 4),
    ["#ef4a55", "#ffc93c", "#45b45c", "#35a3d3"].map((colour, i) =>
      at(0, -8, draw(form("M0,0L0,-36L28,-30L12,-10Z", colour, { w: 4, by: [-3, -3] })), i * 90),
    ),
    fill(oval(0, -8, 5), "#fff8e6", { stroke: INK, strokeWidth: 3 }),
  ],
  70007: () => [hung(-24), icon("bell", 0, -6, 56), tassel(0, 22)],
  // Each flower of radius 16 gets an ink disc of 17 behind it, which leaves a thin dark rim. The
  // ribbon is last because it must cover the stems where they come together.
  70008: () => [
    stem("M0,44L-20,-10M0,44V-24M0,44L20,-8", "#5fae55", 3),
    [
      [-22, -12],
      [0, -28],
      [22, -10],
    ].map(([x, y]) => [fill(oval(x, y, 17), INK), flower(x, y, 16, "#ffd02e"), fill(oval(x, y, 5), "#d98a1f")]),
    draw(form(box(-12, 20, 24, 9, 3), "#e8413c", { w: 3.4, by: [-2, -2] })),
  ],
  70009: () => [
    line("M0,-34V-48", INK, 4),
    draw(
      form(flow("-10,0 10,0 26,28 34,42 16,36 0,44 -16,36 -34,42 -26,28", true, 0.14), "#ffffff", { w: 4.4 }),
      form(oval(0, -14, 24, 22), "#ffffff", { w: 4.4, by: [-4, -4] }),
      form(box(-14, 3, 28, 8, 4), "#e8413c", { w: 3.4, by: [-2, -2] }),
    ),
    fill(oval(-8, -16, 3), INK),
    fill(oval(8, -16, 3), INK),
    line("M-7,-8Q0,-1 7,-8", INK, 3),
    fill(oval(-15, -9, 4, 3), "#ff9fa8"),
    fill(oval(15, -9, 4, 3), "#ff9fa8"),
  ],
  70010: () => [
    icon("bell", 0, 16, 58, { tint: "#3f8fe0" }),
    cloud(0, -24, 0.95, "#b9c9e0"),
    line("M-36,-2l-3,10M36,-2l3,10M-30,14l-3,8M32,14l3,8", "#5fb3ea", 5),
  ],
  // The square and its loops share the 45 degree turn, while the hanger and tassel stay outside it
  // and hang straight. A single loop, drawn just above the top edge, is repeated in quarter turns
  // to serve all four sides.
  70011: () => [
    hung(-36),
    at(
      0,
      -8,
      [
        draw(
          form(box(-22, -22, 44, 44, 8), "#e8303c", {
            w: 4.4,
            inside: line("M-22,-10H22M-22,4H22M-10,-22V22M4,-22V22", "#a81f30", 4),
          }),
        ),
        [0, 90, 180, 270].map((turn) =>
          at(0, 0, line("M-6,-24q6,-12 12,0", INK, 9) + line("M-6,-24q6,-12 12,0", "#e8303c", 4), turn),
        ),
      ],
      45,
    ),
    tassel(0, 22, "#e8303c", 22),
  ],
  70012: () =>
    icon("feather", 0, 0, 92, { ring: 4 }) +
    at(
      0,
      0,
      line("M-4,-18L22,-2M-14,-6L12,10M-22,8L2,22", "#ef4a55", 5) +
        line("M2,-26L28,-12", "#ffc93c", 5) +
        line("M-18,2L8,16", "#45b45c", 5),
    ),
  70013: () =>
    wishBottle([
      at(
        -2,
        14,
        draw(
          form(box(-8, -18, 16, 34, 4), "#fff0c8", { w: 3, by: [-2, -2] }),
          form(box(-9, -4, 18, 6, 2), "#e8413c", { w: 2.4, by: [-1, -1] }),
        ),
        28,
      ),
      star(-18, 22, 8, "#ffd54a"),
      star(20, 4, 7, "#ff9fb8"),
    ]),
  70014: () => [
    stem("M0,14Q2,32 12,46", "#d9a32e", 4),
    draw(
      form(
        "M0,18C-10,8 -44,10 -46,-12C-34,-36 -12,-40 -2,-34L0,-18L4,-36C16,-42 36,-34 46,-12C44,10 10,8 0,18Z",
        "#ffcf3c",
        {
          w: 4.4,
          inside: line("M0,16L-34,-14M0,16L-18,-26M0,16L18,-26M0,16L34,-14M0,16L-40,0M0,16L40,0", "#e0a020", 3),
        },
      ),
    ),
  ],
  // The flap is a triangle from x -40 to 40, wider than the pouch, and counts on form to trim it
  // at the edges. This way its slanting sides run right up to the outline.
  70016: () => [
    hung(-28),
    draw(
      form("M-26,-28H26L30,36H-30Z", "#ffd54a", {
        w: 4.4,
        inside: fill("M-40,-28H40L0,-8Z", "#ffe58a", { stroke: "#c98a1f", strokeWidth: 3 }),
      }),
    ),
    glyph("安", 0, 15, 30, "#d1263a"),
  ],
  70017: () => [
    hung(-30),
    draw(
      form(cloudLock, "#dfe6f2", {
        w: 4.4,
        inside: line("M-22,-4Q0,-14 22,-4Q26,10 14,18Q0,12 -14,18Q-26,10 -22,-4Z", "#8d9ab5", 3.4),
      }),
    ),
    [-20, 0, 20].map((x) => bell(x, 36, "#f4f7fb")),
  ],
  // Both loops get their ink before either gets its red. If each were finished in turn, the second
  // loop's dark outline would cut across the red of the first where they overlap in the middle.
  // The two path templates must stay the same, and their widths of 17 and 9 leave 4 units of
  // outline.
  70018: () => [
    hung(-34),
    [-13, 13].map((x) =>
      line(`M${x},22C${x - 34},-2 ${x - 14},-34 ${x},-14C${x + 14},-34 ${x + 34},-2 ${x},22Z`, INK, 17),
    ),
    [-13, 13].map((x) =>
      line(`M${x},22C${x - 34},-2 ${x - 14},-34 ${x},-14C${x + 14},-34 ${x + 34},-2 ${x},22Z`, "#e8303c", 9),
    ),
    tassel(0, 24, "#e8303c", 20),
  ],
  70019: () => [
    draw(form("M-10,-32L-14,-46L-5,-40L0,-48L5,-40L14,-46L10,-32Z", "#d9484a", { w: 4, by: [-2, -2] })),
    fruit(0, 6, 37, "#e0484a"),
    draw(form("M-6,-24L10,-22L24,2L14,30L-8,34L-20,8Z", "#ffe9c4", { w: 4, by: [-2, -2] })),
    [
      [-6, -10],
      [6, -12],
      [-10, 4],
      [2, 2],
      [13, 0],
      [-6, 17],
      [6, 15],
      [0, 27],
      [13, 13],
    ].map(([x, y]) => fill(oval(x, y, 5.4), "#d1203f", { stroke: "#8f1430", strokeWidth: 1.6 })),
  ],
  71020: () =>
    teaTin("#5fae55", [
      fill("M-16,22L0,0L16,22Z", "#3f8a5a"),
      fill(oval(-6, 20, 12, 5), "#dff0f5"),
      fill(oval(8, 14, 9, 4), "#dff0f5"),
    ]),
  71021: () =>
    teaTin("#f4f6fb", [flower(0, 10, 11, "#e4eefa"), line("M-12,30L-6,20M0,32V24M12,30L6,20", "#9ab0a8", 3)]),
  71022: () =>
    teaTin("#ffc93c", [
      line("M-12,28Q0,14 12,2", "#5f8a3f", 3),
      [
        [-10, 18],
        [0, 8],
        [10, 14],
        [12, -2],
        [2, 22],
      ].map(([x, y]) => flower(x, y, 6, "#ff9a1f")),
    ]),
  71023: () => [
    draw(
      form("M-46,-8L-18,-42L44,-34L46,26L8,46L-40,34Z", "#f7eeda", {
        w: 4.4,
        by: [-4, -4],
        inside: line("M-46,-8L-10,4L-40,34M44,-34L10,-8", "#d5c29c", 3),
      }),
    ),
    draw(form(oval(0, 4, 30, 27), "#7a4a30", { w: 4.2 })),
    fill(oval(0, 4, 8, 7), "#5a3322"),
    [
      [-14, -6],
      [12, -8],
      [-12, 16],
      [14, 14],
      [0, -14],
    ].map(([x, y]) => line(`M${x},${y}l6,3`, "#a8714c", 3)),
  ],
  71024: () =>
    teaTin("#a8323a", [
      fill("M-15,28V10L-6,12L-4,-2L8,0L10,12L15,14V28Z", "#8a5a48"),
      line("M-4,0V28M8,2V28", "#5f3a30", 2.6),
    ]),
  // The lower edge is made of four scallops, each 24 wide, that meet at x -24, 0 and 24. The ribs
  // end at those same joints, so changing the scallops means moving the rib ends too. The pole
  // starts under the canopy and shows only below it.
  71025: () => [
    stem("M0,-10V44", "#b9773f", 5),
    draw(
      form(
        "M0,-42C28,-40 46,-18 48,6Q36,-4 24,6Q12,-4 0,6Q-12,-4 -24,6Q-36,-4 -48,6C-46,-18 -28,-40 0,-42Z",
        "#e8574a",
        {
          w: 4.4,
          inside: [
            line("M0,-42V8M0,-42Q-18,-24 -24,6M0,-42Q18,-24 24,6", "#b5303a", 3.4),
            flower(-30, -10, 8, "#ffe0b0"),
            flower(12, -16, 8, "#ffe0b0"),
          ],
        },
      ),
    ),
    line("M0,-42V-47", INK, 6),
  ],
  71027: () => [lot("#6fd49a", glyph("真", 0, 4, 22, "#0f5a40")), glint(10, -28, 0.6)],
  71028: () => [hung(-26), draw(form(ring(0, 10, 33, 10), "#7fd49a", { w: 4.4 })), glint(-14, -4, 0.8)],
  71029: () => [
    lot("#e3c58a", [glyph("下", 0, -10, 20), glyph("下", 0, 14, 20)]),
    line("M16,-22L2,-26L8,-32M-16,28L-4,32L-8,40", INK, 3.4),
  ],
  71030: () => [
    stem("M-34,46L-6,-44", "#b9773f", 5),
    line("M-6,-44L14,-38V-26", INK, 4),
    icon("red-paper-lantern", 14, 4, 64, { tint: "#ffc02e" }),
  ],
  71031: () => icon("wind-chime", 0, 0, 92),
  71032: () => [
    draw(
      form("M-20,-14C-50,8 -40,44 0,44C40,44 50,8 20,-14Z", "#e0303c", { w: 4.4 }),
      form("M-24,-16Q-34,-38 -14,-36Q0,-42 14,-36Q34,-38 24,-16Z", "#ef5a5a", { w: 4.2, by: [-3, -3] }),
      form(box(-24, -18, 48, 8, 4), "#ffd54a", { w: 3.4, by: [-2, -2] }),
    ),
    glyph("福", 0, 16, 30, "#ffe27a"),
  ],
  // The triples are x, y and the leaf's turn; the first four turns alternate in sign, so leaves
  // grow on both sides of the branch. The blossoms are painted after them and hide some of the
  // leaf bases.
  71033: () => [
    stem("M-24,44Q-6,10 26,-40", "#8a5a3a", 4),
    [
      [-8, 16, -70],
      [-2, 8, 60],
      [8, -10, -60],
      [14, -18, 70],
      [26, -38, 10],
    ].map(([x, y, turn]) => leaf(x, y, 30, turn, "#5fae55", 0.4)),
    [
      [-20, 26],
      [-6, 2],
      [14, 4],
      [6, -22],
      [28, -18],
      [-2, 24],
    ].map(([x, y]) => [fill(oval(x, y, 10), INK), flower(x, y, 9, "#ffd02e")]),
  ],
  71034: () => [
    icon("red-apple", 0, 4, 86),
    draw(
      form("M0,-6L-22,-18V8ZM0,-6L22,-18V8Z", "#ffd54a", { w: 3.8, by: [-2, -2] }),
      form(oval(0, -6, 6), "#ffe58a", { w: 3, by: [-1, -1] }),
    ),
  ],
  71035: () => {
    const rope = "M-38,20C-18,42 10,30 0,8C-8,-12 -34,-4 -22,14C-8,34 28,32 39,14";
    // The same path serves as an 18 wide outline and a 10 wide coloured band. Since each stroke
    // covers the whole rope at once, no dark edge appears where the rope crosses itself. The cloud
    // goes on top.
    return [line(rope, INK, 18), line(rope, RAINBOW, 10), cloud(10, -24, 0.9)];
  },
  71036: () => [
    hung(-30),
    draw(form(box(-28, -30, 56, 70, 8), "#d99a58", { w: 4.4 })),
    moon(-4, -2, 14),
    line("M-20,26Q-4,14 6,26T22,20", "#e8303c", 4),
  ],
  71037: () => [
    draw(form("M-46,10L-20,18L0,44L20,18L46,10L30,40L0,47L-30,40Z", "#ffe0ec", { w: 4, by: [-2, -2] })),
    star(-18, 2, 18, "#ff9fc0"),
    star(18, 2, 18, "#8fd4ff"),
    star(0, -22, 20, "#ffd54a"),
  ],
  71038: () => [
    icon("lotus", 0, 14, 84),
    draw(
      form("M0,-46Q18,-22 0,-10Q-18,-22 0,-46Z", "#ff9f2e", {
        w: 3.8,
        by: [0, 0],
        inside: fill(oval(0, -18, 5, 8), "#fff3a8"),
      }),
    ),
  ],
  // The shackle is drawn before the body, which hides its open ends. The coins are 19 apart but 22
  // in size, so neighbours overlap, and the odd ones sit 5 lower: their heights are 30, 35, 30 and
  // 35.
  71039: () => [
    line("M-16,-16V-28a16,15 0 0 1 32,0V-16", INK, 16),
    line("M-16,-16V-28a16,15 0 0 1 32,0V-16", "#e3b04a", 7),
    draw(form(box(-32, -18, 64, 36, 10), "#e3b04a", { w: 4.4, by: [-4, -5] })),
    fill("M-5,-2a6,6 0 1 1 10,0L7,10H-7Z", INK),
    [-28, -9, 10, 29].map((x, i) => icon("coin", x, 30 + (i % 2) * 5, 22, { ring: 2 })),
  ],
  71040: () => [
    draw(form("M-42,-24Q0,-34 42,-24Q48,0 42,28Q0,38 -42,28Q-48,0 -42,-24Z", "#5f7fd0", { w: 4.4, by: [-6, -6] })),
    moon(-14, 2, 14),
    star(18, -10, 9, "#ffe27a"),
    star(26, 12, 6, "#ffe27a"),
    star(4, 18, 5, "#ffe27a"),
  ],
  71041: () => [at(24, -14, lot("#e3c58a", glyph("寿", 0, 0, 22)), 16, 0.72), icon("steaming-bowl", -8, 12, 74)],
  71042: () => {
    // Without smiles the last list item is false and not a drawing, so the list handed to at has
    // to allow that. The face is part of the turned group and tilts with the shell.
    const nut = (x: number, y: number, turn: number, smiles = false) =>
      at(
        x,
        y,
        [
          draw(form("M-19,2C-20,-16 20,-16 19,2C18,18 -18,18 -19,2Z", "#f0d9b0", { w: 4, by: [-3, -3] })),
          draw(form("M-14,-1Q0,-8 14,-1Q0,10 -14,-1Z", "#9ed15a", { w: 3, by: [-1, -2] })),
          smiles && [fill(oval(-6, -9, 2), INK), fill(oval(6, -9, 2), INK)],
        ],
        turn,
      );
    // The nut in front is drawn last. As nut takes no scale, a second at enlarges it by 1.25, and
    // it is made at 0,0 so that the enlargement does not shift it; its half width grows from about
    // 19 to 24.
    return [nut(-22, 18, -20), nut(22, 20, 20), at(0, -16, nut(0, 0, 0, true), 0, 1.25)];
  },
  71043: () => wishBottle(icon("shooting-star", 0, 12, 46, { ring: 2 })),
});
