import type { TextStyle } from "#engine/draw";

const INK = "#3b2136";
const ROUND = "Figures, ZCOOL KuaiLe, Noto Sans SC";

/** Text colours for gain and loss on paper. */
export const [GAIN, LOSS] = ["#29972c", "#d93123"];
/** Text colours for sufficient and insufficient amounts on dark backgrounds. */
export const [ENOUGH, MISSING] = ["#afffb1", "#ff7760"];
/** Text colours for highlighted words and for prices. */
export const [STRESS, PRICE] = ["#d9482f", "#c9591f"];

/** For titles, buttons and signs. */
export const SIGN: TextStyle = {
  font: ROUND,
  size: 38,
  fill: "#fff3d0",
  outline: { color: INK, width: 0.22, drop: 0.07 },
};
/** For the captions of buttons with an icon. */
export const CAPTION: TextStyle = { ...SIGN, size: 27, fill: "#ffffff" };
/** For disabled buttons. */
export const SIGN_OFF: TextStyle = { ...SIGN, outline: { color: "#6b5f75", width: 0.22, drop: 0.07 } };
/** For longer texts on paper. */
export const TALK: TextStyle = { font: "Noto Sans SC", weight: 700, size: 28, fill: "#4a2b3c" };
/** For longer texts on dark backgrounds. */
export const TALK_LIGHT: TextStyle = { ...TALK, fill: "#fff3dc" };
/** For important amounts. */
export const AMOUNT: TextStyle = {
  font: "Amounts, Noto Sans SC",
  size: 31,
  fill: "#ffffff",
  outline: { color: INK, width: 0.22, drop: 0.07 },
};

export const sized = (style: TextStyle, size: number): TextStyle => ({ ...style, size });
export const coloured = (style: TextStyle, fill: string): TextStyle => ({ ...style, fill });

/** The approximate width of a text, to choose the size of its background. */
export const widthOf = (text: string, size: number) =>
  [...text].reduce((sum, letter) => sum + (letter < "\u2000" ? 0.58 : 1), 0) * size;
