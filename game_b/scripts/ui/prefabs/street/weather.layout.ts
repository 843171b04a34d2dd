import type { ParticleEffect } from "#engine/draw";
import {
  at,
  box,
  type Child,
  type ElementOptions,
  FILL,
  type Place,
  part,
  particles,
  picture,
  shape,
} from "#engine/layout";
import { PAGE } from "../../../../assets/pieces";
import type { Sky } from "../../../core";
import { NightLight } from "./night-light";
import { RainSound } from "./rain-sound";
import { Weather } from "./weather";

const RAIN: ParticleEffect = {
  rate: 260,
  area: [900, 40],
  life: [1.1, 1.3],
  speed: [1250, 1500],
  direction: 262,
  spread: 3,
  angle: "along",
  size: [5, 9],
};

/** The place of a scene's pictures. The tallest phones also show what is above it. */
const SCENERY = { w: 750, h: 1624 };
const SEEN_ABOVE = -68;
const WHOLE_PAGE: Place = { ...at(0, 0, PAGE.w, PAGE.h), follow: FILL };

/** Shows its children only in this weather. `place` is that of the parent, if that isn't the page. */
export const during = (sky: Sky, children: readonly Child[], place: ElementOptions = WHOLE_PAGE) =>
  box("weather", { ...place, parts: [part(Weather, { sky })] }, children);

/** Dark clouds, in front of the sky only. */
export const darkClouds = (place: Place) => picture("clouds", "publicRes://scenery/overcast", place);

/**
 * The dark of the night and of storm clouds, on the sky of a picture whose horizon has this height. Must be in front of
 * that picture, and behind everything else. `place` is that of the picture.
 */
export const darkSky = (horizon: number, place: ElementOptions = SCENERY) => {
  const sky = { y: SEEN_ABOVE, w: PAGE.w, h: horizon - SEEN_ABOVE };
  return [
    box("night", place, [picture("darkness", "publicRes://scenery/darkness", { ...sky, parts: [part(NightLight)] })]),
    during("overcast", [darkClouds(sky)], place),
  ];
};

/** With its sound. */
export const rain = (effect: ParticleEffect, place: Place) =>
  particles("rain", effect, { ...place, pictures: ["publicRes://scenery/raindrop"], parts: [part(RainSound)] });

export const gloom = during("overcast", [
  shape("gloom", { ...at(0, 0, 2000, 4000), fill: "#aeb5d0", blend: "multiply" }),
]);
export const openRain = during("rain", [rain(RAIN, { x: 460, y: -30, follow: { y: 0 } })]);

/** Gloom and rain, in front of everything outdoors. */
export const badWeather = [gloom, openRain];
