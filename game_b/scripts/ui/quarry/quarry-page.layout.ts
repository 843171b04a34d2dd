import type { ParticleEffect } from "#engine/draw";
import { skeleton } from "#engine/figures";
import { box, middle, part, particles, picture, use } from "#engine/layout";
import { ABOVE, BELOW, mainButton, page, signKey, turningButton } from "../../../assets/pieces";
import { GROUND } from "../../../assets/quarry/heap";
import { BUILDING_ID } from "../../core";
import { dwellers, finds, SCENE } from "../prefabs/finds/finds.layout";
import { menuGold } from "../prefabs/menu/menu-gold.layout";
import { taskPromise } from "../prefabs/order/task-promise.layout";
import { cityGlow, nightSky, openAir } from "../prefabs/street/night.layout";
import { Sway } from "../prefabs/street/sway";
import { darkSky } from "../prefabs/street/weather.layout";
import { QuarryPage } from "./quarry-page";

/** The point where the pickaxe hits. */
const BITE = { x: 305, y: GROUND - 120 };

const DWELLERS = ["lizard", "hedgehog", "frog"].map((name) => `quarry://dweller/${name}`);

const CHIPS: ParticleEffect = {
  life: [0.5, 0.9],
  speed: [380, 900],
  spread: 130,
  gravity: 2000,
  size: [12, 36],
  spin: [-500, 500],
};
const DUST: ParticleEffect = {
  area: [170, 40],
  life: [0.5, 1],
  speed: [60, 260],
  spread: 170,
  drag: 2.5,
  gravity: -50,
  size: [60, 150],
  sizeOverLife: [0.4, 1, 1.3],
  alphaOverLife: [0, 0.75, 0],
};
const STONES: ParticleEffect = { ...CHIPS, life: [0.8, 1.1], speed: [700, 1250], spread: 90, size: [50, 92] };

export const quarryPage = page("QuarryPage", { parts: [part(QuarryPage)] }, [
  box("$sceneNd", SCENE, [
    // Larger than the screen, so that its edges stay hidden when it shakes.
    picture("place", "quarry://place", { ...middle(375, 830), scale: 1.04 }),
    darkSky(GROUND - 520, { ...middle(375, 830, 750, 1660), scale: 1.04 }),
    picture("bucket", "quarry://bucket", {
      ...{ x: 640, y: GROUND - 470, pivot: [0.5, 0], parts: [part(Sway, { degrees: 4, seconds: 3.6 })] },
    }),
    // Behind the largest stone.
    dwellers("$dwellersNd", DWELLERS, { x: 396, y: GROUND - 190 }),
    skeleton("$pickSkel", "quarry://skel/pick", { x: 395, y: GROUND, pivot: [0.5, 1], plays: "idle" }),
    particles("$dustNd", DUST, { ...BITE, idle: true, pictures: ["quarry://dust"] }),
    particles("$stonesNd", STONES, { ...BITE, idle: true, pictures: ["quarry://stone/2", "quarry://stone/5"] }),
    particles("$chipsNd", CHIPS, { ...BITE, idle: true, pictures: ["quarry://chip"] }),
  ]),
  picture("leaves", "publicRes://scenery/leaves", { y: 1354, pivot: [0, 1], ...BELOW }),
  openAir,
  nightSky,
  box("lights", SCENE, [cityGlow, finds("$findsNd", 250, { x: 395, y: GROUND - 150 })]),
  turningButton("$openFiveBtn", {
    x: 22,
    y: 1144,
    w: 316,
    h: 102,
    size: 42,
    title: "翻个够",
    videoName: "$adIcon",
    ...BELOW,
  }),
  taskPromise(BUILDING_ID.quarry, { x: 180, y: 1262, ...BELOW }),
  mainButton("$openOneBtn", "翻一翻", { x: 354, y: 1132, w: 374, h: 118, size: 50, ...BELOW }),
  signKey("$closeBtn", "back", { x: 22, y: 26, ...ABOVE }),
  use(menuGold, { x: 126, y: 41, ...ABOVE }),
  box("$orderNd", { x: 22, y: 136, ...ABOVE }),
]);
