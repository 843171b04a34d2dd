/*
 * Derives the text styles of the pieces from one serif base, one for each background, so a change
 * to the base reaches them all.
 */
import type { TextStyle } from "#engine/draw";

const SERIF = { font: "Noto Serif SC", weight: 900, size: 36 };

/** Colour of prices on paper. */
export const PRICE_COLOR = "#cd5801";

export const ON_PAPER: TextStyle = { ...SERIF, fill: "#4a2612" };
export const ON_WOOD: TextStyle = {
  ...SERIF,
  fill: "#ffe9bd",
  outline: { color: "#2a1208", width: 0.13 },
  shadows: [{ color: "#140600a0", y: 2, blur: 2.4 }],
};
export const ON_GOLD: TextStyle = { ...SERIF, fill: "#5a2c0a", outline: { color: "#ffe7a4", width: 0.11 } };
/**
 * The spread is shallow: this outline replaces the whole one of `ON_WOOD`, so the width must be
 * repeated. The shadows stay.
 */
export const ON_RED: TextStyle = { ...ON_WOOD, outline: { color: "#5a140b", width: 0.13 } };
/** For disabled buttons. */
export const FADED: TextStyle = { ...ON_WOOD, fill: "#cfc3b0", outline: { color: "#4a4036", width: 0.13 } };
/** For numbers on lacquer. */
export const GOLDEN: TextStyle = { ...ON_WOOD, fill: "#ffdf94" };
/** For the captions of numbers on lacquer. */
export const CAPTION: TextStyle = { ...SERIF, weight: 700, size: 23, fill: "#d8b07a" };

/**
 * Returns a copy, so the shared style keeps its size.
 */
export const sized = (style: TextStyle, size: number): TextStyle => ({ ...style, size });
