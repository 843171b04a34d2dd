/*
 * Composes the icons 100001 to 101046, some as a single emoji and others as layers of forms, lines
 * and emoji, and passes them to `itemIcons` for the atlas `items/lost`. The helpers cover shapes
 * that occur more than once. `halfPage`, `note` and `stick` draw around 0, 0 and let `at` place
 * and turn the result, while `pearl` takes its position directly. Within a drawing the order runs
 * from back to front.
 */
import { box, fill, linear, oval } from "#art/kit";
import { drops, flower } from "../../art/items/containers";
import { glyph } from "../../art/items/glyphs";
import { stem } from "../../art/items/plants";
import { RINDS } from "../../art/jade";
import { at, draw, flow, form, glint, INK, icon, line } from "../../art/kit";
import { quad, wood } from "../../art/materials";
import { itemIcons } from "./items";

/** One half of a torn page with a drawing of a jade. */
const halfPage = (upper: boolean) => {
  // The torn edge of the upper half, from right to left. It has to match the edge of the lower
  // half in `page`.
  const tear = "L30,6L18,-2L6,8L-6,-1L-18,7L-32,0";
  // The lower edge runs from left to right with the same teeth, 6 higher: the tooth at x -18 is at
  // y 7 above and 1 here, and the one at 6 is at 8 and 2. A tooth changed in one half has to
  // change in the other, or the halves no longer fit.
  const page = upper ? `M-32,-44H32V2${tear}Z` : "M-32,-6L-18,1L-6,-7L6,2L18,-8L32,0V44H-32Z";
  // Centred on the tear, so both halves get the same jade in the same place.
  const jade = fill(oval(0, 0, 22, 26), "#6fd49a", { stroke: "#2f8a5f", strokeWidth: 4 });
  // The shift brings the half back to the middle of the box. The upper page spans y -44 to 8 and
  // moves to -24 to 28, and the lower one moves from -8 to 44 up to -28 to 24.
  return at(
    0,
    upper ? 20 : -20,
    [
      draw(
        form(page, "#f7e6c0", {
          w: 4.4,
          inside: [
            at(0, 0, jade),
            fill(oval(0, 0, 7), "#f7e6c0"),
            line(upper ? "M-24,-36H4M10,-36H24" : "M-24,36H10M14,36H24", "#b99a6a", 3),
          ],
        }),
      ),
    ],
    upper ? -5 : 5,
  );
};
/**
 * The sheet is centred on 0, 0 before it is moved, so it turns around its own middle.
 */
const note = (x: number, y: number, turn: number, colour: string) =>
  at(x, y, draw(form(box(-30, -36, 60, 72, 3), colour, { w: 4, by: [-3, -3] })), turn);
/**
 * The stick runs through 0, 0, around which it is turned, so two sticks with opposite turns cross
 * in the middle of the picture.
 */
const stick = (turn: number) =>
  at(
    0,
    0,
    [
      stem("M0,44V-26", "#e3b874", 6),
      draw(
        form(oval(0, -34, 10, 11), "#f4d9a8", { w: 4, by: [-2, -3] }),
        form(box(-8, 22, 16, 16, 4), "#e0303c", { w: 3.6, by: [-2, -2] }),
      ),
    ],
    turn,
  );
/**
 * The highlight grows with the pearl: at size 10 it has a radius of 2.5 and sits 3 to the left and
 * 3.5 above the middle.
 */
const pearl = (x: number, y: number, size: number) => [
  draw(form(oval(x, y, size), "#fbf6f4", { w: 3.6, by: [-2, -3] })),
  fill(oval(x - size * 0.3, y - size * 0.35, size * 0.25), "#ffffff"),
];

