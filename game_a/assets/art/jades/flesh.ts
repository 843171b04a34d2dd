import { layered, noise, smoothstep } from "#art/kit";
import { clamp, lerp } from "#engine/math";
import { linearColour, type Triple } from "../solids/light";

const GREENS = ["#04301f", "#07552f", "#0f8446", "#35b76c", "#9be3ae"].map(linearColour);
const NEAR_CLOUD = [0.78, 0.97, 0.82];
const DEEP_CLOUD = [0.42, 0.83, 0.5];
const [BODY, VEINS] = [noise(12), noise(104)];

/** The colour of fine green jade in linear light, for carvings that aren't cut from one of the player's stones. */
export function flesh(x: number, y: number): Triple {
  const swirled = (fine: number) => [
    x + 0.22 * layered(BODY, x * fine, y * fine, 4, 3),
    y + 0.22 * layered(BODY, x * fine, y * fine, 9, 3),
  ];
  const [[deepX, deepY], [nearX, nearY]] = [swirled(1.7), swirled(3)];
  const green = layered(BODY, deepX * 1.7 + 3, deepY * 1.7, 2, 3);
  const root = Math.max(1 - Math.abs(layered(VEINS, deepX * 2.6, deepY * 2.2, 2)) * 9, 0);
  const deep = smoothstep(0, 0.5, layered(VEINS, deepX * 2.1 + 1, deepY * 2.9, 5)) * 0.5;
  const near = smoothstep(0.08, 0.55, layered(BODY, nearX * 4.2, nearY * 6.4, 7, 5)) * 0.5;
  const fibre = 1 + 0.22 * layered(VEINS, nearX * 16, nearY * 24, 1, 3);
  return greenAt(0.52 + green * 1.05 - root * 0.13).map(
    (own, channel) => lerp(lerp(own, DEEP_CLOUD[channel], deep), NEAR_CLOUD[channel], near) * fibre,
  );
}

function greenAt(lightness: number): Triple {
  const place = clamp(lightness, 0, 0.999) * (GREENS.length - 1);
  const darker = Math.floor(place);
  return GREENS[darker].map((part, channel) => lerp(part, GREENS[darker + 1][channel], place - darker));
}
