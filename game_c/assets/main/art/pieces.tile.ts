import type { TextStyle } from "#engine/draw";
import { box, middle, picture, text } from "#engine/layout";
import { tile } from "#tools/tile";

const SERIF: TextStyle = { font: "Noto Serif SC", weight: 900, size: 36, fill: "#ffe9c4" };
const ON_GOLD: TextStyle = { ...SERIF, size: 40, fill: "#4a2208", shadows: [{ color: "#ffeebb", y: 2 }] };
const BRUSHED: TextStyle = { font: "Ma Shan Zheng", size: 42, spacing: 0.14, fill: "#ffdf9e" };

const put = (path: string, x: number, y: number, w?: number, h?: number) =>
  picture("piece", `${path}.png`, middle(x, y, w, h));
const word = (words: string, style: TextStyle, x: number, y: number) => text("word", words, style, middle(x, y));

const place = (i: number) =>
  box("place", { x: 15 + (i % 3) * 240, y: 202 + Math.floor(i / 3) * 340 }, [
    put("cabinet/niche-back", 120, 119),
    put("cabinet/niche", 120, 170),
    put(i < 4 ? "ui/plus" : "ui/lock", 120, 112, 90),
    i < 4 && put("ui/plate", 44, 41, 44, 38),
    word("富贵吉祥", BRUSHED, 120, 261),
    [0, 1, 2, 3, 4].map((n) =>
      put(`resources/goodsview/img_goods_star${n < 4 - i ? "" : "_off"}`, 48 + n * 36, 302, 32),
    ),
  ]);

export const cabinet = tile("Pieces: the cabinet", ({ add }) =>
  add(
    box("cabinet", {}, [
      put("cabinet/wall", 375, 812),
      [put("cabinet/top", 375, 72), put("cabinet/foot", 375, 1423, 750, 402)],
      [put("ui/counter", 130, 146, 188, 60), put("resources/basic/img_icon_coin", 62, 146, 72)],
      [put("ui/counter", 354, 146, 148, 60), put("ui/star-large", 306, 146, 72)],
      [word("3460", SERIF, 152, 146), word("19", SERIF, 378, 146)],
      Array.from({ length: 9 }, (_, i) => place(i)),
      [put("ui/button-amber", 108, 1320, 164, 116), put("ui/crown", 108, 1318, 54)],
      [put("ui/button-gold", 375, 1320, 320, 116), word("购买原石", { ...ON_GOLD, size: 56 }, 375, 1318)],
      put("ui/button-off", 642, 1320, 164, 116),
      put("cabinet/fret", 375, 1490),
      put("resources/basic/hand", 200, 400, 130),
    ]),
  ),
);

export const panels = tile("Pieces: panels", { background: "#2a1d19" }, ({ add }) =>
  add(
    box("panels", {}, [
      [
        put("ui/plate", 375, 130, 260, 66),
        word("钛合金锯台", { ...ON_GOLD, size: 32 }, 375, 130),
        put("ui/back", 70, 130),
      ],
      [put("ui/panel", 375, 290, 402, 132), word("普通矿区", { ...BRUSHED, size: 76, spacing: 0.08 }, 375, 290)],
      [put("ui/panel", 375, 760, 552, 592), put("ui/close", 650, 466, 84), put("ui/coin-large", 375, 700, 190)],
      [put("ui/button-gold", 375, 960, 360, 96), put("ui/video", 275, 958), word("免费领取", ON_GOLD, 400, 958)],
      [put("ui/panel", 375, 1400, 674, 372), put("ui/saw", 100, 1284, 72)],
      [put("ui/groove", 415, 1284, 527, 48), put("ui/filling", 336, 1284, 369, 48)],
      [0, 1, 2].map((i) => put(`resources/gameview/img_cut_${i}`, 275 + i * 100, 1384, 56)),
      ["dark", "amber-down", "gold-down"].map((name, i) => put(`ui/button-${name}`, 168 + i * 207, 1500, 186, 96)),
    ]),
  ),
);
