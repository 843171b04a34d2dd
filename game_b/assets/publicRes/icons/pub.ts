/*
 * Draws the icons for the "pub" group of items, each entry of the table keyed by item number and
 * holding a function that returns one drawing or a list of pieces. Lists may hold further lists,
 * which is why the results of map go in unflattened. Pieces are ordered from back to front, so a
 * later one hides what it overlaps, and many joins rely on that. Shapes are SVG paths centred on
 * 0,0 with y growing downwards, and their outlines stay within about 50 units of the centre. The
 * helpers at the top build shapes from strokes and forms, and the entries combine them with
 * ready-made icons from the art kit.
 */
import { box, fill, oval } from "#art/kit";
import { flower } from "../../art/items/containers";
import { glyph } from "../../art/items/glyphs";
import { JADE } from "../../art/jade";
import { at, draw, flow, form, glint, INK, icon, line } from "../../art/kit";
import { quad, wood } from "../../art/materials";
import { itemIcons } from "./items";

/**
 * The two names are filled by position, so the order of the colours matters. GOLD is shared by
 * trims all over the table and a change shows in each of them, while SILVER colours only 110014.
 */
const [GOLD, SILVER] = ["#f3b63f", "#dfe6f2"];
/** A long round shape with an outline. */
const rod = (outline: string, colour: string, width: number) =>
  line(outline, INK, width + 8) + line(outline, colour, width);
/**
 * The ring comes first so that the body covers its foot: centred at -32 with radius 11, it runs
 * down to -21, just below the body's top edge at -22. With a handle width of 7, rod puts a 15 wide
 * ink stroke under it, which leaves 4 units of outline on either side.
 */
const weight = (colour: string, handle: string) => [
  rod(oval(0, -32, 11), handle, 7),
  draw(form("M-12,-22H12C14,4 32,10 34,42H-34C-32,10 -14,4 -12,-22Z", colour, { w: 4.4 })),
];
/** A seal and its print. */
const seal = (colour: string, character: "林" | "玉", knob: string) => [
  draw(form(box(-42, -8, 36, 46, 4), colour, { w: 4.4, by: [-4, -4] }), form(knob, colour, { w: 4.2, by: [-3, -4] })),
  at(22, 14, [fill(box(-20, -20, 40, 40, 4), "#d1263a"), glyph(character, 0, 0, 28, "#fff3e0")], 6),
];
/**
 * The path spans 14 by 20 units around its own 0,0, so x and y place the middle of the drop and
 * scale resizes it there. Leaving scale out gives full size; the 0 before it is the turn.
 */
const drop = (x: number, y: number, scale = 1) =>
  at(x, y, draw(form("M0,-9L7,2L0,11L-7,2Z", "#c9f0ff", { w: 3, by: [-2, -2] })), 0, scale);

