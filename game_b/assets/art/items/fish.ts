/*
 * Assembles a fish picture from a shape, colours, patterns, eyes and extras. The function fish
 * looks up the outline in SHAPES, turns the options into markup through the tables PATTERNS, EYES
 * and EXTRAS, and stacks the results from back to front. Patterns are written in body coordinates
 * and passed as the inside of the body, eyes are drawn around 0, 0 and then moved, and extras
 * receive the eye position. A new entry in a table becomes a valid option by itself, since the
 * option types are derived from the keys.
 */
import { clipped, fill, type Markup, oval } from "#art/kit";
import { at, draw, form, INK, icon, line, lit, mix, shade } from "../kit";
import { SHAPES, type ShapeName } from "./fish-shapes";

/** Patterns on the body, drawn in a given colour. */
const PATTERNS = {
  scales: (colour: string) => {
    // Odd rows are shifted by 5, half the spacing, so the scales interlock: row 0 starts at x -14,
    // row 1 at -9.
    const rows = [-24, -14, -4, 6, 16, 26].flatMap((y, row) =>
      Array.from({ length: 5 }, (_, i) => `M${-14 + i * 10 + (row % 2) * 5},${y - 5}q-7,5 0,10`),
    );
    return line(rows.join(""), colour, 2.4);
  },
  stripe: (colour: string) => line("M-22,0Q0,-4 34,1", colour, 5),
  tiger: (colour: string) =>
    line("M-22,-34l8,16M-8,-30l8,18M8,-20l-4,16M0,4l-12,10M-16,14l8,12M4,20l4,14M20,20l-8,10", colour, 5),
  dots: (colour: string) =>
    [-12, -10, 2, -16, 14, -6, -6, 4, 8, 6, -16, 14, 2, 17, 20, 4].reduce<string[]>((all, x, i, list) => {
      // The list holds x and y in turn, so even indexes start a pair. Every second dot is smaller:
      // index 0 gives radius 3.8 at -12, -10 and index 2 gives 2.6 at 2, -16.
      if (i % 2 === 0) all.push(fill(oval(x, list[i + 1], i % 4 ? 2.6 : 3.8), colour));
      return all;
    }, []),
  blotches: (colour: string) => [
    fill(oval(-8, -18, 9, 7), colour),
    fill(oval(12, -4, 8, 6), colour),
    fill(oval(-4, 12, 9, 6), colour),
    fill(oval(22, 8, 5, 4), colour),
  ],
  plates: (colour: string) =>
    [-16, -4, 8, 20].map((x, i) => fill(`M${x - 6},${i - 12}l6,-5l6,5l-6,8Z`, colour, { stroke: INK, strokeWidth: 2 })),
  koi: (colour: string) => [
    fill(oval(-32, -14, 18, 13), colour),
    fill(oval(4, -12, 13, 12), colour),
    fill(oval(22, 6, 8, 8), colour),
  ],
  collar: (colour: string) => line("M-14,-36Q-22,0 -12,36", colour, 10),
};

/**
 * Drawn around 0, 0, as fish moves them to the eye of the shape. The entries are functions, which
 * lets tired call EYES.plain once the table exists.
 */
const EYES = {
  plain: () => [fill(oval(0, 0, 6), "#ffffff", { stroke: INK, strokeWidth: 2.4 }), fill(oval(-1.4, 0.4, 3), INK)],
  wide: () => [fill(oval(0, 0, 9), "#ffffff", { stroke: INK, strokeWidth: 2.6 }), fill(oval(0, 0, 3.2), INK)],
  dizzy: () => [
    fill(oval(0, 0, 9), "#ffffff", { stroke: INK, strokeWidth: 2.6 }),
    line("M0,0q3,-3 4,1q-1,5 -6,3q-4,-4 1,-8", INK, 2),
  ],
  tired: () => [line("M-8,8Q0,14 8,8M-7,12Q0,17 7,12", "#6b4a78", 2.4), EYES.plain(), line("M-7,-2H7", INK, 4)],
  low: () => [line("M-7,-1Q0,6 7,-1", INK, 3.4)],
};