/** Items that people and animals have lost on the mountain. */
export const lostIcons = itemIcons("lost", {
  // One jaw drawn twice. Side -1 keeps it upright at y -17, and side 1 flips it vertically at 17,
  // so the teeth face each other with a gap from -5 to 5. The teeth are 13 wide and 13 apart,
  // which closes the row.
  100001: () =>
    [-1, 1].map((side) =>
      at(
        0,
        side * 17,
        [
          draw(form("M-42,-10Q0,-36 42,-10Q40,10 28,12H-28Q-40,10 -42,-10Z", "#ff8f9c", { w: 4.4, by: [-3, -4] })),
          [-26, -13, 0, 13, 26].map((x) =>
            draw(form(box(x - 6.5, -5, 13, 17, 4), "#ffffff", { w: 2.8, by: [-2, -2] })),
          ),
        ],
        0,
        1,
        -side,
      ),
    ),
  100002: () => icon("thong-sandal", 0, 0, 90),
  // Side -1 mirrors the leg and also reverses its turn of 5 degrees, so both lean symmetrically.
  // The bands across them come last.
  100003: () => [
    [-1, 1].map((side) =>
      at(
        0,
        0,
        draw(form("M2,-16L6,-46H18L20,-4L14,44H4L8,14Q2,8 2,0Z", "#e3b874", { w: 4.2, by: [-3, -3] })),
        side * 5,
        side,
        1,
      ),
    ),
    line("M-24,-12H24M-24,-4H24", INK, 8),
    line("M-24,-12H24M-24,-4H24", "#c9d3e0", 4),
  ],
  100004: () => [stick(-36), stick(36)],
  100005: () => icon("megaphone", 0, 0, 92, { tint: "#e3a83a" }),
  100006: () => icon("meat-on-bone", 0, 0, 92),
  // The red line at y -12 lies where the two forms meet and hides the join.
  100007: () => [
    draw(
      form("M-22,-12C-44,4 -42,36 -28,43H28C42,36 44,4 22,-12Z", "#d9b27a", { w: 4.4 }),
      form("M-24,-12Q-30,-26 -14,-24H14Q30,-26 24,-12Z", "#e8c894", { w: 4, by: [-2, -3] }),
    ),
    line("M-24,-12H24", "#b5303a", 6),
    icon("seedling", 0, -26, 44),
    icon("seedling", 0, 20, 34),
  ],
  100008: () => [
    icon("envelope", 0, 0, 90, { tint: "#f7e2b4" }),
    draw(form(oval(0, 8, 13), "#e3a83a", { w: 3.6, by: [-2, -3] })),
    fill(oval(0, 8, 5), "#fff3c0"),
  ],
  100009: () => icon("closed-umbrella", 0, 0, 92),
  // The small picture is one group, so that its frame, sky and hill turn by -8 degrees together.
  // The hill ends at y 10 and at -14 and 14, exactly the edges of the sky.
  100010: () => [
    icon("notebook-with-decorative-cover", 0, 0, 92),
    at(
      6,
      2,
      [
        fill(box(-19, -17, 38, 34, 3), "#fffdf4", { stroke: INK, strokeWidth: 3 }),
        fill(box(-14, -12, 28, 22), linear("#8fd4ea #ffe9b0")),
        fill("M-14,10L-4,-4L4,4L9,-1L14,10Z", "#5fae55"),
      ],
      -8,
    ),
  ],
  100011: () => [note(-8, 6, -12, "#f0e4cc"), note(6, 4, 9, "#f7eedc"), icon("musical-score", 0, -2, 66)],
  100012: () => icon("purse", 0, 0, 90),
  // With dashes of 3 and gaps of 5, a stroke of about 11.7 shows two stitches.
  100013: () => [
    icon("gloves", 0, 0, 92, { tint: "#8a4f30" }),
    line("M-12,8l6,-10M-2,12l6,-10", "#e0b27a", 3, { strokeDasharray: "3 5" }),
  ],
  // The red box covers the middle of the emoji, so that the sign is on a plain ground. Both are
  // centred on 0, 5.
  100014: () => [
    icon("red-envelope", 0, 0, 92),
    fill(box(-17, -12, 34, 34, 6), "#e0303c"),
    glyph("囍", 0, 5, 30, "#ffe27a"),
  ],
  100015: () => icon("spoon", 0, 0, 90),
  // The colours are picked by the index of the spot, so the two lists need the same length; a
  // sixth spot would have no colour. The last two, in yellow, lie over their neighbours.
  100016: () => [
    [-1, 1].map((side) => stem(`M${side * 22},-8Q${side * 30},-46 ${side * 46},-34`, "#e8574a", 5)),
    draw(
      form(flow("-38,30 -40,-2 -22,-18 0,-34 22,-18 40,-2 38,30 0,22", true, 0.14), "#3f7fc8", {
        w: 4.4,
        inside: line("M-38,14Q0,2 38,14", "#ffd54a", 6),
      }),
    ),
    [
      [-28, -4],
      [0, -20],
      [28, -4],
      [-16, -14],
      [16, -14],
    ].map(([x, y], i) =>
      draw(form(oval(x, y, 9), ["#ff8fa6", "#ffffff", "#ff8fa6", "#ffd54a", "#ffd54a"][i], { w: 3.4, by: [-2, -3] })),
    ),
    [-30, 30].map((x) => line(`M${x},30v14`, "#e8303c", 6)),
  ],
  100017: () => icon("telescope", 0, 0, 92),
  // The ring comes first, so the keys and the dark tag lie over it.
  100018: () => [
    line(oval(0, -24, 16), INK, 11),
    line(oval(0, -24, 16), "#c9d3e0", 5),
    icon("key", -20, 8, 46, { turn: 20 }),
    icon("key", 0, 16, 46, { turn: -46, tint: "#c9d3e0" }),
    draw(form(box(10, -6, 26, 42, 10), "#3f4456", { w: 4, by: [-3, -3] })),
    fill(oval(23, 8, 5), "#e8413c"),
    fill(oval(23, 22, 4), "#8d9ab5"),
  ],
  // The arm starts inside the dark oval and ends under the green form, which fixes the order of
  // these three.
  100019: () => [
    draw(
      form("M-32,16H32L38,42H-38Z", "#9a5a3a", { w: 4.4, by: [-4, -4] }),
      form(oval(0, 16, 28, 7), "#2f2a3c", { w: 3.6, by: [-2, -2], rim: 0.2 }),
    ),
    stem("M18,14Q34,-2 14,-8", "#e3b04a", 5),
    draw(
      form("M16,-6Q-6,-4 -42,-10Q-48,-34 -28,-46Q-4,-42 20,-14Z", "#4f9a6a", {
        w: 4.4,
        inside: line("M-36,-14L10,-10M-32,-34L14,-12M-8,-28l6,8l-8,4", "#2f6a4a", 3),
      }),
    ),
  ],
  // The candle reaches down to about y 23 and the holder starts at 14. The holder is painted
  // later, so the candle stands in it.
  100020: () => [
    icon("candle", 0, -10, 66),
    draw(form("M-16,14H16L10,24H6V34Q26,36 28,44H-28Q-26,36 -6,34V24H-10Z", "#dfe6f2", { w: 4.2, by: [-3, -3] })),
  ],
  100021: () => [
    draw(form(box(-42, 8, 84, 24, 8), "#f4e6c8", { w: 4.4 }), form(box(-42, -14, 84, 26, 9), "#fbf1da", { w: 4.4 })),
    line("M-36,34v9M-22,34v9M-8,34v9M6,34v9M20,34v9M34,34v9", INK, 4),
    icon("ewe", 2, -16, 52),
  ],
  // The pearls follow the pin in equal steps of 16 to the right and 16 up.
  100022: () => [
    icon("safety-pin", 0, 0, 86, { tint: "#f3b63f" }),
    pearl(-14, 14, 10),
    pearl(2, -2, 11),
    pearl(18, -18, 10),
  ],
  // The clasps are centred on the straps at -24 and 24, so both have to move together.
  100023: () => [
    line("M-14,-24V-38H14V-24", INK, 14),
    line("M-14,-24V-38H14V-24", "#7a4a30", 6),
    draw(form(box(-44, -24, 88, 62, 10), "#b5703f", { w: 4.4, inside: line("M-24,-24V40M24,-24V40", "#7a4428", 9) })),
    [-24, 24].map((x) => draw(form(box(x - 7, 0, 14, 13, 3), "#ffd54a", { w: 3, by: [-2, -2] }))),
  ],
  100024: () => icon("mirror", 0, 0, 92),
  // The lens has a stroke of 12 in INK, and the golden line of 5 on the same oval leaves 3.5 of it
  // on either side. The bridge and the arms come after both lenses.
  100025: () => [
    [-22, 22].map((x) => [
      fill(oval(x, 4, 20), "#dff3fb", { stroke: INK, strokeWidth: 12 }),
      line(oval(x, 4, 20), "#f3b63f", 5),
      line(`M${x - 10},2l8,-9`, "#ffffff", 4),
    ]),
    line("M-3,0Q0,-5 3,0M-42,0L-46,-12M42,0L46,-12", INK, 9),
    line("M-3,0Q0,-5 3,0M-42,0L-46,-12M42,0L46,-12", "#f3b63f", 4),
  ],
  // The eye is in the same group as the fish, so it stays in place when the fish is turned by 60
  // degrees.
  101027: () => [
    icon("old-key", -10, -4, 72),
    line("M12,-30Q30,-26 28,0", INK, 4),
    at(
      28,
      18,
      [
        draw(form("M-16,0Q-4,-13 10,0L18,-8V8L10,0Q-4,13 -16,0Z", "#5fb9e0", { w: 3.8, by: [-2, -2] })),
        fill(oval(-8, -2, 2), INK),
      ],
      60,
    ),
  ],
  // The dark oval is centred on x 27 with a radius of 15, which fits the opening of the bowl from
  // 12 to 42.
  101028: () => [
    line("M24,-22q-8,-8 0,-14t0,-10M36,-20q-6,-8 2,-12", "#ffffff", 6),
    draw(
      form("M-46,-18L-42,-26Q-16,-18 -8,8Q2,22 12,16V-8H42V20Q40,42 14,42Q-14,42 -26,14Q-32,-10 -46,-18Z", "#8a4a2c", {
        w: 4.4,
      }),
      form(oval(27, -9, 15, 5), "#4a2a20", { w: 3.4, by: [0, 0], inside: fill(oval(27, -6, 9, 4), "#ff8a2e") }),
    ),
  ],
  101029: () => [
    icon("scroll", 0, -4, 86),
    draw(form(oval(14, 16, 11), "#d1263a", { w: 3, by: [-2, -2] })),
    drops([-24, 38], [0, 42], [34, 34]),
  ],
  // The line starts at 34, -12, inside the tail, and is painted before the fish so that its end is
  // hidden.
  101030: () => [
    line("M34,-12Q48,-34 30,-42", INK, 4),
    draw(
      form("M-46,0C-34,-26 4,-28 20,-8L42,-20L38,2L42,24L20,10C4,28 -34,26 -46,0Z", "#e3b04a", {
        w: 4.4,
        inside: line("M-6,-14q-7,14 0,26M8,-10q-6,10 0,18", "#a8742a", 3.4),
      }),
    ),
    fill(oval(-26, -5, 4), INK),
    fill(box(-14, -20, 14, 8, 2), INK),
  ],
  // The slit ends at y 40, just above the lower edge of the bell at 43.
  101031: () => [
    line("M-44,-20Q0,6 44,-20", INK, 20),
    line("M-44,-20Q0,6 44,-20", "#e0303c", 11),
    draw(form(oval(0, 16, 27), "#ffc93c", { w: 4.4, by: [-4, -5] })),
    line("M-26,14H26", "#c98a1f", 4),
    fill(oval(0, 24, 5), INK),
    line("M0,28V40", INK, 5),
  ],
  // The spine starts at 2, 3, within the bitten edge, and is painted after the body, so the bones
  // seem to grow out of it.
  101032: () => [
    draw(
      form("M-46,4C-36,-24 -8,-28 4,-18L0,-6L6,4L-2,14L2,24C-12,32 -38,28 -46,4Z", "#c99a5a", {
        w: 4.4,
        inside: line("M-16,-14q-7,16 0,32M-4,-10l-4,8", "#9a6a34", 3.4),
      }),
    ),
    fill(oval(-30, -2, 4), INK),
    line("M2,3H34M12,-9V15M22,-7V13M34,3L46,-12M34,3L46,18", INK, 9),
    line("M2,3H34M12,-9V15M22,-7V13M34,3L46,-12M34,3L46,18", "#fffaf0", 3.6),
  ],
  101033: () => icon("yarn", 0, 0, 92),
  101034: () =>
    draw(
      form("M-48,16Q0,-2 48,12Q44,22 34,24Q34,14 26,18Q20,24 12,20Q8,32 0,32Q-40,34 -48,16Z", "#e3bd73", { w: 4.4 }),
      form("M-26,10C-28,-38 26,-40 28,8Q0,20 -26,10Z", "#f0cd86", {
        w: 4.4,
        inside: [
          fill("M-30,-4Q0,8 30,-6V6Q0,20 -30,8Z", "#b5303a"),
          line("M-14,-30Q-20,-14 -18,0M4,-34Q6,-16 6,0", "#c49a4a", 3),
        ],
      }),
    ),
  101035: () => [
    icon("watermelon", 0, 0, 92),
    [
      [-16, -26],
      [-2, -30],
      [10, -22],
    ].map(([x, y]) => fill(oval(x, y, 9), "#fff3e6", { stroke: INK, strokeWidth: 3 })),
  ],
  101036: () => halfPage(true),
  101037: () => halfPage(false),
  101038: () => [icon("ticket", 0, 0, 92, { tint: "#9fbfd8" }), icon("sailboat", -6, 0, 36, { ring: 2 })],
  // The tip of the pale triangle lies under the wide end of the lamp, so the triangle has to be
  // painted first.
  101039: () => [
    fill("M-2,-6L42,-42L48,10Z", "#b9ffd0", { opacity: 0.7 }),
    at(
      -18,
      16,
      draw(
        form(box(-26, -9, 40, 18, 7), "#3f4456", { w: 4.2, by: [-3, -3], rim: 0.25 }),
        form("M14,-9L28,-14V14L14,9Z", "#5d6274", { w: 4.2, by: [-2, -2] }),
      ),
      -40,
    ),
    draw(form(flow("12,-36 34,-42 46,-24 36,-6 16,-8 6,-22"), "#4fcf86", { w: 4.2 })),
    glint(26, -26, 0.7),
  ],
  101040: () => icon("straight-ruler", 0, 0, 92),
  // The sign is turned by -6 degrees with the sheet. The line below is outside that group and gets
  // about the same slope from its own end points, so a new turn has to be made in three places.
  101041: () => [
    note(0, 0, -6, "#3f7fc8"),
    at(
      0,
      -2,
      [
        line(oval(0, 0, 17), "#ffffff", 3.4),
        line(oval(0, 0, 5), "#ffffff", 3),
        line("M0,-17v-6M12,-12l5,-4M17,0h6M12,12l5,4M0,17v6M-12,12l-5,4M-17,0h-6M-12,-12l-5,-4", "#ffffff", 3.4),
      ],
      -6,
    ),
    line("M-18,32L18,28", "#bfe0ff", 3),
  ],
  // The first six colours of `RINDS` fill two rows of three, 28 apart across and 25 down. Stone 4
  // is in the middle of the second row, at 0, 13, and is turned by 120 degrees.
  101042: () => [
    wood(quad(-46, -30, 46, -30, 46, 30, -46, 30), 1, "#b9773f", { seed: 4, lying: true, w: 4.4 }),
    Object.values(RINDS)
      .slice(0, 6)
      .map(([colour], i) =>
        at(
          -28 + (i % 3) * 28,
          -12 + Math.floor(i / 3) * 25,
          draw(form("M-11,4L-7,-8L5,-9L11,0L6,9L-7,9Z", colour, { w: 3.4, by: [-2, -3] })),
          i * 30,
        ),
      ),
  ],
  // The frame and its sign are both centred on 0, 0 and then moved and turned together.
  101043: () => [
    draw(
      form(box(-40, 22, 40, 14, 3), "#c98a4b", { w: 4.2, by: [-3, -3] }),
      form("M-28,22Q-30,0 -34,-14Q-34,-34 -20,-34Q-6,-34 -6,-14Q-10,0 -12,22Z", "#a8613f", { w: 4.2, by: [-3, -3] }),
    ),
    at(22, 4, [line(box(-21, -21, 42, 42, 3), "#d1263a", 4), glyph("鉴", 0, 0, 30, "#d1263a")], 8),
  ],
  // The two round ends sit at x -16 and 16, on the ends of the curve, and cover them.
  101044: () => [
    line("M-16,-34C-52,-22 -46,38 0,38C46,38 52,-22 16,-34", INK, 19),
    line("M-16,-34C-52,-22 -46,38 0,38C46,38 52,-22 16,-34", "#dfe6f2", 10),
    line("M-34,-10C-40,18 -20,32 0,32", "#ffffff", 3.4),
    [-16, 16].map((x) => draw(form(oval(x, -35, 8), "#c5d0e0", { w: 3.8, by: [-2, -2] }))),
  ],
  // The two ovals span y -22 to -10 and -6 to 6. The line at -8 runs through the middle of the gap
  // between them.
  101045: () => [
    line("M30,-8H44", INK, 8),
    draw(form(`${oval(42, -16, 6)}${oval(42, 0, 6)}`, "#c98a2e", { w: 3.4, by: [-1, -2] })),
    icon("bird", -6, 0, 84, { tint: "#e0a83a" }),
    [
      [-8, 6],
      [6, 12],
    ].map(([x, y]) => fill(oval(x, y, 3), INK)),
  ],
  // The corner radius of 22 is half the height, so the ends are full half circles. The small
  // flowers are opposite each other across the middle one.
  101046: () => [
    draw(form(box(-46, -22, 92, 44, 22), "#d1263a", { w: 4.4, inside: line("M-30,-24V24M30,-24V24", "#ffd54a", 5) })),
    flower(0, 0, 15, "#ffc2d0"),
    flower(-18, 8, 7, "#ffe27a"),
    flower(18, -8, 7, "#ffe27a"),
  ],
});
