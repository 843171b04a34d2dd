/*
 * Draws arms, legs, feet, hands and emotion signs, each round its own joint or middle. Limbs hang
 * straight down from 0, 0 for len units, and k scales their width but not their length. tube gives
 * the filled shape of a limb, and outer gives arms a separate, partly open contour. Results are
 * Drawn pairs of ink and body; where one layer must cover another with its contour, both go into
 * body and ink stays empty.
 */
import type { Wear } from "./clothes";
import { type Drawn, dot, fill, form, INK, join, line, lit, mix, put, shade, skinShade } from "./paint";

/** Light only comes from the side, since there would otherwise be curved shadows at the joints. */
const SIDE: [number, number] = [-7, 0];
/**
 * a is the half width at the joint and b at the far end. The caps have handles 1.3 half widths
 * away, and a cubic reaches three quarters of that, 0.975, so they are nearly half circles. outer
 * starts its line at 0.97 of a to meet the same top.
 */
const tube = (len: number, a: number, b: number) =>
  `M${-a},0C${-a},${-a * 1.3} ${a},${-a * 1.3} ${a},0C${a + 2},${len * 0.4} ${b + 2},${len * 0.6} ${b},${len}C${b},${len + b * 1.3} ${-b},${len + b * 1.3} ${-b},${len}C${-b - 2},${len * 0.6} ${-a - 2},${len * 0.4} ${-a},0Z`;
/**
 * An outline that is open at the end and at the side of the trunk, so that there is no line between sleeve and
 * shoulder, or wrist
 * and hand.
 */
const outer = (side: number, len: number, a: number, b: number, from: number) =>
  `M0,${-a * 0.97}C${side * a * 0.6},${-a * 0.97} ${side * a},${-a * 0.6} ${side * a},0C${side * (a + 2)},${len * 0.4} ${side * (b + 2)},${len * 0.6} ${side * b},${len}M${-side * (a + 1)},${from}C${-side * (a + 2)},${len * 0.45} ${-side * (b + 2)},${len * 0.6} ${-side * b},${len}`;

/** An arm that hangs down from its joint at 0, 0. `side` is -1 for the arm on the left of the picture. */
export const arm = (side: number, len: number, k: number, wear: Wear, skin: string): Drawn => {
  // Where the contour on the trunk side begins. Without a seam that is 34 * k below the joint, so
  // sleeve and shoulder run together; with one it is just above the joint and the line shows.
  const from = wear.seam ? -4 : 34 * k,
    sleeve = wear.sleeve,
    shadow = (a: number) => fill(`M60,-60V${len + 40}H${a * 0.3}V-60Z`, skinShade(skin), { opacity: 0.8 });
  if (wear.bare === "all")
    return form(tube(len, 26 * k, 18 * k), skin, {
      sh: 0,
      inside: shadow(26 * k),
      edge: outer(side, len, 26 * k, 18 * k, 18),
    });
  if (wear.bare === "fore") {
    // The sleeve is 30 * k wide to each side and the arm in it 24 * k, so the cloth stands out
    // round the skin. With len 100 and k 1 the hem is at 30, and the inner contour stops at
    // min(34, 24) = 24, so it cannot run out below the hem.
    const a = 30 * k,
      hem = len * 0.3;
    const short = form(
      `M${-a},0C${-a},${-a * 1.3} ${a},${-a * 1.3} ${a},0L${a + 3},${hem}Q0,${hem + 12} ${-a - 3},${hem}Z`,
      sleeve,
      {
        inside: line(`M${-a - 4},${hem - 9}Q0,${hem + 3} ${a + 4},${hem - 9}`, shade(sleeve, 0.3), 3.4),
        edge: `M0,${-a * 0.97}C${side * a * 0.6},${-a * 0.97} ${side * a},${-a * 0.6} ${side * a},0L${side * (a + 3)},${hem}Q0,${hem + 12} ${-side * (a + 3)},${hem}L${-side * (a + 1)},${Math.min(from, hem - 6)}`,
      },
    );
    // Each part's ink goes directly before its own body, so the sleeve's contour is painted on top
    // of the arm. shorts and boots in leg are stacked the same way.
    return {
      ink: "",
      body: [
        form(tube(len, 24 * k, 18 * k), skin, {
          sh: 0,
          inside: shadow(24 * k),
          edge: outer(side, len, 24 * k, 18 * k, 20),
        }),
        short,
      ]
        .map((p) => p.ink + p.body)
        .join(""),
    };
  }
  const a = 29 * k,
    b = 22 * k;
  const cuff = form(`M${-b - 1},-10Q0,-3 ${b + 1},-10L${b + 2},9Q0,17 ${-b - 2},9Z`, wear.cuff ?? sleeve, {
    by: [-4, -3],
  });
  // The sleeve stops at len - 14 and the cuff begins 10 above its own origin, at len - 16, so it
  // hides where the sleeve ends.
  return join(
    form(tube(len - 14, a, b), sleeve, {
      by: SIDE,
      edge: outer(side, len - 14, a, b, from),
      inside: line(
        `M${-side * a * 0.6},${len * 0.5}Q0,${len * 0.54} ${side * a * 0.2},${len * 0.5}`,
        shade(sleeve, 0.35),
        3.4,
      ),
    }),
    put(0, len - 6, 0, cuff),
  );
};

