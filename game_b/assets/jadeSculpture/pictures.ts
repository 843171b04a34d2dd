/*
 * Draws the workshop in which jade is carved: the room, the tools, the signs, and numbered
 * pictures of carvings, slices and quality backgrounds. The numbered ones are generated from the
 * tables `CARVINGS`, `SLICES` and `QUALITIES`, so a new row there adds its pictures here. The
 * generators return pairs of path and recipe, and the export merges them with the fixed entries.
 * Most drawing helpers return markup around 0, 0, which the recipes then place in a picture of a
 * given size.
 */
import { box, fill, linear, type Markup, oval, svg } from "#art/kit";
import type { PictureRecipe, Pictures } from "#art/recipe";
import { CARVINGS, JADE, label, RINDS, rawStone, SLICES, slice, WORN } from "../art/jade";
import { at, draw, form, glint, glow, INK, icon, line, lit, rays, shade, soft } from "../art/kit";
import { bench, hall, hanging, lantern, moonWindow } from "../art/scenery";
import { QUALITIES } from "../art/ui/cells";
import { piece, thing } from "../art/ui/drawing";

// The room is aligned with the lower edge of the screen. Taller phones show more of its wall.
const HIGH = 1760;
/**
 * Measured from the lower edge, so the bench starts at y 930 and keeps its distance from the
 * bottom if `HIGH` changes.
 */
const BENCH = HIGH - 830;

/** The block below the bench has a compartment for each possible shape of a carving. */
const niches = [21, 265, 509].map((x) => {
  const niche = box(x, BENCH + 283, 220, 306, 22);
  return [
    line(niche, "#3b2136", 10, { opacity: 0.55 }),
    fill(niche, linear("#2f1a2c@0@.72 #4a2a3c@1@.5")),
    line(niche, "#e0a24a", 4, { opacity: 0.55 }),
  ];
});

/**
 * The wall ends 40 below the bench's upper edge, so the bench, which is drawn later, hides the
 * joint. The niches must follow the bench, or it would cover them.
 */
const room = (): Markup => [
  hall(HIGH, BENCH + 40, "#6f8f6a"),
  moonWindow(375, BENCH - 330, 200),
  bench(BENCH, HIGH),
  niches,
];

/** All carvings are displayed in a box of this size. Those with a cord are slightly lower in it. */
const PLACE = { w: 260, h: 320 };

/**
 * `WORN` holds the ornament functions themselves, so the lookup needs the same function as in the
 * row. Carvings without a cord are enlarged by 1.12. The glints add up: as a result, a `clear` of
 * 0.8 shows two and 0.95 shows four, while exactly 0.7 shows none.
 */
const carving = ([ornament, colour, clear]: (typeof CARVINGS)[number], isResult = false) => {
  const body = ornament(colour, clear);
  const isHung = WORN.has(ornament);
  return [
    isHung ? at(0, 30, body) : at(0, 6, body, 0, 1.12),
    isResult && clear > 0.7 && [glint(46, -34, 1.5), glint(-44, 62, 1)],
    isResult && clear > 0.9 && [glint(70, 40, 0.9), glint(-62, -20, 1.1)],
  ];
};

/**
 * A row becomes three pictures of the same drawing that differ in density and atlas name. The ones
 * in `_itemIcon2` also get the glints.
 */
const carvings = Object.entries(CARVINGS).flatMap(([number, row]): [string, PictureRecipe][] => {
  const picture = (density: number, family: string, isResult?: boolean) => ({
    ...thing(PLACE.w, PLACE.h, () => carving(row, isResult)),
    density,
    quality: 84,
    atlas: `${family}/${number}`,
  });
  return [
    [`img/_itemIcon/${number}`, picture(1, "cards")],
    [`img/_modelIcon/${number}`, picture(1.5, "models")],
    [`img/_itemIcon2/${number}`, picture(1.6, "results", true)],
  ];
});

/**
 * These are the slices of the slicing game at 0.6 of their size. The sign is moved and scaled to
 * match: 56, 34 there becomes about 33, 20 here, and 1.7 becomes about 1.05.
 */
