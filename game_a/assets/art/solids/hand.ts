// A customer's hand. It points to the right, with the palm down and a long sleeve.
import { softMin } from "#art/kit";
import { lerp } from "#engine/math";
import { ball, block, length, rod } from "./distances";
import { linearColour } from "./light";
import { type Body, nearest, type Solid, type Stuff } from "./solid";
import { GRAIN, toned } from "./stuffs";

export type Attire = readonly [skin: string, sleeve: string, cuff: string, ring: string];

/** The root, the two joints and the tip, each as x, y, z and radius. */
type Finger = number[][];

const finger = (thick: number, ...joints: number[][]): Finger =>
  joints.map((joint, i) => [...joint, thick * [1.12, 1.01, 0.91, 0.74][i]]);

const FINGERS = [
  finger(0.158, [0.1, -0.34, 0], [1.02, -0.52, 0.16], [1.45, -0.53, 0], [1.68, -0.5, -0.2]),
  finger(0.165, [0.1, -0.11, 0.03], [1.12, -0.17, 0.2], [1.6, -0.16, 0.03], [1.85, -0.14, -0.18]),
  finger(0.156, [0.1, 0.12, 0.02], [1.05, 0.17, 0.17], [1.5, 0.21, 0], [1.73, 0.23, -0.2]),
  finger(0.134, [0.08, 0.32, -0.02], [0.86, 0.48, 0.08], [1.18, 0.55, -0.06], [1.37, 0.58, -0.22]),
];
const THUMB: Finger = [
  [-0.25, -0.32, -0.04, 0.27],
  [0.18, -0.82, -0.08, 0.19],
  [0.6, -1, -0.14, 0.166],
  [0.88, -1.02, -0.22, 0.125],
];
const WRIST = [
  [-1.7, 0, -0.08, 0.34],
  [-0.45, 0, -0.04, 0.31],
];
const SLEEVE = [
  [-9, 0.3, -0.1, 1.05],
  [-1.05, 0, -0.05, 0.56],
];
const ALL_OF_IT = [
  [-9, 0.2, 0, 1.15],
  [1.3, -0.15, 0, 1.05],
];
/** Tints the skin slightly pink, since it looks like wax in the window's warm light. */
const ROSY = [0.78, 0.64, 0.64];

/** The picture is `wide` units wide, and the fingertips are at its right edge. */
export function hand([skinColour, sleeveColour, cuffColour, ringColour]: Attire, wide: number): Solid {
  const skin = skinOf(skinColour);
  const nail: Stuff = {
    ...skin,
    gloss: 0.7,
    colour: (x, y, z) => skin.colour(x, y, z).map((part, i) => part + [0.14, 0.06, 0.07][i]),
  };
  const silk: Stuff = { colour: toned(sleeveColour, medallions), gloss: 0.06 };
  const cuff: Stuff = { colour: toned(cuffColour) };
  const jewel: Stuff = { colour: toned(ringColour), soft: 0.4, gloss: 1.6 };

  const body: Body = (fromMiddle, down, z) => {
    const [x, y] = [fromMiddle + 2.04 - wide / 2, down - 0.12];
    const away = rod(x, y, z, ALL_OF_IT[0], ALL_OF_IT[1]);
    if (away > 0.12) return [away, skin];
    const [bare, cloth] = [flesh(x, y, z), sleeve(x, y, z)];
    const [distance, stuff] = nearest(
      [bare, bare < 0.03 && nails(x, y, z) < 0 ? nail : skin],
      [thumbRing(x, y, z), jewel],
      [Math.max(cloth, x + 1), silk],
      [Math.max(cloth - 0.03, x + 0.96, -x - 1.2), cuff],
    );
    return [distance * 0.85, stuff];
  };
  return { body, tilt: [0.45, 0], scale: 1 / wide };
}

function flesh(x: number, y: number, z: number): number {
  const bones = ([root, knuckle, joint, tip]: Finger, soft: number) =>
    softMin(softMin(rod(x, y, z, root, knuckle), rod(x, y, z, knuckle, joint), soft), rod(x, y, z, joint, tip), 0.04);
  let distance = softMin(block(x - 0.02, y, z, [0.46, 0.47, 0.2], 0.2), rod(x, y, z, WRIST[0], WRIST[1]), 0.3);
  if (x < -1.4) return distance;
  for (const each of FINGERS) distance = softMin(distance, bones(each, 0.04), 0.075);
  return softMin(distance, bones(THUMB, 0.08), 0.16);
}

/** The distance function of the fingernails. */
function nails(x: number, y: number, z: number): number {
  const nail = ([, , joint, tip]: Finger) => {
    const size = joint[3] * 0.68;
    const at = (axis: number) => lerp(joint[axis], tip[axis], 0.95);
    return ball((x - at(0) - 0.04) * 0.8, (y - at(1)) * 1.15, (z - at(2) - size) * 0.9, size);
  };
  return Math.min(nail(THUMB), ...FINGERS.map(nail));
}

function thumbRing(x: number, y: number, z: number): number {
  const along = (x - 0.4) * 0.92 - (y + 0.92) * 0.39;
  const offSkin = Math.abs(rod(x, y, z, THUMB[1], THUMB[2]) - 0.017);
  return length(Math.max(offSkin - 0.005, 0), Math.max(Math.abs(along) - 0.06, 0)) - 0.045;
}

function sleeve(x: number, y: number, z: number): number {
  const smooth = rod(x, y, z, SLEEVE[0], SLEEVE[1]);
  if (smooth > 0.35 || x > -0.5) return smooth;
  const folds = Math.sin(x * 6 + y * 3 + 4 * GRAIN(x * 1.1, y * 1.1, z));
  return smooth + 0.045 * folds + 0.05 * GRAIN(x * 2.6, y * 2.6, z * 2.6);
}

function medallions(x: number, y: number): number {
  const offMiddle = (place: number) => place - 0.62 * Math.floor(place / 0.62) - 0.31;
  const radius = length(offMiddle(x), offMiddle(y));
  return radius < 0.1 || (radius > 0.16 && radius < 0.2) ? 1.7 : 1;
}

/** Skin with slight variations in colour, mostly in green and blue. */
function skinOf(hex: string): Stuff {
  const tone = linearColour(hex);
  return {
    soft: 0.5,
    gloss: 0.14,
    colour(x, y, z) {
      const mottle = 0.16 * GRAIN(x * 2.2, y * 2.2, z * 2.2);
      return tone.map((part, channel) => ROSY[channel] * part * (1 + (channel === 0 ? mottle / 2 : mottle)));
    },
  };
}
