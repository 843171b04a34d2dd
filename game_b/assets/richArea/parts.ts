/*
 * Builds the pieces the houses are put together from, each as markup computed from a few sizes.
 * Most pieces are centred on x 0 or on a given x, and y grows downwards, so a top is a smaller
 * number than its foot. Larger pieces reuse smaller ones: columns and roofs are finished with
 * mouldings, and the gold gradient is shared by mouldings, signs and door frames. Within a piece,
 * later entries are painted over earlier ones, which is how outlines and overlaps come out right.
 */
import { box, fill, linear, type Markup, oval, polygon, radial } from "#art/kit";
import { at, draw, form, INK, line, lit, shade } from "../art/kit";

// Parts of the houses in the rich district. All of them stand on 0, 0.

export const GOLD = "#fff6cf #f7c95a@.45 #c07a2c";

/** A golden moulding, centred at x. */
export const moulding = (x: number, y: number, width: number, height = 16) => [
  draw(form(box(x - width / 2, y, width, height, 4), linear(GOLD), { sh: 0, w: 4 })),
  line(`M${x - width / 2 + 8},${y + 4}H${x + width / 2 - 8}`, "#fffbe0", 3, { opacity: 0.8 }),
];

/**
 * Draws a shaft with three grooves at 30, 50 and 70 percent of its width, then covers both ends
 * with mouldings 16 wider than the shaft. For a width of 40 at x 0 the grooves lie at -8, 0 and 8.
 * They end at foot - 12, exactly where the lower moulding begins.
 */
export function column(x: number, top: number, foot: number, width = 34): Markup {
  const half = width / 2;
  const flutes = [0.3, 0.5, 0.7].map((share) => `M${x - half + width * share},${top + 14}V${foot - 12}`);
  return [
    draw(
      form(box(x - half, top, width, foot - top), linear("#fffdf4 #fff3d8@.45 #e0b887", [0, 0, 1, 0]), {
        sh: 0,
        w: 4,
        inside: line(flutes.join(""), "#cf9a62", 3, { opacity: 0.55 }),
      }),
    ),
    moulding(x, top - 4, width + 16, 14),
    moulding(x, foot - 12, width + 16, 14),
  ];
}

/** Steps that become wider towards the ground. With `carpet` they have a red carpet of that width. */
export function steps(width: number, count: number, carpet = 0): Markup {
  const rise = 15;
  return Array.from({ length: count }, (_, i) => {
    // Index 0 is the highest and narrowest step. With width 420 and count 3 the steps are 368, 394
    // and 420 wide, at y -45, -30 and -15.
    const [wide, y] = [width - (count - 1 - i) * 26, (i - count) * rise];
    // Each box is 2 higher than the rise, so it runs under the next step, which is painted later,
    // and no gap shows. The carpet gains 6 in width per step; a carpet of 0 leaves only false in
    // the list.
    return [
      draw(form(box(-wide / 2, y, wide, rise + 2, 3), "#fbeacb", { w: 4, by: [0, -9], sh: 0.2 })),
      carpet > 0 && [
        fill(box(-carpet / 2 - i * 3, y, carpet + i * 6, rise), linear("#ef5a50 #b32b42")),
        line(`M${-carpet / 2 - i * 3 + 5},${y}v${rise}M${carpet / 2 + i * 3 - 5},${y}v${rise}`, "#ffd75e", 4),
      ],
    ];
  });
}

/** A window with a round top and a golden frame. By default it is lit from inside. */
export function archWindow(
  x: number,
  foot: number,
  width: number,
  height: number,
  glass = "#fff4bf #ffd27a@.5 #f0a04a",
  inside?: Markup,
): Markup {
  // The spring is the height at which the straight sides turn into the arch. For width 34, height
  // 66 and foot -312 it is -361. The height has to be at least half the width, or the spring would
  // fall below the foot.
  const [half, spring] = [width / 2, foot - height + width / 2];
  // A cubic curve whose two control points lie equally high reaches three quarters of that height,
  // so the factor 1.33 puts the crown about one half-width above the spring, at foot - height.
  const edge = `M${x - half},${foot}V${spring}C${x - half},${spring - half * 1.33} ${x + half},${spring - half * 1.33} ${x + half},${spring}V${foot}Z`;
  // The glass is painted over the inner half of both strokes, so 4 units of gold and 4 of ink
  // remain outside the edge. The glazing bars are left out when the caller supplies its own
  // content.
  return [
    line(edge, INK, 16),
    line(edge, "#f3bf55", 8),
    draw(form(edge, linear(glass), { sh: 0, w: 0, inside })),
    !inside && line(`M${x},${spring - half}V${foot}M${x - half},${spring}H${x + half}`, "#c98a3f", 4),
    line(`M${x - half + 7},${foot - 8}V${spring}`, "#ffffff", 4, { opacity: 0.6 }),
  ];
}

/** A wall with pilasters of the same colour at both ends. */
export function wall(width: number, top: number, foot: number, colour: string, inside?: Markup): Markup {
  const half = width / 2;
  // One line for every full 34 units of height: a wall from -262 to -44 gets six, at -228 down to
  // -58. A wall lower than 34 gets none.
  const courses = Array.from(
    { length: Math.floor((foot - top) / 34) },
    (_, i) => `M${-half},${top + 34 * (i + 1)}H${half}`,
  );
  // The lines come before the caller's content, so windows and the like are painted over them.
  return draw(
    form(box(-half, top, width, foot - top), colour, {
      by: [-12, -4],
      sh: 0.2,
      rim: 0.5,
      inside: [line(courses.join(""), shade(colour, 0.3), 3, { opacity: 0.3 }), inside].flat() as Markup,
    }),
  );
}

