import type { Node } from "#engine/node";
import { group, Material, mesh, type Pair, type Shape, shapes } from "#engine/space";
import { BRASS } from "../stuff";
import { texture } from "../textures";

/** The nine places for raw stones, in the order in which they are filled. */
export const SLOTS: readonly Pair[] = [0, 0.15, -0.15].flatMap((y) => [-0.25, 0, 0.25].map((x): Pair => [x, y]));

const BOARDS = [0.228, 0.078, -0.072, -0.222];
const WIDTH = 0.84;

/** The lamp's glow lingers behind each place. */
const BACK_WALL = new Material({
  color: "#24160f",
  roughness: 0.9,
  glsl: {
    declare: "varying vec2 vOnWall;",
    placed: "vOnWall = position.xy;",
    glow: /* glsl */ `
      vec2 fromPlace = fract(vOnWall / vec2(.274, .164) + .5) * 2. - 1.;
      totalEmissiveRadiance = vec3(.17, .062, .018) * exp(-2.2 * dot(fromPlace, fromPlace * vec2(1., .5)));`,
  },
});

const SILK = new Material({ color: "#3a0c0a", roughness: 0.5 });

const WOODWORK = shapes.later(() => {
  const posts = [-1, 1].map((side) => shapes.box(0.02, 0.5, 0.25).moved((side * WIDTH) / 2, -0.015, -0.03));
  return shapes.fuse([...BOARDS.map((y) => shapes.box(WIDTH, 0.014, 0.24).moved(0, y - 0.002, -0.03)), ...posts]);
});

const LIPS = shapes.later(() =>
  shapes.fuse(
    BOARDS.map((y) =>
      shapes
        .cylinder(0.0026, WIDTH, { around: 10 })
        .turned(0, 0, 90)
        .moved(0, y + 0.004, 0.091),
    ),
  ),
);

const CUSHIONS = shapes.later(() => shapes.fuse(SLOTS.map(([x, y]) => cushion().moved(x, y - 0.052, 0))));

/** Square and plump. */
function cushion(): Shape {
  const squared = (part: number) => Math.sign(part) * Math.abs(part) ** 0.6;
  return shapes.ball(1, 20).bent(({ position: { x, y, z } }) => [squared(x) * 0.078, y * 0.016, squared(z) * 0.07]);
}

/** Rosewood, each board with a brass lip, each place with a cushion. */
export function shelf(): Node {
  const wood = new Material({ map: texture("rosewood.jpg"), color: "#e0b090", roughness: 0.42 });
  return group("shelf", [
    mesh("wall", shapes.plane(WIDTH, 0.48), BACK_WALL, { at: [0, -0.012, -0.14], castsShadow: false }),
    mesh("woodwork", WOODWORK, wood),
    mesh("lips", LIPS, BRASS, { castsShadow: false }),
    mesh("cushions", CUSHIONS, SILK, { castsShadow: false }),
  ]);
}
