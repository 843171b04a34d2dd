import { skeleton } from "#engine/figures";
import { at, box, type Child, FILL, mask, middle, type PictureOptions, picture, shape, text } from "#engine/layout";
import { PAGE, SIGN, sized, TALK, ui } from "../../../assets/pieces";

/** The text box. Its upper edge hides the figure's legs; its lower edge extends below the screen. */
const BOX = { w: PAGE.w, h: 384 };
const HINT = { ...sized(TALK, 28), fill: "#b05a22" };

const WORDS = { ...sized(TALK, 36), lineHeight: 1.5 };

/** The letters don't shrink to the box, since they would do that one by one while the text is typed. */
export const typed = (x: number, width: number) =>
  text("$dialogLb", "", WORDS, { ...at(x, 16, width, 220), align: "left", verticalAlign: "top", fit: "clip" });

/** The text box. Positions of children are relative to its middle. */
export const wordsBox = (children: readonly Child[]) =>
  box("$dialogNd", { ...middle(375, PAGE.h - BOX.h / 2, BOX.w, BOX.h), follow: { y: 1 } }, [
    box("sheet", at(0, 0, BOX.w, BOX.h), [ui("panel", at(0, -20, BOX.w + 52, BOX.h + 40)), children]),
  ]);

/** The player's portrait, next to the text. */
export const portrait = (address: string | null = null) =>
  box("$npcNd", at(-235, 43, 236, 354), [
    picture("ground", "dialogue://portrait-ground", { w: 236, h: 354 }),
    mask("window", middle(118, 177, 224, 342), [picture("$npcSp", address, { ...at(0, -171), pivot: [0.5, 1] })]),
    picture("frame", "dialogue://portrait-frame", { w: 236, h: 354 }),
  ]);

export const nameplate = (options: PictureOptions) =>
  picture("$nameNd", "publicRes://ui/nameplate", { from: "anchor", w: 180, h: 66, ...options }, [
    text("$nameLb", "", sized(SIGN, 35), { ...middle(90, 32), follow: { x: 0.5 } }),
  ]);

/** Shown when a line is complete. */
export const sign = (options: PictureOptions) =>
  box("$skipNd", { ...options, w: 130, h: 50 }, [
    text("$skipLb", "跳过", HINT, { ...middle(51, 25, 100, 50), align: "right" }),
    picture("next", "dialogue://next", middle(117, 25)),
  ]);

/** The speaking figure in front of a blurred background, and the text box. */
export const stage = [
  picture("haze", "dialogue://haze", { ...PAGE, follow: FILL }),
  picture("glow", "dialogue://glow", at(0, 60, 900, 900)),
  skeleton("$npcSkel", null, { ...at(0, -600), pivot: [0.5, 1], scale: 2.72 }),
  picture("$itemSp", null, at(0, 120)),
  shape("$npcMask", { ...PAGE, follow: FILL, fill: "#2b1b4d80" }),
  picture("$feastNd", "dialogue://feast", {
    ...{ x: 375, y: PAGE.h - BOX.h + 24, pivot: [0.5, 1], follow: { y: 1 }, hidden: true },
  }),
  wordsBox([
    typed(0, 690),
    portrait("publicRes://img/portrait/1001_1"),
    nameplate({ x: -331, y: 193, pivot: [0, 0.5] }),
  ]),
];

/** Placed in the corner of the screen, above the black screen of a narration. */
export const cornerSign = sign({ ...middle(662, PAGE.h - 66), follow: { y: 1 } });
