/*
 * Text styles shared by the screens, mostly variations of PLAIN that override a few of its fields,
 * while the two brush styles stand alone and take nothing from it.
 */
import type { TextStyle } from "#engine/draw";

export const PLAIN: TextStyle = {
  font: "Noto Serif SC",
  weight: 900,
  size: 28,
  fill: "#ffe9c4",
  shadows: [{ color: "#000", y: 2, blur: 3 }],
};

export const NUMBER: TextStyle = { ...PLAIN, fill: "#ffcf7a" };

/** For numbers on top of pictures. */
export const RIMMED: TextStyle = { ...PLAIN, size: 44, fill: "#fff0b8", outline: { color: "#6b3408", width: 0.19 } };

/** Background of the guide's text. */
export const GUIDE_PLATE = { tipsTxtBgColor: "#0c0705ee", tipsTxtPadding: "8,20,8,20" };

/**
 * Giving `shadows` replaces PLAIN's whole list, so the black blur is gone. The pale line one pixel
 * below makes the dark letters look cut in.
 */
export const ENGRAVED: TextStyle = { ...PLAIN, fill: "#3a1c0a", shadows: [{ color: "#ffeebb", y: 1 }] };

export const BRUSHED: TextStyle = {
  font: "Ma Shan Zheng",
  size: 42,
  spacing: 0.14,
  fill: "#ffdf9e",
  shadows: [{ color: "#000", y: 2, blur: 2 }],
};

export const TITLE: TextStyle = {
  font: "Ma Shan Zheng",
  size: 124,
  spacing: 0.08,
  fill: [
    [0.12, "#fffbe6"],
    [0.46, "#ffe08a"],
    [0.67, "#eba94a"],
    [0.94, "#ffe9b0"],
  ],
  shadows: [
    { color: "#2a1004", blur: 2 },
    { color: "#2a1004", y: 4, blur: 2 },
    { color: "#ff9d3a55", blur: 32 },
  ],
};
