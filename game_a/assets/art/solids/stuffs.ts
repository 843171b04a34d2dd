import { layered, noise, smoothstep } from "#art/kit";
import { lerp } from "#engine/math";
import { linearColour } from "./light";
import type { Stuff } from "./solid";

export const GRAIN = noise(3);

/** A colour whose brightness varies with `tone`. */
export function toned(hex: string, tone: (x: number, y: number, z: number) => number = () => 1): Stuff["colour"] {
  const colour = linearColour(hex);
  return (x, y, z) => {
    const times = tone(x, y, z);
    return colour.map((part) => part * times);
  };
}

function wooden(hex: string, gloss: number): Stuff {
  return { gloss, colour: toned(hex, (x, y, z) => 1 + 0.35 * layered(GRAIN, x * 2, y * 14, z * 14, 2)) };
}

export const WOOD = wooden("#8f4c22", 0.35);
export const RED_WOOD = wooden("#8a2616", 0.08);
/** Boards with coarse grain and dark gaps. */
export const BOARDS: Stuff = {
  gloss: 0.03,
  colour: toned("#7a2a14", (x, y, z) => {
    const joint = Math.abs(((y + z * 0.4) * 4.2) % 1);
    const grain = layered(GRAIN, x * 1.6, (y + z) * 24, Math.floor((y + z * 0.4) * 4.2), 3);
    return (0.8 + 1.1 * grain) * (0.3 + 0.7 * smoothstep(0, 0.14, Math.min(joint, 1 - joint)));
  }),
};
/** Old, hammered brass. */
export const FITTINGS: Stuff = {
  metal: true,
  colour: toned("#a86f2c", (x, y, z) => 0.7 + 1.3 * layered(GRAIN, x * 6, y * 6, z * 6, 3)),
};
export const BRASS: Stuff = { colour: toned("#dba04a"), metal: true };
export const GOLD: Stuff = { colour: toned("#d98c34", (x, y) => 0.82 - 0.22 * (x + y)), metal: true };
export const STEEL: Stuff = { colour: toned("#7e858e"), metal: true };
export const CORD: Stuff = { colour: toned("#a82418"), gloss: 0.1 };

export const GLASS: Stuff = {
  gloss: 0.6,
  colour: toned("#8fa7a8", (x, y) => {
    const streak = smoothstep(0.53, 0.57, Math.sin((x + y) * 3.4 + 1.2));
    return 0.35 + 0.65 * streak + 0.5 * smoothstep(0.7, -0.9, x + y);
  }),
};

const JADE_GREEN = linearColour("#0a6a38");
const JADE_CLOUD = [0.5, 0.85, 0.56];

export const JADE: Stuff = {
  soft: 0.4,
  gloss: 0.8,
  colour(x, y, z) {
    const cloud = 0.3 * smoothstep(0.05, 0.45, layered(GRAIN, x * 2.2, y * 3, z * 2 + 4));
    return JADE_GREEN.map((part, channel) => lerp(part, JADE_CLOUD[channel], cloud));
  },
};
