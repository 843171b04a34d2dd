import { box, type Child, type ElementOptions, middle, shape, text } from "#engine/layout";
import { Color } from "#engine/math";
import { tile } from "#tools/tile";
import { Label } from "./label";
import type { TextStyle } from "./style";

const SERIF = { font: "Noto Serif SC", weight: 900, size: 36 };
const ON_PAPER: TextStyle = { ...SERIF, fill: "#4a2612" };
const ON_GOLD: TextStyle = { ...SERIF, size: 44, fill: "#5a2c0a", outline: { color: "#ffe7a4", width: 0.11 } };
const ON_WOOD: TextStyle = {
  ...SERIF,
  fill: "#ffe9bd",
  outline: { color: "#2a1208", width: 0.13 },
  shadows: [{ color: "#140600a0", y: 2, blur: 2.4 }],
};

const BRUSHED_GOLD: TextStyle = {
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
const ENGRAVED: TextStyle = {
  ...SERIF,
  size: 40,
  spacing: 0.1,
  fill: "#4a2208",
  shadows: [{ color: "#ffeebb", y: 2 }],
};
const GUIDE: TextStyle = {
  font: "SimHei",
  size: 35,
  shadows: [
    { color: "#000", blur: 6 },
    { color: "#000", blur: 6 },
    { color: "#000", y: 2, blur: 10 },
  ],
};

const ROUND = { font: "Fredoka, ZCOOL KuaiLe", weight: 700, size: 48 };
const CANDY_RED: TextStyle = { ...ROUND, size: 50, outline: { color: "#a81812", width: 0.2, drop: 0.06 } };
const CANDY_GOLD: TextStyle = { ...ROUND, size: 58, outline: { color: "#b45a05", width: 0.18, drop: 0.06 } };
const CANDY_INK: TextStyle = { ...ROUND, size: 30, fill: "#23508f", outline: { color: "#fff", width: 0.22 } };
const READOUT: TextStyle = { ...ROUND, size: 42, outline: { color: "#1a4e99", width: 0.1 } };

const sheet = (y: number, fill: string, children: Child[]) => shape("sheet", { y, w: 750, h: 560, fill }, children);
const word = (words: string, style: TextStyle, x: number, y: number) =>
  text("word", words, style, { ...middle(x, y), rich: true });
const plate = (words: string, style: TextStyle, fill: string, place: ElementOptions) =>
  shape("plate", { ...place, fill, radius: Infinity }, [text("word", words, style, { w: place.w, h: place.h })]);

export const hands = tile("Letters: the hand of each game", ({ add }) =>
  add(
    box("hands", {}, [
      sheet(0, "#5b3420", [
        word("2164", { ...ON_WOOD, fill: "#ffdf94" }, 140, 60),
        word("今日应付", { ...SERIF, weight: 700, size: 23, fill: "#d8b07a" }, 330, 60),
        word("38,060", { ...ON_WOOD, size: 80, fill: "#ffdf94" }, 570, 60),
        shape("paper", { x: 75, y: 140, w: 600, h: 330, fill: "#f3e6c4", radius: 8 }, [
          word("买家出价[color=#cd5801][size=46]3806[/size][/color]", ON_PAPER, 300, 70),
          word("购买这块玉器,同意吗？", ON_PAPER, 300, 128),
          plate("算了", { ...ON_WOOD, size: 44 }, "#7a4a2a", middle(155, 240, 240, 90)),
          plate("成交", ON_GOLD, "#f2b84a", middle(445, 240, 240, 90)),
        ]),
      ]),
      sheet(520, "#4a2410", [
        word("财运亨通", BRUSHED_GOLD, 375, 120),
        plate("双倍领取", ENGRAVED, "#e9b565", middle(230, 290, 340, 92)),
        word("600", { ...SERIF, size: 68, fill: "#ffcf7a", shadows: [{ color: "#000", y: 2, blur: 3 }] }, 570, 290),
        word("按住屏幕，打磨玉石", GUIDE, 375, 420),
      ]),
      sheet(1020, "#bfdeff", [
        plate("完成度: 92%", CANDY_RED, "#f5433a", middle(250, 80, 440, 90)),
        word("第 [color=#ffd84a]12[/color] 关", READOUT, 610, 80),
        word("+92", { ...CANDY_GOLD, size: 124 }, 375, 210),
        plate("5 倍领取", CANDY_GOLD, "#ffc52e", middle(375, 350, 540, 120)),
        plate("下一关", { ...ROUND, fill: "#23508f" }, "#fff", middle(375, 480, 310, 100)),
        word("分享录屏", CANDY_INK, 640, 480),
      ]),
    ]),
  ),
);

const STORY = "老板说：“这块石头（约12.5kg）皮壳细腻，开窗见绿……要不要赌一把？”";

const NOT_IN_THE_FONT = String.fromCodePoint(0x9f98, 0x416);

export const fits = tile("Letters: fits", { background: "#5b3420" }, async ({ add, button }) => {
  const card = (x: number, y: number, w: number, h: number, words: string, options: Parameters<typeof text>[3] = {}) =>
    shape("card", { x, y, w, h, fill: "#f3e6c4" }, [text("word", words, ON_PAPER, { w, h, ...options })]);
  const cards = await add(
    box("fits", {}, [
      card(30, 30, 330, 290, STORY, { fit: "wrap", align: "left" }),
      card(
        390,
        30,
        330,
        290,
        `出价[color=#cd5801]9999[/color]，[size=56]大[/size]小字混排，靠右。\n缺字：${NOT_IN_THE_FONT}`,
        {
          fit: "wrap",
          align: "right",
          rich: true,
        },
      ),
      card(30, 350, 210, 70, "购买"),
      card(270, 350, 210, 70, "购买一块超级原石"),
      card(510, 350, 210, 70, "1,234,567,890.5"),
      card(30, 450, 330, 140, STORY),
      card(390, 450, 330, 140, STORY, { fit: "clip", align: "left", verticalAlign: "top" }),
      card(30, 620, 330, 60, STORY, { fit: "clip", align: "left" }),
      word("细体[b]粗体 Bold[/b] AVATAR", GUIDE, 555, 650),
      text("small", "缩小到三分之一的字", { ...ON_WOOD, size: 72 }, { ...middle(160, 760), scale: 1 / 3 }),
      text("turned", "转过的字 45°", ON_WOOD, { ...middle(520, 780), turn: -12 }),
      text("large", "放大三倍", ON_WOOD, { ...middle(375, 920), scale: 3 }),
    ]),
  );
  button("Red", () => {
    for (const label of cards.getComponentsInChildren(Label)) label.color = Color.from("#ff5050");
  });
});

export const crowd = tile("Letters: 300 prices", { background: "#5b3420" }, async ({ add, button }) => {
  const style = { ...ON_WOOD, size: 24 };
  const prices = Array.from({ length: 300 }, (_, index) =>
    text("price", `${index * 37}`, style, middle(48 + (index % 8) * 93, 30 + Math.floor(index / 8) * 40)),
  );
  const labels = (await add(box("crowd", {}, prices))).getComponentsInChildren(Label);
  let tick = 0;
  const race = (every: number) => {
    labels[0].unscheduleAll();
    labels[0].schedule(() => {
      for (let index = ++tick % every; index < labels.length; index += every)
        labels[index].text = `${index * 37 + tick * 7}`;
    });
  };
  button("Each changes every 0.1 s", () => race(6));
  button("Each changes every tick", () => race(1));
});
