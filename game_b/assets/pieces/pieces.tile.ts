/*
 * Builds a single preview tile that shows the shared pieces side by side, so that a change to one
 * can be compared with the rest. Small helpers place pictures, icons, words and evenly spaced
 * rows, and six lists of children use them, one list for each band of the sheet. The lists are
 * fixed data built once when the module loads. Positions are absolute, so moving or widening a
 * piece means checking its neighbours by hand.
 */
import { box, type Child, middle, picture, text } from "#engine/layout";
import { tile } from "#tools/tile";
import * as pieces from ".";

const { CAPTION, SIGN, sized, TALK, ui } = pieces;

const res = (name: string, x: number, y: number, w?: number, h?: number) =>
  picture("", `publicRes://${name}`, middle(x, y, w, h));
const item = (icon: number, x: number, y: number, size: number) => res(`img/itemIcon/${icon}`, x, y, size, size);
const word = (words: string, x: number, y: number, size = 24) => text("", words, sized(TALK, size), middle(x, y));
/**
 * Calls `draw` once per thing with its x already worked out, so the eight icons that start at 110
 * with a step of 183 end at 110 + 7 * 183 = 1391. The result is a nested list, which the lists
 * below hold as one child. An empty `things` gives an empty row.
 */
const row = <Thing>(
  things: readonly Thing[],
  x: number,
  step: number,
  draw: (thing: Thing, x: number, i: number) => Child,
) => things.map((thing, i) => draw(thing, x + i * step, i));

/**
 * The third button repeats the first with `interactable: false`, to show both states. The sign
 * keys start at 1216, just after the video button ends at 900 + 300 = 1200.
 */
const buttons: Child[] = [
  pieces.mainButton("", "放入背包", { x: 30, y: 30, w: 270, h: 92, size: 36 }),
  pieces.travelButton("", "返回", { x: 320, y: 30, w: 270, h: 92, size: 36 }),
  pieces.mainButton("", "放入背包", { x: 610, y: 30, w: 270, h: 92, size: 36, interactable: false }),
  pieces.videoButton("", "双倍领取", { x: 900, y: 30, w: 300, h: 92, size: 36 }),
  row(["back", "close", "plus", "minus"] as const, 1216, 70, (sign, x) =>
    pieces.signKey("", sign, { x, y: 34, scale: 0.78 }),
  ),
];

const plates: Child[] = [
  pieces.hudKey("", "bag", "背包", { x: 30, y: 160 }),
  pieces.hudKey("", "home", "回家", { x: 166, y: 160 }),
  pieces.purse("", "38.64万", { x: 312, y: 186 }),
  pieces.nameplate("", "唐雨薇", { x: 530, y: 180 }),
  pieces.tag("", "玉佛吊坠", "violet", { ...middle(846, 214), size: 34 }),
  pieces.price("", "[color=#a8501f]1.2万[/color]", 1026, 214, 34),
  pieces.orderPanel("", { x: 1130, y: 150 }, [
    pieces.orderRow("", "胡萝卜", "1/3", {}),
    pieces.orderRow("", "番茄", "2/2", { enough: true }),
  ]),
  pieces.wanted("", 1450, 200),
];

const markers: Child[] = [
  pieces.buildingHint("", { x: 560, y: 410, turn: 16 }),
  pieces.buildingHint("", { x: 665, y: 410, turn: -16 }),
  pieces.buttonHint("", { x: 765, y: 404 }),
  res("hud/contract", 880, 360),
  pieces.earnings("", "", "4.32万", { x: 1050, y: 400 }),
  pieces.bubble("", "还有没有加价的", { x: 1190, y: 306, w: 264, h: 80 }),
];

/**
 * In the quality row the rays come before the icon, so they lie behind it. Index 0 gets no rays,
 * because `i > 0 &&` yields false there; the first tint only keeps the other three aligned with
 * their index.
 */
const jade: Child[] = [
  row([120001, 120002, 120003, 120004, 120005, 120006, 120007, 121018], 110, 183, (icon, x) => item(icon, x, 520, 180)),
  row([130001, 130004, 130006, 130008], 190, 270, (icon, x, i) => [
    i > 0 &&
      picture("", "publicRes://ui/rays", {
        ...middle(x, 730, 330, 330),
        tint: ["", "#8fd4ff", "#c99aff", "#ffd75e"][i],
      }),
    item(icon, x, 730, 230),
    word(`品质 ${i}`, x, 850),
  ]),
  row([140013, 140014, 140015, 140017], 110, 190, (icon, x) => item(icon, x, 1000, 230)),
  row([9001, 80010, 80003, 9002], 880, 166, (icon, x) => item(icon, x, 950, 100)),
  row([9003, 9004, 1, 80041], 880, 166, (icon, x) => item(icon, x, 1070, 100)),
  picture("", "publicRes://img/seedIcon/80006", middle(1300, 730, 150, 150)),
];

const materials: Child[] = [
  row(["boards", "tin", "awning", "rock"], 160, 270, (name, x) => res(`scenery/${name}`, x, 1240)),
  pieces.panel("", { x: 1110, y: 1190, w: 340, h: 150, title: "置喜重" }, []),
  row([0, 1, 2, 3], 90, 130, (quality, x) => res(`ui/tile-${quality}`, x, 1430, 110, 110)),
  ui("chip", { x: 590, y: 1400, w: 190, h: 60 }),
  res("ui/video", 830, 1430),
  res("ui/badge", 900, 1430),
  pieces.bar("", "sun", { x: 950, y: 1400, w: 240, progress: 0.6 }),
  pieces.goldSlider("", { x: 1240, y: 1400, w: 200, progress: 0.4 }),
];

/**
 * The same five letters appear in both lettering styles, one row above the other with the same
 * step, so their shapes can be compared directly.
 */
const controls: Child[] = [
  row(["全部", "物品", "道具"], 30, 165, (title, x, i) => pieces.tab("", title, { x, y: 1530, isChecked: i === 0 })),
  pieces.switchFace("", false, { x: 30, y: 1630 }),
  pieces.switchFace("", true, { x: 160, y: 1630 }),
  pieces.infoFrame("", { x: 540, y: 1510 }),
  pieces.phoneKey("", "", { x: 900, y: 1480 }),
  pieces.districtKey("", "city", "富人区", { x: 1080, y: 1530 }),
  row(["置", "喜", "重", "赢", "疆"], 1300, 42, (letter, x) => text("", letter, sized(SIGN, 38), middle(x, 1540))),
  row(["置", "喜", "重", "赢", "疆"], 1300, 42, (letter, x) => text("", letter, sized(CAPTION, 27), middle(x, 1590))),
];

/**
 * Positions in all six lists are in the 1500 by 1700 space of this box, before its scale of 0.5 is
 * applied.
 */
export const all = tile("The shared pieces", { background: "#dcedd9" }, ({ add }) =>
  add(box("parts", { w: 1500, h: 1700, scale: 0.5 }, [buttons, plates, markers, jade, materials, controls])),
);
