/*
 * Supplies the drawings for a set of numbered items as a table of small functions passed to
 * itemIcons. Building the table draws nothing by itself, because an entry produces its picture
 * when it is called. An entry returns one fragment or a nested list of fragments, given in
 * painting order: what comes later lies on top of what comes before. Shapes are SVG paths laid out
 * around 0,0 and mostly stay within about 48 units of it. No state is shared between entries, so
 * one can be changed alone, but cord and fishSign affect the entries that call them.
 */
import { box, fill, linear, oval, radial } from "#art/kit";
import { bottle, can, cross, drops, flower, snowflake } from "../../art/items/containers";
import { at, draw, flow, form, INK, icon, line } from "../../art/kit";
import { patch, quad, wood } from "../../art/materials";
import { itemIcons } from "./items";

/** A long round shape with an outline. */
const cord = (outline: string, colour: string, width: number) =>
  line(outline, INK, width + 8) + line(outline, colour, width);
/**
 * The path runs from x - 14 to x + 18, so its middle is at x + 2 and not at x. Entry 41014
 * therefore passes -2, which makes the sign reach from -16 to 16. The tail starts and ends at x +
 * 10, where the two body curves also meet.
 */
const fishSign = (x: number, y: number) => fill(`M${x - 14},${y}q12,-12 24,0l8,-7v14l-8,-7q-12,12 -24,0Z`, "#e8574a");