export type LegCut = "trousers" | "wide" | "shorts" | "bare" | "boots";
/**
 * trousers has no test of its own and is what remains at the end. boots keeps the whole trouser
 * leg and covers it from 0.6 of the length; shorts covers the bare leg down to 0.46.
 */
export const leg = (cut: LegCut, len: number, k: number, pants: string, skin: string, shoes: string): Drawn => {
  const bare = form(tube(len, 32 * k, 18 * k), skin, {
    by: SIDE,
    sh: 0,
    inside: fill(`M60,-60V${len + 40}H${8 * k}V-60Z`, skinShade(skin), { opacity: 0.8 }),
  });
  const whole = form(tube(len, 38 * k, 21 * k), pants, {
    by: SIDE,
    inside: line(`M${-16 * k},${len * 0.52}Q0,${len * 0.56} ${14 * k},${len * 0.51}`, shade(pants, 0.4), 3.4),
  });
  if (cut === "bare") return bare;
  if (cut === "shorts")
    return {
      ink: "",
      body: [
        bare,
        form(
          `M${-38 * k},0C${-38 * k},${-50 * k} ${38 * k},${-50 * k} ${38 * k},0L${40 * k},${len * 0.46}Q0,${len * 0.5} ${-40 * k},${len * 0.46}Z`,
          pants,
          { by: SIDE },
        ),
      ]
        .map((p) => p.ink + p.body)
        .join(""),
    };
  if (cut === "wide")
    return form(
      `M${-40 * k},0C${-40 * k},${-50 * k} ${40 * k},${-50 * k} ${40 * k},0L${44 * k},${len - 6}Q0,${len + 12} ${-44 * k},${len - 6}Z`,
      pants,
      { by: SIDE, inside: line(`M4,${len * 0.3}L10,${len}`, shade(pants, 0.35), 4) },
    );
  if (cut === "boots")
    return {
      ink: "",
      body: [
        whole,
        form(
          `M${-30 * k},${len * 0.6}Q0,${len * 0.64} ${30 * k},${len * 0.6}L${25 * k},${len + 12}H${-25 * k}Z`,
          shoes,
          {
            by: SIDE,
            inside: line(`M${-34 * k},${len * 0.66}Q0,${len * 0.7} ${34 * k},${len * 0.66}`, lit(shoes, 0.4), 6),
          },
        ),
      ]
        .map((p) => p.ink + p.body)
        .join(""),
    };
  return whole;
};

export type Shoe = "shoe" | "heel" | "bare" | "sandal" | "curl";
/** The ankle is at 0, 0, the sole at y 30, and the toes point to the right. */
export const foot = (kind: Shoe, c: string, skin: string): Drawn => {
  // Darkens the shape from y 22 down, which makes a sole 8 thick.
  const sole = (d: string, colour: string) =>
    form(d, colour, { inside: fill("M-60,22H80V40H-60Z", shade(colour, 0.5)) });
  switch (kind) {
    case "heel":
      return form("M-18,-16H14Q24,8 50,16Q62,24 50,30H30Q6,26 -6,10L-12,30H-22Q-24,4 -18,-16Z", c, { by: [-4, -5] });
    case "bare":
      return form("M-20,-16H18Q24,6 46,10Q58,20 48,30H-22Q-30,12 -20,-16Z", skin, {
        sh: 0.1,
        inside: line("M36,12v9M27,9v9", mix(skin, "#8a3048", 0.4), 3),
      });
    case "sandal":
      return form("M-20,-16H18Q24,6 46,10Q58,20 48,30H-22Q-30,12 -20,-16Z", skin, {
        sh: 0.1,
        inside: fill("M-60,20H80V40H-60Z", c) + line("M2,24L22,2M30,24L14,2", c, 8),
      });
    case "curl":
      return sole(
        "M-22,-14H22C26,6 44,14 62,6C76,-2 66,-16 58,-8C72,-22 90,2 72,20Q62,31 40,30H-24Q-32,12 -22,-14Z",
        c,
      );
    default:
      return sole("M-24,-14H22L46,14Q52,30 34,30H-24Q-32,12 -24,-14Z", c);
  }
};

