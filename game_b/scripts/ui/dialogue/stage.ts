import { skeleton } from "#engine/figures";
import { at, box, FILL, mask, middle, picture, shape, text } from "#engine/layout";
import { PAGE, SIGN, sized, TALK, ui } from "../../../assets/pieces";

/** Its upper edge hides the legs of whoever speaks, and its lower one hangs over that of the screen. */
const BOX = { w: PAGE.w, h: 384 };
const WORDS = { ...sized(TALK, 36), lineHeight: 1.5 };
const HINT = { ...sized(TALK, 28), fill: "#b05a22" };

/** A warm haze, in which the place steps back behind the speaker. */
const haze = [
  picture("haze", "dialogue://haze", { ...PAGE, follow: FILL }),
  picture("glow", "dialogue://glow", at(0, 60, 900, 900)),
];

const portrait = box("$npcNd", at(-235, 43, 236, 354), [
  picture("ground", "dialogue://portrait-ground", { w: 236, h: 354 }),
  mask("window", middle(118, 177, 224, 342), [picture("$npcSp", null, { ...at(0, -171), pivot: [0.5, 1] })]),
  picture("frame", "dialogue://portrait-frame", { w: 236, h: 354 }),
]);

const nameplate = picture(
  "$nameNd",
  "publicRes://ui/nameplate",
  { from: "anchor", x: -331, y: 193, pivot: [0, 0.5], w: 180, h: 66 },
  [text("$nameLb", "", sized(SIGN, 35), { ...middle(90, 32), follow: { x: 0.5 } })],
);

/** Who speaks, and the box with the words, from the middle of the page. */
export const stage = [
  haze,
  skeleton("$npcSkel", null, { ...at(0, -600), pivot: [0.5, 1], scale: 2.72 }),
  picture("$itemSp", null, at(0, 120)),
  shape("$npcMask", { ...PAGE, follow: FILL, fill: "#2b1b4d80" }),
  box("$dialogNd", { ...middle(375, PAGE.h - BOX.h / 2, BOX.w, BOX.h), follow: { y: 1 } }, [
    ui("panel", at(0, -20, BOX.w + 52, BOX.h + 40)),
    text("$dialogLb", "", WORDS, { ...at(0, 16, 690, 220), align: "left", verticalAlign: "top" }),
    portrait,
    nameplate,
  ]),
];

/** Shown once a line stands whole. */
export const sign = box("$skipNd", { ...middle(662, PAGE.h - 66, 130, 50), follow: { y: 1 } }, [
  text("$skipLb", "跳过", HINT, { ...at(-14, 0, 100, 50), align: "right" }),
  picture("next", "dialogue://next", at(52, 0)),
]);