const slices = Object.entries(SLICES).map(([number, [colour, clear, sign]]): [string, PictureRecipe] => [
  `img/_slicingIcon/${number}`,
  {
    ...thing(190, 160, () => [at(0, 0, slice(colour, clear), 0, 0.6), sign && at(33, 20, label(sign), 0, 1.05)]),
    density: 1.7,
  },
]);

/**
 * Shared by the card, the veil over locked cards and the frame of the chosen card, so that they
 * cover each other exactly.
 */
const CARD = { w: 220, h: 310 };

const card =
  ([light, body, deep]: readonly string[]) =>
  () => {
    const edge = box(0, 0, CARD.w, CARD.h, 24);
    return [
      soft(edge, 8, 6),
      draw(form(edge, linear(`${light} ${body} ${deep}`), { sh: 0 })),
      glow(110, 112, 98, "#ffffff"),
      line(`M26,8H${CARD.w - 26}`, "#ffffff", 4, { opacity: 0.7 }),
    ];
  };

const chosen = () => {
  // A stroke is centred on its path, so 12 of the 24 lie inside the card's edge.
  const edge = box(0, 0, CARD.w, CARD.h, 24);
  return line(edge, "#ffd54a", 24) + line(edge, "#fff3b8", 5);
};

const WOOD = "#7a3b34";

/** A rosewood stand in front of a brocade disc. Better carvings have more gold on both. */
const stand =
  ([light, body, deep]: readonly string[], quality: number) =>
  () => {
    // Twelve petals, 30 degrees apart, reach from 150 to 214 around the disc's middle. Their tips
    // meet the dotted gold ring, which also has a radius of 214.
    const lotus = Array.from({ length: 12 }, (_, i) =>
      at(0, -40, line("M0,-150Q26,-182 0,-214Q-26,-182 0,-150", lit(body, 0.4), 5, { opacity: 0.55 }), i * 30),
    );
    const legs = "M-196,176H196L214,206H-214ZM-176,206H-128L-138,248H-186ZM176,206H128L138,248H186Z";
    // The shrinking ovals leave rings behind: 6 of ink, 16 of gold and 4 of ink around the
    // brocade. The extras add up with the quality: 1 has the gold line, 2 also the dotted ring,
    // and 3 also the five studs.
    return [
      fill(oval(0, -40, 252), INK),
      fill(oval(0, -40, 246), linear("#fff3c4 #f0b94f #b9702f")),
      fill(oval(0, -40, 230), INK),
      fill(oval(0, -40, 226), linear(`${shade(body, 0.15)} ${deep} ${shade(deep, 0.4)}`)),
      lotus,
      glow(0, -40, 190, light),
      quality > 1 && line(oval(0, -40, 214), "#ffd75e", 4, { strokeDasharray: "3 14" }),
      draw(form(legs, WOOD, { by: [-5, -6], w: 5 })),
      quality > 0 && line("M-180,190H180", "#f3b63f", 5),
      quality > 2 &&
        [-150, -75, 0, 75, 150].map((x) => fill(oval(x, 190, 8), "#ffe27a", { stroke: INK, strokeWidth: 3 })),
    ];
  };

/**
 * Indexed by quality, so it needs a colour for each row of `QUALITIES`.
 */
const LIGHTS = ["#dfe8d4", "#8fd4ff", "#c99aff", "#ffd75e"];

/**
 * The position of a row in `QUALITIES` is the quality, and it becomes the number in the path.
 * Reordering the rows would give existing paths other colours.
 */
const byQuality = QUALITIES.flatMap((tones, quality): [string, PictureRecipe][] => [
  [`img/_itemBg/icon_${quality}`, { ...piece(CARD.w, CARD.h, card(tones)), density: 1.5 }],
  [`img/_itemBg2/icon_${quality}`, { ...thing(540, 600, stand(tones, quality)), density: 1.5, alone: true }],
  [
    `img/_lightIcon/icon_${quality}`,
    { ...thing(900, 900, () => rays(0, 0, 440, LIGHTS[quality])), density: 0.6, alone: true },
  ],
]);

