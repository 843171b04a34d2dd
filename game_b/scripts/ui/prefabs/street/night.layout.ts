import { at, type ElementOptions, middle, part, picture, type ShapeOptions, shape } from "#engine/layout";
import { backdrop } from "../../../../assets/pieces";
import { Dusk } from "./dusk";
import { NightLight } from "./night-light";
import { badWeather, darkSky, during } from "./weather.layout";

/** Tints everything behind it with the colour of the hour. */
export const dusk = (place: Omit<ShapeOptions, "fill">, look: Partial<Dusk> = {}) =>
  shape("dusk", { ...place, fill: "#ffffff", blend: "multiply", parts: [part(Dusk, look)] });

/** How strongly the hour tints what stands outdoors. */
export const OUTDOORS = { strength: 0.78 };
export const openDusk = dusk(at(0, 0, 2000, 4000), OUTDOORS);

/** The light of the hour and the weather on an open-air page, whose HUD must be in front of it. */
export const openAir = [openDusk, badWeather];

/** The scenery behind pages that don't have their own. */
export const outdoors = [backdrop(), darkSky(780, at(0, 0, 750, 1624)), openAir];

/** The moon and stars, for open-air pages. Must be in front of the dusk. */
export const nightSky = during("clear", [
  picture("stars", "publicRes://scenery/open-stars", { ...middle(375, 80), parts: [part(NightLight)] }),
]);

/** The light of a lamp or a window at night. Must be in front of the dusk. */
export const nightGlow = (place: ElementOptions, brightness = 0.6) =>
  picture("glow", "publicRes://scenery/glow", {
    ...place,
    blend: "add",
    parts: [part(NightLight, { brightness })],
  });

/** The distant city at night. */
export const cityGlow = nightGlow({ ...middle(480, 460), scale: [2.6, 1.7] }, 0.4);

/** The city through the round window of a hall, which is aligned to the bottom. */
export const roundWindow = (y: number, radius: number) => {
  const follow = { y: 1 };
  const disc = { ...middle(375, y, 2 * radius, 2 * radius), radius: Infinity, follow };
  return [
    during("overcast", [shape("clouds", { ...disc, fill: "#6b7994b3" })]),
    dusk(disc, { isSky: true }),
    nightGlow({ ...middle(375, y + 70), scale: 1.1, follow }),
  ];
};
