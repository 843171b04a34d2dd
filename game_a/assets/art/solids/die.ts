import { ball, block } from "./distances";
import { nearest, type Solid, type Stuff } from "./solid";
import { toned } from "./stuffs";

const BONE: Stuff = { colour: toned("#efe0bd"), gloss: 0.35, soft: 0.3 };
const RED: Stuff = { colour: toned("#b3261a"), gloss: 0.2 };
const BLACK: Stuff = { colour: toned("#2a1208"), gloss: 0.2 };

const SIDE = 0.8;
const [FOUR, THREE] = [
  [-0.36, 0.36].flatMap((u) => [-0.36, 0.36].map((v) => [u, v])),
  [-0.42, 0, 0.42].map((u) => [u, -u]),
];

/** The pips of the face at distance `height` from the middle. */
const pips = (u: number, v: number, height: number, places: number[][], radius: number) =>
  Math.min(...places.map(([atU, atV]) => ball(u - atU, v - atV, height - SIDE, radius)));

/** A die of bone. The face with the red pip is in front. */
export const die: Solid = {
  tilt: [0.5, -0.6],
  scale: 0.42,
  body(x, y, z) {
    const whole = block(x, y, z, [SIDE, SIDE, SIDE], 0.2);
    const red = Math.min(pips(x, y, z, [[0, 0]], 0.3), pips(x, z, -y, FOUR, 0.17));
    const black = Math.min(pips(y, z, x, THREE, 0.17), pips(y, z, -x, THREE, 0.17));
    return nearest(
      [Math.max(whole, -red, -black), BONE],
      [Math.max(whole + 0.05, red - 0.02), RED],
      [Math.max(whole + 0.05, black - 0.02), BLACK],
    );
  },
};
