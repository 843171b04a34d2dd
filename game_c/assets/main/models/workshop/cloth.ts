import { Vec3 } from "#engine/math";
import type { Node } from "#engine/node";
import { type Corner, Material, mesh, shapes } from "#engine/space";
import { clouds, noise, rise } from "../noise";
import { NIGHT } from "./staging";

const { cos, sin } = Math;

const [COLUMNS, ROWS] = [64, 100];
const [NEAR, FAR] = [1.2, -0.16];
/** Position of the camera. */
const EYE = 1.5;
/** Distance over which slopes are measured. */
const STEP = 0.002;

/** Only the ridges of its folds are lit, and its edges fade into the dark. Everything else is drawn over it. */
const SATIN = new Material({
  color: "#0e0e12",
  roughness: 0.4,
  // Turned over, so that the diagonals of the grid follow the folds and cause no visible steps.
  side: "back",
  depthWrite: false,
  fog: false,
  uniforms: { night: NIGHT, laden: 0, greened: 0, shelf: 1 },
  glsl: {
    declare: "varying vec2 vOnTable; ",
    placed: "vOnTable = position.xz; ",
    // Keeps the black cloth from turning brown in warm light.
    light: /* glsl */ `
      reflectedLight.directSpecular *= vec3(.62, .72, .84);
      reflectedLight.indirectSpecular *= .75;
      float sheen = saturate(dot(normal, normalize(vec3(-.3, .76, .58))));
      vec2 fromPool = (vOnTable - vec2(-.02, .8)) * vec2(3., 1.7);
      totalEmissiveRadiance += vec3(.1, .083, .066) * (1.5 * pow(sheen, 30.) + .11 * pow(sheen, 7.)) * exp(-dot(fromPool, fromPool));
      // The lit shelf is reflected by the folds before it.
      float mirrored = saturate(dot(normal, normalize(vec3(-.1, .86, .3))));
      totalEmissiveRadiance += shelf * vec3(.15, .06, .02) * pow(mirrored, 26.) * smoothstep(.95, .1, vOnTable.y);`,
    // The side of a fold that faces away from the lamp stays black.
    final: "outgoingLight *= mix(.42, 1.4, smoothstep(.72, .95, dot(normal, normalize(vec3(-.36, .84, .4)))) );",
    screen: /* glsl */ `
      float seen = smoothstep(${FAR}, .45, vOnTable.y) * smoothstep(.75, .5, abs(vOnTable.x)) * smoothstep(${NEAR}, 1.1, vOnTable.y);
      gl_FragColor = mix(linearToOutputTexel(vec4(night, 1.)), gl_FragColor, seen);
      // The shadow of the stone that lies on it.
      vec2 fromStone = (vOnTable - vec2(.012, .87)) / vec2(.1, .07);
      gl_FragColor.rgb *= 1. - laden * .92 * exp(-dot(fromStone, fromStone));
      gl_FragColor.rgb *= mix(1., smoothstep(1.35, .92, vOnTable.y), laden * .5);
      // Its jade shines on the folds before it.
      vec2 fromJade = (vOnTable - vec2(.015, .965)) / vec2(.115, .05);
      gl_FragColor.rgb += laden * greened * vec3(.02, .34, .2) * exp(-dot(fromJade, fromJade)) * (.35 + 2.5 * gl_FragColor.r);`,
  },
});

/** Height of the cloth: long, soft ridges with narrow valleys, like cloth that was thrown down. */
function lift(x: number, z: number): number {
  const fold = (way: number, often: number, layer: number) => {
    const phase = (x * cos(way) + z * sin(way)) * often + 5 * clouds(x * 3.4, z * 3.4, layer, 2);
    return Math.sqrt(sin(phase) ** 2 + 0.26) * rise(-1.3, 0.3, noise(x * 5, z * 5, layer + 3));
  };
  return 0.031 * fold(0.85, 21, 5) + 0.013 * fold(0.5, 33, 11) + 0.019 * fold(2.3, 22, 17);
}

/** The normal of the ridges themselves. That of the coarse grid would show its edges. It points down, like the grid. */
function normalAt({ position: { x, y, z } }: Corner): Vec3 {
  return new Vec3(lift(x + STEP, z) - y, -STEP, lift(x, z + STEP) - y).normalized();
}

/**
 * The grid is finest near the camera, and in the middle, which phones show. Its rows are ordered towards the camera, so
 * that nearer ones are drawn last.
 */
const FOLDS = shapes.later(() =>
  shapes
    .sheet(COLUMNS, ROWS, (column, row) => {
      const [across, back] = [(2 * column) / COLUMNS - 1, 1 - row / ROWS];
      const z = NEAR + (FAR - NEAR) * (back * 0.8 + back * back * 0.2);
      const [onPhones, inWideWindows] = [0.36 * (EYE - z), Math.min(0.75, 1.1 * (EYE - z))];
      const x = across * onPhones + across ** 3 * (inWideWindows - onPhones);
      return [x, lift(x, z), z];
    })
    .with("normal", 3, normalAt),
);

/** Black satin on the table. */
export const cloth = (): Node => mesh("cloth", FOLDS, SATIN, { at: [0, -0.29, 0], order: -1, castsShadow: false });
