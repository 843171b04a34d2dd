import type { ParticleEffect } from "#engine/draw";
import { skeleton } from "#engine/figures";
import { at, box, middle, part, particles, picture, text, use } from "#engine/layout";
import { button } from "#engine/widgets";
import { ABOVE, BELOW, page, SIGN, signKey, sized, turningButton } from "../../../assets/pieces";
import { FMButton } from "../../core";
import { secretaryItem } from "../prefabs/secretary/secretary-item.layout";
import { nightGlow, roundWindow } from "../prefabs/street/night.layout";
import { Sway } from "../prefabs/street/sway";
import { JadeSlicingPage } from "./jade-slicing-page";

/** Position of the workbench on the shortest phone. The room is aligned to the bottom; taller phones show more wall. */
const BENCH = 1334 - 560;
const STONE = middle(375, BENCH - 30, 449, 306);

const CUTTING = 0.62;

const SPARKS: ParticleEffect = {
  rate: 170,
  duration: CUTTING,
  life: [0.25, 0.6],
  speed: [420, 1250],
  direction: 148,
  spread: 46,
  gravity: 1500,
  size: [10, 26],
  stretch: 1.8,
  angle: "along",
  sizeOverLife: [1, 0.8, 0],
  colors: ["#ffffff", "#fff3a8", "#ffc04a", "#ff8a3a"],
  blend: "add",
};

const DUST: ParticleEffect = {
  rate: 46,
  duration: CUTTING,
  area: [60, 20],
  life: [0.5, 1],
  speed: [60, 220],
  spread: 150,
  drag: 2,
  gravity: -60,
  size: [34, 86],
  spin: [-90, 90],
  sizeOverLife: [0.4, 1, 1.3],
  alphaOverLife: [0, 0.5, 0],
  colors: ["#e8d8c0", "#cdb89c", "#fff3dc"],
};

const lantern = (x: number, degrees: number) =>
  picture(
    "",
    "jadeSlicing://lantern",
    {
      x,
      y: BENCH - 1180,
      pivot: [0.5, 0],
      ...BELOW,
      parts: [part(Sway, { degrees })],
    },
    [nightGlow({ ...at(0, -777), scale: 1.3 })],
  );

const half = (fillStart: number) =>
  picture("", null, { ...middle(224, 153, 449, 306), fill: "horizontal", fillStart, fillRange: 0.5 });

export const jadeSlicingPage = page("JadeSlicingPage", { parts: [part(JadeSlicingPage)] }, [
  picture("room", "jadeSlicing://room", { y: 1334 - 1760, w: 750, h: 1760, ...BELOW }),
  roundWindow(BENCH - 430, 188),
  lantern(116, 2),
  lantern(634, -2.4),
  box("$stageNd", { y: 0, w: 750, h: 1334, ...BELOW }, [
    button("$addBtn", { ...STONE, parts: [part(FMButton)] }, [picture("place", "jadeSlicing://add", middle(224, 153))]),
    picture("$jadeSp", null, { ...STONE, hidden: true }),
    box("$halvesNd", { ...STONE, hidden: true }, [
      picture("light", "jadeSlicing://flash", middle(224, 130)),
      half(0),
      half(0.5),
    ]),
    skeleton("$cutterbarSkel", "jadeSlicing://skel/cutter", { x: 375, y: BENCH + 60, plays: "idle" }),
    particles("$dustNd", DUST, { x: 375, y: BENCH - 90, idle: true, pictures: ["jadeSlicing://dust"] }),
    particles("$sparksNd", SPARKS, { x: 375, y: BENCH - 70, idle: true, pictures: ["publicRes://ui/spark"] }),
  ]),
  picture("board", "jadeSlicing://board", { ...middle(375, BENCH + 172), ...BELOW }, [
    text("", "宝玉鉴真", { ...sized(SIGN, 44), fill: "#ffe27a" }, middle(142, 36)),
  ]),
  picture("$sourceNd", "jadeSlicing://source", { ...middle(375, BENCH + 274), hidden: true, ...BELOW }),
  turningButton("$sureBtn", {
    x: 125,
    y: 1334 - 196,
    w: 500,
    h: 118,
    size: 50,
    titleName: "$sureLb",
    videoName: "$adIcon",
    ...BELOW,
  }),
  box("$orderNd", { x: 22, y: 136, ...ABOVE }),
  // Drawn above the list of needed items, like the finger that may point at it.
  signKey("$backBtn", "back", { x: 22, y: 26, ...ABOVE }),
  use(secretaryItem, { name: "$SecretaryItem", x: 612, y: 26, ...ABOVE }),
]);
