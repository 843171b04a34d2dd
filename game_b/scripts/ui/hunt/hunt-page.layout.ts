import type { ParticleEffect } from "#engine/draw";
import { skeleton } from "#engine/figures";
import { TouchArea } from "#engine/input";
import { at, box, middle, part, particles, picture, shape, use } from "#engine/layout";
import { progressBar } from "#engine/widgets";
import { FIST, HILL, ROADS, SIGNALS, STEP } from "../../../assets/hunt/places";
import {
  ABOVE,
  advice,
  BELOW,
  bar,
  mainButton,
  page,
  signKey,
  travelButton,
  ui,
  videoButton,
} from "../../../assets/pieces";
import { BUILDING_ID } from "../../core";
import { finds } from "../prefabs/finds/finds.layout";
import { menuGold } from "../prefabs/menu/menu-gold.layout";
import { taskPromise } from "../prefabs/order/task-promise.layout";
import { nightSky, openAir } from "../prefabs/street/night.layout";
import { darkSky } from "../prefabs/street/weather.layout";
import { HINTS } from "./hints";
import { HuntPage } from "./hunt-page";

/** Distance between the road's position and the runners' feet. */
const FEET = 25;
/**
 * The charge bar. It is aligned with the roads, each of which has one third: the rope flies as far as the bar is
 * filled.
 */
const CHARGE = { x: 690, y: ROADS[0] + 44, w: 3 * STEP };

const DUST: ParticleEffect = {
  area: [520, 14],
  life: [0.4, 0.8],
  speed: [60, 240],
  spread: 150,
  drag: 3,
  size: [40, 96],
  sizeOverLife: [0.5, 1, 1.2],
  alphaOverLife: [0, 0.8, 0],
};
/** Dust behind the runners. */
const TRAIL: ParticleEffect = { ...DUST, area: [750, 8], rate: 16, speed: [20, 90], size: [22, 46] };

/** Pieces of a torn rope. */
const SCRAPS: ParticleEffect = {
  life: [0.5, 0.9],
  speed: [350, 800],
  spread: 260,
  gravity: 1700,
  size: [38, 76],
  spin: [-540, 540],
  alphaOverLife: [1, 1, 0],
};

const SCENE = at(0, 0, 750, 1624);
const mark = (third: number) => shape("", { ...middle((CHARGE.w * third) / 3, 21, 7, 54), fill: "#fff6de" });
const GROOVE = { x: 7, y: 7 };
/** A pointer from the middle of a third to its road. */
const pointer = (tint: string, i: number) =>
  picture("pointer", "hunt://pointer", { ...middle((CHARGE.w * (i + 0.5)) / 3, -14), tint });
const lane = (y: number, i: number) =>
  picture(`$lane_${i + 1}`, "hunt://lane", { ...middle(375, y), tint: SIGNALS[i], hidden: true });

export const huntPage = page("HuntPage", { parts: [part(HuntPage), part(TouchArea, { multitouch: true })] }, [
  box("scene", SCENE, [
    picture("field", "hunt://field"),
    darkSky(HILL),
    ROADS.map(lane),
    picture("$aimNd", "hunt://aim", { ...middle(375, ROADS[0]), hidden: true }),
    ROADS.map((y) => particles("trail", TRAIL, { x: 375, y, pictures: ["hunt://dust"] })),
    box("$huntLayer", { x: 375, y: 0 }, [
      ROADS.map((y, i) => box(`huntLayer_${i + 1}`, { x: 0, y: y - FEET, w: 750, pivot: [0.5, 0] })).reverse(),
      particles("$dustNd", DUST, { x: 0, y: ROADS[0], idle: true, pictures: ["hunt://dust"] }),
    ]),
  ]),
  picture("leaves", "publicRes://scenery/leaves", { y: 1354, pivot: [0, 1], ...BELOW }),
  box("hands", SCENE, [skeleton("$handSkel", "hunt://skel/hand", { x: 375, y: FIST, plays: "idle1" })]),
  openAir,
  nightSky,
  box("reach", SCENE, [
    particles("$scrapsNd", SCRAPS, { idle: true, pictures: ["hunt://scrap"] }),
    picture("$snapNd", "hunt://snap", { ...at(0, 0), hidden: true }),
    finds("$findsNd", 150, { x: 375, y: ROADS[0] - 60 }),
    box("$throwProgressNd", { ...CHARGE, h: 42, pivot: [0, 0.5], turn: -90 }, [
      SIGNALS.map(pointer),
      progressBar("$throwProgressSp", { w: CHARGE.w, h: 42 }, [
        ui("groove", { w: CHARGE.w, h: 42 }),
        picture("", "hunt://charge", { ...GROOVE, alpha: 0.35 }),
        picture("bar", "hunt://charge", { ...GROOVE, fill: "horizontal" }),
      ]),
      [1, 2].map(mark),
    ]),
  ]),
  box("$btnLayer", { ...BELOW }, [
    videoButton("$openFiveBtn", "五条绳子", { x: 22, y: 1144, w: 316, h: 102, size: 40 }),
    taskPromise(BUILDING_ID.hunt, { x: 180, y: 1262 }),
    mainButton("$openOneBtn", "一条绳子", { x: 354, y: 1132, w: 374, h: 118, size: 50 }),
  ]),
  travelButton("$useIronChainBtn", "铁链", { x: 500, y: 1024, w: 228, h: 92, size: 38, ...BELOW }, [
    picture("video", "publicRes://ui/video", middle(46, 42)),
  ]),
  box("$hintNd", { x: 375, y: 1256, ...BELOW }, [advice("hint", HINTS.pull, 0, 0, 34)]),
  box("$dragProgressNd", { x: 375, y: 330, ...ABOVE }, [bar("$dragProgressSp", "leaf", { ...middle(0, 0), w: 540 })]),
  signKey("$backBtn", "back", { x: 22, y: 26, ...ABOVE }),
  use(menuGold, { x: 126, y: 41, ...ABOVE }),
  box("$orderNd", { x: 22, y: 136, ...ABOVE }),
]);
