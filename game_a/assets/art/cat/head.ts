/*
 * Describes the face, ears, brows and the two mouths of the cat as parts drawn about their own
 * joints. Outlines are lists of numbers which the helpers of coat.ts mirror or scale before they
 * are used for colour, relief and shade alike. Furry parts have a `pelt`, and what must stay
 * smooth, such as nose, whiskers and mouth, goes into `over`. The eyes aren't drawn here: the face
 * only leaves holes for them.
 */
import { blob, clipped, fill, group, oval, radial, shadow, stroke, tufted, turned } from "#art/kit";
import { bothHalves, CREAM, crease, DARK, GINGER, hollow, INK, PINK, stretched } from "./coat";
import type { CatPart } from "./part";

/**
 * Triples of x, y and softness for the right half, from the crown to the chin. `bothHalves` adds
 * the left half from the points with x above 0, so the order must run down the right side. The low
 * softness of 0.1 belongs to the tips of the cheek fur.
 */
const SKULL = [
  0, -200, 1, 110, -206, 1, 216, -170, 1, 296, -84, 1, 326, 20, 1, 370, 106, 0.1, 308, 136, 0.5, 332, 188, 0.1, 230,
  206, 0.8, 132, 244, 1, 0, 260, 1,
];
/**
 * Both patches extend far beyond the skull and are clipped to it, so only their inner edges shape
 * the pattern.
 */
const GINGER_PATCH = [-24, -300, -40, -150, -44, -10, -66, 72, -150, 100, -260, 76, -420, 20, -420, -300];
const DARK_PATCH = [44, -300, 44, -120, 34, 10, 80, 96, 180, 118, 290, 84, 420, 30, 420, -300];
const ALMOND = [-84, 2, 0.8, -54, -54, 1, 4, -72, 1, 62, -44, 1, 80, 20, 0.7, 38, 62, 1, -38, 58, 1];
/** The three points of each whisker, from the root to the tip. */
const WHISKERS = [
  [94, 138, 220, 96, 352, 134],
  [98, 156, 230, 146, 346, 206],
  [90, 172, 200, 190, 296, 262],
];

/** The face. Its right eye is enlarged by the magnifying glass. */
export function face(): CatPart {
  const skull = bothHalves(SKULL);
  const muzzle = bothHalves([0, 44, 1, 62, 56, 1, 126, 108, 1, 120, 184, 1, 58, 222, 1, 0, 224, 1]);
  const nose = bothHalves([0, 70, 1, 30, 64, 1, 40, 80, 1, 18, 104, 1, 0, 112, 1]);
  // The left socket is an almond and the right one a circle of radius 94, the same as the glass of
  // `loupe` in props.ts. One string holds both, so the crease and the holes coincide.
  const sockets = turned(tufted(ALMOND), 0, -124, 10) + oval(146, 0, 94);
  // The line runs to the tip and returns slightly lower, by 5 at the bend and 4 at the root, which
  // makes a thin shape that ends in a point. The other side uses the same markup mirrored.
  const whiskers = WHISKERS.map(([x, y, bendX, bendY, tipX, tipY]) =>
    stroke(`M${x} ${y}Q${bendX} ${bendY} ${tipX} ${tipY}Q${bendX} ${bendY + 5} ${x} ${y + 4}z`, "#7a5640", 0.7, {
      fill: "#fff8ea",
    }),
  );
  return {
    reach: 420,
    pelt: {
      comb: [0, 50, 0, 0.25],
      hairLength: 20,
      coat: [fill(skull, CREAM), clipped(skull, fill(blob(GINGER_PATCH), GINGER), fill(blob(DARK_PATCH), DARK))],
      forms: [
        [skull, 0.66],
        [muzzle, 0.5],
        [oval(-216, 112, 96, 66), 0.3],
        [oval(216, 112, 96, 66), 0.3],
      ],
      shade: [
        crease(sockets, 22, 11, 0.45),
        crease(oval(158, 18, 110), 36, 14, 0.75),
        crease("M0 118V150", 10, 7, 0.4),
        hollow(oval(-10, -206, 190, 44), 16, 0.9),
      ],
      holes: fill(sockets, "#000"),
    },
    over: [
      shadow(nose, "#3a150c", { blur: 5, x: 3, y: 8, opacity: 0.5 }),
      fill(nose, radial("#f6b0a0 #cc6d5d@.6 #8f3f33", [0.4, 0.25, 0.8])),
      fill(oval(-10, 80, 11, 5), "#fff", { opacity: 0.8 }),
      whiskers,
      group({ transform: "scale(-1 1)" }, whiskers),
    ],
  };
}

