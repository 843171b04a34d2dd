/*
 * Turns the names in a recipe into the parts of a face. Shapes are kept in tables or a switch
 * keyed by name, and types such as SkullName are derived from the tables, so a new entry widens
 * them by itself. Parts come back as finished markup, except that skull gives bare path data and
 * wrinkles a Drawn that can still be joined with other pieces. Noses, lips and folds take their
 * colour from the skin passed in, so they follow a change of skin.
 */
import { linear } from "#art/kit";
// The face: a bare skull, and the features that move on it. All are drawn round their own middle.
import {
  clipped,
  type Drawn,
  disc,
  dot,
  draw,
  fill,
  form,
  INK,
  line,
  lit,
  mix,
  painted,
  shade,
  skinShade,
} from "./paint";

const crease = (skin: string, t = 0.45) => mix(skin, "#8a3048", t);

const SKULLS = {
  // half width at the eyes, cheek, jaw, length to the chin
  soft: [94, 0.92, 0.5, 108],
  round: [100, 0.98, 0.6, 100],
  square: [94, 0.97, 0.68, 108],
  long: [84, 0.92, 0.5, 126],
  heart: [94, 0.88, 0.36, 110],
  jaw: [86, 1.22, 1, 118],
  pear: [88, 1.26, 0.84, 104],
  egg: [84, 0.9, 0.44, 112],
} as const;
export type SkullName = keyof typeof SKULLS;
export const skull = (name: SkullName): string => {
  const [w, cheek, jaw, len] = SKULLS[name];
  // Both halves use the same numbers with opposite signs. The crown is a cubic from y -14 with
  // handles at -122, which peaks at -95 for every name, so hair and hats meet the same top. The
  // chin curve has its ends at 0.88 and its handle at 1.1 of the length and passes halfway
  // between, at 0.99: for soft, 108 long, about y 107.
  return `M${-w},-14C${-w},-122 ${w},-122 ${w},-14C${w},${len * 0.36} ${w * cheek},${len * 0.62} ${w * jaw},${len * 0.88}Q0,${len * 1.1} ${-w * jaw},${len * 0.88}C${-w * cheek},${len * 0.62} ${-w},${len * 0.36} ${-w},-14Z`;
};
/**
 * One unit outside the half width, so 95 for soft. head places the ears by this and the earrings 4
 * further out, so both follow the width of the skull.
 */
export const earPlace = (name: SkullName) => SKULLS[name][0] + 1;

// ---------- eyes: the right one; the left is its mirror picture ----------
export const EYES = ["open", "in", "out", "wide", "half", "shut", "glad", "tight"] as const;
export type EyeKind = "plain" | "lady" | "narrow" | "bead";
interface EyeStyle {
  kind: EyeKind;
  iris: string;
  skin: string;
}
const SHAPE: Record<string, [open: number, look: number]> = {
  open: [1, 0],
  in: [1, -7],
  out: [1, 7],
  wide: [1.32, 0],
  half: [0.56, 0],
};

const bead = (name: string) => {
  const [open, look] = SHAPE[name];
  return disc(look, 0, 10, 14 * open, INK) + dot(look - 3, -5 * open, 4, "#fff");
};
export const eye = (name: (typeof EYES)[number], { kind, iris, skin }: EyeStyle): string => {
  const lady = kind === "lady",
    lash = lady ? line("M20,-2Q27,-5 31,-12", INK, 3.6) : "";
  if (name === "shut")
    return line("M-19,0Q0,13 20,0", INK, 5) + (lady ? line("M20,0Q26,0 30,-5M12,6L18,12", INK, 3.4) : "");
  if (name === "glad") return line("M-20,8Q0,-18 21,7", INK, 5.4) + lash;
  if (name === "tight") return line("M18,-13L-14,1L18,13", INK, 5.6);
  if (kind === "bead") return bead(name);
  const [open, look] = SHAPE[name],
    narrow = kind === "narrow" ? 0.68 : 1;
  // The lower lid moves less than the upper one: half cuts h to 0.56, but low only to 0.4 + 0.56 *
  // 0.6 = 0.736. For a plain open eye low is 17 * 1 * 1.1 = 18.7. wide shrinks iris and pupil to
  // 0.8, so more white shows round them.
  const h = 21 * open * narrow,
    low = 17 * Math.min(1.2, 0.4 + open * 0.6) * (narrow + 0.1),
    small = name === "wide" ? 0.8 : 1;
  const d = `M-19,3C-17,${-h} 14,${-h - 3} 20,-1C18,${low} -13,${low + 3} -19,3Z`;
  // The white is 60 by 80, far larger than the eye, since clipped cuts everything here to the
  // outline d. The shade under the upper lid has to stay last so that it also falls on iris and
  // pupil.
  const ball = [
    fill("M-30,-40H30V40H-30Z", "#fffaf2"),
    disc(1 + look, -1, 13 * small, 15.5 * small, linear(`${mix(iris, "#1c0f20", 0.75)} ${iris} ${lit(iris, 0.5)}`)),
    disc(1 + look, -2, 6 * small, 8 * small, "#23121f"),
    fill(`M-30,-40H30V${-h * 0.62}Q0,${-h - 1} -30,${-h * 0.35}Z`, "#6b4a78", { opacity: 0.28 }),
  ];
  // The highlights lie outside the clip, so they have to follow the lid themselves: the big one
  // sits at -8 in a plain open eye and sinks by 0.44 * 8 = 3.52 to -4.48 in a half one. The inked
  // lid comes after them and covers the upper cut edge of the ball.
  return (
    clipped(d, ball) +
    dot(look - 2, -8 * narrow + (1 - open) * 8, 4.6, "#fff") +
    dot(look + 4, 6 * narrow, 2.2, "#fff", { opacity: 0.8 }) +
    fill(
      `M-21,4C-19,${-h - 2} 14,${-h - 7} ${lady ? 27 : 22},${lady ? -9 : -3}C12,${-h + 1} -13,${-h + 4} -21,4Z`,
      INK,
    ) +
    (lady ? line("M20,-6Q27,-10 30,-16", INK, 3.5) : "") +
    line("M-8,15Q4,18 14,10", crease(skin), 2.4)
  );
};