/** Additional parts, positioned relative to the eye and mouth. */
const EXTRAS = {
  // Offsets count from the eye and assume a fish that looks left. For the oval shape, with its eye
  // at -24, -5, the first whisker starts at -38, 9, close to the mouth.
  whiskers: ([x, y]: readonly number[]) => line(`M${x - 14},${y + 14}q-6,8 -2,16M${x - 6},${y + 16}q-2,8 4,14`, INK, 3),
  beard: ([x, y]: readonly number[]) => {
    const hairs = `M${x - 14},${y + 13}q-10,14 2,28M${x - 4},${y + 16}q0,14 12,22`;
    // The wide dark line lies under the narrower white one and leaves a rim of 1.8 on both sides.
    return line(hairs, INK, 7) + line(hairs, "#ffffff", 3.4);
  },
  crown: ([x, y]: readonly number[]) =>
    at(
      x + 8,
      y - 19,
      draw(form("M-14,4L-17,-14L-7,-6L0,-18L7,-6L17,-14L14,4Z", "#ffc93c", { w: 3, by: [-2, -3] })),
      -14,
    ),
  bow: ([x, y]: readonly number[]) =>
    at(x + 12, y - 16, draw(form("M0,0L-14,-10V10ZM0,0L14,-10V10Z", "#e8413c", { w: 3, by: [-2, -2] })), -12),
  coin: ([x, y]: readonly number[]) => icon("coin", x - 12, y + 16, 26, { ring: 2.4 }),
  blush: ([x, y]: readonly number[]) => fill(oval(x + 6, y + 11, 8, 5), "#ff6f6a", { opacity: 0.6 }),
  nose: ([x, y]: readonly number[]) => fill(oval(x - 15, y + 7, 6, 5), "#ff7f9a", { stroke: INK, strokeWidth: 2.4 }),
  // Takes no eye position, because it stands in for the tail and uses the tail's coordinates.
  fire: () =>
    draw(
      form("M22,0C30,-26 44,-34 49,-42C46,-24 50,-14 47,-4C50,10 46,24 49,42C40,34 28,24 22,4Z", "#ff7a2e", {
        w: 4,
        by: [-4, -3],
      }),
    ),
};

export interface FishOptions {
  colour: string;
  belly?: string;
  /**
   * Maps pattern names to their colours. Several can be combined, and later keys are painted over
   * earlier ones.
   */
  pattern?: { [Name in keyof typeof PATTERNS]?: string };
  eyes?: keyof typeof EYES;
  extras?: readonly (keyof typeof EXTRAS)[];
  fins?: string;
  /** Adds spikes along the back. */
  spiny?: boolean;
  scale?: number;
}

/** A fish in a box of 100. Fish differ in their outline, colours and one special feature. */
export function fish(shape: ShapeName, options: FishOptions): Markup {
  // The default belly is computed from colour, so colour must be taken out first.
  const { colour, belly = lit(colour, 0.6), pattern = {}, eyes = "plain", extras = [], spiny, scale = 1 } = options;
  const { fins = shade(colour, 0.12) } = options;
  // The path of the fins is renamed to behind, because fins already holds their colour.
  const { body, tail, fins: behind, eye, mouth, side } = SHAPES[shape];
  const painted = Object.entries(pattern).map(([name, tone]) => PATTERNS[name as keyof typeof PATTERNS](tone));
  // Reaches far beyond the body and relies on being passed as its inside to get its lower edge.
  // Eel and ribbon go without it, as their curved bodies don't have one straight underside.
  const low = fill("M-60,12Q-10,20 40,6V60H-60Z", belly, { opacity: 0.75 });
  const fin = form("M0,-5C10,-8 18,-2 20,8C10,12 2,10 -2,4Z", fins, { w: 2.6, by: [-2, -3] });
  const spines = spiny && line("M-12,-20l3,-14M-3,-22l4,-14M6,-19l6,-12M14,-14l7,-9", INK, 4);
  // The order is the stacking: spines, fins and tail come before the body, which covers their
  // roots, and the gill line, side fin, mouth and eye follow. Fire replaces the tail here and is
  // skipped among the extras below, otherwise it would be drawn again in front.
  return at(
    -1,
    0,
    [
      spines,
      behind && draw(form(behind, fins, { w: 4, by: [-3, -4] })),
      extras.includes("fire") ? EXTRAS.fire() : tail && draw(form(tail, fins, { w: 4, by: [-3, -4] })),
      draw(form(body, colour, { w: 4, by: [-4, -6], inside: [shape !== "eel" && shape !== "ribbon" && low, painted] })),
      clipped(body, line(`M${eye[0] + 13},${eye[1] - 14}q8,14 -1,30`, mix(colour, INK, 0.45), 2.6)),
      at(side[0], side[1], draw(fin)),
      line(mouth, INK, 3),
      at(eye[0], eye[1], EYES[eyes]()),
      extras.map((name) => name !== "fire" && EXTRAS[name](eye)),
    ],
    0,
    // The tail and the outline end at the edge of the box.
    scale * 0.93,
  );
}
