import { box, clipped, fill, linear, moved, oval, stroke } from "#art/kit";
import type { PictureRecipe, Pictures } from "#art/recipe";
import { at, draw, form, glint, INK, icon, line, soft } from "../art/kit";
import { piece, thing } from "../art/ui/drawing";
import { keepsake } from "./keepsake";

/** The borders of pictures that are stretched across the screen. */
const STRIP: PictureRecipe["slices"] = [6, 0, 6, 0];
const CASE = "#5b4a7a";
const CARD = { width: 330, height: 132 };
const cardEdge = box(0, 0, CARD.width, CARD.height, 22);

/** The phone's body. The screen covers its middle. */
const body = (width: number, height: number) => {
  const edge = box(0, 0, width, height, 62);
  return [soft(edge, 12, 12), draw(form(edge, CASE, { by: [-6, -8] }))];
};

/** The frame around the screen, which also hides the screen's corners. */
const rim = (width: number, height: number) => {
  const hole = box(22, 22, width - 44, height - 44, 44);
  const ring = `${box(4, 4, width - 8, height - 8, 58)}${hole}`;
  return [fill(ring, CASE, { fillRule: "evenodd" }), stroke(hole, INK, 5)];
};

/** A card for a payment. `head` is the colour of its upper part, and the text is written on the paper below. */
const money = (head: string, rule: string) => [
  soft(cardEdge, 6, 5),
  draw(
    form(cardEdge, linear(head), {
      sh: 0,
      inside: [fill("M0,92H330V132H0Z", "#fff6e4"), line("M0,92H330", rule, 3)],
    }),
  ),
];

const shine = () => [
  line("M12,82V24Q12,12 24,12H306Q318,12 318,24V82", "#ffe27a", 4.5),
  glint(306, 20, 1.2, "#fffbe0"),
];

/** The red packet with its flap and seal. */
const packet = () => [
  draw(form(box(-27, -34, 54, 68, 7), "#e0324a", { w: 4, by: [-4, -4] })),
  clipped(
    box(-27, -34, 54, 68, 7),
    fill("M-27,-34H27V-14Q0,10 -27,-14Z", "#c4213b"),
    line("M-27,-14Q0,10 27,-14", "#ffc94d", 3),
  ),
  fill(oval(0, -2, 12), "#ffc94d"),
  stroke(oval(0, -2, 12), "#b97a17", 2.5),
  fill(box(-4, -6, 8, 8, 1), "#b97a17"),
];

/** The tail of a speech bubble. It points to the speaker on the left, and covers the bubble's outline. */
const tail = () => [fill("M32,2L2,14L32,28H37V2Z", "#fffaf0"), line("M31,2L2,14L31,28", INK, 5)];

/** The text on the back of the photograph. */
const letter = () => {
  const edge = "M0,10L14,0H636L650,12V800L638,812H10L0,800Z";
  return [
    soft(edge, 12, 10),
    draw(form(edge, linear("#fffdf2 #fdeccb #f2d3a0"), { sh: 0 })),
    stroke(box(18, 18, 614, 776, 8), "#d9a45a", 4),
    [0, 1, 2, 3].map((row) => line(`M70,${474 + row * 49.5}H580`, "#d9b98f", 3, { opacity: 0.7 })),
  ];
};

export default {
  letter: { ...piece(650, 812, letter), density: 1.5, atlas: "chat/keepsake" },
  body: piece(220, 220, () => body(220, 220), 88),
  rim: piece(220, 220, () => rim(220, 220), 88),
  screen: { ...piece(16, 256, () => fill("M0,0H16V256H0Z", linear("#e4f5ee #fdf3dc")), STRIP), density: 1 },
  title: piece(
    16,
    94,
    () => [
      fill("M0,0H16V94H0Z", linear("#6bd08a #3fae74")),
      fill("M0,90H16V94H0Z", INK),
      fill("M0,3H16V9H0Z", "#ffffff", { opacity: 0.25 }),
    ],
    STRIP,
  ),
  tray: piece(16, 60, () => fill("M0,0H16V60H0Z", linear("#fff3d8@0@0 #fff3d8@.5@.94 #fff3d8@1@.97")), [6, 28, 6, 20]),
  tail: piece(36, 30, tail),
  "money-taken": piece(CARD.width, CARD.height, () => [
    money("#f8c39c #eeac86", "#c98a6a"),
    icon("money-bag", 52, 46, 64, { ring: 3 }),
  ]),
  "money-given": piece(CARD.width, CARD.height, () => [money("#ff9a4f #ee5f35", "#b9482a"), shine()]),
  packet: thing(64, 78, packet),
  keepsake: { ...piece(470, 330, () => moved(235, 165, at(0, 0, keepsake()))), density: 1.5, atlas: "chat/keepsake" },
} satisfies Pictures;
