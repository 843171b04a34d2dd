import type { Node } from "#engine/node";
import { group, type Hooks, Material, mesh, type Pair, type Shape, shapes } from "#engine/space";
import { BRASS } from "../stuff";
import { texture } from "../textures";

/** The nine places for raw stones, in the order in which they are used. */
export const SLOTS: readonly Pair[] = [0, 0.15, -0.15].flatMap((y) => [-0.25, 0, 0.25].map((x): Pair => [x, y]));

const BOARDS = [0.228, 0.078, -0.072, -0.222];
const WIDTH = 0.84;

/** Number of places that hold a stone. The others are dark. */
const BAYS: Hooks = {
  declare: "varying vec2 vBay;",
  placed: "vBay = (modelMatrix * vec4(position, 1.)).xy;",
  declareFragment: /* glsl */ `
    float inUse(float y) {
      float row = y > .078 ? 1. : y < -.072 ? 2. : 0., end = -.375 + .25 * clamp(stones - 3. * row, 0., 3.);
      return end < -.3 ? 0. : smoothstep(end + .04, end - .04, vBay.x);
    }`,
  final: "outgoingLight *= mix(.07, 1., inUse(vBay.y));",
};
/** For the boards: lit if there are stones above or below. */
const BETWEEN_BAYS: Hooks = {
  ...BAYS,
  final: "outgoingLight *= mix(.22, 1., max(inUse(vBay.y - .03), inUse(vBay.y + .03)));",
};

/** Glows a little behind each place. */
const BACK_WALL = new Material({
  color: "#24160f",
  roughness: 0.9,
  uniforms: { stones: 9 },
  glsl: [
    BAYS,
    {
      declare: "varying vec2 vOnWall;",
      placed: "vOnWall = position.xy;",
      glow: /* glsl */ `
      vec2 fromPlace = fract(vOnWall / vec2(.274, .164) + .5) * 2. - 1.;
      totalEmissiveRadiance = vec3(.5, .18, .05) * exp(-2.2 * dot(fromPlace, fromPlace * vec2(1., .5)));`,
    },
  ],
});

const SILK = new Material({ color: "#3a0c0a", roughness: 0.5, uniforms: { stones: 9 }, glsl: BAYS });

const WOOD = new Material({
  color: "#e0b090",
  roughness: 0.42,
  uniforms: { stones: 9 },
  glsl: BETWEEN_BAYS,
});
const EDGES = BRASS.copy({ uniforms: { stones: 9 }, glsl: BETWEEN_BAYS });

/** Lights as many places as there are stones. */
export function lightPlaces(stones: number): void {
  for (const material of [BACK_WALL, SILK, WOOD, EDGES]) material.setFloat("stones", stones);
}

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

const CUSHIONS = shapes.later(() => shapes.fuse(SLOTS.map(([x, y]) => cushion().moved(x, y - 0.06, 0))));

/** A square cushion, pressed down in the middle. */
function cushion(): Shape {
  const squared = (part: number) => Math.sign(part) * Math.abs(part) ** 0.6;
  const pressed = (x: number, z: number) => 0.006 + 0.006 * Math.min(1, x * x + z * z);
  return shapes
    .ball(1, 20)
    .bent(({ position: { x, y, z } }) => [
      squared(x) * 0.084,
      Math.sign(y) * Math.abs(y) ** 0.7 * pressed(x, z),
      squared(z) * 0.07,
    ]);
}

/** A rosewood shelf with brass edges and a cushion in each place. */
export function shelf(): Node {
  WOOD.set({ map: texture("rosewood.jpg") });
  return group("shelf", [
    mesh("wall", shapes.plane(WIDTH, 0.48), BACK_WALL, { at: [0, -0.012, -0.14], castsShadow: false }),
    mesh("woodwork", WOODWORK, WOOD),
    mesh("lips", LIPS, EDGES, { castsShadow: false }),
    mesh("cushions", CUSHIONS, SILK, { castsShadow: false }),
  ]);
}
