import type { Node } from "#engine/node";
import { group, Material, mesh, shapes } from "#engine/space";
import { candy } from "./candy";
import { ball, fused, slab } from "./kit";
import { WITHOUT_SHADOW } from "./light";
import { LIMELIGHT, LIMELIGHT_UNIFORMS, Limelight } from "./limelight";

/** Height of the workbench's top. */
export const BENCH_TOP = -0.34;

const IVORY = 0xfff4e4;
/** Wide enough for windows in landscape format. */
const WIDTH = 18;
const MATT = candy({ roughness: 0.55, glsl: LIMELIGHT, uniforms: LIMELIGHT_UNIFORMS }, 0.1);

/**
 * Unlit, so that the blue keeps its exact colour. A brighter area behind the work, peg holes and blue shadows are
 * painted on.
 */
const PEG_WALL = new Material({
  kind: "shade",
  blend: "opaque",
  color: 0x1a78d2,
  uniforms: { bright: "#e2f1ff", sky: "#c8e3ff", dim: "#a3cffa", hole: "#80b4ea", ...LIMELIGHT_UNIFORMS },
  glsl: [
    LIMELIGHT,
    {
      declare: "varying vec2 onWall;",
      placed: "onWall = position.xy;",
      color: /* glsl */ `
      float away = clamp((length(onWall - vec2(0.0, 0.25)) - 0.3) / 3.3, 0.0, 1.0);
      vec3 paint = mix(mix(bright, sky, min(1.0, away / 0.45)), dim, max(0.0, (away - 0.45) / 0.55));
      vec2 toPeg = (fract(onWall / 0.3125) - 0.5) * 0.3125;
      paint = mix(paint, vec3(1.0), 0.6 * (1.0 - smoothstep(0.016, 0.024, length(toPeg + vec2(0.0, 0.009)))));
      paint = mix(paint, hole, 0.66 * (1.0 - smoothstep(0.016, 0.024, length(toPeg))));
      diffuseColor = vec4(mix(paint, color, 0.28 * shade), 1.0);`,
    },
  ],
});

const WALL = shapes.plane(WIDTH, 14);

/** In groups of four: those in the middle are behind the lower buttons of the menu, and fill a phone's width. */
const DRAWERS = Array.from({ length: 20 }, (_, index) => {
  const group = Math.floor(index / 4) - 2;
  return 0.074 + 2.6 * group + 0.561 * ((index % 4) - 1.5);
});

const DRAWER = fused(() => [slab(0x90c8ff, [0.5, 0.74, 0.08], 0.12, 0.035), ball(IVORY, 0.05, [0, 0.06, -0.06])]);

/** A mesh for each group, since a phone shows only the middle one. */
const CABINETS = [0, 4, 8, 12, 16].map((first) =>
  fused(() => DRAWERS.slice(first, first + 4).map((x) => DRAWER.moved(x, -0.92, 0.37))),
);

const FURNITURE = fused(() => [
  slab(0xcfe5ff, [WIDTH, 0.16, 2.4], 0.07, 0.065).moved(0, BENCH_TOP - 0.08, 1.55),
  slab(0x7cbbff, [WIDTH, 2.6, 0.6], 0.05).moved(0, -1.8, 0.68),
]);

/** The wall's rail, the front edge of the bench, and the skirting board. */
const STRIPS = fused(() => [
  slab(IVORY, [WIDTH, 0.2, 0.1], 0.08, 0.045).moved(0, 2, 2.6),
  slab(IVORY, [WIDTH, 0.16, 0.12], 0.07, 0.055).moved(0, BENCH_TOP - 0.08, 0.33),
  slab(0xb4d8ff, [WIDTH, 0.2, 0.1], 0.05).moved(0, -0.28, 2.64),
]);

/** Only in blue and cream, so that wood and tools stand out. Must stay at the origin, unscaled. */
export function room(): Node {
  return group("bg", [
    mesh("wall", WALL, PEG_WALL, { at: [0.5, 0.8, 2.7], turn: [0, 180, 0], castsShadow: false, order: 1 }),
    mesh("furniture", FURNITURE, MATT),
    // Longer than the area of the shadow map.
    mesh("strips", STRIPS, MATT, WITHOUT_SHADOW),
    ...CABINETS.map((drawers) => mesh("drawers", drawers, MATT, WITHOUT_SHADOW)),
  ]).addComponent(Limelight).node;
}
