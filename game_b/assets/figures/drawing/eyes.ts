/*
 * Turns a name and a style into the markup of one eye, an eyebrow or a pair of glasses. For an eye
 * the name says what it is doing and the style whose it is; both become a lid height and a
 * sideways shift, the ball is cut to the lids, and lid, highlights and lashes go over it. Strings
 * are added in paint order, so a later one covers an earlier one. Nothing is kept here between
 * calls.
 */
import { linear } from "#art/kit";
import { clipped, disc, dot, draw, fill, form, INK, line, lit, mix } from "./paint";
import { crease } from "./skull";

/** The right eye is drawn, and mirrored for the left. */
export const EYES = ["open", "in", "out", "wide", "half", "shut", "glad", "tight"] as const;
export type EyeKind = "plain" | "lady" | "narrow" | "bead";
interface EyeStyle {
  kind: EyeKind;
  iris: string;
  skin: string;
}
/**
 * open scales the lid height, with 1 as the normal eye, and look moves the iris sideways. shut,
 * glad and tight have no entry, and the string key hides that from the compiler, so eye has to
 * return for those three before it looks anything up.
 */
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
  // For a plain open eye h is 21, for half it is 21 * 0.56 = 11.76, and narrow brings the open one
  // down to 14.28.
  const h = 21 * open * narrow,
    low = 17 * Math.min(1.2, 0.4 + open * 0.6) * (narrow + 0.1),
    small = name === "wide" ? 0.8 : 1;
  const d = `M-19,3C-17,${-h} 14,${-h - 3} 20,-1C18,${low} -13,${low + 3} -19,3Z`;
  const ball = [
    fill("M-30,-40H30V40H-30Z", "#fffaf2"),
    disc(1 + look, -1, 13 * small, 15.5 * small, linear(`${mix(iris, "#1c0f20", 0.75)} ${iris} ${lit(iris, 0.5)}`)),
    disc(1 + look, -2, 6 * small, 8 * small, "#23121f"),
    fill(`M-30,-40H30V${-h * 0.62}Q0,${-h - 1} -30,${-h * 0.35}Z`, "#6b4a78", { opacity: 0.28 }),
  ];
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

export const BROWS = { plain: 3, thin: 0, thick: 9, bushy: 13 } as const;
export type BrowName = keyof typeof BROWS;
export const brow = (name: BrowName, hair: string): string => {
  const c = mix(hair, INK, 0.35),
    w = BROWS[name];
  const hairs = name === "bushy" ? line("M-18,4L-26,-6M-4,0L-8,-12M10,-2L12,-14M22,2L32,-8", c, 5) : "";
  return fill("M-24,4Q-2,-9 25,2Q0,1 -22,12Z", c, { stroke: c, strokeWidth: w, strokeLinejoin: "round" }) + hairs;
};

/**
 * The lenses reach from 43 - 31 = 12 to 43 + 31 = 74 on both sides, which is where the bridge and
 * the side arms start. If a lens is moved or resized, those ends have to move too.
 */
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
