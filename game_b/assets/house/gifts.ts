import { box, fill, oval, radial } from "#art/kit";
import { flower } from "../art/items/containers";
import { cast, draw, form, icon, line, shade } from "../art/kit";

// What the player brings to the second home.

const PINK = "#ffb3c1";

/** Replaces the first curtains, and has their shape. */
export const flowerCurtain = () =>
  draw(
    form("M-44,0H44Q34,150 52,322Q20,336 -6,322T-58,326Q-34,160 -44,0Z", PINK, {
      by: [-6, -3],
      inside: [
        line("M-18,0Q-10,160 -26,330M16,0Q12,160 20,330", shade(PINK, 0.25), 6, { opacity: 0.6 }),
        [40, 110, 180, 250, 310].map((y, i) => [flower(i % 2 ? 22 : -4, y, 12), flower(i % 2 ? -24 : 36, y + 24, 9)]),
      ],
    }),
  );

/** A low table with an iron pot and a small lamp. */
export const table = () => [
  cast("M-120,92H120L140,104H-100Z", 0.3),
  draw(
    form("M-92,20H-72L-80,96H-98ZM72,20H92L98,96H80Z", "#a8683a", { w: 4.5, by: [-2, -3] }),
    form(box(-118, 2, 236, 28, 12), "#d99a5b", { w: 4.5, by: [-3, -5] }),
    form("M-98,-48H-86V-36H-98ZM6,-48H-6V-36H6Z", "#4a4658", { w: 4, by: [-1, -2] }),
    form("M-92,-46H0C-2,-8 -22,4 -46,4C-70,4 -90,-8 -92,-46Z", "#4a4658", { w: 4.5 }),
    form(oval(-46, -46, 46, 13), "#2f2a3c", { w: 4.5, by: [-2, -3], rim: 0.2 }),
  ),
  fill(oval(68, -38, 74, 62), radial("#fff3a8@0@.8 #ffd54a@1@0")),
  icon("mushroom", 68, -32, 72, { ring: 4 }),
];

/** Cornflowers in a vase, for the window sill. */
export const vase = () => [
  [-16, 0, 17].map((x, i) => [
    line(`M${x * 0.3},10L${x},${-26 - (i % 2) * 12}`, "#4f9a4a", 5),
    flower(x, -32 - (i % 2) * 12, 14, "#5b7be8"),
  ]),
  draw(form("M-16,4H16L20,34Q0,46 -20,34Z", "#fff6e4", { w: 4, by: [-2, -3] })),
];