/**
 * Widths of a stroke in the brow's own colour round one shared shape. Half of a stroke falls
 * outside, so bushy grows by 6.5 all round, while thin is the bare shape.
 */
export const BROWS = { plain: 3, thin: 0, thick: 9, bushy: 13 } as const;
export type BrowName = keyof typeof BROWS;
export const brow = (name: BrowName, hair: string): string => {
  const c = mix(hair, INK, 0.35),
    w = BROWS[name];
  const hairs = name === "bushy" ? line("M-18,4L-26,-6M-4,0L-8,-12M10,-2L12,-14M22,2L32,-8", c, 5) : "";
  return fill("M-24,4Q-2,-9 25,2Q0,1 -22,12Z", c, { stroke: c, strokeWidth: w, strokeLinejoin: "round" }) + hairs;
};

const NOSES = {
  dot: (c) => line("M-3,-8Q9,2 3,9Q-2,12 -8,9", crease(c, 0.55), 3.8) + disc(-1, -3, 4, 6, "#fff", { opacity: 0.35 }),
  round: (c) =>
    draw(
      form("M-14,2C-16,-14 16,-16 17,2C16,16 -12,16 -14,2Z", mix(c, "#ff7f6a", 0.3), {
        w: 3,
        ink: crease(c, 0.6),
        by: [-4, -5],
      }),
    ) + disc(-3, -4, 4.5, 3, "#fff", { opacity: 0.6 }),
  potato: (c) =>
    draw(
      form("M-25,6C-26,-20 26,-24 28,4C27,26 -22,28 -25,6Z", mix(c, "#ff5f5a", 0.42), {
        w: 3.4,
        ink: crease(c, 0.7),
        by: [-5, -6],
      }),
    ) + disc(-6, -6, 7, 4.5, "#fff", { opacity: 0.65 }),
  long: (c) => line("M0,-34Q3,-14 12,2Q10,12 -6,9", crease(c, 0.55), 4),
  hook: (c) =>
    draw(
      form(
        "M-6,-36C6,-34 16,-12 27,4C32,16 18,22 10,15C2,20 -10,16 -10,6C-10,-8 -4,-20 -6,-36Z",
        mix(c, "#ff7f6a", 0.16),
        { w: 3, ink: crease(c, 0.65), by: [-4, -3] },
      ),
    ),
} satisfies Record<string, (skin: string) => string>;
export type NoseName = keyof typeof NOSES;
export const nose = (name: NoseName, skin: string) => NOSES[name](skin);

// ---------- mouths ----------
const lip = (c: string) => mix(c, "#c92f4d", 0.62);
const hollow = (d: string, inside: string) => draw(form(d, "#8c2540", { w: 3.6, by: [0, 0], inside }));
/**
 * teeth is a slab from x -40 to 44, wider than the mouths it goes into, so the mouth's outline has
 * to trim it; its lower edge hangs 3 below y in the middle. Of a tongue only the top shows: in ah
 * it spans y 15 to 35, but the mouth ends at 27.
 */
