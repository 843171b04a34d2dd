/*
 * Paints the alley behind the beggar: a plastered brick wall with a window, a drainpipe, washing
 * and sunbeams above a pavement. The shapes are listed from back to front, so their order decides
 * what covers what. The pavement line at GROUND ties the wall, the beams and the ground together.
 */
import { box, fill, linear, type Markup, polygon } from "#art/kit";
import { at, draw, form, glow, INK, line } from "../art/kit";
import { SEEN, scene, tuft, washing } from "../art/scenery";

/** The y position at which the pavement begins. */
const GROUND = 1010;
const BRICKS = ["#e0a27f", "#d9956f", "#e6b08c"];

/**
 * 90 bricks in 6 columns and 15 rows. The rows are numbered from -1, so the first one lies above y
 * = 0.
 */
const bricks = Array.from({ length: 90 }, (_, i) => {
  // Odd rows move left by 70, half a column, to form a bond. The absolute value below is needed
  // because -1 % 2 is -1, which would push the first row to the right.
  const [column, row] = [i % 6, Math.floor(i / 6) - 1];
  // Some bricks are visible through the plaster, some are missing.
  return fill(box(column * 140 - Math.abs(row % 2) * 70, row * 74 + 4, 128, 62, 8), BRICKS[(i * 7) % 3], {
    opacity: (i * 11) % 13 === 0 ? 0.25 : 1,
  });
});

/** A window with a light behind its curtain. */
const window = (x: number, y: number): Markup =>
  at(x, y, [
    draw(form(box(-82, -100, 164, 200, 12), "#8a5a48", { w: 6 })),
    fill(box(-66, -84, 132, 168, 6), linear("#ffe9a0 #ffc36a")),
    fill("M-66,-84H-8Q-20,0 -66,64ZM66,-84H8Q20,0 66,64Z", "#c8586a"),
    line("M0,-84V84M-66,0H66", "#8a5a48", 9),
    draw(form(box(-96, 96, 192, 22, 6), "#c98a4b")),
  ]);

/**
 * A slanting beam that lands 420 further left and half as wide again. For x = 520 and a width of
 * 130 it covers 520 to 650 at the top and 35 to 230 on the ground.
 */
const beam = (x: number, wide: number) =>
  fill(
    polygon([
      [x, SEEN.top],
      [x + wide, SEEN.top],
      [x + wide - 420, GROUND],
      [x - 420 - wide * 0.5, GROUND],
    ]),
    linear("#fff3c0@0@.4 #fff3c0@1@0"),
  );

/**
 * The purple tint lies over the bricks and the window but under the beams, so the light stays
 * bright. The pipe is a grey line of 20 over an ink line of 30, which leaves an outline of 5 on
 * each side.
 */
const alley = (): Markup => [
  fill(box(0, SEEN.top, 750, GROUND - SEEN.top), linear("#efd2a4 #d9a57c")),
  bricks,
  window(590, 560),
  fill(box(0, SEEN.top, 750, GROUND - SEEN.top), linear("#7a3b6a@0@.3 #7a3b6a@.35@0")),
  beam(520, 130),
  beam(800, 90),
  line("M94,-90V1010", INK, 30),
  line("M94,-90V1010", "#8fa9b8", 20),
  [210, 560, 880].map((y) => draw(form(box(72, y, 44, 24, 6), "#6f8798", { w: 4 }))),
  washing(-10, 400, 760, 436, 30),
  fill(box(0, GROUND, 750, SEEN.foot - GROUND), linear("#e3d3d6 #b7a6ba@.4 #8a7a9c")),
  fill(box(0, GROUND, 750, 26), "#f6ebe6"),
  line(`M0,${GROUND}H750M0,${GROUND + 26}H750`, INK, 5),
  line(
    `M120,${GROUND + 26}L-80,${SEEN.foot}M330,${GROUND + 26}L263,${SEEN.foot}M520,${GROUND + 26}L631,${SEEN.foot}M0,1180H750M0,1390H750`,
    "#6b5a80",
    4,
    { opacity: 0.35 },
  ),
  [
    [40, 1040, 0.8],
    [700, 1036, 1],
    [660, 1046, 0.6],
  ].map(([x, y, scale]) => tuft(x, y, scale, "#7fae5f")),
  glow(560, 0, 360, "#fffdf0", 200),
];

export const wallPicture = scene(1.1, alley);