/** Items of the general store that only tasks and orders need. */
export const orderIcons = itemIcons("orders", {
  // One curtain outline, lying between x 8 and 46, serves both sides: side becomes the horizontal
  // scale, and -1 mirrors it to the left. The vertical scale stays 1 so that the mirrored copy is
  // not turned upside down. The rod comes last and hides the top edges of the curtains, since its
  // 13 unit outline around y -42 covers their edge at y -40.
  41001: () => [
    icon("window", 0, 4, 78),
    [-1, 1].map((side) =>
      at(
        0,
        0,
        [
          draw(
            form("M46,-40H8Q10,-6 30,10Q26,26 30,42H46Z", "#ffc2cf", {
              w: 4,
              by: [-3, -3],
              inside: [flower(34, -24, 8), flower(38, 4, 8), flower(38, 30, 8)],
            }),
          ),
        ],
        0,
        side,
        1,
      ),
    ),
    cord("M-46,-42H46", "#c98a4b", 5),
  ],
  // The last oval has its centre at y -12 and a half width of 40, which are the height and ends of
  // the body's top edge. Change the two together, or the opening no longer meets the sides.
  41002: () =>
    draw(
      form("M-46,-14H-36V-4H-46ZM46,-14H36V-4H46Z", "#4a4658", { w: 4, by: [-1, -2] }),
      form("M-40,-12H40C38,24 20,34 0,34C-20,34 -38,24 -40,-12Z", "#4a4658", { w: 4.4 }),
      form(oval(0, -12, 40, 12), "#2f2a3c", { w: 4.4, by: [-2, -3], rim: 0.2 }),
    ),
  41003: () => [
    fill(oval(0, -12, 48, 38), radial("#fff3a8@0@.9 #ffd54a@1@0")),
    cord("M16,36Q34,44 44,30", "#6b5f75", 3),
    icon("mushroom", 0, -6, 72),
    draw(form(box(-20, 28, 40, 12, 5), "#8a5a48", { w: 4, by: [-2, -2] })),
  ],
  41004: () => icon("ribbon", 0, 0, 90, { tint: "#b5203a" }),
  // A figure of eight in one stroke: from the centre round the right loop, back through 0,0, then
  // round the left loop. The control points next to the centre are mirror images, 14,30 before it
  // and -14,-30 after it, so the line crosses without a kink.
  41005: () => cord("M0,0C14,-30 46,-28 42,0C46,28 14,30 0,0C-14,-30 -46,-28 -42,0C-46,28 -14,30 0,0Z", "#d9a86a", 10),
  41006: () => icon("light-bulb", 0, 0, 90),
  41007: () =>
    draw(
      form(box(-9, -42, 18, 18, 4), "#8a5a2a", { w: 4, by: [-2, -2] }),
      form("M-14,-28H14L44,28Q0,42 -44,28Z", "#d98a4a", {
        w: 4.4,
        by: [-7, -4],
        inside: line("M-44,22Q0,36 44,22", "#ffd9a0", 4),
      }),
    ),
  // Only the ruled square is inside the -10 degree turn. The two ovals are added outside it, so
  // the highlight keeps its place at the upper left whatever angle the square gets.
  41008: () => [
    at(
      0,
      0,
      draw(
        form(box(-38, -38, 76, 76, 10), "#f0cfa0", {
          w: 4.4,
          inside: line("M-38,-20H38M-38,0H38M-38,20H38M-20,-38V38M0,-38V38M20,-38V38", "#d9b07a", 2),
        }),
      ),
      -10,
    ),
    fill(oval(0, 0, 22), "#4a3038", { stroke: INK, strokeWidth: 4 }),
    fill(oval(-7, -8, 7, 4), "#8a6a70"),
  ],
  41009: () => [
    at(18, 4, can("#8fd0f0", flower(0, 2, 11, "#ffffff")), 0, 0.86),
    icon("baby-bottle", -22, 2, 66, { turn: -6 }),
  ],
  41010: () => [
    draw(
      form("M-44,-22H44Q36,10 14,32H-14Q-36,10 -44,-22Z", "#fbfbff", {
        w: 4.4,
        inside: line("M-34,-18Q-26,8 -10,26M34,-18Q26,8 10,26", "#cdd6e6", 3),
      }),
    ),
    cord("M-12,-6H14", "#ffd54a", 4),
    fill(oval(16, -6, 7), "#ff8fa6", { stroke: INK, strokeWidth: 3 }),
  ],
  // The saucer comes first, then the body, then the rim oval, whose half width of 38 matches the
  // ends of the body's top edge. Each steam path is stroked twice, 10 wide in ink and then 5.5 in
  // white, which leaves 2.25 units of ink on either side. The two steam paths stay apart, so the
  // second outline cannot cut into the first white line.
  41011: () => [
    draw(
      form(oval(0, 36, 43, 9), "#7cc7bf", { w: 4, by: [-2, -3] }),
      form("M-38,-10C-37,22 -22,38 0,38C22,38 37,22 38,-10Z", "#fffaf0", {
        w: 4.4,
        by: [-4, -4],
        inside: line("M-40,10Q0,28 40,10", "#7cc7bf", 5),
      }),
      form(oval(0, -10, 38, 13), "#fffaf0", { w: 4.4, by: [-2, -3] }),
    ),
    fill(oval(0, -8, 30, 8), "#d8bd4a"),
    [flower(-18, -8, 9, "#ffffff"), flower(2, -5, 9, "#ffffff"), flower(20, -8, 7, "#ffffff")],
    ["M-8,-17C-20,-26 4,-32 -8,-43", "M12,-17C2,-24 22,-28 13,-36"].map((steam) => [
      line(steam, INK, 10),
      line(steam, "#ffffff", 5.5),
    ]),
  ],
  41012: () => icon("glasses", 0, 0, 92),
  41013: () => [
    line("M-44,6L0,46M-44,-14L20,46M-30,-22L40,42M-44,30L-4,-10M-30,44L20,-6M0,46L42,4M24,46L46,24", INK, 5),
    icon("thread", 4, -10, 68, { tint: "#4fa65a" }),
  ],
  41014: () => can("#ffe0a0", fishSign(-2, 6)),
  41015: () => [
    icon("coat", 0, 0, 92, { tint: "#f7f8ff" }),
    [-2, 12, 26].map((y) => fill(oval(0, y, 4), "#ffc93c", { stroke: INK, strokeWidth: 2.4 })),
  ],
  // The string goes under the lanterns, and the middle lantern comes last so that it stands in
  // front of the side ones. A quadratic curve reaches only halfway to its control point, so the
  // string sags from y -36 to -28 and not to -20.
  41016: () => [
    line("M-46,-36Q0,-20 46,-36", INK, 5),
    icon("red-paper-lantern", -28, 0, 50),
    icon("red-paper-lantern", 28, 0, 50),
    icon("red-paper-lantern", 0, 14, 56),
  ],
  41017: () => icon("abacus", 0, 0, 90),
  41018: () => icon("ledger", 0, 0, 90),
  41019: () => [icon("coat", 0, 0, 92, { tint: "#8d8fa0" }), patch(-30, 8, 17, 15, 14, "#e58b3a")],
  41020: () =>
    at(
      0,
      0,
      draw(
        form("M0,0L-42,-26V26ZM0,0L42,-26V26Z", "#2f4a8a", { w: 4.4, by: [-3, -4] }),
        form(box(-11, -12, 22, 24, 6), "#3f62ac", { w: 4, by: [-2, -3] }),
      ),
      -14,
    ),
  // The wavy top edge is one q step and seven t steps of 8 units, 64 in all, which leads from x
  // -32 to 32. Each t mirrors the control point before it, so bumps and dents alternate. The
  // bottom edge needs the same number of steps back, or the closing Z would slant the left side.
  // Everything shares one 7 degree turn, which keeps the picture square to its border.
  41021: () => [
    at(
      0,
      0,
      [
        draw(
          form(
            "M-32,-42q4,4 8,0t8,0t8,0t8,0t8,0t8,0t8,0t8,0V42q-4,-4 -8,0t-8,0t-8,0t-8,0t-8,0t-8,0t-8,0t-8,0Z",
            "#fffdf4",
            { w: 4 },
          ),
        ),
        fill(box(-24, -33, 48, 64, 3), linear("#aee7ee #5fb9cf")),
        fill("M-18,31Q-16,14 0,14Q16,14 18,31Z", "#4d8aa0"),
        fill(oval(0, -4, 14, 15), "#ffcfa5"),
        fill("M-15,-6L-13,-22L-4,-18L2,-25L8,-17L15,-20L15,-5Q0,-14 -15,-6Z", "#5a3524"),
        icon("cat-face", 6, 14, 38, { ring: 2 }),
      ],
      7,
    ),
  ],
  41022: () => [
    draw(
      form("M-34,-8C-48,14 -44,42 -28,43H28C44,42 48,14 34,-8Z", "#e3b876", {
        w: 4.4,
        inside: line("M-44,14H44M-42,30H42", "#b98848", 2.4),
      }),
    ),
    draw(form(oval(0, -8, 35, 11), "#ffd54a", { w: 4.4, by: [-2, -3] })),
    icon("ear-of-corn", 2, -14, 56, { turn: 20 }),
  ],
  41023: () => icon("flat-shoe", 0, 0, 92),
  // The three arcs share a centre and are sized from r: for r 10 the half width is 8, the half
  // height 10, and the dash 17 with a gap of 5. Because the dash grows with r, the larger rings
  // also break into a few long arcs and not into many short ones.
  41024: () => [
    draw(
      form(oval(-10, 14, 34, 20), "#e8e2f0", { w: 4.4, by: [-3, -5] }),
      form(oval(-10, 8, 27, 13), "#d12f3a", { w: 3, by: [-3, -3] }),
    ),
    [5, 10, 15].map((r) => line(oval(28, -22, r * 0.8, r), "#d12f3a", 3.4, { strokeDasharray: `${r * 1.7} 5` })),
  ],
  // The light cone is painted after the post and the foot, and its opacity of 0.45 lets both show
  // through. The post runs up to y -6, the lower edge of the shade, so no gap opens between them.
  41025: () => [
    cord("M0,36V-6", "#e3b04a", 6),
    draw(
      form(oval(0, 37, 28, 7), "#e3b04a", { w: 4, by: [-3, -2] }),
      form("M-24,-36H24Q40,-24 42,-6H-42Q-40,-24 -24,-36Z", "#3f9a55", { w: 4.4, by: [-5, -5] }),
    ),
    fill("M-34,-2H34L44,26H-44Z", "#fff3a8", { opacity: 0.45 }),
    cord("M22,-4V12", "#ffd54a", 2),
  ],
  41026: () => icon("gloves", 0, 0, 92, { tint: "#f7f8ff" }),
  41027: () =>
    draw(
      form(box(-12, -46, 24, 14, 4), "#b5303f", { w: 4, by: [-2, -2] }),
      form("M-12,-32H12Q16,-22 30,-18Q36,10 28,42H-28Q-36,10 -30,-18Q-16,-22 -12,-32Z", "#e8413c", {
        w: 4.4,
        inside: line("M-16,-8V34M-5,-12V36M6,-12V36M17,-8V34", "#b5303f", 4),
      }),
    ),
  41028: () => icon("goggles", 0, 0, 92),
  41029: () => [
    cord("M-16,-36Q0,-56 16,-36M-26,2L-42,10M26,2L42,10", "#a8714c", 4),
    draw(
      form("M-18,-38H18V-8L32,4V42H-32V4L-18,-8Z", "#d9c9a0", {
        w: 4.4,
        inside: fill(box(-17, 12, 34, 22, 4), "#c4b184", { stroke: "#7a6a48", strokeWidth: 3 }),
      }),
    ),
  ],
  // The slabs are stacked from the lowest up, with their side corners at y 10, -4 and -18, so each
  // one covers the one below except for its front edges. The four studs use the coordinates of the
  // top slab and must move with it.
  41030: () => [
    draw(
      form("M-44,10L0,-8L44,10L0,32Z", "#2f7fc8", { w: 4.4 }),
      form("M-44,-4L0,-22L44,-4L0,18Z", "#4f9fe0", { w: 4.4 }),
      form("M-44,-18L0,-38L44,-18L0,4Z", "#6fb8f0", { w: 4.4 }),
    ),
    [
      [-32, -18],
      [0, -30],
      [32, -18],
      [0, -4],
    ].map(([x, y]) => fill(oval(x, y, 4.5, 3.4), "#f4f8ff", { stroke: INK, strokeWidth: 2.4 })),
    drops([-26, 34], [6, 40], [30, 32]),
  ],
  41031: () => icon("tent", 0, 0, 92),
  41032: () => [
    fill("M-14,0L-50,-46V30Z", "#fff3a8", { opacity: 0.85 }),
    fill("M-10,-14L-48,-48L-50,20L-10,8Z", "#ffe27a", { opacity: 0.8 }),
    icon("flashlight", 12, 6, 74, { tint: "#e8413c" }),
  ],
  // The nested maps give a 3 by 3 grid of dots, 12 units apart. Its middle row is at y -8, the
  // middle of a box that runs from -32 to 16. The torn wrapper is drawn afterwards and outside the
  // turn, so it hides the lower end of the tilted bar but stays upright itself.
  41033: () => [
    at(
      -12,
      -6,
      draw(
        form(box(-24, -32, 48, 48, 5), "#e9b56a", {
          w: 4.4,
          by: [-4, -4],
          inside: [-12, 0, 12].map((x) => [-20, -8, 4].map((y) => fill(oval(x, y, 2.6), "#a8713a"))),
        }),
      ),
      -8,
    ),
    draw(
      form("M-40,10L-28,2L-18,12L-6,0L6,12L18,-2L30,8L42,-4V40H-40Z", "#b9c6d8", {
        w: 4.4,
        inside: line("M-30,26L-10,16L8,30L34,14", "#eef3fa", 4),
      }),
    ),
  ],
  41034: () => [
    draw(
      form(box(-44, -22, 88, 46, 22), "#d9584a", {
        w: 4.4,
        inside: [line("M-44,-8H44M-44,10H44M-14,-24V26M6,-24V26", "#ffe0b0", 5)],
      }),
      form(oval(32, 1, 13, 22), "#f0b0a0", { w: 4, by: [-2, -3], inside: line(oval(32, 1, 6, 11), "#b5403a", 3) }),
    ),
    cord("M-26,-22V24M10,-22V24", "#7a4a35", 5),
  ],
  41035: () => [icon("teapot", 0, 0, 90, { tint: "#f7f8ff" }), line("M-18,-25Q0,-19 18,-25", "#2f6fc0", 6)],
  41036: () => [icon("roll-of-paper", 0, 0, 88), cross(-4, 2, 26)],
  41037: () => bottle("#8a5230", { cap: "#f4f0e6", label: "#fff6e6", sign: cross(0, 18, 19) }),
  41038: () => [
    draw(
      form("M-44,-20H44C42,16 22,26 14,28V38H-14V28C-22,26 -42,16 -44,-20Z", "#fbfbff", {
        w: 4.4,
        inside: line("M-46,-10H46", "#2f6fc0", 4),
      }),
    ),
    [flower(-18, 4, 10, "#2f6fc0"), flower(16, 4, 10, "#2f6fc0")],
    draw(form(oval(0, -20, 44, 9), "#e2e9f6", { w: 4, by: [-2, -2] })),
  ],
  41039: () => icon("adhesive-bandage", 0, 0, 92),
  41040: () => [
    at(
      0,
      0,
      draw(
        form(box(-46, -24, 92, 48, 20), "#8fd8f5", { w: 4.4, by: [-5, -6], inside: line("M-32,-14H10", "#ffffff", 5) }),
      ),
      -12,
    ),
    snowflake(0, 2, 15, "#ffffff"),
  ],
  // Halving x at the foot makes the sticks fan out: the left one runs from -8,20 to -16,-24. The
  // term (i % 2) * 8 raises only the middle stick, whose end is at y -32 and whose tip is at -38.
  // It appears in both the stick and the tip, and the two must agree or the tip comes loose. The
  // cup is drawn last to hide the lower ends.
  41041: () => [
    [-16, 0, 16].map((x, i) => [
      cord(`M${x * 0.5},20L${x},${-24 - (i % 2) * 8}`, "#dfe6f2", 3),
      draw(form(oval(x, -30 - (i % 2) * 8, 7, 10), "#ffffff", { w: 3.4, by: [-2, -2] })),
    ]),
    draw(form("M-26,-6H26L21,40H-21Z", "#7fd0c4", { w: 4.4, by: [-5, -4] })),
  ],
  // The studs form four columns of three, mirrored about the centre line, with the two rings
  // between the inner columns. The centre line runs from y -60 to 50, past both edges of the
  // panel, so that it leaves no gap under the curved top.
  41042: () => [
    draw(
      form("M-42,44V-34Q0,-54 42,-34V44Z", "#b5203a", { w: 4.4, inside: line("M0,-60V50", INK, 5) }),
      form("M-46,40H46V47H-46Z", "#e3b04a", { w: 3, by: [-1, -2] }),
    ),
    [-30, -16, 16, 30].map((x) =>
      [-22, -6, 24].map((y) => fill(oval(x, y, 4), "#ffd54a", { stroke: INK, strokeWidth: 2 })),
    ),
    [-8, 8].map((x) => line(oval(x, 12, 5), "#ffd54a", 3.4)),
  ],
  41043: () => [
    cord("M0,-30Q2,-38 7,-40Q4,-46 -3,-43", "#8d9ab5", 3),
    draw(
      form("M-12,-32H12L42,-14L36,2L22,-4L26,44H-26L-22,-4L-36,2L-42,-14Z", "#2f62b0", {
        w: 4.4,
        inside: line("M0,-34Q12,-14 20,-8M0,10V44", "#1f3f7a", 4),
      }),
    ),
    [
      [4, -24],
      [13, -12],
      [18, 2],
    ].map(([x, y]) => fill(oval(x, y, 3.4), "#ffd54a", { stroke: INK, strokeWidth: 2 })),
  ],
  41044: () => [
    draw(form("M-20,-22Q-22,-46 0,-47Q22,-46 20,-22Z", "#ffd02e", { w: 4.4 })),
    icon("coat", 0, 8, 82, { tint: "#ffcf1e" }),
    drops([-38, -20], [38, -28], [42, 34]),
  ],
  41045: () => icon("admission-tickets", 0, 0, 92),
  // The legs splay from x 26 to 34 at the seat to x 32 to 42 at the floor, and the left leg
  // mirrors the right one. The rung must end inside them: at y 16 a leg covers roughly x 29 to 38,
  // so ends at 32 are hidden in the wood. The seat begins exactly where the legs stop, at y -4.
  41046: () => [
    wood(quad(-34, -4, -26, -4, -32, 32, -42, 32), 1, "#a8613f", { seed: 2 }),
    wood(quad(26, -4, 34, -4, 42, 32, 32, 32), 1, "#a8613f", { seed: 4 }),
    wood(quad(-47, -20, 47, -20, 47, -4, -47, -4), 1, "#d99a58", { seed: 5, lying: true, w: 4.4 }),
    cord("M-32,16H32", "#b9773f", 4),
  ],
  41047: () => icon("party-popper", 0, 0, 90),
  41048: () => [
    draw(
      form(box(-40, -6, 80, 40, 5), "#8a2f6a", {
        w: 4.4,
        inside: [flower(-22, 18, 10, "#ffd54a"), flower(22, 18, 10, "#ffd54a")],
      }),
      form("M-44,-6L-36,-32H36L44,-6Z", "#a8447f", { w: 4.4, by: [-4, -5] }),
      form(box(-6, -16, 12, 26, 4), "#fff3d6", { w: 3.4, by: [-2, -2] }),
    ),
  ],
  // The gold trim repeats the lower corner points of the cloth, such as 30,26 and 0,28, so a
  // change to the hem has to be made in both strings. The stand comes first because the cloth must
  // cover its upper end.
  41077: () => [
    cord("M0,14V40M-18,44H18", "#8a5a48", 8),
    draw(
      form(flow("-44,-18 0,-32 44,-18 43,18 30,26 16,16 0,28 -16,16 -30,26 -43,18"), "#d1263a", { w: 4.4 }),
      form(oval(0, -18, 44, 13), "#ef4a55", { w: 3, by: [-2, -3] }),
    ),
    line("M-44,18L-30,26L-16,17L0,28L16,17L30,26L44,18", "#ffd54a", 5),
  ],
});
