import { box, clipped, dice, fill, linear, oval, radial } from "#art/kit";
import { at, cast, draw, form, glow, INK, icon, line } from "../art/kit";
import { awning, patch, quad, tin, wood } from "../art/materials";
import { pole, SEEN, sand, tuft, washing } from "../art/scenery";

const GROUND = 960;

/** The stairs to the player's home, lit from above. */
function stairs() {
  const hole = "M92,1000V742Q92,690 156,690T220,742V1000Z";
  const steps = Array.from({ length: 6 }, (_, i) => {
    const [y, inset] = [1000 - i * 34, i * 7];
    return [
      fill(box(92 + inset, y - 34, 128 - inset * 2, 12), "#f0b56c"),
      fill(box(92 + inset, y - 22, 128 - inset * 2, 22), "#a8623f"),
    ];
  });
  return [
    clipped(hole, fill(hole, linear("#ffdf8f #c9733f@.5 #5b2f4a")), steps.flat(), glow(156, 720, 120, "#fff0b8")),
    line(hole, INK, 20),
    line(hole, "#58aca4", 10),
    line("M76,1002H236", INK, 16),
    line("M80,1000H232", "#d9b98a", 8),
  ];
}

function upstairs() {
  const pane = box(70, 440, 170, 140, 8);
  return [
    clipped(
      pane,
      fill(pane, linear("#fff3b8 #f7b65a")),
      fill("M70,440H116Q112,520 78,580H70ZM240,440H194Q198,520 232,580H240Z", "#e8776a"),
    ),
    line(pane, INK, 20),
    line(pane, "#fff0d2", 10),
    line("M155,446V574", "#fff0d2", 8),
    wood(quad(48, 588, 262, 586, 266, 608, 44, 610), 1, "#c5803f", { seed: 4, lying: true }),
    icon("potted-plant", 92, 552, 66),
    icon("cactus", 214, 558, 54),
  ];
}

const tenement = () => [
  cast(`M-30,${GROUND + 40}H340L460,${GROUND + 8}L500,${GROUND + 30}Q330,${GROUND + 84} -30,${GROUND + 70}Z`),
  wood(quad(322, 330, 372, 356, 376, 970, 326, 1000), 2, "#9a5f4c", { seed: 9 }),
  wood(quad(-40, 326, 324, 318, 328, 1000, -40, 1004), 9, "#d99a58", { seed: 3 }),
  at(0, 0, wood(quad(-40, 640, 326, 632, 327, 662, -40, 668), 1, "#b9773f", { seed: 6, lying: true })),
  tin(quad(-60, 236, 90, 228, 104, 352, -60, 356), 6, "#7fb3bd", 3),
  tin(quad(210, 226, 360, 244, 404, 362, 222, 350), 6, "#7fb3bd", 5),
  tin(quad(78, 222, 226, 226, 240, 356, 90, 350), 7, "#d9825a", 7),
  icon("brick", 270, 258, 40, { turn: 10 }),
  upstairs(),
  patch(286, 520, 40, 34, 9, "#f2b53c"),
  stairs(),
  awning(56, 640, 208, 40, { stripes: 6, sag: 8 }),
  icon("umbrella", 274, 946, 84, { turn: 14 }),
];

/** A stand with noodles. */
const noodleStand = () => [
  cast("M-150,6H150L190,-10L210,10Q40,40 -150,24Z"),
  line("M-124,-20V-300M124,-20V-304", INK, 15),
  line("M-124,-20V-300M124,-20V-304", "#c98a4b", 7),
  wood(quad(-146, -120, 146, -124, 140, 4, -138, 6), 6, "#c9694a", { seed: 5 }),
  wood(quad(-160, -142, 160, -146, 164, -118, -164, -114), 1, "#f0c684", { seed: 8, lying: true }),
  icon("pot-of-food", -84, -182, 92),
  icon("steaming-bowl", 18, -172, 74),
  icon("steaming-bowl", 98, -170, 74),
  fill(oval(0, -262, 150, 60), radial("#ffe79a@0@.6 #ffb347@1@0")),
  awning(-168, -334, 336, 58, { stripes: 8, colours: ["#fff2d8", "#e8574a"] }),
  patch(40, -300, 32, 28, 9, "#58aca4"),
];

const stool = (x: number, y: number) =>
  at(x, y, [
    cast("M-34,2H40L60,-6L50,8H-30Z"),
    line("M-22,-34L-28,2M22,-34L28,2", INK, 12),
    line("M-22,-34L-28,2M22,-34L28,2", "#58aca4", 5),
    draw(form("M-34,-46Q0,-56 34,-46V-34Q0,-26 -34,-34Z", "#7cc7bf", { w: 4.5 })),
  ]);

function stones() {
  const roll = dice(12);
  return Array.from({ length: 46 }, () => {
    const [x, y] = [roll(0, 750), roll(GROUND + 70, 1610)];
    const size = 8 + (y - GROUND) * 0.03;
    return fill(oval(Math.round(x), Math.round(y), size * 1.7, size * 0.6), roll() > 0.5 ? "#fff0cf" : "#c98f5c", {
      opacity: 0.55,
    });
  });
}

/** The street in front of the player's home. */
export const street = () => [
  sand(GROUND - 60, SEEN.foot),
  fill(`M330,930Q470,1010 360,1200T230,${SEEN.foot}H650Q560,1300 590,1160T470,926Z`, "#fff3d0", { opacity: 0.6 }),
  stones(),
  at(668, 946, pole(), 0, 1.5),
  washing(366, 452, 664, 476, 40),
  tenement(),
  at(588, 1090, noodleStand()),
  stool(500, 1160),
  stool(640, 1176),
  tuft(344, 1012, 1.2),
  tuft(722, 1130, 1.3),
  tuft(40, 1290, 1.4),
  icon("banana", 330, 1230, 64, { turn: 30 }),
];
