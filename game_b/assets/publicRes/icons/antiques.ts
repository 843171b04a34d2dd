/*
 * Draws the icons 150001 to 150013 in layers and lets `itemIcons` name them and put them in the
 * atlas `items/antiques`. Coordinates run from about -50 to 50 around 0, 0, because `itemPicture`
 * moves that point to the middle of its box. Later entries of an array are painted over earlier
 * ones, so their order decides what is hidden. Lines with an outline are the same path drawn
 * twice, first wide in INK and then narrower in a colour.
 */
import { box, fill, oval } from "#art/kit";
import { stem } from "../../art/items/plants";
import { draw, flow, form, INK, icon, line } from "../../art/kit";
import { quad, wood } from "../../art/materials";
import { itemIcons } from "./items";

const BRONZE = "#b98a3f";
/**
 * The place in the list sets the width: even places get a horizontal radius of 7 and odd ones 5,
 * so three spots are 7, 5 and 7 wide to each side. The vertical radius stays 4.
 */
const patina = (...spots: readonly (readonly [x: number, y: number])[]) =>
  spots.map(([x, y], i) => fill(oval(x, y, 7 - (i % 2) * 2, 4), "#58a58c", { opacity: 0.85 }));

/** Items for collectors. */
export const antiqueIcons = itemIcons("antiques", {
  // The stem starts inside the dark oval and ends under the yellow form, so it has to be painted
  // after the one and before the other.
  150001: () => [
    wood(quad(-36, 14, 34, 14, 40, 44, -42, 44), 1, "#8a4a30", { seed: 3, lying: true, w: 4.4 }),
    draw(form(oval(-2, 14, 30, 8), "#2f2a3c", { w: 4, by: [-2, -2], rim: 0.25 })),
    stem("M22,12Q34,-4 18,-10", "#ffcf4a", 5),
    draw(
      form("M18,-8Q-4,0 -46,6Q-52,-28 -30,-46Q-6,-44 24,-16Z", "#ffc93c", {
        w: 4.4,
        inside: line("M-42,0L14,-12M-40,-20L16,-14M-30,-38L20,-16", "#d98a1f", 3),
      }),
    ),
    line("M-38,-8Q-38,-26 -28,-36", "#fff6c9", 5),
  ],
  // In the stem's path `t` repeats the curve with its bend mirrored, which leads from 4, 26 over
  // 16, 26 to 28, 26. The last dot sits at that end and has to move with it.
  150002: () => [
    icon("open-book", 0, 0, 92, { tint: "#e3c88a" }),
    [
      [-24, -8],
      [-12, 10],
      [20, -10],
      [28, 8],
    ].map(([x, y]) => fill(oval(x, y, 4, 3.4), INK)),
    stem("M4,26q6,-10 12,0t12,0", "#8ed15a", 6),
    fill(oval(27, 23, 2), INK),
  ],
  // The ovals use the x of the four rods, -30, -10, 10 and 30. The rows at 10 and 21 are 11 apart,
  // just over twice the radius of 5.4, so neighbours don't overlap. The two lower bars come after
  // the rods and ovals and lie over them.
  150003: () => [
    wood(quad(-46, -34, 46, -34, 46, -25, -46, -25), 1, "#7a4030", { seed: 1, lying: true }),
    line("M-30,-26V28M-10,-26V28M10,-26V28M30,-26V28", "#d9b27a", 4),
    [
      [-30, -14],
      [-30, 10],
      [-30, 21],
      [-10, -14],
      [-10, 21],
      [10, 10],
      [10, 21],
      [30, -14],
    ].map(([x, y]) => draw(form(oval(x, y, 9, 5.4), "#b5603f", { w: 3, by: [-1, -2] }))),
    wood(quad(-46, -4, 46, -4, 46, 3, -46, 3), 1, "#7a4030", { seed: 2, lying: true }),
    wood(quad(-46, 26, 46, 26, 46, 36, -46, 36), 1, "#7a4030", { seed: 3, lying: true }),
    line("M-46,-34V36M46,-34V36", INK, 9),
    line("M-46,-34V36M46,-34V36", "#8a4a38", 3),
    draw(form(oval(-4, 44, 8, 4.4), "#b5603f", { w: 3, by: [-1, -2] })),
  ],
  // The dark shape at the bottom reaches x 26 and y 34, just within the inner box, which ends at
  // 28 and 35. Nothing crops it here, so a larger shape would run over the frame.
  150004: () => [
    draw(form(box(-38, -45, 76, 90, 5), "#f3b63f", { w: 4.4, by: [-5, -6] })),
    fill(box(-28, -35, 56, 70, 2), "#6f8a7a", { stroke: INK, strokeWidth: 3 }),
    fill("M-26,34Q-24,16 0,16Q24,16 26,34Z", "#3f3a5c"),
    draw(form("M-16,-8C-16,-28 16,-28 16,-8C16,8 8,16 0,16C-8,16 -16,8 -16,-8Z", "#ffcfa5", { w: 3.4, by: [-2, -3] })),
    fill("M-17,-8Q-18,-28 0,-28Q18,-28 17,-8Q10,-18 -8,-16Z", "#3f3038"),
    fill(oval(-6, -4, 2.2), INK),
    fill(oval(7, -4, 2.2), INK),
    line("M-6,8L2,5L12,-1", INK, 4),
  ],
  150005: () => [icon("guitar", 0, 4, 90), line("M14,-16Q44,-16 38,-38T18,-36T30,-26", INK, 3)],
  150006: () => [
    draw(
      form("M-40,6C-42,-24 -20,-42 6,-41L12,-24L26,-26L28,-8L42,-2C42,26 22,42 0,42C-22,42 -39,26 -40,6Z", "#f3c24a", {
        w: 4.4,
        inside: line(oval(0, 0, 31), "#b97a20", 4),
      }),
    ),
    line("M-14,-2H10M-2,-14V18M-12,18H8", "#b97a20", 6),
  ],
  // The panels are 8 apart and lose 4 at the top and 4 at the bottom with each step. The left edge
  // of panel 0 is 52 high, from -24 to 28, and that of panel 3 is 28 high, from -12 to 16.
  150007: () => [
    draw(form("M-44,-30H2V34H-44Z", "#6a4434", { w: 4.4, inside: line("M-36,-22V26", "#f3b63f", 4) })),
    [0, 1, 2, 3].map((i) =>
      draw(
        form(
          `M${2 + i * 8},${-24 + i * 4}L${8 + i * 8},${-16 + i * 4}V${20 - i * 4}L${2 + i * 8},${28 - i * 4}Z`,
          i % 2 ? "#3f3a4c" : "#57506a",
          { w: 3, by: [-1, -2] },
        ),
      ),
    ),
    draw(form(oval(40, 2, 8, 17), "#dfe6f2", { w: 4, by: [-2, -3] })),
    fill(oval(41, 2, 4, 10), "#4f9fd0"),
    line("M-44,40H44", INK, 12),
    line("M-44,40H44", "#f3b63f", 5),
    draw(form(box(-34, -42, 24, 12, 3), "#f3b63f", { w: 3.8, by: [-2, -2] })),
  ],
  150008: () => {
    // Eight circles in steps of 45 degrees, starting at the top and going clockwise: circle 0 is
    // at 0, -29 and circle 2 at 29, 0. They are joined as path data, so that they and the middle
    // oval make a single form.
    const lobes = Array.from({ length: 8 }, (_, i) =>
      oval(Math.sin((i * Math.PI) / 4) * 29, -Math.cos((i * Math.PI) / 4) * 29, 14),
    ).join("");
    return [
      draw(form(lobes + oval(0, 0, 32), BRONZE, { w: 4.4, by: [-5, -6] })),
      line(oval(0, 0, 26), "#7a5520", 4),
      fill(oval(0, 0, 20), "#d9efe8", { stroke: INK, strokeWidth: 3 }),
      line("M-10,4L4,-12M-2,10L10,-4", "#ffffff", 4),
      patina([-30, 10], [24, 24], [28, -18]),
    ];
  },
  150009: () => {
    // Nine positions from -40 to 40, in steps of 10.
    const edge = Array.from({ length: 9 }, (_, i) => i * 10 - 40);
    // The box is 80 wide but 92 high, so the positions are stretched by 1.1 along the left and
    // right sides, where they run from -44 to 44. The holes lie on the edge itself and bite into
    // the paper on top of which they are painted.
    const holes = [
      ...edge.flatMap((at) => [oval(at, -46, 4), oval(at, 46, 4), oval(-40, at * 1.1, 4), oval(40, at * 1.1, 4)]),
    ];
    return [
      draw(form(box(-40, -46, 80, 92), "#fff3e0", { w: 4.4 })),
      fill(holes.join(""), INK),
      fill(box(-31, -37, 62, 74, 2), "#d1263a", { stroke: INK, strokeWidth: 3 }),
      icon("monkey", 0, -2, 54, { ring: 2 }),
      line("M-22,30H4M14,30H22", "#ffe27a", 5),
    ];
  },
  // The legs start at about y 18 and the bowl reaches down to 28, so the bowl is painted after
  // them to cover their tops.
  150010: () => [
    line("M-24,-28Q-30,-46 -14,-44M24,-28Q30,-46 14,-44", INK, 13),
    line("M-24,-28Q-30,-46 -14,-44M24,-28Q30,-46 14,-44", BRONZE, 5),
    draw(
      form("M-28,18L-34,46H-20L-12,20ZM28,18L34,46H20L12,20ZM-7,20L-6,47H6L7,20Z", "#96702f", { w: 4.2, by: [-2, -2] }),
    ),
    draw(
      form("M-40,-28H40V-18C44,10 24,28 0,28C-24,28 -44,10 -40,-18Z", BRONZE, {
        w: 4.4,
        inside: line("M-40,-14H40M-24,2q6,-8 12,0t12,0t12,0t12,0", "#7a5520", 4),
      }),
    ),
    patina([-22, 12], [18, 14], [28, -22]),
  ],
  // The bar at y 34 runs from -31 to 31, which are the inner edges of the two legs, so it has to
  // change when they do.
  150011: () => [
    draw(
      form("M-34,-46H34L30,6H-30Z", "#8a2430", { w: 4.4, inside: line(oval(0, -20, 15), "#5a1420", 4) }),
      form("M-44,-10H-30V10H30V-10H44V18H-44Z", "#a8323e", { w: 4.4, by: [-3, -4] }),
      form("M-42,18H-31V46H-40ZM31,18H42L40,46H31Z", "#7a1f2c", { w: 4.2, by: [-2, -2] }),
    ),
    line("M-31,34H31", INK, 11),
    line("M-31,34H31", "#8a2430", 4),
    fill(oval(0, -20, 5), "#d9808a"),
  ],
  150012: () => [
    draw(
      form("M-34,-28H34C36,10 26,26 14,32V40H-14V32C-26,26 -36,10 -34,-28Z", "#fffdf6", { w: 4.4 }),
      form(oval(0, -28, 34, 9), "#e9e2d2", { w: 4.2, by: [-2, -2] }),
    ),
    icon("rooster", -4, 2, 42, { ring: 1.6 }),
    icon("front-facing-baby-chick", 18, 14, 20, { ring: 1.4 }),
  ],
  // The legs start at y 6 and 12, behind a body that reaches down to 32. They come first so that
  // only their lower parts show.
  150013: () => [
    draw(form("M-34,42V6H-22V42ZM22,42V6H34V42ZM-16,42V12H-6V42ZM8,42V12H18V42Z", "#d98a2e", { w: 4.2, by: [-2, -2] })),
    draw(
      form("M36,-14Q50,-6 44,20L36,14Z", "#4f9a55", { w: 4, by: [-2, -2] }),
      form(flow("-38,4 -34,-18 0,-24 34,-18 42,4 30,26 0,32 -30,26", true, 0.2), "#e09a34", {
        w: 4.4,
        inside: [
          fill("M-20,-30H22Q18,-2 26,18Q10,10 4,22Q-4,8 -14,18Q-16,-4 -20,-30Z", "#4f9a55"),
          line("M-30,22Q0,30 30,22", "#fff0c8", 6),
        ],
      }),
      form(flow("-22,-10 -26,-34 -18,-46 -8,-44 -4,-24 -2,-8", true, 0.16), "#e09a34", { w: 4.2, by: [-3, -3] }),
      form(flow("-12,-44 -30,-46 -48,-26 -42,-18 -26,-24 -12,-28", true, 0.18), "#fff0c8", { w: 4.2, by: [-3, -3] }),
    ),
    fill(oval(-25, -35, 2.8), INK),
    line("M-8,-46Q2,-34 0,-16", "#4f9a55", 6),
  ],
});
