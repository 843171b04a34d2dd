/*
 * Arranges the interface pictures into two preview tiles, one of a page and one of the wheel, to
 * show how the pieces look together at real sizes. `ui` and `word` place pictures and texts by
 * their middle, and both tiles share `head`. Pieces are listed from back to front, so a button
 * comes before its text.
 */
import type { TextStyle } from "#engine/draw";
import { box, middle, picture, text } from "#engine/layout";
import { tile } from "#tools/tile";

/**
 * A Latin and a Chinese typeface, since labels such as "5 倍领取" mix both scripts.
 */
const ROUND = { font: "Fredoka, ZCOOL KuaiLe", weight: 700 };
const PLAIN: TextStyle = { ...ROUND, size: 48, fill: "#23508f" };
const ON_GOLD: TextStyle = { ...ROUND, size: 58, outline: { color: "#b45a05", width: 0.18, drop: 0.06 } };
const ON_RED: TextStyle = { ...ROUND, size: 50, outline: { color: "#a81812", width: 0.2, drop: 0.06 } };
const READOUT: TextStyle = { ...ROUND, size: 36, outline: { color: "#1a4e99", width: 0.1 } };

/**
 * `tint` colours the white signs. It comes last, so a tinted picture has to give its width and
 * height too.
 */
const ui = (name: string, x: number, y: number, w?: number, h?: number, tint?: string) =>
  picture(name, `ui/${name}.png`, { ...middle(x, y, w, h), tint });
const word = (words: string, style: TextStyle, x: number, y: number) => text("word", words, style, middle(x, y));

const head = [
  [ui("readout", 590, 132, 204, 50), ui("coin", 492, 132), word("6.2k", READOUT, 586, 132)],
  [ui("key-mint", 682, 133, 62, 62), ui("sign-plus", 682, 130, 32), ui("film", 706, 158, 34)],
  [ui("key-white", 82, 136, 96, 86), ui("sign-back", 79, 132, 42, 42, "#23508f")],
];

/**
 * Content sits about 6 above the middle of a raised tile, because the lower edge takes 13 of the
 * height. On the pressed button the text moves from 1234 to 1244, the same 10 (13 - 3) by which
 * `tile` lowers the face. The filling of the bar is narrower but starts at the same left edge: 375
 * - 519 / 2 and 335 - 439 / 2 are both 115.5.
 */
export const page = tile("Pieces: a page", { background: "#bfe0ff" }, ({ add }) =>
  add(
    box("page", {}, [
      head,
      [ui("panel", 375, 620, 694, 712), ui("ribbon", 375, 250), word("皮肤", ON_RED, 375, 240)],
      [ui("cell-mint", 159, 474, 196, 250), ui("card", 159, 468, 172, 212), ui("icon-house", 159, 468)],
      [ui("badge-mint", 235, 372, 60), ui("sign-tick", 235, 371, 32)],
      [ui("hollow", 375, 474, 184, 234), ui("sign-mystery", 375, 474), ui("cell-white", 591, 474, 196, 250)],
      ["gold", "gold-down", "off"].map((tone, i) => ui(`pill-${tone}`, 159 + i * 216, 680, 190, 76)),
      [ui("bar", 375, 810, 519, 38), ui("bar-filling", 335, 810, 439, 38)],
      [ui("page-now", 355, 920), ui("page-other", 395, 920)],
      [ui("button-gold", 375, 1080, 540, 136), ui("film", 256, 1073), word("5 倍领取", ON_GOLD, 420, 1073)],
      [ui("button-white", 200, 1240, 310, 112), word("下一关", PLAIN, 200, 1234)],
      [ui("button-white-down", 550, 1240, 310, 112), word("下一关", PLAIN, 550, 1244)],
      ["calendar", "wheel", "clipboard", "house"].map((icon, i) => [
        ui("badge-blue", 105 + i * 180, 1430, 132),
        ui(`icon-${icon}`, 105 + i * 180, 1428, icon === "wheel" ? 98 : 74),
      ]),
      ui("dot", 512, 1382),
    ]),
  ),
);

/**
 * The rays come first so that they stay behind the wheel. Rays, face and hub share the middle 375,
 * 730 and have to be moved together.
 */
export const wheel = tile("Pieces: the wheel", { background: "#5a93d8" }, ({ add }) =>
  add(
    box("wheel", {}, [
      ui("rays", 375, 730),
      head,
      picture("face", "wheel/face.png", middle(375, 730)),
      picture("hub", "wheel/hub.png", middle(375, 730)),
      [ui("button-gold", 375, 1240, 480, 136), word("免费抽奖", ON_GOLD, 375, 1233)],
      [ui("badge-mint", 640, 1430), ui("sign-again", 640, 1428), ui("trail", 250, 1400), ui("hand", 470, 1465)],
    ]),
  ),
);
