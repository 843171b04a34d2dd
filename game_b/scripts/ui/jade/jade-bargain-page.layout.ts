import { PICTURE } from "#engine/draw";
import { skeleton } from "#engine/figures";
import { asset, at, box, middle, part, picture, shape, text, use } from "#engine/layout";
import { autoLayout, button } from "#engine/widgets";
import {
  ABOVE,
  AMOUNT,
  BELOW,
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
import { ToastPlace } from "../../../FrameWork/dialogs/toast-place";
import { FMButton } from "../../core";
import { menuGold } from "../prefabs/menu/menu-gold.layout";
import { roundWindow } from "../prefabs/street/night.layout";
import { JadeBargainPage } from "./jade-bargain-page";
import { JadeTableItem } from "./jade-table-item";

const MIDWAY = { follow: { y: 0.5 } };
const SIZE = 1.42;
const [STONE_WIDTH, STONE_HEIGHT] = [440 * SIZE, 300 * SIZE];
/** Position of the counter's edge and of the stone on the shortest phone. Taller phones show more of the wall. */
const COUNTER = 474;
const STONE = { x: 375, y: COUNTER + 214, ...BELOW };

/**
 * Possible positions of marks, relative to the middle of the stone. All of them are on the stone, whatever its shape.
 */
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

const BUBBLE = { w: 404, h: 128 };

/** A speech bubble that starts at x, next to a portrait or to the shopkeeper. `JadeBargainPage` sets its size. */
const speaker = (who: "self" | "other", x: number, y: number, isLeft: boolean, face?: string) =>
  box(`$${who}Item`, { x: 0, y, w: 750, h: 140 }, [
    face !== undefined && picture("face", face, middle(664, 70)),
    picture(`$${who}DialogNd`, "publicRes://ui/bubble", { x, y: 70, ...BUBBLE, pivot: [isLeft ? 0 : 1, 0.5] }, [
      ui("bubble-tail", {
        x: isLeft ? 0 : BUBBLE.w,
        y: BUBBLE.h / 2 - 26,
        turn: isLeft ? 90 : -90,
        scale: isLeft ? 1 : [-1, 1],
        follow: { x: isLeft ? 0 : 1, y: 0.5 },
      }),
      text(`$${who}DialogLb`, "", sized(TALK, 30), {
        ...middle(BUBBLE.w / 2, BUBBLE.h / 2, BUBBLE.w - 52, BUBBLE.h - 44),
        follow: { x: 0.5, y: 0.5 },
      }),
    ]),
  ]);

const cord = (x: number) => shape("", { x, y: -900, w: 7, h: 912, fill: "#3b2136" });

const turnKey = (name: string, x: number, scale: number) =>
  button(name, { ...middle(x, COUNTER + 392, 150, 130), ...BELOW, parts: [part(FMButton)] }, [
    picture("arrow", "jade://turn", { ...middle(75, 65), scale: [scale, 1] }),
  ]);

export const jadeBargainPage = page("JadeBargainPage", { parts: [part(JadeBargainPage)] }, [
  picture("room", "jade://room", { y: COUNTER - 1120, w: 750, h: 1760, ...BELOW }),
  roundWindow(COUNTER - 400, 174),
  skeleton("$keeper", "jade://skel/keeper", { x: 196, y: COUNTER + 268, scale: 1.6, plays: "idle", ...BELOW }),
  picture("bench", "jade://bench", { y: COUNTER - 20, w: 750, ...BELOW }),
  picture("priceBoard", "jade://price-board", { x: 128, y: 18, ...MIDWAY }, [
    [60, 530].map(cord),
    picture("$nameSp", "publicRes://ui/tag-red", middle(138, 48, 220, 50), [
      text("$jadeNameLb", "", sized(SIGN, 29), { ...middle(110, 24), follow: { x: 0.5 } }),
    ]),
    picture("price", "publicRes://ui/chip-gold", middle(138, 114, 234, 66), [
      picture("coin", "publicRes://ui/coin", middle(38, 32, 56, 56)),
      text("$goldLb", "", sized(AMOUNT, 38), middle(142, 33, 160, 60)),
    ]),
    autoLayout("$tableLayout", { ...middle(426, 18, 0, 160), scale: 0.84, runs: "row", gap: -121 }, []),
  ]),
  picture("$jadeSp", null, { ...STONE, w: STONE_WIDTH, h: STONE_HEIGHT, pivot: [0.5, 0.5] }),
  box(
    "$trailLayer",
    { ...STONE, w: 0, h: 0 },
    SLOTS.map(([x, y], index) =>
      picture(`slot_${index + 1}`, null, { ...at(x, y), hidden: true }, [
        picture("redCircle", "jade://circle", { ...at(0, 0, 104, 104), fill: "radial", fillStart: 0.25 }),
        box("hint", { ...at(0, 0, 0, 0), hidden: true }, [
          picture("ring", "jade://point", at(0, 0)),
          picture("dearer", "jade://dearer", at(30, 30)),
          picture("cheaper", "jade://cheaper", at(30, 30)),
        ]),
      ]),
    ),
  ),
  turnKey("$leftArrowBtn", 78, 1),
  turnKey("$rightArrowBtn", 672, -1),
  // Below the price board, which fills the place of the counter on the shortest phone.
  use(menuGold, { x: 526, y: 202, ...MIDWAY }),
  box("$dialogLayer", { w: 750, h: 1334, ...BELOW }, [
    speaker("self", 586, 868, false, "jade://hero"),
    speaker("other", 318, 262, true),
  ]),
  button("$optionBtn", { ...at(0, -300, 10, 10), hidden: true }),
  box("$descLayer", { y: 1334 - 322, w: 750, h: 60, ...BELOW }, [
    shape("", { ...middle(375, 30, 610, 60), fill: "#43215fbf", radius: Number.POSITIVE_INFINITY }),
    autoLayout("", { ...middle(375, 30, 0, 44), runs: "row", gap: 10, align: "center" }, [
      text("", "点石头上的记号讲价，再讲", sized(TALK_LIGHT, 30)),
      text("$bargainNumLb", "2", coloured(sized(AMOUNT, 36), "#ffd75e")),
      text("", "次就能买", sized(TALK_LIGHT, 30)),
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
  box("toasts", { ...middle(375, 1334 - 292, 720, 90), ...BELOW, parts: [part(ToastPlace)] }),
  signKey("$backBtn", "back", { x: 22, y: 26, ...ABOVE }),
]);

const frames = (thing: string) =>
  ["fall", "rise", "start"].map((state) => asset(PICTURE, `jade://chart/${thing}-${state}`));

/**
 * Distance between two dots of the chart, and width of a cell. Neighbouring steps share the dot and cell between them.
 */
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
