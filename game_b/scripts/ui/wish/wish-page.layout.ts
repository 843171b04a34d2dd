import type { ParticleEffect } from "#engine/draw";
import { skeleton } from "#engine/figures";
import { box, middle, part, particles, picture, use } from "#engine/layout";
import { ABOVE, BELOW, mainButton, page, pictureKey, signKey, videoButton } from "../../../assets/pieces";
import { GROUND } from "../../../assets/wish/tree";
import { BUILDING_ID } from "../../core";
import { dwellers, finds, SCENE } from "../prefabs/finds/finds.layout";
import { menuGold } from "../prefabs/menu/menu-gold.layout";
import { taskPromise } from "../prefabs/order/task-promise.layout";
import { nightSky, openAir } from "../prefabs/street/night.layout";
import { darkSky } from "../prefabs/street/weather.layout";
import { WishPage } from "./wish-page";

const LEAVES: ParticleEffect = {
  area: [480, 260],
  life: [1.6, 2.6],
  speed: [30, 160],
  gravity: 130,
  drag: 0.8,
  size: [16, 30],
  spin: [-160, 160],
  tumble: [0.3, 1],
  alphaOverLife: [1, 1, 1, 0],
  colors: ["#ffffff", "#ffe98a", "#d8ffb0"],
};
const DWELLERS = ["bird", "butterfly", "owl", "parrot"].map((name) => `wish://dweller/${name}`);

/** A falling leaf from time to time. */
const BREEZE: ParticleEffect = { ...LEAVES, rate: 0.9, life: [3, 5], gravity: 40 };

const leaves = (name: string, effect: ParticleEffect, idle: boolean) =>
  particles(name, effect, { x: 375, y: GROUND - 480, idle, pictures: ["wish://leaf"] });

export const wishPage = page("WishPage", { parts: [part(WishPage)] }, [
  box("scene", SCENE, [
    picture("place", "wish://place"),
    darkSky(GROUND - 250),
    skeleton("$treeSkel", "wish://skel/tree", { x: 395, y: GROUND, pivot: [0.5, 1], plays: "idle" }),
    // Ribbons that were thrown since the page was opened, in the tree's space.
    box("$hungNd", { x: 395, y: GROUND }),
    dwellers("$dwellersNd", DWELLERS, { x: 395, y: GROUND - 520 }),
    leaves("breeze", BREEZE, false),
    leaves("$leavesNd", LEAVES, true),
    skeleton(
      "$heroSkel",
      "wish://skel/wisher",
      {
        ...{ x: 128, y: GROUND + 66, pivot: [0.5, 1], scale: 1.02, plays: "idle", follows: { $ribbonNd: "handR" } },
      },
      [picture("$ribbonNd", "wish://ribbon", { pivot: [0.5, 0.1] })],
    ),
  ]),
  picture("leaves", "publicRes://scenery/leaves", { y: 1354, pivot: [0, 1], ...BELOW }),
  openAir,
  nightSky,
  box("lights", SCENE, [finds("$findsNd", -130, { x: 395, y: GROUND - 400 })]),
  pictureKey("$huntBtn", "wish://deer", "狩猎", { ...middle(672, 1046), ...BELOW }),
  videoButton("$openFiveBtn", "许愿5次", { x: 22, y: 1144, w: 316, h: 102, size: 42, ...BELOW }),
  taskPromise(BUILDING_ID.wish, { x: 180, y: 1262, ...BELOW }),
  mainButton("$openOneBtn", "许愿1次", { x: 354, y: 1132, w: 374, h: 118, size: 50, ...BELOW }),
  signKey("$backBtn", "back", { x: 22, y: 26, ...ABOVE }),
  use(menuGold, { x: 126, y: 41, ...ABOVE }),
  box("$orderNd", { x: 22, y: 136, ...ABOVE }),
]);
