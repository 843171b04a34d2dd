import type { ParticleEffect } from "#engine/draw";
import { skeleton } from "#engine/figures";
import { at, box, middle, part, particles, picture, shape } from "#engine/layout";
import { ANGLER, SURFACE } from "../../../assets/fishery/places";
import { advice, BELOW, mainButton, page } from "../../../assets/pieces";
import { finds } from "../prefabs/finds/finds.layout";
import { dusk } from "../prefabs/street/night.layout";
import { Sway } from "../prefabs/street/sway";
import { darkSky } from "../prefabs/street/weather.layout";
import { FishingPage } from "./fishing-page";

/** Position of the line below the rod's tip. */
const LINE = { x: 466, y: 192, h: 400 };
const DIAL = { x: 375, y: 888 };
const TARGETS = [0, 1, 2, 3];

const BUBBLES: ParticleEffect = {
  area: [90, 120],
  rate: 3,
  life: [1.2, 2.2],
  speed: [60, 140],
  spread: 24,
  size: [10, 28],
  sizeOverLife: [0.4, 1, 1.1],
  alphaOverLife: [0, 0.9, 0.8, 0],
};
const SPLASH: ParticleEffect = {
  area: [70, 8],
  life: [0.5, 0.9],
  speed: [420, 1050],
  spread: 70,
  gravity: 2200,
  size: [14, 36],
  sizeOverLife: [1, 0.8, 0.3],
};

/** An item on the hook. Fish look to the left in their icons, so they hang by their mouths. */
const CAUGHT = box("model", { ...at(0, 0), turn: 84, hidden: true }, [
  picture("icon", null, {
    ...at(0, 0, 168, 168),
    pivot: [0.04, 0.5],
    parts: [part(Sway, { degrees: 13, seconds: 0.8 })],
  }),
]);

const target = (name: string, kind: string) =>
  picture(name, `fishery://dial/${kind}`, { ...at(0, 0), fill: "radial", fillRange: 0 });

export const fishingPage = page("FishingPage", { parts: [part(FishingPage)] }, [
  box("scene", at(0, 0, 750, 1624), [
    picture("water", "fishery://water"),
    darkSky(SURFACE - 16),
    skeleton("life", "fishery://skel/deepLife", { x: 375, y: 1624, pivot: [0.5, 1], plays: "play" }),
    picture("ripple", "fishery://ripple", middle(LINE.x, SURFACE + 4)),
    shape("$lineNd", { ...LINE, w: 4, pivot: [0.5, 0], fill: "#ffffff" }),
    box("$fishNd", { x: LINE.x, y: LINE.y + LINE.h }, [
      particles("$bubblesNd", BUBBLES, { ...at(0, -110), pictures: ["fishery://bubble"] }),
      skeleton("$fishSkel", "fishery://skel/fish", { ...at(0, 0), plays: "play", follows: { $catchNd: "hook" } }, [
        box("$catchNd", at(0, 0), [CAUGHT]),
      ]),
    ]),
    skeleton("$rodSkel", "fishery://skel/rod", {
      x: ANGLER.x,
      y: ANGLER.y,
      pivot: [0.5, 1],
      scale: [-ANGLER.scale, ANGLER.scale],
      plays: "play1",
    }),
    particles("$splashNd", SPLASH, { x: LINE.x, y: SURFACE, idle: true, pictures: ["fishery://drop"] }),
    dusk(at(0, 0, 2000, 4000), { strength: 0.6 }),
    finds("$findsNd", 120, { x: 330, y: SURFACE }),
  ]),
  box("dial", { ...DIAL, ...BELOW }, [
    box("$dialNd", {}, [
      picture("glow", "fishery://glow", at(0, 0)),
      picture("wheel", "fishery://dial/wheel", at(0, 0)),
      box(
        "$edgesNd",
        {},
        TARGETS.map((i) => target(`${i}`, "edge")),
      ),
      box(
        "$targetAreaLayer",
        {},
        TARGETS.map((i) => target(`targetArea_${i + 1}`, "target")),
      ),
      picture("$boatAnchorNd", "fishery://dial/pointer", at(0, 0)),
      skeleton("$lightSkel", "fishery://skel/flash", at(0, 0)),
      // Rotated to where the pointer was when the player tapped.
      box("$verdictNd", at(0, 0), [
        ["$hitNd", "$missNd"].map((name) =>
          picture(name, `fishery://dial/${name.slice(1, -2)}`, { ...at(0, 136), hidden: true }),
        ),
      ]),
    ]),
  ]),
  box("", { x: 375, y: 1126, ...BELOW }, [advice("hint", "当指针转动至绿色区域时点击【收杆】按钮", 0, 0, 27)]),
  mainButton("$sureBtn", "收杆", { x: 205, y: 1186, w: 340, h: 116, size: 52, ...BELOW }),
]);
