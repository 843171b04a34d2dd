import { box, fill, linear, type Markup, oval } from "#art/kit";
import { at, cast, draw, form, INK, line } from "../art/kit";
import { quad, wood } from "../art/materials";
import { mendingBoard } from "../art/scenery";

// The bed stands on 0, 0. People sit on its edge.
const POST = "#9a6248";
const RAIL = "#b9773f";

const head = () => draw(form("M-292,0V-232Q-292,-262 -262,-262T-232,-232V0Z", POST, { by: [-5, -5] }));
const foot = () => draw(form("M244,0V-146Q244,-172 268,-172T292,-146V0Z", POST, { by: [-5, -5] }));
const pillow = (x = -160, y = -146) =>
  at(
    x,
    y,
    draw(
      form("M-66,-22Q-70,-40 -48,-36Q0,-48 50,-36Q72,-40 66,-18Q76,10 62,24Q0,34 -56,26Q-76,22 -66,-22Z", "#ffffff", {
        inside: line("M-50,10Q-20,20 10,12M40,-24Q54,-14 52,0", "#d6c6da", 5),
      }),
    ),
    -4,
  );

/** With visible springs and straw, and a broken leg. */
export const brokenBed = () => {
  const spring = "M0,0q18,-8 0,-14q-18,-6 0,-14q18,-6 0,-14q-18,-6 0,-14q14,-4 4,-16";
  return [
    cast("M-300,0H280L310,16H-260Z", 0.35),
    head(),
    [
      draw(
        form("M-236,-140L-20,-134L40,-92L110,-126L252,-128L246,-46L120,-40L44,-14L-30,-44L-236,-52Z", "#f2e2c6", {
          by: [-6, -8],
          inside: [
            line("M-170,-150V-40M-90,-150V-40M170,-140V-30M226,-140V-30", "#d99a94", 12, { opacity: 0.6 }),
            fill(box(-70, -120, 46, 40, 5), "#58aca4"),
          ],
        }),
      ),
      [0, 1].map((i) => [
        at(26 + i * 46, -96 + i * 6, line(spring, INK, 13), -12 + i * 34),
        at(26 + i * 46, -96 + i * 6, line(spring, "#c9d6e6", 6), -12 + i * 34),
      ]),
      pillow(-164, -150),
      wood(quad(-238, -62, 20, -54, 14, -22, -238, -30), 1, RAIL, { seed: 3, lying: true, w: 5 }),
      wood(quad(52, -14, 262, -66, 268, -34, 60, 14), 1, RAIL, { seed: 7, lying: true, w: 5 }),
    ],
    at(10, 6, foot(), 7),
    line("M18,-52l14,10l-10,12l12,8M58,-12l-12,-8l6,-12", "#f0c890", 6),
  ];
};

/** The repaired bed without bedclothes. */
const mendedFrame = () => [
  cast("M-300,0H280L310,16H-260Z", 0.35),
  head(),
  foot(),
  draw(form("M-236,-146H246V-40H-236Z", "#fff0d2", { by: [-6, -8] })),
  pillow(),
  wood(quad(-238, -66, 248, -66, 248, -30, -238, -30), 1, RAIL, { seed: 3, lying: true, w: 5 }),
];
const patches = () => mendingBoard(60, -42, -2, 236);

const SQUARES = ["#e8776a", "#ffd98a", "#58aca4", "#f2a08c", "#8fb4dc"];
const quiltWork = (left: number, top: number): Markup =>
  Array.from({ length: 48 }, (_, i) => {
    const [x, y] = [left + (i % 12) * 44, top + Math.floor(i / 12) * 44];
    return fill(box(x, y, 44, 44), SQUARES[(i * 3 + Math.floor(i / 12)) % 5], {
      stroke: "#fff3dc",
      strokeWidth: 3,
      strokeDasharray: "7 5",
    });
  });
const quilt = (edge: string) => draw(form(edge, "#e8776a", { by: [-6, -8], inside: quiltWork(-120, -240) }));
const shaded = (edge: string) => fill(edge, linear("#5a2a6e@.5@0 #5a2a6e@1@.3"));

export const mendedBed = () => {
  const edge = "M-84,-152Q60,-162 250,-150Q262,-100 252,-62Q200,-46 150,-60T40,-60T-90,-62Q-100,-110 -84,-152Z";
  return [mendedFrame(), patches(), quilt(edge), shaded(edge)];
};

export const bedUnder = () => [mendedFrame(), patches()];
/** Drawn above the person in the bed. */
export const blanket = () => {
  const edge =
    "M-92,-196Q-10,-232 90,-214Q190,-212 250,-176Q264,-110 252,-62Q200,-46 150,-60T40,-60T-100,-62Q-116,-130 -92,-196Z";
  return [quilt(edge), shaded(edge), line("M-78,-190Q-100,-130 -88,-70", "#fff3dc", 16)];
};
/** A thin blanket with many holes. */
export const rag = () => {
  const edge =
    "M-96,-190Q0,-222 90,-210Q190,-222 256,-196L250,-84L214,-98L190,-64L150,-92L104,-60L60,-90L10,-58L-40,-84L-102,-70Q-110,-130 -96,-190Z";
  return draw(
    form(edge, "#a9a3b8", {
      by: [-6, -8],
      inside: [
        line("M-60,-230V-40M20,-230V-40M100,-230V-40M180,-230V-40", "#8d86a3", 12),
        fill(box(110, -170, 50, 44, 5), "#c98a8f"),
        fill(oval(40, -126, 20, 13), "#4a3358"),
      ],
    }),
  );
};
