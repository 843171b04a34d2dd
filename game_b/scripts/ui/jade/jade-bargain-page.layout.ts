import { PICTURE } from "#engine/draw";
import { asset, at, box, middle, part, picture, text } from "#engine/layout";
import { autoLayout, button } from "#engine/widgets";
import {
  AMOUNT,
  backdrop,
  coloured,
  page,
  SIGN,
  signKey,
  sized,
  TALK,
  TALK_LIGHT,
  turningButton,
  ui,
} from "../../../assets/pieces";
import { JadeBargainPage } from "./jade-bargain-page";
import { JadeTableItem } from "./jade-table-item";

const [ABOVE, BELOW] = [{ follow: { y: 0 } }, { follow: { y: 1 } }];
const SIZE = 1.48;
const [STONE_WIDTH, STONE_HEIGHT] = [440 * SIZE, 300 * SIZE];

/** Where marks may lie, from the middle of the stone. All stones reach so far. */
const SLOTS = [
  [-128, 14],
  [-60, 82],
  [52, 86],
  [128, -10],
  [-46, -2],
  [42, 4],
  [-66, -78],
  [44, -82],
];

const BUBBLE = { w: 510, h: 128 };

/** A face, and a bubble that `JadeBargainPage` fits to the words. */
function speaker(who: "self" | "other", face: string, x: number, faceX: number) {
  const isLeft = faceX < x;
  return box(`$${who}Item`, { x: 0, y: 0, w: 750, h: 140 }, [
    picture("face", face, middle(faceX, 70)),
    picture(`$${who}DialogNd`, "publicRes://ui/bubble", { x, y: 70, ...BUBBLE, pivot: [isLeft ? 0 : 1, 0.5] }, [
      ui("bubble-tail", {
        x: isLeft ? 0 : BUBBLE.w,
        y: BUBBLE.h / 2 - 26,
        turn: isLeft ? 90 : -90,
        scale: isLeft ? 1 : [-1, 1],
        follow: { x: isLeft ? 0 : 1, y: 0.5 },
      }),
      text(`$${who}DialogLb`, "", sized(TALK, 31), {
        ...middle(BUBBLE.w / 2, BUBBLE.h / 2, BUBBLE.w - 56, BUBBLE.h - 44),
        follow: { x: 0.5, y: 0.5 },
      }),
    ]),
  ]);
}

export const jadeBargainPage = page("JadeBargainPage", { parts: [part(JadeBargainPage)] }, [
  backdrop("jade://table"),
  picture("$nameSp", "publicRes://ui/tag-red", { ...middle(375, 62, 300, 66), ...ABOVE }, [
    text("$jadeNameLb", "", sized(SIGN, 38), { ...middle(150, 32), follow: { x: 0.5 } }),
  ]),
  picture("price", "publicRes://ui/chip-gold", { ...middle(375, 148, 286, 66), ...ABOVE }, [
    picture("coin", "publicRes://ui/coin", middle(42, 32, 58, 58)),
    text("$goldLb", "", sized(AMOUNT, 40), middle(168, 33, 196, 60)),
  ]),
  autoLayout("$tableLayout", { ...middle(375, 250, 0, 160), runs: "row", gap: -121, ...ABOVE }, []),
  picture("$jadeSp", null, at(0, 30, STONE_WIDTH, STONE_HEIGHT)),
  box(
    "$trailLayer",
    at(0, 30, 0, 0),
    SLOTS.map(([x, y], index) =>
      picture(`slot_${index + 1}`, null, { ...at(x, y), hidden: true }, [
        picture("redCircle", "jade://circle", { ...at(0, 0, 104, 104), fill: "radial", fillStart: 0.25 }),
      ]),
    ),
  ),
  signKey("$leftArrowBtn", "back", { ...at(-320, 30), w: 84, h: 84 }),
  signKey("$rightArrowBtn", "back", { ...at(320, 30), w: 84, h: 84, scale: [-1, 1] }),
  box("$dialogLayer", { y: 1334 - 460, w: 750, h: 150, ...BELOW }, [
    speaker("self", "jade://hero", 586, 664),
    speaker("other", "jade://keeper", 168, 88),
  ]),
  button("$optionBtn", { ...at(0, -300, 10, 10), hidden: true }),
  box("$descLayer", { y: 1334 - 236, w: 750, h: 44, ...BELOW }, [
    autoLayout("", { ...middle(375, 22, 0, 44), runs: "row", gap: 10, align: "center" }, [
      text("", "再讲", sized(TALK_LIGHT, 30)),
      text("$bargainNumLb", "2", coloured(sized(AMOUNT, 36), "#ffd75e")),
      text("", "次价，就能用金币买下", sized(TALK_LIGHT, 30)),
    ]),
  ]),
  turningButton("$buyBtn", {
    x: 145,
    y: 1334 - 170,
    w: 460,
    size: 46,
    titleName: "$buyLb",
    videoName: "$buyAdIcon",
    ...BELOW,
  }),
  signKey("$backBtn", "back", { x: 22, y: 26, ...ABOVE }),
]);

const frames = (thing: string) =>
  ["fall", "rise", "start"].map((state) => asset(PICTURE, `jade://chart/${thing}-${state}`));

/** From dot to dot. Two steps share the dot and the cell between them. */
const [STEP, CELL] = [121, 118];

const side = (name: "last" | "curr", x: number) => [
  picture(`$${name}CellSp`, "jade://chart/cell-start", middle(x, 120), [
    text(`$${name}NameLb`, "", sized(TALK, 21), middle(CELL / 2, 22)),
    text(`$${name}GoldLb`, "", sized(TALK, 26), middle(CELL / 2, 50, CELL - 14, 36)),
  ]),
];

const dot = (name: "last" | "curr", x: number) => picture(`$${name}DotSp`, "jade://chart/dot-start", { ...at(x, 0) });

export const jadeTableItem = box(
  "JadeTableItem",
  {
    w: STEP + CELL,
    h: 160,
    parts: [
      part(JadeTableItem, {
        dotSpFrArr: frames("dot") as never,
        cellSpFrArr: frames("cell") as never,
        lineSpFrArr: frames("line") as never,
      }),
    ],
  },
  [
    side("last", CELL / 2),
    side("curr", CELL / 2 + STEP),
    box("levels", { x: CELL / 2, y: 40, w: 0, h: 0, pivot: [0, 0] }, [
      picture("$lineSp", "jade://chart/line-rise", { x: 0, y: 0, from: "anchor", pivot: [0, 0.5] }),
      dot("last", 0),
      dot("curr", STEP),
    ]),
  ],
);
