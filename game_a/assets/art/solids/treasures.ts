import { layered, smoothstep, softMin } from "#art/kit";
import { clamp, lerp } from "#engine/math";
import { ball, block, disc, hoop, length, rod } from "./distances";
import { linearColour } from "./light";
import { nearest, type Solid, type Stuff } from "./solid";
import { CORD, GOLD, GRAIN, JADE, RED_WOOD, toned } from "./stuffs";

const [PILE, SHEEN] = ["#3c0d0b", "#a03a2c"].map(linearColour);
const GOLD_THREAD: Stuff = { colour: toned("#b07a34"), gloss: 0.15 };
const CRYSTAL: Stuff = {
  gloss: 0.6,
  soft: 0.9,
  // Each facet has a different brightness.
  colour: toned(
    "#4f9fe6",
    (x, y, z) => 1.5 + Math.sin(Math.round(Math.atan2(x, z) / (Math.PI / 8)) * 2.4 + (y < -0.45 ? 2 : 0)),
  ),
};
const FLAME: Stuff = { colour: toned("#e8701a", (_, y) => 1 - 0.6 * y), gloss: 0.1, soft: 0.3 };
const CRUST: Stuff = {
  gloss: 0.05,
  colour: toned("#94693f", (x, y, z) => 1 + 1.3 * layered(GRAIN, x * 4, y * 4, z * 4)),
};

/** Jade that is brighter at the lower right, where light leaves it. */
const LIT_JADE: Stuff = {
  ...JADE,
  colour: (x, y, z) => JADE.colour(x, y, z).map((part) => part * (0.45 + 4 * smoothstep(-0.1, 1, x + y))),
};

export const coin: Solid = {
  tilt: [0.35, -0.35],
  scale: 0.44,
  body(x, y, z) {
    const aroundHole = Math.abs(block(x, y, 0, [0.33, 0.33, 9], 0.05));
    const collar = length(Math.max(aroundHole - 0.05, 0), Math.max(Math.abs(z) - 0.15, 0)) - 0.02;
    const rimmed = softMin(disc(x, y, z, 1, 0.07, 0.05), hoop(x, y, Math.abs(z) - 0.08, 0.9, 0.1), 0.03);
    return [Math.max(softMin(rimmed, collar, 0.03), -block(x, y, z, [0.27, 0.27, 9], 0.03)), GOLD];
  },
};

export const diamond: Solid = {
  tilt: [0.3, 0],
  scale: 0.46,
  body(x, y, z) {
    const sector = Math.PI / 4;
    const bearing = Math.atan2(x, z) + 0.12;
    const out = length(x, z) * Math.cos(bearing - sector * Math.round(bearing / sector));
    const [beyond, below] = [out - 0.94, y + 0.28];
    return [Math.max(beyond * 0.72 - below * 0.69, beyond * 0.79 + below * 0.61, -y - 0.7), CRYSTAL];
  },
};

/** The lightning bolt, the sign for energy. */
export const bolt: Solid = {
  tilt: [0.15, -0.3],
  scale: 0.33,
  body(x, y, z) {
    // Each half is a triangle. The second is the first rotated by 180 degrees.
    const half = (u: number, v: number) => Math.max(v - 0.14, -0.8 * u - 0.6 * v - 0.36, 0.98 * u + 0.2 * v - 0.08);
    const flat = Math.min(half(x, y), half(-x, -y));
    return [length(Math.max(flat, 0), Math.max(Math.abs(z) - 0.04, 0)) - 0.15, FLAME];
  },
};

/** A raw stone with a scraped window. */
export const stone: Solid = {
  tilt: [0, 0],
  scale: 0.46,
  body(x, y, z) {
    const lumps = 0.3 * layered(GRAIN, x * 1.3 + 7, y * 1.3, z * 1.3);
    const rock = (block(x * 0.94 + y * 0.3, y * 0.94 - x * 0.3, z, [0.88, 0.76, 0.75], 0.62) + lumps) * 0.8;
    const inWindow = length(x * 0.9 - y * 0.25 - 0.16, (y + x * 0.2 - 0.06) * 1.2) - 0.55 + 1.2 * lumps;
    const crust = Math.max(rock, Math.min(-inWindow * 0.8, z));
    return nearest([crust, CRUST], [rock + 0.07, LIT_JADE]);
  },
};

export const pendant: Solid = {
  tilt: [0.25, 0.35],
  scale: 0.4,
  body: (x, y, z) =>
    nearest(
      [Math.max(disc(x, y - 0.32, z, 0.74, 0.16, 0.15), 0.2 - length(x, y - 0.32)), JADE],
      [ball(x, y + 0.55, z - 0.1, 0.14), GOLD],
      [rod(x, y, z, [0, 0.2, 0.19, 0.05], [0, -0.45, 0.19, 0.05]), CORD],
      [rod(Math.abs(x), y, z, [0.03, -0.66, 0.1, 0.045], [0.2, -1.15, 0.1, 0.045]), CORD],
    ),
};

export const chest: Solid = {
  tilt: [0.35, -0.3],
  scale: 0.46,
  body(x, y, z) {
    const lid = Math.max(length(y + 0.1, z) - 0.52, Math.abs(x) - 0.88, y + 0.1);
    const whole = Math.min(block(x, y - 0.3, z, [0.86, 0.42, 0.5], 0.06), lid);
    const straps = Math.min(Math.abs(Math.abs(x) - 0.52) - 0.1, Math.abs(y + 0.1) - 0.05);
    return nearest(
      [whole + 0.02, RED_WOOD],
      [Math.max(whole - 0.03, straps), GOLD],
      [disc(x, y + 0.02, z - 0.52, 0.17, 0.06, 0.04), GOLD],
    );
  },
};

/**
 * Velvet that is dark where one looks into its pile, and bright where the pile is flattened: `lying` is the average of
 * that.
 */
const velvet = (lying: number): Stuff => ({
  gloss: 0,
  soft: 0.15,
  colour(x, y, z) {
    const sheen = clamp(lying + 0.3 * layered(GRAIN, x * 5, y * 7, z * 5, 3), 0, 1) ** 2;
    return PILE.map((part, channel) => lerp(part, SHEEN[channel], sheen));
  },
});

/** The cushion below the free stone: velvet with flattened places and a twisted cord. */
export const cushion: Solid = {
  tilt: [0.7, 0],
  scale: 0.46,
  body(x, y, z) {
    const [out, bearing] = [length(x, y), Math.atan2(y, x)];
    const inward = 1 - out;
    const gather = Math.abs(Math.sin(bearing * 9 + 2.6 * GRAIN(x * 1.6, y * 1.6))) - 0.7;
    const folds = 0.07 * gather * smoothstep(0, 0.12, inward) * smoothstep(0.6, 0.1, inward);
    const dent = 0.15 * Math.exp(-4 * out * out);
    const thick = 0.32 * Math.sqrt(clamp(inward / 0.42, 0, 1)) - dent + folds + 0.03 * GRAIN(x * 2, y * 2, 2);
    const lying = 0.12 + 0.5 * smoothstep(0.3, 0.9, out) + 7 * folds;
    const twist = Math.abs(Math.sin(bearing * 34 + Math.atan2(z, out - 0.99)));
    return nearest(
      [Math.max(-inward, (Math.abs(z) - thick) * 0.45), velvet(lying)],
      [hoop(x, y, z, 0.99, 0.03) - 0.012 * twist, GOLD_THREAD],
    );
  },
};
