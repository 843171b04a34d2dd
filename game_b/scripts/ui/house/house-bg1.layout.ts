import type { ParticleEffect } from "#engine/draw";
import { skeleton } from "#engine/figures";
import { TouchArea } from "#engine/input";
import { at, box, middle, type Place, part, particles, picture } from "#engine/layout";
import { GROUND, HOLE, ROOM, WINDOW } from "../../../assets/house/places";
import { sparks } from "../../../assets/pieces";
import { nightGlow } from "../prefabs/street/night.layout";
import { Answer } from "./answer";
import { HouseBg1 } from "./house-bg1";
import { Sunlight } from "./sunlight";

const LAMP = 566;
/** Start position of the boards and of the hint's finger. */
const BOARDS = { x: 474, y: 1130 };
const BED = { x: 318, y: GROUND };
/** Position of 林远's hand next to the bed, relative to his feet. */
const HAND = { x: -218, y: 196 };

/** Middle and length of each gap between two boards of the wall. */
const SLITS = [
  [52, 458, 100],
  [124, 280, 110],
  [196, 760, 110],
  [482, 230, 100],
  [626, 776, 100],
];

const piece = (name: string, place: Place) => picture(name, `house://shack/${name}`, place);
const thing = (name: string, file: string, place: Place, plays?: string) =>
  skeleton(name, `house://skel/${file}`, { ...place, plays });

const DUST: ParticleEffect = {
  rate: 5,
  life: [4, 7],
  speed: [6, 16],
  area: [620, 500],
  size: [3, 7],
  colors: ["#fff6c8", "#ffe9b0"],
  alphaOverLife: [0, 0.7, 0.5, 0],
};

/** The first home. `HouseBg1` replaces its damaged layers one by one. */
export const houseBg1 = box("HouseBg1", { w: ROOM.w, h: ROOM.h, parts: [part(HouseBg1)] }, [
  picture("room", "house://shack/room", { w: ROOM.w, h: ROOM.h }),
  box(
    "slits",
    { parts: [part(Sunlight)] },
    SLITS.map(([x, y, length]) => piece("slit", middle(x, y, 32, length))),
  ),
  picture("paper", "house://shack/paper", {
    ...{ x: 72, y: 625, pivot: [0.5, 0] },
    parts: [part(Answer, { way: "sway" })],
  }),
  picture("$gloomNd", "house://shack/cold", { w: ROOM.w, h: ROOM.h }),
  box("$windowLayer", middle(WINDOW.x, WINDOW.y), [
    piece("window_2", at(0, 0)),
    piece("window_3", at(0, 0)),
    piece("window_1", at(0, 0)),
  ]),
  box("$floorLayer", middle(HOLE.x, HOLE.y), [
    picture("floor_1", "house://shack/floor_1", at(0, 0), [
      picture("mouse", "house://shack/mouse", {
        ...{ ...at(28, -49), pivot: [0.5, 1] },
        parts: [part(Answer, { way: "duck", sound: "squeaks" })],
      }),
    ]),
    piece("floor_2", at(0, 0)),
    piece("floor_3", at(0, 0)),
  ]),
  box("$lightSp", { x: LAMP, y: 130, hidden: true }, [
    piece("light", at(0, -560)),
    piece("lamp-on", { ...at(0, 0), pivot: [0.5, 0] }),
    particles("", DUST, at(-190, -420)),
    nightGlow({ ...at(0, -220), scale: 2.6 }),
  ]),
  thing("$lightSkel", "light", { x: LAMP, y: 130 + 290, pivot: [0.5, 1] }, "idle"),
  box("$bedLayer", { ...BED }, [
    skeleton("$bedSkel", "house://skel/bed", { ...at(0, 0), parts: [part(Answer, { sound: "hm" })] }),
    piece("bed_2", at(0, 0)),
    piece("bed_3", at(0, 0)),
    piece("bed_1", at(0, -72)),
  ]),
  box("$coldNd", {}, [
    thing("leak", "leak", { x: 690, y: 1176 }, "idle"),
    thing("draught", "draught", { x: 216, y: 700 }, "idle"),
  ]),
  box("$heroineSquatNd", { x: 604, y: GROUND + 34, hidden: true }, [
    skeleton("figure", "house://skel/squatter", { ...at(0, 0), scale: [-1.15, 1.15], plays: "idle" }),
  ]),
  box("$nurseNd", { x: 372, y: GROUND + 96, hidden: true }, [
    skeleton("$nurseSkel", "house://skel/nurse", { ...at(0, 0), pivot: [0.5, 1], scale: [-1.3, 1.3] }),
    picture("$medicineSp", "publicRes://img/itemIcon/40003", { ...at(HAND.x, HAND.y), hidden: true }),
  ]),
  sparks("$sparksNd", {}),

  box("$windowScopeNd", middle(WINDOW.x, WINDOW.y, 300, 290)),
  box("$bedScopeNd", middle(BED.x, BED.y - 80, 600, 250)),
  box("$floorScopeNd", middle(HOLE.x, HOLE.y, 310, 180)),
  thing("$repairWindowSkel", "repairWindow", { x: WINDOW.x, y: WINDOW.y, hidden: true }),
  thing("$repairBedSkel", "repairBed", { x: BED.x, y: BED.y, hidden: true }),
  thing("$repairFloorSkel", "repairFloor", { x: HOLE.x, y: HOLE.y, hidden: true }),
  box(
    "$boardLayer",
    {
      ...BOARDS,
      w: ROOM.w,
      h: ROOM.h,
      pivot: [BOARDS.x / ROOM.w, BOARDS.y / ROOM.h],
      hidden: true,
      parts: [part(TouchArea)],
    },
    [
      piece("board_3", { ...at(66, -48), turn: 5 }),
      piece("board_2", { ...at(-34, -20), turn: -7 }),
      piece("board_1", { ...at(14, 14), turn: -3 }),
    ],
  ),
  thing("$fingerSkel", "finger", { ...BOARDS, hidden: true }),
]);