/** A tiled roof with curved eaves. `y` is the upper edge of the wall. */
export function tiles(width: number, y: number, height: number, colour: string): Markup {
  const [w, top] = [width / 2, y - height];
  // The flat top is 62 percent as wide as the eaves. A roof of width 300 and height 62 at y -396
  // has its top at -458, reaching 93 to each side, and its tips at -426.
  const inner = w * 0.62;
  const edge = [
    `M${-w},${y - 30}Q${-w * 0.78},${y - 18} ${-inner},${top}H${inner}Q${w * 0.78},${y - 18} ${w},${y - 30}`,
    `Q${w * 0.93},${y + 4} ${w * 0.8},${y + 6}H${-w * 0.8}Q${-w * 0.93},${y + 4} ${-w},${y - 30}Z`,
  ].join("");
  // The width has to be at least 13. Below that the count rounds to 0 and the division for the
  // share gives NaN.
  const count = Math.round(width / 26);
  const ridges = Array.from({ length: count + 1 }, (_, i) => {
    // Runs from -1 at the left end to 1 at the right, so the ridges fan out evenly from the
    // middle. A width of 300 gives a count of 12 and therefore 13 ridges.
    const share = (i / count) * 2 - 1;
    return `M${share * inner},${top}Q${share * w * 0.72},${y - 26} ${share * w * 0.86},${y + 8}`;
  });
  return [
    draw(
      form(edge, colour, {
        by: [-6, -9],
        inside: [
          line(ridges.join(""), shade(colour, 0.4), 5),
          line(ridges.join(""), lit(colour, 0.5), 2, { opacity: 0.7, transform: "translate(-5 0)" }),
        ],
      }),
    ),
    moulding(0, top - 10, inner * 2 + 16, 16),
    line(`M${-w * 0.8},${y + 6}H${w * 0.8}`, "#f7c95a", 7),
    [-1, 1].map((side) => fill(oval(side * w, y - 32, 9), "#f7c95a", { stroke: INK, strokeWidth: 4 })),
  ];
}

/** The sign above a door, 70 high, centred at x, y. The name on it is a label of the page. */
export const doorBoard = (x: number, y: number, width: number) => [
  draw(form(box(x - width / 2, y - 35, width, 70, 12), linear(GOLD), { sh: 0 })),
  fill(box(x - width / 2 + 9, y - 26, width - 18, 52, 7), linear("#c9384a #8a2145")),
  [-1, 1].map((side) => fill(oval(x + side * (width / 2 - 18), y, 4), "#ffe9a8")),
];

/**
 * Draws double doors that stand on y 0, so callers lift them with at to the foot of the wall. The
 * coloured leaf is inset by 9 at the sides and the top but not at the bottom. The height has to
 * exceed 40, since the raised panels are height - 40 high.
 */
export const doors = (width: number, height: number, colour: string) => {
  const half = width / 2;
  return [
    draw(form(box(-half, -height, width, height), linear(GOLD), { sh: 0 })),
    fill(box(-half + 9, 9 - height, width - 18, height - 9), linear(`${colour} ${shade(colour, 0.35)}`)),
    line(`M0,${9 - height}V0`, INK, 4),
    [-1, 1].map((side) => [
      line(box(side * (half / 2) - half * 0.3, 22 - height, half * 0.6, height - 40, 4), "#f3bf55", 3),
      fill(oval(side * 9, -height / 2, 5), "#ffe27a", { stroke: INK, strokeWidth: 2 }),
    ]),
  ];
};

/** Light from a house on the ground in front of it. */
export const shine = (width: number) =>
  fill(oval(0, 18, width / 2, 26), radial("#fff3b8@0@.8 #ffe08a@.6@.35 #ffe08a@1@0"));

/** A circular saw blade. */
export function sawBlade(x: number, y: number, radius: number): Markup {
  // The 48 points alternate between the full radius and 90 percent of it, giving 24 teeth; radius
  // 116 alternates with 104.4. The number has to stay even, or two equal points would meet where
  // the outline closes.
  const spots = Array.from({ length: 48 }, (_, i) => {
    const angle = (i / 48) * 2 * Math.PI;
    const reach = radius * (i % 2 ? 0.9 : 1);
    return [x + Math.cos(angle) * reach, y + Math.sin(angle) * reach] as const;
  });
  return [
    draw(form(polygon(spots), linear("#ffffff #c7d4e2@.5 #7f93ab"), { sh: 0 })),
    line(oval(x, y, radius * 0.68), "#8fa2b8", 4, { opacity: 0.6 }),
  ];
}

/**
 * The pole rises from foot to foot - height, so foot -520 and height 66 end at -586, where the
 * ball sits. The thinner gold stroke leaves 3 units of ink on either side.
 */
export const flagPole = (x: number, foot: number, height: number) => [
  line(`M${x},${foot}V${foot - height}`, INK, 11),
  line(`M${x},${foot}V${foot - height}`, "#f7c95a", 5),
  at(x, foot - height, fill(oval(0, 0, 8), "#ffe27a", { stroke: INK, strokeWidth: 4 })),
];
