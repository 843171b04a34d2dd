import { dice } from "#art/kit";
import { block, disc, hoop, length, turn } from "./distances";
import { nearest, type Solid, type Stuff } from "./solid";
import { BOARDS, FITTINGS, GOLD, JADE, toned } from "./stuffs";

const LINING: Stuff = { colour: toned("#5e120c"), soft: 0.1 };
const HINGE = { y: 0.15, z: -0.5 };
const LID_RADIANS = 1.8;

const moundTop = (x: number, z: number) => HINGE.y - 0.36 * (1 - (x / 0.85) ** 2) * (1 - (z / 0.62) ** 2);

const roll = dice(5);
const COINS = Array.from({ length: 28 }, (_, at) => {
  const x = ((at % 7) - 3) * 0.205 + (roll() - 0.5) * 0.12;
  const z = (Math.floor(at / 7) - 1.5) * 0.22 + (roll() - 0.5) * 0.08;
  return { x, y: moundTop(x, z) - 0.06, z, back: -0.35 - roll() * 0.6, aside: x * 0.7 + (roll() - 0.5) * 0.8 };
});

function coins(x: number, y: number, z: number): number {
  const toHeap = block(x, y, z, [0.9, 0.5, 0.6], 0.1);
  if (toHeap > 0.1) return toHeap;
  let least = block(x, y - 0.1 - Math.max(0, moundTop(x, z) + 0.2), z, [0.74, 0.26, 0.4], 0.1) * 0.7;
  for (const coin of COINS) {
    if (length(x - coin.x, y - coin.y, z - coin.z) - 0.19 > least) continue;
    const [across, deep] = turn(x - coin.x, z - coin.z, -coin.aside);
    const [down, out] = turn(y - coin.y, deep, coin.back);
    const rimmed = Math.min(disc(across, down, out, 0.16, 0.016, 0.01), hoop(across, down, out, 0.145, 0.028));
    least = Math.min(least, Math.max(rimmed, -block(across, down, out, [0.045, 0.045, 9], 0.005)));
  }
  return least;
}

/** The open chest on the title page, full of gold. */
export const openChest: Solid = {
  tilt: [0.35, -0.3],
  scale: 0.39,
  body(x, y, z) {
    const [along, below] = turn(z - HINGE.z, y - HINGE.y, -LID_RADIANS);
    const fromAxis = length(along - 0.5, below);
    const vault = Math.max(fromAxis - 0.43, Math.abs(x) - 0.78);
    const lid = Math.max(fromAxis - 0.52, Math.abs(x) - 0.88, below, -vault);
    const trunk = Math.max(block(x, y - 0.55, z, [0.86, 0.42, 0.5], 0.06), -block(x, y, z, [0.76, 0.4, 0.4], 0.03));
    const straps = Math.abs(Math.abs(x) - 0.52) - 0.1;
    return nearest(
      [trunk + 0.02, BOARDS],
      [lid + 0.01, vault < 0.04 ? LINING : BOARDS],
      [Math.max(trunk - 0.03, Math.min(straps, Math.abs(y - HINGE.y) - 0.08)), FITTINGS],
      [Math.max(lid - 0.02, Math.abs(below) - 0.07), FITTINGS],
      [disc(x, y - 0.36, z - 0.52, 0.17, 0.06, 0.04), FITTINGS],
      [hoop(x - 0.3, ...turn(y + 0.28, z - 0.16, 0.35), 0.19, 0.055), JADE],
      [coins(x, y, z), GOLD],
    );
  },
};
