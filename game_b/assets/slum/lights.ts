import { box, fill, oval, radial } from "#art/kit";
import { cast, draw, form, INK, icon, line } from "../art/kit";
import { quad, wood } from "../art/materials";

// Lights that the player puts up in the street. Both stand on 0, 0.

/** A lamp with a brass shade above two stone steps. */
export const stepLamp = () => [
  cast("M-50,4L70,-10L96,6L-30,18Z"),
  draw(
    form(box(-52, -16, 104, 22, 6), "#b9aec6", { by: [-4, -6] }),
    form(box(-36, -34, 72, 20, 6), "#cfc6da", { by: [-4, -6] }),
  ),
  wood(quad(-8, -286, 8, -288, 9, -32, -9, -32), 1, "#a8714c", { seed: 6 }),
  line("M0,-272Q-40,-300 -56,-262", INK, 12),
  line("M0,-272Q-40,-300 -56,-262", "#8a5a48", 5),
  fill(oval(-56, -208, 52, 46), radial("#fff6c8@0@.9 #ffe29a@1@0")),
  icon("light-bulb", -56, -214, 32, { turn: 180 }),
  draw(form("M-66,-264H-46L-20,-230Q-56,-220 -92,-230Z", "#d98a4a", { w: 4.5, by: [-5, -3] })),
];

/** Two poles with a cord for lanterns, 170 wide. */
export const lanternPoles = () => [
  cast("M-90,2H-40L-30,10H-96ZM80,2H130L140,10H74Z"),
  wood(quad(-92, -212, -78, -214, -76, 2, -92, 2), 1, "#c98a4b", { seed: 3 }),
  wood(quad(78, -218, 92, -216, 92, 2, 76, 2), 1, "#c98a4b", { seed: 5 }),
  line("M-86,-200Q0,-176 86,-204", INK, 5),
];
