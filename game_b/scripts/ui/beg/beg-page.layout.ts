import type { ParticleEffect } from "#engine/draw";
import { skeleton } from "#engine/figures";
import { at, box, middle, part, particles, picture, text, use } from "#engine/layout";
import { autoLayout, scrollView } from "#engine/widgets";
import {
  ABOVE,
  AMOUNT,
  BELOW,
  backdrop,
  coloured,
  mainButton,
  page,
  price,
  rays,
  SIGN,
  signKey,
  sized,
  sparks,
  TALK,
  ui,
  videoButton,
} from "../../../assets/pieces";
import { ToastPlace } from "../../../FrameWork/dialogs/toast-place";
import { menuGold } from "../prefabs/menu/menu-gold.layout";
import { openAir } from "../prefabs/street/night.layout";
import { BegPage } from "./beg-page";

/** Height of the sitting beggars relative to the middle of the screen. Their bowls are in front of them. */
const FEET = -335;
const BOWL = FEET - 40;
/** Where the donations for the two beggars land. */
const [LEFT, RIGHT] = [-100, 150];

/** The shadow below a sitting beggar, as wide as the part that touches the ground. */
const shade = (x: number, scale = 1) => picture("shade", "beg://shade", { ...at(x, FEET + 14), scale });
const bowl = (x: number) => picture("bowl", "beg://bowl", at(x, BOWL));

/** The text that a beggar has written next to him. */
const plea = (id: number, ...rows: string[]) =>
  picture(`descSp_${id}`, "beg://board", { ...at(0, 0), turn: 5 }, [
    rows.map((row, i) => text("", row, coloured(sized(SIGN, 40), "#fff3d0"), middle(110, 62 + i * 48, 190, 50))),
  ]);

/** Positions of the coins in a bowl, which becomes fuller with each donation. */
const HEAP = [
  [-36, 0],
  [36, 0],
  [0, 4],
  [-18, 18],
  [20, 18],
  [0, 32],
] as const;

const DROPS: ParticleEffect = {
  life: [0.4, 0.8],
  speed: [260, 720],
  spread: 250,
  gravity: 1900,
  size: [14, 32],
  spin: [-300, 300],
  colors: ["#ffffff", "#ffc531", "#fff3e0"],
  alphaOverLife: [1, 1, 0],
};

export const begPage = page("BegPage", { parts: [part(BegPage)] }, [
  backdrop("beg://alley"),
  box("$roleLayer", at(0, 0), [
    rays("$lightNd", { ...at(30, FEET + 260, 1300, 1300), hidden: true }),
    box("$descSpLayer", at(254, -92), [plea(1, "今日上演", "《发呆》"), plea(2, "求求你", "开开门")]),
    shade(50),
    skeleton("$roleSkel", null, { ...at(0, FEET), scale: 2 }),
    // Both are in the bowl, whose front hides their lower parts.
    box(
      "$heapNd",
      at(0, BOWL + 34),
      HEAP.map(([x, y]) => picture("", "publicRes://ui/coin", { ...at(x, y, 46, 46), hidden: true })),
    ),
    picture("$servedNd", "beg://splash", { ...at(0, 0), hidden: true }),
    bowl(0),
  ]),
  box("$plotLayer_1", { ...at(0, 0), hidden: true }, [
    shade(LEFT - 72, 0.76),
    shade(RIGHT + 52, 0.96),
    skeleton("role_1", "beg://skel/xj", { ...at(LEFT - 110, FEET + 20), scale: 1.5 }),
    skeleton("role_2", "beg://skel/wbg", { ...at(RIGHT + 20, FEET + 20), scale: 1.5 }),
    bowl(LEFT),
    bowl(RIGHT),
  ]),
  box("$plotLayer_2", { ...at(0, -70), hidden: true }, [
    skeleton("role_1", "beg://skel/kicked", { ...at(180, FEET), scale: [-1.7, 1.7] }),
    skeleton("role_2", "beg://skel/kicker", { ...at(-160, FEET - 30), scale: 1.85 }),
    picture("$hitNd", "beg://hit", { ...at(90, FEET + 230), hidden: true }),
    picture(
      "$plotDialogNd",
      "publicRes://ui/bubble",
      { x: -330, y: FEET + 776, from: "anchor", w: 460, h: 84, pivot: [0, 1] },
      [
        ui("bubble-tail", { x: 150, y: 84 }),
        text("$plotDialogLb", "", sized(TALK, 34), { ...middle(230, 42, 408), align: "left" }),
      ],
    ),
  ]),
  openAir,
  box("egg", at(0, 0), [
    // Positioned at the top of the current beggar's head.
    box("$hairNd", at(0, 0), [
      picture("$splashNd", "beg://splash", { ...at(0, 0), hidden: true }),
      picture("$eggNd", "beg://egg", { ...at(0, 0), hidden: true }),
      particles("$dropsNd", DROPS, { ...at(0, 0), idle: true, pictures: ["beg://drop"] }),
    ]),
  ]),
  skeleton("$giveAlmsSkel", "beg://skel/alms", at(0, BOWL + 26)),
  sparks("$sparksNd", at(0, BOWL + 30)),
  box("$ui", { x: 0, y: 0, ...ABOVE }, [use(menuGold, { name: "$purseNd", x: 126, y: 41 })]),
  box("$selectRoleLayer", { x: 0, y: 0, ...ABOVE }, [
    scrollView(
      "$selectRoleSv",
      { x: 14, y: 124, w: 722, h: 156, runs: "right" },
      autoLayout("roles", { runs: "row", gap: 22, margins: 12, h: 156, align: "center" }, []),
    ),
  ]),
  box("toasts", { ...middle(375, 345, 720, 90), ...ABOVE, parts: [part(ToastPlace)] }),
  signKey("$backBtn", "back", { x: 22, y: 26, ...ABOVE }),
  box("$btnLayer", { x: 0, y: 0, ...BELOW }, [
    price("$goldLb", "", 541, 1108, 42, { fill: AMOUNT.fill as string }),
    videoButton("$throwEggBtn", "扔鸡蛋", { x: 22, y: 1170, w: 316, h: 102, size: 42 }),
    mainButton("$giveAlmsBtn", "施舍", { x: 354, y: 1158, w: 374, h: 118, size: 50 }),
  ]),
]);