/**
 * The torn ear is cut between the second and third triple of this list, so its slices at 6 depend
 * on the order here.
 */
const EAR = [
  -108, 50, 1, -98, -46, 1, -42, -160, 1, 4, -216, 0.2, 40, -170, 1, 66, -110, 1, 100, -30, 1, 116, 60, 1, 0, 96, 1,
];
/** An ear with a piece missing. */
const TORN_EAR = [...EAR.slice(0, 6), -88, -78, 0.4, -52, -92, 0, -68, -122, 0.4, ...EAR.slice(6)];
const INNER_EAR = [-62, 40, 1, -54, -40, 1, -22, -120, 1, 4, -164, 0.2, 32, -110, 1, 60, -20, 1, 66, 50, 1];
const TUFT = [-80, 70, 1, -52, -66, 0, -34, -16, 0.5, -12, -96, 0, 4, -16, 0.5, 30, -60, 0, 64, 70, 1];

export function ear(side: "left" | "right"): CatPart {
  const [shape, colour, way] = side === "left" ? [EAR, GINGER, 1] : [TORN_EAR, DARK, -1];
  // A `way` of -1 mirrors x for the right ear. The height of 1 must be passed, because it would
  // otherwise equal the width and turn the ear upside down.
  const [outer, inner, tuft] = [shape, INNER_EAR, TUFT].map((numbers) => stretched(numbers, way, 1));
  return {
    reach: 260,
    pelt: {
      comb: [0, 230, 0, 0],
      hairLength: 20,
      coat: [fill(outer, colour), fill(inner, PINK), fill(tuft, CREAM)],
      forms: [[outer, 0.55]],
      shade: [hollow(inner, 14, 0.4), hollow(oval(0, 90, 130, 60), 22, 0.8)],
    },
  };
}

/**
 * `size` scales only the outline, not the picture. The tuft extends 62 to each side, so at a size
 * of 2 it already takes 124 of the reach of 130.
 */
export function brow(size: number): CatPart {
  const tuft = stretched([-62, 16, 0, -31, -20, 1, 19, -27, 1, 62, 10, 0, 19, 2, 1, -25, 6, 1], size);
  return {
    reach: 130,
    pelt: { comb: [0, 120, 0, -0.1], hairLength: 26, coat: fill(tuft, "#fff4e0"), forms: [[tuft, 0.7]] },
  };
}

/**
 * Has no pelt, so `drawPart` returns just the strokes, without any fur.
 */
export const smile = (): CatPart => ({
  reach: 130,
  over: [
    stroke("M0 -20V2M0 2Q-36 40 -86 14Q-98 6 -102 -8M0 2Q38 42 82 18Q92 10 94 0", INK, 9),
    stroke("M-114 -4Q-104 -14 -92 -14", INK, 6, { opacity: 0.7 }),
  ],
});

/** The open mouth, with a gold tooth. */
export function jaw(): CatPart {
  const open = "M-62 24Q-30 30 0 4Q30 30 62 24Q54 86 0 88Q-54 86 -62 24z";
  // The teeth begin at the upper lip and are clipped to the mouth. The outline is drawn after them
  // and covers their cut edges.
  const teeth = [fill("M-52 20L-39 48L-26 20z", "#ffc94f"), fill("M52 20L39 48L26 20z", "#fff6e0")];
  return {
    reach: 100,
    over: [
      fill(open, radial("#7a1f1a #3a0b0a", [0.5, 0.3, 0.7])),
      clipped(open, fill(oval(0, 82, 34, 28), "#e2776a"), teeth),
      stroke(open, INK, 7),
    ],
  };
}