/**
 * A positive turn swings the tip to the left, as with the thumb of open at 58. The tip is 1.4
 * narrower than the root on either side.
 */
const finger = (x: number, y: number, turn: number, len: number, skin: string, w = 7.5) =>
  put(x, y, turn, form(tube(len, w, w - 1.4), skin, { sh: 0, w: 4.5 }));
const palm = (d: string, skin: string, lines = "") =>
  form(d, skin, { w: 4.5, by: [-4, -4], sh: 0, inside: lines ? line(lines, mix(skin, "#8a3048", 0.5), 3) : "" });
/** The wrist is at 0, 0, the fingers point down, and the thumb to the left. */
export const HANDS = {
  // The order in join decides what lies on top: fingers listed before the palm have their roots
  // hidden by it, while the thumbs of fist and point come after it and lie across.
  relax: (c) =>
    join(
      finger(-13, 10, 20, 20, c),
      palm("M-15,-6C-19,14 -18,34 -12,46C-4,55 10,54 15,44C19,28 17,8 14,-6Z", c, "M-4,50L-5,34M5,52L4,35"),
    ),
  fist: (c) =>
    join(
      palm("M-14,-6C-24,10 -22,34 -8,38C8,42 22,36 21,18C20,6 16,-2 14,-6Z", c, "M-8,38L-7,24M2,40L2,25M12,37L11,24"),
      finger(-14, 12, -50, 14, c, 7),
    ),
  open: (c) =>
    join(
      finger(13, 26, -22, 24, c),
      finger(6, 30, -7, 29, c),
      finger(-3, 31, 8, 29, c),
      finger(-11, 28, 22, 23, c, 7),
      finger(-14, 8, 58, 22, c),
      palm("M-14,-6C-20,10 -19,28 -12,34C0,40 12,38 18,30C20,16 17,2 14,-6Z", c),
    ),
  point: (c) =>
    join(
      finger(-7, 24, 2, 32, c),
      palm("M-14,-6C-20,10 -19,30 -10,36C2,42 18,40 19,24C20,10 16,0 14,-6Z", c, "M2,40L1,27M11,38L10,26"),
      finger(-12, 14, -42, 15, c, 7),
    ),
} satisfies Record<string, (skin: string) => Drawn>;

/** Symbols of emotions, shown near the head. */
export const SIGNS = {
  tear: () =>
    form("M0,-16C8,-4 13,2 13,9A13,12 0 0 1 -13,9C-13,2 -8,-4 0,-16Z", "#6fcbf2", {
      w: 3.6,
      by: [-3, -4],
      inside: dot(-4, 8, 3, "#fff"),
    }),
  // A line has no area to outline, so the same path is drawn twice: 13 wide in INK, then 6 wide in
  // red, which leaves a rim of 3.5 on both sides.
  vein: () => ({
    ink: "",
    body:
      line("M-6,-18Q-4,-6 -18,-6M6,-18Q4,-6 18,-6M-6,18Q-4,6 -18,6M6,18Q4,6 18,6", INK, 13) +
      line("M-6,-18Q-4,-6 -18,-6M6,-18Q4,-6 18,-6M-6,18Q-4,6 -18,6M6,18Q4,6 18,6", "#ff5a4a", 6),
  }),
  star: () => form("M0,-19L5.5,-7L19,-6L9,3L12,17L0,10L-12,17L-9,3L-19,-6L-5.5,-7Z", "#ffd54a", { w: 4, by: [-2, -3] }),
  zed: () => ({ ink: "", body: line("M-9,-11H9L-9,11H9", INK, 13) + line("M-9,-11H9L-9,11H9", "#fff", 5.5) }),
} satisfies Record<string, () => Drawn>;
