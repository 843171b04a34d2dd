/*
 * Builds the node that CoinItem drives: a 54 by 54 coin picture with a trail of sparks, and an
 * empty `$diamondNd` box, which is there because `initView` switches it off by that key.
 */
import type { ParticleEffect } from "#engine/draw";
import { at, box, part, particles, picture } from "#engine/layout";
import { CoinItem } from "./coin-item";

const TRAIL: ParticleEffect = {
  rate: 22,
  area: [30, 30],
  life: [0.25, 0.5],
  speed: [0, 40],
  size: [14, 34],
  sizeOverLife: [0.5, 1, 0],
  colors: ["#ffffff", "#fff3a8", "#ffd75e"],
};

export const coinItem = box("CoinItem", { ...at(0, 0, 54, 54), parts: [part(CoinItem)] }, [
  particles("trail", TRAIL, { ...at(0, 0), pictures: ["publicRes://ui/spark"] }),
  picture("$goldNd", "publicRes://ui/coin", at(0, 0, 54, 54)),
  box("$diamondNd"),
]);
