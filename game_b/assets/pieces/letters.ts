import type { TextStyle } from "#engine/draw";

const INK = "#3b2136";
const ROUND = "Figures, ZCOOL KuaiLe, Noto Sans SC";

/** Gain and loss, on paper. */
export const [GAIN, LOSS] = ["#29972c", "#d93123"];
/** Enough and too little, on slate. */
export const [ENOUGH, MISSING] = ["#afffb1", "#ff7760"];
/** Names and words that matter, within a text; a price. */
export const [STRESS, PRICE] = ["#d9482f", "#c9591f"];

/** Titles, buttons and boards. */
export const SIGN: TextStyle = {
  font: ROUND,
  size: 38,
  fill: "#fff3d0",
  outline: { color: INK, width: 0.22, drop: 0.07 },
};
/** On keys with a picture. */
export const CAPTION: TextStyle = { ...SIGN, size: 27, fill: "#ffffff" };
/** On a button that is switched off. */
export const SIGN_OFF: TextStyle = { ...SIGN, outline: { color: "#6b5f75", width: 0.22, drop: 0.07 } };
/** Whatever is to be read, on paper. */
export const TALK: TextStyle = { font: "Noto Sans SC", weight: 700, size: 28, fill: "#4a2b3c" };
/** The same on slate and on dark ground. */
export const TALK_LIGHT: TextStyle = { ...TALK, fill: "#fff3dc" };
/** Amounts that must be seen at a glance. */
export const AMOUNT: TextStyle = {
  font: "Amounts, Noto Sans SC",
  size: 31,
  fill: "#ffffff",
  outline: { color: INK, width: 0.22, drop: 0.07 },
};

export const sized = (style: TextStyle, size: number): TextStyle => ({ ...style, size });
export const coloured = (style: TextStyle, fill: string): TextStyle => ({ ...style, fill });

/** Near enough to lay a plate round a text before it is drawn. */
export const widthOf = (text: string, size: number) =>
  [...text].reduce((sum, letter) => sum + (letter < "\u2000" ? 0.58 : 1), 0) * size;
