import { box, fill, linear, type Markup, oval } from "#art/kit";
import { at, draw, form, glow, INK, line } from "../art/kit";

// The father's delivery van, about 700 wide, facing right. It stands on 0, 0. He is drawn between `cabin` and `body`,
// and is
// visible through the window.

const WINDOW =
  "M-26,-466H186Q206,-466 216,-448L284,-272Q290,-254 270,-254H-26Q-44,-254 -44,-272V-448Q-44,-466 -26,-466Z";
/** The same outline in the opposite direction, which cuts a hole. */
const HOLE = "M-26,-466Q-44,-466 -44,-448V-272Q-44,-254 -26,-254H270Q290,-254 284,-272L216,-448Q206,-466 186,-466Z";
const SHELL = "M-340,-66V-462Q-340,-508 -298,-508H196Q236,-508 252,-470L322,-264Q354,-244 354,-200V-66Z";

export const cabin = () => [
  fill(WINDOW, linear("#2a2450 #46386a")),
  draw(form(box(-56, -360, 76, 130, 24), "#8a5a6a", { w: 4 })),
];

/** A jade bangle, the emblem on the van. */
const emblem = () => [
  line(oval(0, 0, 46), INK, 34),
  line(oval(0, 0, 46), "#4fb98a", 24),
  line("M-32,-30A46,46 0 0 1 20,-42", "#c4f5d2", 8),
];

export const body = () => [
  draw(
    form(`${SHELL}${HOLE}`, "#f0a63c", {
      by: [-8, -9],
      inside: [
        fill(box(-360, -176, 740, 130), "#fff0cf"),
        line("M-360,-176H380", "#c8643a", 8),
        line("M-60,-508V-60M296,-250V-60", "#a9602a", 5, { opacity: 0.7 }),
        line("M20,-212H62", "#a9602a", 10),
      ],
    }),
  ),
  fill(WINDOW, "#bfe6ff", { opacity: 0.14 }),
  fill("M20,-464H70L-6,-256H-42V-300ZM104,-464H124L48,-256H28Z", "#ffffff", { opacity: 0.24 }),
  line(WINDOW, INK, 9),
  at(-200, -330, emblem(), 0, 1.15),
  draw(form(box(312, -206, 44, 56, 18), "#fff6c0", { w: 5 }), form(box(-352, -210, 26, 60, 10), "#e8574a", { w: 5 })),
  draw(form(box(-356, -84, 724, 34, 14), "#8f8aa0", { w: 5 })),
  fill("M-250,-56A76,76 0 0 1 -98,-56ZM110,-56A76,76 0 0 1 262,-56Z", INK),
];

/** The jade on the roof, tied with ropes. */
export const freight = () => [
  glow(0, -50, 150, "#8af0b8"),
  draw(
    form("M-92,0L-98,-84L-40,-122L52,-114L100,-62L92,0Z", "#9a8f86", {
      inside: [
        fill("M-30,-120L56,-116L74,-60L10,-44L-40,-70Z", linear("#d6ffdc #5fd39a #2f9a70")),
        line("M-30,-120L10,-44L74,-60", "#ffffff", 4, { opacity: 0.6 }),
      ],
    }),
  ),
  line("M-70,2L-60,-104M64,2L58,-110M-96,-40L98,-36", INK, 13),
  line("M-70,2L-60,-104M64,2L58,-110M-96,-40L98,-36", "#e0b27a", 6),
  draw(form(box(-130, -6, 260, 16, 6), "#8f8aa0", { w: 4 })),
];

export const wheel = () => [
  draw(form(oval(0, 0, 58), "#4a4260", { w: 5 })),
  draw(form(oval(0, 0, 31), "#d8d3de", { w: 4 })),
  [0, 72, 144, 216, 288].map((angle) => at(0, 0, fill(oval(0, -19, 5), INK), angle)),
];

export const beam = () =>
  fill("M0,-22L620,-150V170L0,24Z", linear("#fff3b0@0@.8 #fff3b0@.4@.3 #fff3b0@1@0", [0, 0, 1, 0]));

/** The complete van without a driver. */
export const wholeVan = (): Markup => [
  at(-120, -512, freight(), -4, 0.9),
  cabin(),
  body(),
  at(-174, -58, wheel()),
  at(186, -58, wheel()),
];
