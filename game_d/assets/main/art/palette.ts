import { type Markup, overhung, shadow } from "#art/kit";

/** The lower edge of white buttons and panels. */
export const WHITE_LIP = "#A5C6EC";
export const GOLD_FACE = "#FFF0A0 #FFC42B #F08A08";

export const TONES = {
  gold: { top: "#FFE98A", middle: "#FFC933", low: "#FFA51C", lip: "#D97A08", rim: "#FFF8D2" },
  mint: { top: "#8DF3C6", middle: "#2FD797", low: "#14BD80", lip: "#0B8C62", rim: "#DCFFF0" },
  white: { top: "#FFFFFF", middle: "#F6FAFF", low: "#DDEBFB", lip: WHITE_LIP, rim: "#FFFFFF" },
  blue: { top: "#7FBBFF", middle: "#3B8FFF", low: "#1F74F5", lip: "#1253BD", rim: "#D6E9FF" },
  off: { top: "#E3EBF4", middle: "#CFDAE7", low: "#BECCDC", lip: "#9AACC2", rim: "#F3F7FB" },
};
export type Tone = keyof typeof TONES;

/** Margin around every drawing, for shadows and outlines. */
export const OVERHANG = 32;

export const drawing = (width: number, height: number, ...body: Markup[]) => overhung(OVERHANG, width, height, body);

/** All shadows are blue, never grey. */
export const blueShadow = (outline: string, blur: number, y: number) =>
  shadow(outline, "#1B5DB4", { blur, y, opacity: 0.35 });
