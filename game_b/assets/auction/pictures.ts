/*
 * Collects the drawing recipes for the auction: halls, curtain cloth, bidders, seats, signs and
 * the cabinet with its compartments. Small helpers return the markup, and the exported table wraps
 * each of them with a size and settings. Drawings given to "thing" here are laid out around their
 * middle, while the cabinet parts given to "piece" start at their upper left corner. Several
 * outlines and sizes are shared, so a change to one constant can move more than one picture.
 */
import { box, clipped, fill, linear, oval, radial, svg } from "#art/kit";
import type { PictureRecipe, Pictures } from "#art/recipe";
import { at, draw, form, INK, icon, line, soft } from "../art/kit";
import { headshot, type Look } from "../art/people/headshot";
import { auctionFoyer, auctionHall, drape, lectern, nameBoard, pedestal, tiedDrape, valance } from "../art/scenery";
import { piece, thing } from "../art/ui/drawing";
import { BIDDERS } from "./bidders";

/** Higher than the tallest phone. The hall is aligned with the lower edge of the screen. */
const HIGH = 1760;
/**
 * The floor begins 750 above the lower edge: 1760 - 750 = 1010. A change of HIGH moves it along,
 * so the distance to the lower edge stays the same.
 */
const FLOOR = HIGH - 750;
/**
 * Has to equal HEIGHT in curtain.ts, which centres the drape pictures vertically at half of that
 * height.
 */
const CURTAIN = 1060;

/** The expression of each bidder while nothing happens. */
const CALM: readonly Look[] = [
  { turn: 0.4, brow: 4, mouth: "flat" },
  { turn: 0.2 },
  { turn: 0.5, eyes: "half", mouth: "rest", frown: 6 },
  { turn: -0.5, eyes: "open", mouth: "grin" },
  { turn: -0.5, mouth: "grit", frown: 12 },
  { turn: 0.5, eyes: "half", mouth: "mm" },
  { turn: -0.3, eyes: "wide", mouth: "oh", brow: 8 },
  { turn: -0.6, brow: 4, frown: 6 },
];
/**
 * The three moods leave out "turn", so a bidder keeps facing the same way when the mood changes.
 */
const EAGER: Look = { nod: -5, eyes: "wide", mouth: "ah", brow: 12 };
const SOUR: Look = { nod: 6, eyes: "half", mouth: "grit", brow: -4, frown: 16 };
const GLAD: Look = { nod: 4, eyes: "glad", mouth: "grin", brow: 8 };

const EDGE = "M-66,-130H66V88H-66Z";

/**
 * The mood is spread over the calm look, so it replaces only the fields that it names. Bidder 4
 * when sour keeps the turn of -0.5, while the frown of 12 becomes 16. Without a mood the calm look
 * remains as it is. CALM is read by the same index as BIDDERS, so the two lists must keep the same
 * order.
 */
const portrait = (who: number, look?: Look): PictureRecipe => ({
  ...thing(148, 220, () => clipped(EDGE, at(0, 4, headshot(BIDDERS[who], { ...CALM[who], ...look }), 0, 0.44))),
  atlas: "auction/bidders",
});

/**
 * The index counts from 0 but the picture names count from 1: bidder 0 gets icon_1 in the calm
 * folder and in the three mood folders.
 */
const portraits = BIDDERS.flatMap((_, who): [string, PictureRecipe][] => [
  [`img/_npcIcon/icon_${who + 1}`, portrait(who)],
  [`img/eager/icon_${who + 1}`, portrait(who, EAGER)],
  [`img/sour/icon_${who + 1}`, portrait(who, SOUR)],
  [`img/glad/icon_${who + 1}`, portrait(who, GLAD)],
]);

/**
 * The back of a seat as a closed arch. The seat and its highlight both use it, so they stay
 * congruent.
 */
const BACK = "M-72,76V-24Q-72,-76 0,-76T72,-24V76Z";

/**
 * Returns a function, because the recipe table wants a drawing routine for each colour and not
 * finished markup.
 */
const seat = (colour: string) => () => [
  soft(BACK, 6, 5),
  draw(form(BACK, colour, { by: [-6, -8] })),
  line("M-58,70V-22Q-58,-62 0,-62T58,-22V70", "#3b1030", 4, { opacity: 0.25 }),
];

/** The highlight behind the seat with the highest bid. */
const lead = () => [
  fill(BACK, "#ffd75e", { stroke: "#ffd75e", strokeWidth: 22, strokeLinejoin: "round", opacity: 0.95 }),
];

/**
 * The outlines come from drawing a shape twice, first wide in ink and then narrower in colour. The
 * disc follows the handle, so it hides the handle's upper end.
 */
const paddle = () => [
  line("M0,64V0", INK, 17),
  line("M0,64V0", "#e0a860", 8),
  fill(oval(0, -22, 45), INK),
  fill(oval(0, -22, 39), linear("#ffffff #ffe9b8")),
];

/**
 * A burst with ten points, with a white copy at half size in its middle.
 */
const bang = () => {
  const star = Array.from({ length: 20 }, (_, i) => {
    // Odd corners are the notches at 56. Even corners are the points, alternately 112 (0, 4, 8...)
    // and 92 (2, 6, 10...), which makes the star uneven.
    const reach = i % 2 ? 56 : i % 4 ? 92 : 112;
    // Sine for x and negated cosine for y start the star at the top and go clockwise. Corner 0
    // gives "M0.0,-112.0" and corner 1, at 18 degrees, gives "L17.3,-53.3".
    const turn = (i / 20) * 2 * Math.PI;
    return `${i ? "L" : "M"}${(Math.sin(turn) * reach).toFixed(1)},${(-Math.cos(turn) * reach).toFixed(1)}`;
  }).join("");
  return [
    draw(form(`${star}Z`, linear("#ffffff #ffe98a #ffb52e"), { sh: 0 })),
    at(0, 0, fill(`${star}Z`, "#ffffff"), 0, 0.5),
  ];
};