/** The chisel's tip is at 0, 0 and points down. */
const chisel = () => [
  draw(
    form("M-12,-96H12L9,-14L0,0L-9,-14Z", "#c9d3e3", { by: [-4, -2], w: 4.5 }),
    form("M-17,-190Q0,-200 17,-190L20,-110Q0,-98 -20,-110Z", "#d98a3f", { by: [-5, -3], w: 4.5 }),
    form("M-20,-116H20V-102H-20Z", "#eab24f", { by: [-3, -2], w: 4 }),
    form("M-19,-204H19V-188H-19Z", "#eab24f", { by: [-3, -2], w: 4 }),
  ),
];

/** Its head is on the left, and the hand holds it at 0, 0. */
const mallet = () =>
  draw(
    form("M-10,-150H10L13,30H-13Z", "#d9a05c", { by: [-4, -3], w: 4.5 }),
    form("M-58,-214Q-64,-176 -58,-138H58Q64,-176 58,-214Z", "#9a5a3c", {
      by: [-7, -7],
      w: 5,
      inside: line("M-40,-214V-138M40,-214V-138", "#5f3226", 6),
    }),
  );

const chip = () => draw(form("M-14,6L-4,-14L12,-8L14,8L0,14Z", "#f4fbef", { by: [-3, -3], w: 3.5 }));

/** The place for a cut jade. */
const add = () => {
  // The light lines lie on wider dark ones, which show as a border: 6.5 on 12 leaves 2.75 on both
  // sides. The two dash patterns must be equal, or the borders would slip off the dashes.
  const edge = oval(0, 0, 92, 76);
  return [
    fill(edge, "#fff6d8", { opacity: 0.2 }),
    line(edge, INK, 12, { opacity: 0.5, strokeDasharray: "22 19" }),
    line(edge, "#fff6d8", 6.5, { strokeDasharray: "22 19" }),
    line("M-28,0H28M0,-28V28", INK, 27),
    line("M-28,0H28M0,-28V28", "#ffe27a", 15),
  ];
};

/** Shows where jades come from: a raw stone is cut with a saw. */
const source = () => [
  fill(box(-250, -70, 500, 140, 70), "#2f1a3d", { opacity: 0.72 }),
  at(-150, 14, rawStone(RINDS.rust, { shadow: 0 }), 0, 0.46),
  at(-150, -26, [icon("carpentry-saw", 0, 0, 92, { ring: 4 })]),
  line("M-44,0H10M-8,-22L14,0L-8,22", INK, 20),
  line("M-44,0H10M-8,-22L14,0L-8,22", "#ffe27a", 10),
  at(134, 0, slice(JADE.emperorGreen, 0.9), 0, 0.46),
];

/**
 * The chisel's tip is moved to 25, 208, just above the lower edge, and its top then lies at y 4.
 * The mallet keeps the hand in the middle of its picture, so turning the picture swings the head
 * around the hand. This needs a height of 450, because the head reaches 214 above the hand.
 */
export default {
  ...Object.fromEntries([...carvings, ...slices, ...byQuality]),
  room: { draw: () => svg(750, HIGH, room()), late: true, quality: 84 },
  source: thing(510, 150, source),
  lantern: hanging(120, 640, () => lantern(0, 580, 84)),
  locked: piece(CARD.w, CARD.h, () => fill(box(0, 0, CARD.w, CARD.h, 24), "#3a2250", { opacity: 0.42 })),
  chosen: piece(CARD.w, CARD.h, chosen),
  check: thing(64, 64, () => icon("check-mark-button", 0, 0, 56, { ring: 3.5 })),
  lock: thing(80, 80, () => icon("locked", 0, 0, 70, { ring: 3.5 })),
  bag: thing(70, 70, () => icon("backpack", 0, 0, 60, { ring: 3 })),
  chisel: piece(50, 210, () => at(25, 208, chisel())),
  mallet: thing(150, 450, () => at(0, 0, mallet())),
  chip: thing(36, 36, chip),
  add: thing(210, 176, add),
} satisfies Pictures;
