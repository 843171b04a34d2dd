/*
 * Draws the street behind the fight, from the sky down to the ground, each layer over the one
 * before. Fourteen rays, turned by 25.7 degrees each, make almost a full circle around the sun at
 * 375, 700. Almost everything on the ground is placed relative to `GROUND`.
 */
import { box, dice, fill, linear, type Markup, oval } from "#art/kit";
import { at, glow, line } from "../art/kit";
import { bush, SEEN, scene, skyline } from "../art/scenery";

/** The y position at which the ground begins. */
const GROUND = 1010;

/**
 * Drawn upwards from its foot at 0, 0, so that scaling leaves the foot at y 1040.
 */
const lamp = (x: number, scale: number): Markup =>
  at(
    x,
    GROUND + 30,
    [
      line("M0,0V-420", "#7a4560", 13),
      line("M-26,-424H26", "#7a4560", 10),
      glow(0, -470, 130, "#ffe9a8"),
      fill(oval(0, -462, 26, 32), "#fffbe0"),
      line("M-18,-496H18", "#7a4560", 10),
    ],
    0,
    scale,
  );

/** Paving slabs in perspective. */
function paving(): Markup {
  // The cracks take their numbers from this in sequence, so an additional roll moves all those
  // after it.
  const roll = dice(4);
  // The gaps between the rows grow from 34 to 180 towards the viewer.
  const rows = [0, 34, 88, 168, 284, 440, 620].map((down) => GROUND + down);
  // The joints fan out around x 375: 130 apart at the horizon, 452 apart at the foot.
  const across = [-3, -2, -1, 0, 1, 2, 3].map((i) => `M${375 + i * 130},${GROUND}L${375 + i * 452},${SEEN.foot}`);
  const cracks = Array.from({ length: 7 }, () => {
    const [x, y] = [roll(60, 690), roll(GROUND + 90, 1560)];
    return `M${x},${y}l${roll(14, 40)},${roll(-6, 18)}l${roll(10, 30)},${roll(-14, 10)}`;
  });
  return [
    fill(box(0, GROUND, 750, SEEN.foot - GROUND), linear("#f7cf97 #d99663@.3 #9a5a5c")),
    line(rows.map((y) => `M0,${y}H750`).join("") + across.join(""), "#7a4058", 4, { opacity: 0.28 }),
    line(cracks.join(""), "#5f3050", 4, { opacity: 0.4 }),
  ];
}

/** A street in the rich district at sunset, in front of the golden towers. */
const street = (): Markup => [
  fill(box(0, SEEN.top, 750, GROUND + 10 - SEEN.top), linear("#c94a5c #f58a5a@.34 #ffc07a@.7 #ffe9b8")),
  glow(375, 700, 520, "#fff0b8"),
  Array.from({ length: 14 }, (_, i) =>
    at(375, 700, fill("M-10,0L-66,-1300H66L10,0Z", linear("#fff3c0@0@0 #fff3c0@1@.34")), i * 25.7 + 8),
  ),
  at(30, GROUND - 10, skyline(), 0, 1.75),
  fill(box(0, GROUND - 260, 750, 270), linear("#ffe0a0@0@0 #ffe0a0@1@.75")),
  [40, 170, 300, 450, 580, 710].map((x, i) => bush(x, GROUND + 14, i % 2 ? 0.72 : 0.84)),
  paving(),
  lamp(62, 1.1),
  lamp(690, 1.1),
  fill(oval(375, 1330, 300, 54), "#43215f", { opacity: 0.3 }),
];

export const streetPicture = scene(1.1, street);