/** Items that can be won from the pub's host, and items that the jade market needs. */
export const pubIcons = itemIcons("pub", {
  110007: () => icon("cup-with-straw", 0, 0, 92),
  // The ring is drawn over the dots. With radius 23 it is about 144 units long: 104 are drawn, 18
  // stay bare, and the last 22 begin a new dash that meets the start, so only one gap shows. A new
  // radius needs new dash lengths.
  110008: () => [
    draw(form(oval(0, 0, 43), "#d9a86a", { w: 4.4 })),
    [
      [-24, -16],
      [14, -28],
      [26, 10],
      [-10, 28],
      [-28, 10],
      [6, 6],
      [-4, -12],
    ].map(([x, y]) => fill(oval(x, y, 2.6), "#a8743a")),
    line(oval(5, 4, 23), "#8a5a30", 5, { opacity: 0.55, strokeDasharray: "104 18" }),
  ],
  // The inner line is centred at 14 while the dish is centred at 18, which makes the near rim look
  // deeper than the far one. The peanuts come last so that they lie in the dish.
  110009: () => [
    draw(
      form(oval(0, 18, 46, 20), "#f7f8ff", { w: 4.4, by: [-3, -5], inside: line(oval(0, 14, 34, 12), "#8fb4e0", 3) }),
    ),
    icon("peanuts", 0, -8, 70),
  ],
  // Both wings are closed parts of one path, so they share a single fill and outline. The die must
  // follow them, because it hides the empty middle between -24 and 24.
  110010: () => [
    draw(
      form("M-24,-10L-48,-24L-44,0L-48,22L-24,10ZM24,-10L48,-24L44,0L48,22L24,10Z", "#ffb0cc", { w: 4, by: [-2, -3] }),
    ),
    icon("game-die", 0, 0, 60, { tint: "#ff7fae" }),
  ],
  // The disc spans x from -21 to 49 and the sleeve from -46 to 12, so drawing the sleeve second
  // leaves just the right part of the disc sticking out. The note sits at -18, close to the
  // sleeve's middle at -17.
  110011: () => [
    draw(
      form(oval(14, 0, 35), "#2f2a3c", {
        w: 4.2,
        by: [-3, -3],
        rim: 0.25,
        inside: [line(oval(14, 0, 28), "#57506a", 2), line(oval(14, 0, 22), "#57506a", 2)],
      }),
      form(oval(14, 0, 12), "#e8574a", { w: 2, by: [-2, -2] }),
    ),
    draw(form(box(-46, -38, 58, 76, 3), "#f0c060", { w: 4.4 })),
    icon("musical-note", -18, 0, 40, { ring: 0 }),
  ],
  110012: () => icon("sake", 0, 0, 92),
  // The red cover is drawn after the jar because it has to hide the neck's top edge at -22, and
  // the yellow cord after the cover because it is tied round it.
  110013: () => [
    draw(
      form("M-18,-22C-46,-12 -44,34 -22,44H22C44,34 46,-12 18,-22Z", "#8a5230", {
        w: 4.4,
        inside: fill(box(-16, -2, 32, 30, 3), "#e0303c"),
      }),
      form(flow("-26,-18 -20,-40 0,-46 20,-40 26,-18 12,-24 0,-16 -12,-24"), "#e0303c", { w: 4.2, by: [-3, -4] }),
    ),
    line("M-18,-28H18", "#ffd54a", 4),
    rod("M28,44Q46,40 42,24T30,12", "#ff9a2e", 6),
  ],
  // The stem begins at 8 and the bowl ends at 12, so the bowl, drawn second, hides the join.
  // Moving either one by more than those 4 units opens a gap.
  110014: () =>
    draw(
      form("M-5,8H5V32Q24,34 26,44H-26Q-24,34 -5,32Z", SILVER, { w: 4.2, by: [-3, -2] }),
      form("M-28,-44H28C30,-8 20,12 0,12C-20,12 -30,-8 -28,-44Z", SILVER, {
        w: 4.4,
        inside: line("M-30,-22H30", "#8d9ab5", 5),
      }),
    ),
  110015: () => [
    draw(form(box(-44, -28, 88, 56, 9), "#2f62c0", { w: 4.4, inside: line(box(-36, -20, 72, 40, 5), GOLD, 4) })),
    flower(0, 0, 14, "#ffffff"),
    flower(-21, 7, 8, "#ffb0c4"),
    flower(21, -7, 8, "#ffb0c4"),
    draw(form(box(-7, -34, 14, 9, 3), GOLD, { w: 3, by: [-1, -2] })),
  ],
  // Only the ring and shaft share the turn of -28; the red piece stands outside that call and
  // stays level. Its lowercase steps are relative: from 8,26 they climb to a peak at 24,11 and
  // come down to 35,36, so changing one step shifts all that follow.
  110016: () => [
    at(
      -6,
      -4,
      [rod(oval(0, -24, 15), GOLD, 8), draw(form("M-7,-8H7L9,42Q0,48 -9,42Z", GOLD, { w: 4.2, by: [-3, -3] }))],
      -28,
    ),
    draw(form("M8,26l4,-12l6,2l6,-5l6,5l6,-2l4,12l-5,10H13Z", "#e8413c", { w: 3.8, by: [-2, -3] })),
  ],
  // The sheet reaches down to 10 and the box starts at -12, so the box has to come second for the
  // sheet to look half tucked in.
  110017: () => [
    draw(
      form("M-24,-42L36,-30L30,10L-30,0Z", "#fffaf0", { w: 4, inside: line("M-10,-28L18,-22", "#b99a6a", 4) }),
      form(box(-42, -12, 84, 50, 6), GOLD, { w: 4.4, by: [-5, -6] }),
    ),
    line(box(-33, -3, 66, 32, 3), "#b97a20", 3),
  ],
  110018: () => icon("mantelpiece-clock", 0, 0, 92),
  110019: () => icon("wine-glass", 0, 0, 92),
  // The knob's path starts and ends at y -8, which is the top edge of the block that seal draws.
  // Another knob must rest on the same height or it will float above the block.
  110020: () => seal("#b9a9a0", "林", "M-40,-8Q-42,-34 -24,-38Q-6,-34 -8,-8Z"),
  // One path is stroked three times, widest first, so the outline, skin and markings follow the
  // same curve. The ink is 22 under a 14 wide colour, the same margin of 8 that rod uses. The
  // markings need butt ends: round ends on an 8 wide stroke would add 4 to both sides of a dash
  // and leave 1 unit of the 9 wide gap.
  110021: () => {
    const coil = "M38,30H-10C-44,30 -44,-34 0,-34C38,-34 38,14 2,14C-22,14 -20,-16 2,-14";
    return [
      line(coil, INK, 22),
      line(coil, "#4f8a4a", 14),
      line(coil, "#2f6a3a", 8, { strokeDasharray: "3 9", strokeLinecap: "butt" }),
      draw(form(box(26, 18, 22, 24, 4), GOLD, { w: 4, by: [-2, -3] })),
      fill(box(32, 24, 10, 12, 2), INK),
    ];
  },
  110022: () => icon("gloves", 0, 0, 92, { tint: "#d9c08a", flip: true }),
  // The cord goes first because both of its ends are hidden later: the gold clasp covers the start
  // at 6,-26 and the oval covers the end at 36,-14.
  110023: () => [
    rod("M6,-26Q30,-36 36,-14", "#b5305a", 4),
    draw(
      form(oval(37, -4, 10, 14), "#e0507a", { w: 4, by: [-2, -3] }),
      form("M-26,-14L-8,-22H8L20,-14L30,14L16,43H-24L-38,14Z", "#f5b8e0", {
        w: 4.4,
        inside: line("M-26,-14L-10,14L-24,43M20,-14L4,14L16,43M-38,14H30", "#ffffff", 3.4),
      }),
      form(box(-11, -34, 20, 14, 3), GOLD, { w: 4, by: [-2, -2] }),
    ),
    glint(-16, 2, 0.7),
  ],
  // The panels are 23 wide and slope in turn, so neighbours must agree on their shared edge. Panel
  // 0 ends at x -23 with its right side running from -30 to 38, and panel 1 starts there with the
  // same two heights. Changing a height in one branch means changing its partner in the other.
  110024: () => [
    [0, 1, 2, 3].map((i) =>
      draw(
        form(
          `M${-46 + i * 23},${i % 2 ? -30 : -38}L${-23 + i * 23},${i % 2 ? -38 : -30}V${i % 2 ? 30 : 38}L${-46 + i * 23},${i % 2 ? 38 : 30}Z`,
          i % 2 ? "#f0d9a8" : "#fff0cc",
          { w: 3.8, by: [-2, -2] },
        ),
      ),
    ),
    draw(form("M-20,-18Q0,-26 20,-18Q22,14 0,26Q-22,14 -20,-18Z", "#ffffff", { w: 3.8, by: [-2, -3] })),
    [-9, 9].map((x) => [fill(oval(x, -4, 6, 9), x < 0 ? "#e0303c" : "#2f62c0"), fill(oval(x, -3, 3, 2), INK)]),
    line("M-5,14Q0,10 5,14", "#e0303c", 4),
  ],
  110025: () => icon("fork-and-knife", 0, 0, 90),
  // Two ovals are joined into one path. The upper ends at -11.5 and the lower starts at -10.5, and
  // the 6 wide stroke closes the unit between them into a figure eight.
  110026: () => [
    draw(
      form(box(-7, 16, 14, 32, 5), "#b9773f", { w: 4.2, by: [-2, -2] }),
      form(oval(0, -10, 36), "#fff6e0", { w: 4.6, inside: line(oval(0, -10, 31), "#e0303c", 6) }),
    ),
    line(`${oval(0, -18, 6.5)}${oval(0, -2, 8.5)}`, "#e0303c", 6),
  ],
  // The three tubes are laid out level and then turned together by -32, so they can be edited
  // along a straight axis. Each later tube overlaps the one before by 2 units, such as -20 against
  // -18, which hides the seams.
  110027: () =>
    at(
      0,
      0,
      draw(
        form(box(-48, -10, 30, 20, 3), GOLD, { w: 4.2, by: [-3, -3] }),
        form(box(-20, -14, 34, 28, 3), "#c98a2e", { w: 4.2, by: [-3, -4] }),
        form(box(12, -19, 34, 38, 4), GOLD, {
          w: 4.2,
          by: [-3, -5],
          inside: line("M20,-20V20M38,-20V20", "#a8701f", 4),
        }),
      ),
      -32,
    ),
  110028: () => [
    draw(
      form("M-38,-8L-30,-34H34L40,-8Z", "#8a3f5a", {
        w: 4.2,
        by: [-3, -3],
        inside: fill("M-28,-12L-23,-28H26L31,-12Z", "#f5b8c4"),
      }),
      form(box(-40, -8, 80, 46, 5), "#b5506f", { w: 4.4 }),
    ),
    rod("M40,16H47V4", GOLD, 4),
    icon("musical-notes", 0, -22, 50),
    flower(0, 16, 12, "#ffd9e2"),
  ],
  // Odd positions are raised by 7, so the foam sits at -12, -19, -12 and -19. It is drawn before
  // the tub, whose rim at -10 cuts off its lower part, while the last blob comes after the tub to
  // lie in front of it.
  110029: () => [
    [-22, -6, 12, 26].map((x, i) =>
      draw(form(oval(x, -12 - (i % 2) * 7, 13, 10), "#ffffff", { w: 3.8, by: [-2, -3] })),
    ),
    draw(
      form("M-46,-10H46C44,26 24,40 0,40C-24,40 -44,26 -46,-10Z", "#b9773f", {
        w: 4.4,
        inside: line("M-38,8Q0,20 40,6M-30,22Q0,30 32,20", "#8a5230", 3),
      }),
    ),
    draw(form(oval(34, 36, 12, 8), "#ffffff", { w: 3.8, by: [-2, -3] })),
  ],
  // T continues the curve with the control point mirrored across 30,4, from 28,-32 to 32,40. The
  // bend therefore has no corner, and moving the first control point reshapes both halves.
  110030: () => [
    rod("M-30,-22Q28,-32 30,4T4,36", GOLD, 9),
    draw(
      form(oval(-32, -22, 14), "#c98a2e", { w: 4.2, by: [-3, -3] }),
      form("M-14,26L12,28L6,44L-18,40Z", "#e3a83a", { w: 4.2, by: [-2, -2] }),
    ),
    line("M-10,42L-14,48", INK, 5),
  ],
  110031: () => icon("wrapped-gift", 0, 0, 90),
  110032: () => [
    icon("necktie", -4, 0, 90, { tint: "#3f4a8a" }),
    draw(form(box(-26, -2, 50, 13, 4), "#f4f8ff", { w: 4.2, by: [-2, -3] })),
    glint(18, -2, 0.9),
  ],
  // The highlight is 3 units left of the centre in both circles and is not mirrored, so the light
  // appears to come from one side.
  110033: () => [
    draw(form(box(-36, -42, 72, 84, 8), "#5a3f7a", { w: 4.4, inside: line(box(-28, -34, 56, 68, 5), GOLD, 3) })),
    [-15, 15].map((x) => [
      line(`M${x},4V18`, GOLD, 4),
      draw(form(oval(x, -4, 9), "#fffaf6", { w: 3.8, by: [-2, -3] })),
      fill(oval(x - 3, -7, 2.4), "#ffffff"),
    ]),
    line("M-12,24H12", GOLD, 4),
  ],
  // The panels are 30 wide and set 30 apart, so their edges touch. The outer two are 88 tall on
  // the far side and 76 on the near side, which makes them look folded forward. The painted parts
  // run to x -20 and 20, past the panel's 15, and count on form to cut them at the outline.
  110034: () =>
    [-1, 0, 1].map((i) =>
      at(
        i * 30,
        i === 0 ? 2 : 0,
        draw(
          form(
            i === 0
              ? "M-15,-40H15V40H-15Z"
              : `M-15,${i < 0 ? -44 : -38}L15,${i < 0 ? -38 : -44}V${i < 0 ? 38 : 44}L-15,${i < 0 ? 44 : 38}Z`,
            "#f7e3b0",
            {
              w: 4.2,
              by: [-2, -2],
              inside: [
                fill("M-20,30L0,6L20,24V50H-20Z", "#5fae8a"),
                fill(oval(i * 4, -18, 6), "#e8574a"),
                line("M-20,32H20", "#b5303a", 4),
              ],
            },
          ),
        ),
      ),
    ),
  // The x value is itself the test, so the middle candle, at 0, takes the second number: its top
  // is at -14 instead of -18. Its flame starts lower too, at -32 instead of -34.
  110035: () => [
    line("M0,-48V-30", INK, 6),
    rod("M-34,-4Q-34,14 0,14T34,-4M0,-30V14", GOLD, 5),
    [-34, 0, 34].map((x) => [
      draw(form(box(x - 5, x ? -18 : -14, 10, 14, 2), "#fffaf0", { w: 3.4, by: [-2, -2] })),
      draw(form(`M${x},${x ? -34 : -32}q8,10 0,15q-8,-5 0,-15Z`, "#ffc02e", { w: 3, by: [0, 0] })),
    ]),
    [
      [-34, 12],
      [-18, 26],
      [0, 32],
      [18, 26],
      [34, 12],
    ].map(([x, y]) => drop(x, y)),
  ],
  // Both pieces meet at y -6, where the lid is 3 units wider than the box on each side and so
  // overhangs it.
  110036: () => [
    wood(quad(-42, -6, 42, -6, 42, 38, -42, 38), 1, "#e8a93a", { seed: 6, lying: true, w: 4.4 }),
    wood(quad(-36, -30, 36, -30, 45, -6, -45, -6), 1, "#f3c04f", { seed: 3, lying: true, w: 4.4 }),
    draw(form(oval(0, 2, 10, 11), "#8a5a2a", { w: 3.6, by: [-2, -2] })),
    fill(oval(0, 4, 3), "#ffe27a"),
    glint(28, -20, 0.6),
  ],
  110037: () => [icon("abacus", 0, 0, 90, { tint: "#f5b52e" }), glint(26, -26, 0.8)],
  // The petals turn in steps of 45 about 0,-12, the middle of the flower. Each lies between 6 and
  // 34 units from that point, and the disc of radius 11 comes last to hide the inner ends.
  111001: () => [
    draw(form("M-10,4L-30,44L-18,40L-10,47L6,8ZM10,4L30,44L18,40L10,47L-6,8Z", "#c41f33", { w: 4.2, by: [-3, -3] })),
    [0, 45, 90, 135, 180, 225, 270, 315].map((turn) =>
      at(0, -12, draw(form(oval(0, -20, 11, 14), "#e8303c", { w: 3.6, by: [-2, -3] })), turn),
    ),
    draw(form(oval(0, -12, 11), "#ff6a6a", { w: 3.4, by: [-2, -3] })),
  ],
  111002: () => [
    icon("lion", 0, -14, 62, { tint: "#d9962e" }),
    draw(
      form("M-26,14Q0,4 26,14L30,38H-30Z", "#c9882a", {
        w: 4.2,
        by: [-4, -4],
        inside: line("M-10,20V38M10,20V38", "#8a5a1f", 4),
      }),
      form(box(-40, 34, 80, 12, 3), "#a8703a", { w: 4.2, by: [-2, -3] }),
      form(oval(24, 26, 11), "#f3c04f", { w: 4, by: [-2, -3] }),
    ),
  ],
  111003: () => [weight(JADE.brightGreen[1], "#e8413c"), glint(-6, 4, 1), glint(12, 26, 0.6)],
  111004: () => icon("locked", 0, 0, 88, { tint: "#c9923f" }),
  // Sticks come before the bowl so that its rim at -4 hides their feet. A stick of width 2 gets a
  // 10 wide ink stroke, so the spacing of 12 leaves just 2 units between outlines.
  111005: () => [
    [-12, 0, 12].map((x) => [rod(`M${x},-4V-30`, "#b5303a", 2), line(`M${x},-34q-6,-5 0,-10`, "#ffffff", 4)]),
    draw(
      form("M-46,4H-32V16H-42ZM46,4H32V16H42Z", "#a8742a", { w: 4, by: [-1, -2] }),
      form("M-26,28L-30,46H-18L-14,30ZM26,28L30,46H18L14,30Z", "#a8742a", { w: 4, by: [-2, -2] }),
      form("M-36,-4H36C38,24 24,34 0,34C-24,34 -38,24 -36,-4Z", "#c9923f", {
        w: 4.4,
        inside: line("M-36,8H36", "#8a5a1f", 4),
      }),
    ),
  ],
  111038: () => icon("old-key", 0, 0, 90),
  111039: () => seal("#6fcf9a", "玉", "M-38,-8L-42,-34H-6L-10,-8Z"),
  111040: () => [
    rod("M-20,-20L0,-42L20,-20", "#8d9ab5", 3),
    wood(quad(-47, -20, 45, -22, 47, 24, -45, 26), 1, "#a8714c", { seed: 7, lying: true, w: 4.4 }),
    glyph("琳", -20, 2, 30, "#ffe0a0"),
    glyph("琅", 20, 2, 30, "#ffe0a0"),
  ],
  111041: () => [
    line("M-22,-28L0,-47L22,-28", INK, 5),
    draw(
      form(oval(-4, 6, 36), "#e3a83a", {
        w: 4.6,
        by: [-4, -5],
        inside: [line(oval(-4, 6, 26), "#b97a20", 3.4), fill(oval(-4, 6, 11), "#f7cf6a")],
      }),
    ),
    rod("M24,44L38,8", "#b9773f", 5),
    draw(form(oval(40, 2, 10, 11), "#e0303c", { w: 4, by: [-2, -3] })),
  ],
  // The handle and head are built upright and turned by -52 as one piece, with the head covering
  // the handle's top. The round block is drawn outside that call, so it stays flat.
  111043: () => [
    draw(form(oval(10, 36, 36, 10), "#a8613f", { w: 4.4, by: [-2, -3] })),
    at(
      -4,
      -6,
      [
        rod("M0,0V50", "#d99a58", 8),
        draw(
          form(box(-28, -24, 56, 28, 6), "#b9703f", {
            w: 4.4,
            by: [-4, -5],
            inside: line("M-18,-24V4M18,-24V4", GOLD, 5),
          }),
        ),
      ],
      -52,
    ),
  ],
  111044: () => [
    draw(
      form("M-34,30L-26,-34H30L38,30Z", GOLD, {
        w: 4.4,
        by: [-4, -5],
        inside: fill("M-24,22L-18,-26H22L28,22Z", "#ffe9a8"),
      }),
      form("M-42,30H44L36,42H-34Z", "#b97a20", { w: 4.2, by: [-2, -3] }),
    ),
    line("M-6,-10L4,-18V14M-6,14H14", "#8a3f1f", 7),
  ],
  // The pole and ties are drawn after the cloth, so the pole at -40 hides the top edge at -36.
  111045: () => [
    draw(
      form("M-42,-36H42Q38,10 46,44H14Q20,0 0,-20Q-20,0 -14,44H-46Q-38,10 -42,-36Z", "#b5203a", {
        w: 4.4,
        inside: line("M-30,-36Q-28,6 -34,44M-18,-36Q-20,0 -24,44M30,-36Q28,6 34,44M18,-36Q20,0 24,44", "#7f1430", 4),
      }),
    ),
    rod("M-46,-40H46", GOLD, 6),
    rod("M-42,10Q-30,16 -20,8M42,10Q30,16 20,8", GOLD, 4),
  ],
  111046: () => icon("bellhop-bell", 0, 0, 92),
  111047: () => [
    icon("closed-book", 0, 0, 90),
    draw(form("M-18,14L-24,-10L-10,0L0,-16L10,0L24,-10L18,14Z", "#ffd54a", { w: 3.6, by: [-2, -3] })),
  ],
});
