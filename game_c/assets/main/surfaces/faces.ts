// Textures of sawn faces, without their rims and without what is special about a single stone.
import { seededRandom } from "#engine/time";
import { clouds, noise, rise, veins } from "../models/noise";
import { Dab, endless, paintedRound, slopes } from "./paint";

/** Three colours of jade: pale, fresh and deep. */
type Zones = readonly [string, string, string];

const JADES: readonly Zones[] = [
  ["#d3e6cf", "#8fb896", "#4f8a62"],
  ["#c2ead0", "#62ae84", "#25774f"],
  ["#b4efe0", "#45a994", "#0f6656"],
  ["#86dcb0", "#12945c", "#013f2c"],
  ["#3fd98e", "#018a4c", "#013620"],
];

const ROCKS: readonly Zones[] = [
  ["#c4c2bb", "#8f8d88", "#585753"],
  ["#cfc7b8", "#9a9284", "#625a50"],
  ["#b4b8bd", "#7f8388", "#4b4e54"],
];

const SIZE = 512;

/** Swirling clouds that run downwards, with threads of deep colour. */
function clouded(x: number, y: number, [pale, fresh, deep]: Zones, seed: number): Dab {
  const [swirlX, swirlY] = [1, 8].map((layer) => 0.55 * clouds(x * 1.5 + seed, y * 1.5, layer, 5));
  const [along, across] = [x * 0.92 + y * 0.4 + swirlX, y * 0.92 - x * 0.4 + swirlY];
  return new Dab()
    .over(fresh)
    .over(pale, rise(0.05, 0.55, clouds(along * 1.5 + 7, across * 2.6 + seed, 2, 6)) * 0.85)
    .over(deep, rise(-0.08, 0.3, clouds(along * 1.3 + 2, across * 3 - seed, 6, 6)) * 0.95)
    .over(deep, veins(along * 0.9, across * 2.4, seed + 9, 5) ** 7 * 0.5)
    .over(pale, veins(x * 1.3 - y, y * 1.1 + x, seed + 15, 6) ** 26 * 0.22);
}

export function jadeFace(level: number) {
  const zones = JADES[level - 1];
  return endless(SIZE, (x, y) => {
    const cotton = rise(0.08, 0.6, clouds(x * 3.4, y * 4.5, level + 3, 6)) * (0.5 - 0.075 * level);
    // The lowest grade has a coarse grain (its name means "bean").
    const beans = rise(0.1, 0.7, noise(x * 34, y * 34, level)) * Math.max(0.03, 0.34 - 0.12 * level);
    return clouded(x, y, zones, level + 3)
      .over("#e6f7e4", cotton)
      .over(zones[0], beans);
  });
}

export function rockFace(kind: number) {
  const zones = ROCKS[kind - 1];
  return endless(SIZE, (x, y) =>
    clouded(x * 1.6, y * 1.6, zones, kind * 11)
      .over(zones[2], rise(0.3, 0.8, noise(x * 60, y * 60, kind)) * 0.45)
      .over(zones[0], rise(0.3, 0.8, noise(x * 44, y * 44, kind + 5)) * 0.5)
      .over("#e8e4da", veins(x * 0.9 - y * 0.5, y * 1.4, kind + 20, 5) ** 14 * 0.5),
  );
}

/** The green of a trace. It must not reveal the grade. */
export const trace = () => endless(SIZE / 2, (x, y) => clouded(x, y, JADES[3], 2));

/** Normal map of the drops on a wet face. */
export function waterSlopes() {
  const draw = seededRandom(4);
  const drops = Array.from({ length: 70 }, () => {
    const [turn, out] = [draw() * 2 * Math.PI, Math.sqrt(draw()) * 0.45];
    return [0.5 + Math.cos(turn) * out, 0.5 + Math.sin(turn) * out, 0.003 + 0.011 * draw() ** 3];
  });
  return slopes(SIZE, 150, (u, v) =>
    drops.reduce(
      (top, [x, y, radius]) => Math.max(top, Math.sqrt(Math.max(0, radius ** 2 - (u - x) ** 2 - (v - y) ** 2))),
      0,
    ),
  );
}

/** Low contrast, so that the seams of the carvings' UV maps aren't visible. */
export const polishedJade = (size: number, body: string, patch: string) =>
  paintedRound(size, (x, y) => new Dab().over(body).over(patch, rise(-0.6, 0.9, clouds(x * 3, y * 3, 1, 3)) * 0.4));

/** The surface that the chisel leaves on a carving. */
export const chalk = (size: number) =>
  paintedRound(size, (x, y) =>
    new Dab().over("#b8a6a8").over("#d4c2c4", rise(-0.7, 0.7, clouds(x * 40, y * 40, 3, 2))),
  );
