import { smoothstep } from "#art/kit";
import { ball, block, disc, hoop, length, rod, turn } from "./distances";
import { nearest, type Solid, type Stuff } from "./solid";
import { BRASS, GLASS, RED_WOOD, STEEL, toned, WOOD } from "./stuffs";

const BRISTLES: Stuff = { colour: toned("#c9ab82", (_, y) => 1 - 0.75 * smoothstep(0.3, 0.85, y)), gloss: 0.1 };

export const gavel: Solid = {
  tilt: [0.25, 0],
  scale: 0.38,
  body(x, y, z) {
    const [across, down] = turn(x, y, -0.62);
    const [u, v] = [across + 0.1, down + 0.52];
    return nearest(
      [disc(z, v, u, 0.36, 0.62, 0.07), WOOD],
      [disc(z, v, Math.abs(u) - 0.4, 0.385, 0.06, 0.02), BRASS],
      [rod(u, v, z, [0, 0.3, 0, 0.1], [0, 1.75, 0, 0.13]), WOOD],
      [ball(u, v - 1.53, z, 0.155), BRASS],
    );
  },
};

export const lens: Solid = {
  tilt: [0.2, -0.2],
  scale: 0.39,
  body(x, y, z) {
    const [u, v] = [x + 0.33, y + 0.33];
    return nearest(
      [hoop(u, v, z, 0.68, 0.1), BRASS],
      [disc(u, v, z, 0.66, 0.03, 0.02), GLASS],
      [rod(u, v, z, [0.55, 0.55, 0, 0.1], [0.72, 0.72, 0, 0.1]), BRASS],
      [rod(u, v, z, [0.78, 0.78, 0, 0.12], [1.3, 1.3, 0, 0.16]), WOOD],
    );
  },
};

export const brush: Solid = {
  tilt: [0.2, 0],
  scale: 0.44,
  body(x, y, z) {
    const [u, v] = turn(x, y, 0.72);
    const tuft = disc(u + 0.05 * Math.sin(v * 4), z, v - 0.66, 0.3 - 0.16 * smoothstep(0.55, 1.15, v), 0.5, 0.1);
    return nearest(
      [rod(u, v, z, [0, -1.2, 0, 0.12], [0, -0.1, 0, 0.19]), RED_WOOD],
      [disc(u, z, v - 0.12, 0.25, 0.15, 0.05), BRASS],
      [tuft + 0.012 * Math.sin(u * 60), BRISTLES],
    );
  },
};

/** A chisel, crossed with its mallet. */
export const chisel: Solid = {
  tilt: [0.2, 0],
  scale: 0.42,
  body(x, y, z) {
    const [u, v] = turn(x, y, 0.75);
    const [s, t] = turn(x, y, -0.75);
    const [under, over] = [z + 0.12, z - 0.22];
    return nearest(
      [rod(u, v, under, [0, 0.15, 0, 0.13], [0, 1.05, 0, 0.17]), WOOD],
      [disc(u, under, v - 0.08, 0.17, 0.07, 0.02), BRASS],
      [block(u, v + 0.55, under, [0.13 + 0.05 * smoothstep(-0.3, -1, v), 0.58, 0.05], 0.02), STEEL],
      [rod(s, t, over, [0, -0.4, 0, 0.09], [0, 1.1, 0, 0.12]), WOOD],
      [block(s, t + 0.6, over, [0.48, 0.25, 0.25], 0.07), STEEL],
    );
  },
};

export const gear: Solid = {
  tilt: [0.3, 0.3],
  scale: 0.46,
  body(x, y, z) {
    const out = length(x, y);
    const rim = 0.72 + 0.17 * smoothstep(-0.35, 0.35, Math.cos(Math.atan2(y, x) * 8));
    return [Math.max(out - rim, Math.abs(z) - 0.17, 0.3 - out) * 0.7 - 0.03, BRASS];
  },
};