const tongue = (y: number, rx = 16) => disc(2, y, rx, 10, "#ff7f86"),
  teeth = (y: number) => fill(`M-40,-40H44V${y}Q0,${y + 6} -40,${y}Z`, "#fff");
const SHUT = {
  smile: () => line("M-20,-4Q0,14 22,-6", INK, 4.4) + line("M20,-9Q25,-6 25,-1", INK, 3.4),
  smirk: () => line("M-18,2Q4,8 22,-9", INK, 4.4) + line("M21,-14Q27,-10 25,-4", INK, 3.4),
  flat: () => line("M-18,1Q2,-2 20,0", INK, 4.6),
  grim: () => line("M-22,7Q0,-8 24,6", INK, 5),
  lady: (s) =>
    fill("M-18,0Q-8,-9 -1,-5Q7,-10 20,-3Q10,14 0,13Q-10,12 -18,0Z", lip(s)) +
    line("M-19,0Q-2,4 22,-5", INK, 3) +
    disc(3, 7, 6, 2, "#fff", { opacity: 0.45 }),
  cat: () => line("M-20,-3Q-10,11 0,0Q10,11 21,-4", INK, 4.4),
  buck: () =>
    fill("M-9,2H9V17Q0,20 -9,17Z", "#fff", { stroke: INK, strokeWidth: 3 }) +
    line("M0,3V17", INK, 2) +
    line("M-20,-2Q0,8 22,-4", INK, 4.4),
} satisfies Record<string, (skin: string) => string>;
export type MouthName = keyof typeof SHUT;
/** rest is the figure's own mouth; ah, ee, oh, mm speak. */
export const MOUTHS = ["rest", "sad", "grin", "ah", "ee", "oh", "mm", "laugh", "wail", "grit"] as const;
export const mouth = (name: (typeof MOUTHS)[number], own: MouthName, skin: string): string => {
  // An upper lip for figures whose own mouth is lady, laid under ah, ee and oh so that the lip
  // colour stays while they speak. rest and mm have whole lips instead.
  const tint = own === "lady" ? line("M-12,-9Q-4,-13 0,-10Q5,-13 13,-9", lip(skin), 6) : "";
  // There is no default: with strict null checks the compiler reports a name that is added to
  // MOUTHS without a case here, because the function must return a string.
  switch (name) {
    case "rest":
      return SHUT[own](skin);
    case "sad":
      return line("M-18,9Q0,-9 20,8", INK, 4.6) + line("M-7,16Q1,13 9,16", skinShade(skin), 3);
    case "mm":
      return own === "lady"
        ? fill("M-12,0Q-5,-7 0,-4Q6,-7 13,0Q6,9 0,9Q-7,9 -12,0Z", lip(skin)) + line("M-11,1Q0,3 12,0", INK, 3)
        : line("M-12,1Q0,5 13,0", INK, 4.6);
    case "grin":
      return hollow("M-27,-8Q0,-2 29,-11Q27,23 2,24Q-22,22 -27,-8Z", teeth(1) + tongue(24));
    case "ah":
      return tint + hollow("M-17,-8Q0,-14 19,-8Q21,25 1,27Q-19,25 -17,-8Z", teeth(-4) + tongue(25, 13));
    case "ee":
      return tint + hollow("M-24,-7Q0,-4 26,-8Q24,12 1,13Q-22,12 -24,-7Z", teeth(2));
    case "oh":
      return tint + hollow("M-11,2C-11,-15 13,-15 13,2C13,20 -11,20 -11,2Z", tongue(17, 9));
    case "laugh":
      return hollow("M-33,-13Q0,-5 35,-15Q35,38 2,40Q-31,38 -33,-13Z", teeth(-1) + tongue(37, 21));
    case "wail":
      return hollow(
        "M-27,24C-33,-6 -16,-19 1,-19C18,-19 35,-6 29,24Q18,14 1,18Q-14,14 -27,24Z",
        teeth(-11) + tongue(18, 15),
      );
    case "grit":
      return hollow(
        "M-26,8C-26,-12 28,-14 28,7Q20,15 1,15Q-18,15 -26,8Z",
        fill("M-40,-30H40V30H-40Z", "#fff") + line("M-30,1H32M-13,-14V18M1,-14V18M15,-14V18", INK, 2.4),
      );
  }
};

// ---------- beards: tache lies over the mouth, the others under it; the mouth's middle is 0, 0 ----------
const hairy = (d: string, c: string, more = "") =>
  fill(d, c, { stroke: INK, strokeWidth: 4, strokeLinejoin: "round" }) + more;