/**
 * The outer size of a compartment. The niche and the shutter both derive their shapes from it, so
 * a shutter covers a niche exactly.
 */
const SLOT = { w: 206, h: 190 };

/** A compartment of the cabinet: a golden frame, velvet, and a cushion for the item. */
const niche = () => {
  // The opening leaves a frame of 12 on each side, which makes it 182 by 166.
  const hole = box(12, 12, SLOT.w - 24, SLOT.h - 24, 12);
  // The glow and the cushion are clipped to the opening, since the ellipse is wider than the
  // compartment. The ink line comes last and covers the clipped edge.
  return [
    draw(form(box(0, 0, SLOT.w, SLOT.h, 16), linear("#fff3c4 #eab24f@.5 #b9702f"), { sh: 0 })),
    fill(hole, linear("#5a1c3c #a8324c")),
    clipped(
      hole,
      fill(oval(SLOT.w / 2, 70, 110, 90), "#ffd98f", { opacity: 0.28 }),
      draw(
        form(`M26,156Q${SLOT.w / 2},128 ${SLOT.w - 26},156L${SLOT.w - 14},184H14Z`, "#ffe3b0", { w: 4, by: [-4, -5] }),
      ),
    ),
    line(hole, INK, 4),
  ];
};

/** The shutter of a locked compartment. */
const shutter = () => {
  const hole = box(12, 12, SLOT.w - 24, SLOT.h - 24, 12);
  // Five grooves at y = 44, 74, 104, 134 and 164, all inside the opening, which reaches from 12 to
  // 178.
  const slats = [0, 1, 2, 3, 4].map((i) => `M14,${44 + i * 30}H${SLOT.w - 14}`).join("");
  return [
    draw(form(box(0, 0, SLOT.w, SLOT.h, 16), linear("#b9a3b8 #7a6280"), { sh: 0 })),
    fill(hole, linear("#6a4a6c #432a4c")),
    line(slats, "#35203f", 5, { opacity: 0.6 }),
    line(hole, INK, 4),
  ];
};

/** The sign of a free compartment. */
const add = () => [
  draw(form(box(-37, -37, 74, 74, 20), "#fff8e6", { by: [-3, -5], rim: 0.6 })),
  line("M-17,0H17M0,-17V17", "#e0782a", 13),
];

/** Darkens everything except the stage. */
const hush = () => fill(box(0, 0, 188, 425), radial("#241030@0@0 #241030@.4@0 #241030@1@.9"));

const CABINET = { w: 714, h: 500 };

/**
 * The ledge at the bottom is drawn last, so it lies over the body and the golden line. It projects
 * 12 on both sides.
 */
const cabinet = () => [
  soft(box(0, 0, CABINET.w, CABINET.h, 22), 12, 10),
  draw(form(box(0, 0, CABINET.w, CABINET.h, 22), linear("#a85a44 #7a3a38"), { sh: 0 })),
  line(box(13, 13, CABINET.w - 26, CABINET.h - 26, 14), "#ffcf5a", 5),
  draw(form(`M-12,${CABINET.h - 26}H${CABINET.w + 12}V${CABINET.h + 14}H-12Z`, linear("#ffd98f #c9803f"), { sh: 0 })),
];

/**
 * Wraps a picture of the full height. The parameter "draw" hides the imported function of that
 * name, so the call inside runs the caller's drawing.
 */
const scene = (draw: () => Parameters<typeof svg>[2], density = 1): PictureRecipe => ({
  draw: () => svg(750, HIGH, draw()),
  late: true,
  quality: 84,
  density,
});

/**
 * The highlight of a seat is 22 wider and higher than the seat itself (170 by 178 against 148 by
 * 156). That is room for its stroke of 22, half of which lies outside the arch.
 */
export default {
  ...Object.fromEntries(portraits),
  hall: scene(() => auctionHall(HIGH, FLOOR)),
  foyer: scene(() => auctionFoyer(HIGH, HIGH - 300)),
  board: piece(284, 74, () => nameBoard(142, 0, 284)),
  drape: { draw: () => svg(390, CURTAIN, drape(390, CURTAIN)), late: true, density: 1 },
  "tied-drape": { draw: () => svg(200, CURTAIN, tiedDrape(CURTAIN)), late: true, density: 1.2 },
  valance: { ...piece(750, 110, () => valance()), density: 1.2 },
  lectern: thing(250, 214, () => lectern(icon("gem-stone", 0, 0, 78, { ring: 3.5 }))),
  pedestal: thing(226, 180, () => pedestal()),
  seat: thing(148, 156, seat("#a83a58")),
  "seat-mine": thing(148, 156, seat("#35a3d3")),
  "seat-lead": thing(170, 178, lead),
  paddle: thing(94, 140, paddle),
  talk: thing(64, 64, () => icon("speech-balloon", 0, 0, 54, { ring: 3 })),
  bang: thing(230, 230, bang),
  magnifier: thing(64, 64, () => icon("magnifying-glass-tilted-left", 0, 0, 56, { ring: 3 })),
  add: thing(86, 90, add),
  hush: { draw: () => svg(188, 425, hush()), density: 1, late: true },
  niche: piece(SLOT.w, SLOT.h, niche),
  shutter: piece(SLOT.w, SLOT.h, shutter),
  cabinet: piece(CABINET.w, CABINET.h, cabinet),
} satisfies Pictures;
