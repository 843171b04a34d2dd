import type { ParticleEffect } from "#engine/draw";
import { skeleton } from "#engine/figures";
import { at, box, FILL, middle, part, particles, picture, shape, text } from "#engine/layout";
import { mainButton, PAGE, page, SIGN, sized } from "../../../assets/pieces";
import { Flicker } from "../prefabs/street/flicker";
import { stand } from "../prefabs/street/street.layout";
import { Sway } from "../prefabs/street/sway";
import { during, rain } from "../prefabs/street/weather.layout";
import { RefugePage } from "./refuge-page";

const RAIN: ParticleEffect = {
  rate: 240,
  area: [640, 40],
  life: [0.5, 0.62],
  speed: [1050, 1250],
  direction: 263,
  spread: 3,
  angle: "along",
  size: [5, 9],
};
const EMBERS: ParticleEffect = {
  rate: 5,
  area: [60, 10],
  life: [1.2, 2.2],
  speed: [50, 110],
  direction: 90,
  spread: 40,
  size: [5, 9],
  colors: ["#ffd75e", "#ff9f5a"],
  alphaOverLife: [1, 0.8, 0],
  blend: "add",
};

const somebody = (key: string, who: string, plays: string, x: number, y: number, scale: number | [number, number]) =>
  skeleton(key, `figures://${who}`, { x, y, pivot: [0.5, 1], scale, plays });

export const refugePage = page("RefugePage", { parts: [part(RefugePage)] }, [
  shape("floor", { ...at(0, -740, 750, 300), fill: "#4a3658" }),
  // Moved up, so that the button doesn't cover the fire on short phones.
  box("scene", at(0, 70, 750, 1624), [
    picture("night", "refuge://night"),
    picture("$cityLights", "refuge://city-lights"),
    during("rain", [rain(RAIN, { x: 390, y: 380 })], at(0, 0, 750, 1624)),
    picture("vault", "refuge://vault"),
    box("lamp", { x: 375, y: 372, parts: [part(Sway, { degrees: 3, seconds: 4 })] }, [
      picture("off", "refuge://lamp", { pivot: [0.5, 0] }),
      picture("$lampLight", "refuge://lamp-on", { pivot: [0.5, 0] }),
    ]),
    somebody("miner", "miner", "sleep", 520, 1056, 0.62),
    stand("refuge://seat", 178, 1120),
    somebody("heiress", "heiress", "sit", 236, 1122, 0.86),
    somebody("$granny", "granny", "talk", 626, 1112, [-0.8, 0.8]),
    somebody("$hero", "hero", "idle", 88, 1150, 0.84),
    stand("refuge://campfire", 424, 1136),
    box("flame", { x: 424, y: 1126, parts: [part(Flicker)] }, [stand("refuge://flame", 0, 0)]),
    particles("embers", EMBERS, { x: 424, y: 1050 }),
    skeleton("goose", "figures://goose", { x: 500, y: 1196, pivot: [0.5, 1], scale: 0.9, plays: "idle" }),
  ]),
  mainButton("$submitTaskBtn", "", { x: 205, y: 932, w: 340, h: 112, follow: { x: 0.5, y: 1 } }, [
    text("$submitTaskLb", "", sized(SIGN, 48), middle(170, 52, 300, 90)),
  ]),
  box("$uiLayer", { ...at(0, 0, PAGE.w, PAGE.h), follow: FILL }),
]);
