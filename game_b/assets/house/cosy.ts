/*
 * Draws the second home as layers of vector markup, from the wall to the final darkening at the
 * edges. `cosy` builds the still room: whatever stands on the wall goes through `walled`, which
 * cuts the window out, and the frame, floor, rug and sofa follow on top. Sunlight, curtains,
 * valance and lamp are exported separately, each around its own origin, so that they can become
 * pictures of their own.
 */
import { box, fill, linear, oval, radial } from "#art/kit";
import { at, cast, draw, form, glow, INK, icon, line, shade } from "../art/kit";
import { awning, quad, wood } from "../art/materials";
import { bush, SEEN, sofa } from "../art/scenery";
import { boards, dusk, walled } from "./drawing";
import { FLOOR, GROUND, SEAT, WINDOW } from "./places";

// The second home: small and sunny.

const PANE = { w: 262, h: 262 };
const left = WINDOW.x - PANE.w / 2;
const top = WINDOW.y - PANE.h / 2;
/**
 * With WINDOW at 326, 560 the pane runs from 195 to 457 across and from 429 to 691 down. The same
 * outline cuts the wall and guides the frame, so both stay aligned.
 */
const pane = box(left, top, PANE.w, PANE.h, 10);

const paper = () => [
  fill(box(0, SEEN.top, 750, FLOOR + 10 - SEEN.top), linear("#ffe8bd #ffd6a2@.6 #f9c193")),
  fill(Array.from({ length: 10 }, (_, i) => box(i * 80 - 10, SEEN.top, 40, FLOOR - SEEN.top)).join(""), "#fff6dc", {
    opacity: 0.42,
  }),
  Array.from({ length: 45 }, (_, i) => {
    // The stripes leave gaps of 40, the first from 30 to 70, and x starts at 50 to centre the
    // flowers in them. Nine is odd, so the parity of `i` flips from row to row: column 0 is at y
    // 60 in the first row, but at 60 + 170 + 84 = 314 in the second.
    const [x, y] = [50 + (i % 9) * 80, 60 + Math.floor(i / 9) * 170 + (i % 2) * 84];
    return at(x, y, [fill("M0,-9q9,-8 9,2q0,7 -9,13q-9,-6 -9,-13q0,-10 9,-2Z", "#e8998a", { opacity: 0.5 })]);
  }),
];

const panelling = () => [
  draw(form(box(-20, FLOOR - 132, 790, 140), "#f7efe0", { w: 4, by: [-2, -5] })),
  line(`M-20,${FLOOR - 112}H770`, "#d9c2a0", 5),
  Array.from({ length: 8 }, (_, i) => line(box(i * 98 - 14, FLOOR - 92, 76, 68, 6), "#d9c2a0", 4)),
];

const frame = () => [
  line(`M${WINDOW.x},${top}v${PANE.h}M${left},${WINDOW.y}h${PANE.w}`, INK, 19),
  line(`M${WINDOW.x},${top}v${PANE.h}M${left},${WINDOW.y}h${PANE.w}`, "#fff6e4", 9),
  line(pane, INK, 38),
  line(pane, "#fff6e4", 27),
  draw(form(box(left - 36, top + PANE.h + 8, PANE.w + 72, 28, 9), "#fff6e4", { by: [-3, -5] })),
];

/**
 * `y` is the upper edge of the board. It is drawn after the things, so it covers whatever reaches
 * below that edge.
 */
const shelf = (y: number, things: readonly (readonly [name: string, x: number, size: number])[]) => [
  things.map(([name, x, size]) => icon(name, x, y - size * 0.46, size, { ring: 4 })),
  wood(quad(556, y, 736, y, 736, y + 20, 556, y + 20), 1, "#c98a4b", { seed: 3, lying: true, w: 5 }),
];

const rug = () => [
  fill(oval(390, 1116, 352, 92), INK),
  fill(oval(390, 1112, 346, 88), "#e8776a"),
  line(oval(390, 1112, 296, 70), "#ffe3b0", 11, { strokeDasharray: "24 20" }),
  fill(oval(390, 1112, 226, 48), "#f29a84"),
];

export const cosy = () => {
  const { back, seat } = sofa("#8fb6d9");
  return [
    walled(
      pane,
      paper(),
      glow(WINDOW.x, WINDOW.y, 440, "#fff0c4"),
      panelling(),
      shelf(560, [
        ["books", 596, 74],
        ["framed-picture", 676, 78],
      ]),
      shelf(690, [
        ["alarm-clock", 592, 62],
        ["teapot", 664, 72],
      ]),
    ),
    frame(),
    boards("#dca066", { contrast: 0.1 }),
    rug(),
    bush(706, FLOOR + 130, 1.15),
    cast(`M100,${GROUND}H660L690,${GROUND + 18}H130Z`, 0.3),
    at(375, GROUND - SEAT, [back, seat], 0, 1.06, 1),
    at(
      560,
      GROUND - SEAT - 44,
      draw(form(box(-44, -44, 88, 88, 20), "#ffd75e", { inside: line("M-44,-14H44M-44,14H44", "#f2a05a", 9) })),
      12,
    ),
    dusk("#b9573f", 0.14),
  ];
};

/** Sunlight in the shape of the window on the floor. */
export const sunlight = () =>
  fill("M94,4H204L130,102H18ZM216,4H326L262,102H142ZM10,112H122L48,208H-64ZM134,112H254L190,208H60Z", "#fff0b8", {
    opacity: 0.34,
  });

/** Hangs from the middle of its upper edge. Drawn for the left side. */
export const curtain = () =>
  draw(
    form("M-44,0H44Q34,150 52,322Q20,336 -6,322T-58,326Q-34,160 -44,0Z", "#7cc7bf", {
      by: [-6, -3],
      inside: line("M-18,0Q-10,160 -26,330M16,0Q12,160 20,330", shade("#7cc7bf", 0.3), 6, { opacity: 0.7 }),
    }),
  );
export const valance = () => awning(-204, -40, 408, 40, { stripes: 9, colours: ["#fff6e4", "#58aca4"], sag: 6 });

/**
 * The cord begins at -180, and the picture recipe moves everything down by 180 to put that end at
 * the upper edge. The glow then ends at 262 + 90 + 180 = 532, just inside the picture's height of
 * 540.
 */
export const pendant = () => [
  line("M0,-180V190", INK, 7),
  fill(oval(0, 262, 130, 90), radial("#fff6c8@0@.85 #ffe29a@1@0")),
  draw(form("M-36,180H36L72,254Q0,276 -72,254Z", "#e8574a", { inside: line("M-66,242Q0,262 66,242", "#ffd75e", 8) })),
  fill(oval(0, 260, 38, 9), "#fffbe0"),
];
