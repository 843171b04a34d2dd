/*
 * Puts the separate pictures together into three sample screens, so that they can be judged side
 * by side in their places. Small helpers turn a name and a middle point into a picture or a word.
 * The counter scene in `market` is shared by the first two screens, which add their own pieces
 * after it. Positions are fixed numbers on a page of 750 by 1624, and nothing here reacts to
 * input.
 */
import type { TextStyle } from "#engine/draw";
import { box, middle, picture, shape, text } from "#engine/layout";
import { tile } from "#tools/tile";

const SERIF = { font: "Noto Serif SC", weight: 900, size: 36 };
/**
 * The styles differ by background: dark letters on paper, pale ones with a dark outline on wood.
 * Single words override only the size.
 */
const ON_PAPER: TextStyle = { ...SERIF, fill: "#4a2612" };
const ON_WOOD: TextStyle = { ...SERIF, fill: "#ffe9bd", outline: { color: "#2a1208", width: 0.13 } };
const ON_GOLD: TextStyle = { ...SERIF, size: 46, fill: "#5a2c0a", outline: { color: "#ffe7a4", width: 0.11 } };

/**
 * Binds a folder first, so that later calls need just the name. The folder must end with a slash,
 * since the name is appended directly. The position is the picture's middle, and the size can be
 * left out.
 */
const from = (folder: string) => (name: string, x: number, y: number, w?: number, h?: number) =>
  picture(name, folder + name, middle(x, y, w, h));
const [ui, shop] = ["resources://ui/", "kelto://shop/"].map(from);
const resource = from("resources://");
const place = (name: string) => picture("place", `kelto://places/${name}`);
const word = (words: string, style: TextStyle, x: number, y: number) => text("word", words, style, middle(x, y));

/**
 * Shows a slider at half. With x = 426 and width = 360, the groove spans 246 to 606 and the
 * filling 248 to 424, so it starts 2 inside the groove and stops 2 before the grip's middle.
 */
const slider = (x: number, y: number, width: number) => [
  ui("groove", x, y, width, 14),
  ui("groove-filling", x - width / 4, y, width / 2 - 4, 10),
  ui("grip", x, y),
];

/**
 * Entries go from back to front: the place comes first, and words follow the pieces they stand on.
 */
const market = [
  [
    place("counter"),
    shop("beam", 375, 97),
    shop("cushion", 530, 1180),
    ui("glow", 530, 1150),
    ui("sparkle", 690, 1050),
  ],
  [ui("pill", 137, 141, 206, 58), resource("gold", 52, 141, 84), word("2764", ON_WOOD, 146, 141)],
  [ui("pill", 395, 141, 250, 58), ui("knob", 598, 141, 76), ui("gear", 598, 141, 43)],
  [ui("knob", 692, 141, 76), ui("sign-question", 692, 141, 42)],
  [shop("tag", 180, 1250, 122, 48), shop("tag-thread", 180, 1218), word("1318", { ...ON_PAPER, size: 30 }, 180, 1253)],
  [shop("tab-chosen", 130, 1512), shop("tab", 375, 1522), shop("tab", 620, 1522), shop("bubble", 624, 1357)],
  [shop("stone", 130, 1458), shop("chisel", 375, 1474), shop("pendant", 620, 1474)],
  [word("进货", ON_PAPER, 130, 1536), word("开石", ON_WOOD, 375, 1540), word("出售", ON_WOOD, 620, 1540)],
];

/**
 * The first button has a word alone, while the second shifts its word 24 to the right of its
 * middle to make room for the video sign.
 */
export const buying = tile("Pieces: the counter", ({ add }) =>
  add(
    box("buying", {}, [
      market,
      [ui("card", 375, 560), word("购买这块玉器,同意吗？", ON_PAPER, 375, 510)],
      [ui("button-wood", 230, 630, 250, 104), word("算了", { ...ON_WOOD, size: 44 }, 230, 625)],
      [ui("button-gold", 520, 630, 250, 104), ui("video", 452, 624), word("成交", ON_GOLD, 544, 625)],
      [ui("strip", 375, 820), word("点击原石选购", ON_PAPER, 375, 820), shop("band", 180, 1000)],
    ]),
  ),
);

/**
 * The veil comes between the market and the window, so it darkens the one and not the other. Of
 * the two switches, the left has its grip 29 left of the middle and no filling, and the right has
 * its grip 29 to the right with one.
 */
export const windows = tile("Pieces: a window", ({ add }) =>
  add(
    box("window", {}, [
      market,
      shape("veil", { w: 750, h: 1624, fill: "#0000008c" }),
      [ui("window", 375, 800, 608, 712), ui("knob", 658, 466), ui("sign-cross", 658, 466)],
      [word("设置", { ...ON_PAPER, size: 46 }, 375, 530), word("音乐", ON_PAPER, 174, 640), slider(426, 640, 360)],
      [ui("switch", 200, 740), ui("grip", 171, 740), ui("switch", 550, 740), ui("switch-filling", 550, 740)],
      ui("grip", 579, 740),
      ["gold", "diamond", "energy"].map((name, i) => resource(name, 215 + i * 160, 880)),
      [ui("button-red", 245, 1040, 240, 116), ui("button-red-down", 505, 1040, 240, 116)],
    ]),
  ),
);

/**
 * The twelve tiles form two rows of six, 115 apart: i = 7 is column 1, row 1, thus 202, 1187. The
 * grid's middle is 374.5, 1129.5, which matches the tray at 375, 1130.
 */
export const bench = tile("Pieces: the bench", ({ add }) =>
  add(
    box("bench", {}, [
      [place("bench"), ui("slate", 375, 211, 694, 210), word("3250", { ...ON_WOOD, size: 80 }, 375, 196)],
      [
        shop("brush-ring", 300, 640, 60),
        shop("price-up", 300, 570),
        shop("price-down", 450, 570),
        shop("gavel", 600, 570),
      ],
      shop("tray", 375, 1130),
      Array.from({ length: 12 }, (_, i) => ui("tile", 87 + (i % 6) * 115, 1072 + Math.floor(i / 6) * 115)),
      [shop("brush", 62, 1360), slider(234, 1360, 244), shop("lens", 424, 1360), slider(596, 1360, 244)],
      [ui("button-wood", 150, 1490, 240, 118), ui("button-off", 505, 1490, 430, 118)],
    ]),
  ),
);
