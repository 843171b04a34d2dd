import type { Node } from "#engine/node";
import { group, Material, mesh, type Pair, shapes } from "#engine/space";
import { glow, glowing } from "../glow";

const OUTSIDE: Pair[] = [
  [0.56, -0.08],
  [0.5, 0.05],
  [0.36, 0.28],
  [0.2, 0.45],
  [0.11, 0.5],
  [0.1, 0.62],
  [0.03, 0.66],
];
const INSIDE: Pair[] = [
  [0, 0.4],
  [0.3, 0.28],
  [0.47, 0.05],
  [0.545, -0.08],
];

const SHADE = new Material({ color: "#7a5428", metalness: 1, roughness: 0.33, fog: false });

/** From white at the bulb to amber at the rim. */
const LIT = new Material({
  kind: "unlit",
  fog: false,
  toneMapped: false,
  glsl: {
    declare: "varying float depth;",
    placed: "depth = position.y;",
    color: "diffuseColor.rgb = mix(vec3(.2, .055, .008), vec3(.8, .36, .08), smoothstep(-.1, .34, depth));",
  },
});

const BULB = new Material({ kind: "unlit", color: "#ffe9c0", fog: false, toneMapped: false });

/** The glow around the bulb and the light cone below it. The bulb is at 0.6 of its height. */
const HALO = /* glsl */ `
  vec2 from = (at - vec2(0., .6)) * vec2(3., 5.);
  float far = length(from), down = max(0., .25 - from.y), aside = from.x / (.38 + .3 * down);
  float beam = exp(-aside * aside * 1.6) * smoothstep(0., .5, down) * pow(smoothstep(8., 0., down), 2.);
  beam *= 1. + .12 * sin(aside * 7. + breath * 2.) * sin(aside * 3. - breath);
  light = vec3(1., .5, .16) * (.34 * pow(max(0., 1. - far / 2.2), 2.5) + .3 * exp(-far * far * 14.)) + vec3(1., .74, .46) * beam * .17;
  light *= (1. + .04 * sin(breath * 3.)) * smoothstep(1., .8, abs(at.x));`;

/** A brass lampshade of width 1, open at the bottom, with a visible light cone. The light source is a separate node. */
export function lamp(): Node {
  const unshaded = { castsShadow: false, takesShadow: false };
  const rim = shapes.ring(0.553, 0.016, { around: 48, across: 8 }).turned(90, 0, 0).moved(0, -0.08, 0);
  const stem = shapes.cylinder(0.035, 2, { around: 10 }).moved(0, 1.6, 0);
  return group("lamp", [
    mesh("shade", shapes.fuse([shapes.lathe(OUTSIDE, { smooth: 3 }), rim, stem]), SHADE, unshaded),
    mesh("inside", shapes.lathe(INSIDE, { smooth: 2 }), LIT, unshaded),
    mesh("bulb", shapes.ball(0.12, 16), BULB, { ...unshaded, at: [0, 0.07, 0] }),
    glow("halo", glowing(HALO, { breath: 0 }), { at: [0, -3.12, 0.6], scale: [6, 10, 1] }),
  ]);
}