export const BEARD = {
  tache: (c) => hairy("M0,-12C14,-24 36,-14 46,0C28,6 12,2 0,-4C-12,2 -28,6 -44,0C-36,-14 -14,-24 0,-12Z", c),
  walrus: (c) =>
    hairy(
      "M0,-16C20,-30 50,-16 58,20C40,26 20,18 0,6C-20,18 -40,26 -56,20C-50,-16 -20,-30 0,-16Z",
      c,
      line("M-20,-8Q-36,0 -42,14M20,-8Q36,0 42,14", shade(c, 0.4), 3.4),
    ),
  twirl: (c) =>
    hairy(
      "M0,-12C16,-22 34,-4 52,-10C64,-14 62,-30 52,-28C74,-40 84,-8 60,2C36,10 14,2 0,-3C-14,2 -36,10 -60,2C-84,-8 -74,-40 -52,-28C-62,-30 -64,-14 -52,-10C-34,-4 -16,-22 0,-12Z",
      c,
    ),
  goatee: (c) => hairy("M-15,24Q0,18 17,23Q15,56 1,66Q-13,56 -15,24Z", c),
  full: (c) =>
    hairy(
      "M-92,-40C-70,-10 -40,-14 -30,-20Q0,-30 30,-20C40,-14 70,-10 92,-40C98,30 62,72 0,84C-62,72 -98,30 -92,-40Z",
      c,
      line("M-50,16Q-40,44 -24,60M50,16Q40,44 24,60M0,40V70", shade(c, 0.4), 3.4),
    ),
  sage: (c) =>
    hairy(
      "M-58,-24C-36,-8 -24,-16 0,-20C24,-16 36,-8 58,-24C60,30 34,110 4,176C-28,110 -60,30 -58,-24Z",
      c,
      line("M-30,20Q-20,80 0,130M30,20Q20,70 6,120M0,36V90", shade(c, 0.35), 3.4),
    ),
  // A scatter that is the same on each call: i = 1 gives x = 37 - 52 = -15 and y = 23 - 2 - 4.5 =
  // 16.5. The last term lifts the dots towards the sides, as the jaw rises. Random numbers would
  // not do, since drawFigure compares the art of two drawings to find what a skin changes.
  stubble: (c) =>
    Array.from({ length: 26 }, (_, i) =>
      dot(((i * 37) % 104) - 52, ((i * 23) % 50) - 2 - Math.abs(((i * 37) % 104) - 52) * 0.3, 2.6, c, {
        opacity: 0.55,
      }),
    ).join(""),
} satisfies Record<string, (colour: string) => string>;
export type BeardName = keyof typeof BEARD;
/**
 * A new beard counts as lying under the mouth until its name is added here.
 */
export const overMouth = (name: BeardName) => name === "tache" || name === "walrus" || name === "twirl";

const rims = (c: string, glass: string) =>
  disc(-43, 0, 31, 29, glass, { stroke: c, strokeWidth: 6 }) +
  disc(43, 0, 31, 29, glass, { stroke: c, strokeWidth: 6 }) +
  line("M-12,-4q12,-9 24,0M-74,-4L-92,-10M74,-4L92,-10", c, 6);
export const GLASSES = {
  clear: (c) => rims(c, "#ffffff30"),
  dark: () =>
    draw(
      form("M-80,-16Q-42,-24 -8,-14L-14,14Q-44,32 -70,12ZM80,-16Q42,-24 8,-14L14,14Q44,32 70,12Z", "#43305c", {
        w: 4,
        sh: 0.1,
        by: [-5, -6],
      }),
    ) +
    line("M-12,-12Q0,-18 12,-12M-80,-14L-94,-18M80,-14L94,-18", INK, 6) +
    line("M-62,6L-46,-12M28,6L44,-12", "#fff", 5, { opacity: 0.5 }),
  monocle: () =>
    dot(43, 0, 32, "#ffffff38", { stroke: "#f3b63f", strokeWidth: 6 }) + line("M62,26Q76,70 64,120", "#f3b63f", 3.5),
  patch: () => line("M-90,-34L90,8", INK, 7) + fill("M14,-18Q44,-30 70,-10Q74,22 44,32Q14,22 14,-18Z", INK),
} satisfies Record<string, (colour: string) => string>;
export type GlassesName = keyof typeof GLASSES;

export const wrinkles = (skin: string): Drawn =>
  painted(
    line(
      "M-84,28q8,8 16,6M84,28q-8,8 -16,6M-36,56q-9,9 -7,20M36,56q9,9 7,20M-20,-48q20,-8 40,0",
      crease(skin, 0.4),
      3.4,
    ),
  );
