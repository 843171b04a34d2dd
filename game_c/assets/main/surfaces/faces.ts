// Textures of sawn faces. Each is a disc, whose edge is mapped to the outline of the cut.
import { seededRandom } from "#engine/time";
import { clouds, noise, rise, veins } from "../models/noise";
import { Dab, paintedRound, slopes } from "./paint";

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

/** The edge of the stone, from inside to outside: mist, a pale crystalline band, rust, and the skin. */
function rimmed(dab: Dab, x: number, y: number, [pale]: Zones, seed: number): Dab {
  const out = Math.hypot(x, y) + 0.025 * clouds(x * 7, y * 7, seed, 4);
  const [wave, crystals] = [0.06 * noise(x * 2.5, y * 2.5, seed), 0.09 * clouds(x * 20, y * 20, 7, 3)];
  return dab
    .over(pale, rise(0.76 + wave, 0.95 + wave, out + crystals) * 0.5)
    .over("#efeadb", rise(0.885 + wave, 0.95 + wave / 2, out + crystals) * 0.85)
    .over("#a8642c", rise(0.935, 0.975, out + crystals / 2) * 0.85)
    .over("#33241b", rise(0.972, 0.995, out));
}

export function jadeFace(level: number) {
  const zones = JADES[level - 1];
  return paintedRound(SIZE, (x, y) => {
    const cotton = rise(0.08, 0.6, clouds(x * 3.4, y * 4.5, level + 3, 6)) * (0.5 - 0.075 * level);
    // The lowest grade has a coarse grain (its name means "bean").
    const beans = rise(0.1, 0.7, noise(x * 34, y * 34, level)) * Math.max(0.03, 0.34 - 0.12 * level);
    return rimmed(
      clouded(x, y, zones, level + 3)
        .over("#e6f7e4", cotton)
        .over(zones[0], beans),
      x,
      y,
      zones,
      level,
    );
  });
}

export function rockFace(kind: number) {
  const zones = ROCKS[kind - 1];
  return paintedRound(SIZE, (x, y) => {
    const dab = clouded(x * 1.6, y * 1.6, zones, kind * 11)
      .over(zones[2], rise(0.3, 0.8, noise(x * 60, y * 60, kind)) * 0.45)
      .over(zones[0], rise(0.3, 0.8, noise(x * 44, y * 44, kind + 5)) * 0.5)
      .over("#e8e4da", veins(x * 0.9 - y * 0.5, y * 1.4, kind + 20, 5) ** 14 * 0.5);
    return rimmed(dab, x, y, zones, kind + 7);
  });
}

/** A green band and a few spots, blended over rock. */
export const trace = () =>
  paintedRound(SIZE * 0.75, (x, y) => {
    const ragged = clouds(x * 4, y * 4, 4, 6);
    const band = Math.hypot((x * 0.85 + y * 0.5) * 0.5, (y * 0.85 - x * 0.5 + 0.2 * Math.sin(x * 4)) * 1.5);
    const shown = rise(0.36, 0.14, band + 0.55 * ragged) * rise(0.85, 0.65, Math.hypot(x, y));
    return clouded(x * 2, y * 2, JADES[3], 2)
      .over(JADES[1][0], (1 - shown) * 0.6)
      .alpha(shown);
  });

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
