import { Vec3 } from "#engine/math";
import { type Hooks, type Material, type Shape, Texture3D } from "#engine/space";
import { carvedJade } from "../jade";
import { INSIDE, Inside, PLAIN_PATTERN } from "../stones/inside";
import { KINDS } from "../stones/kinds";

/** A vertex attribute: the distance from the nearest point that was rubbed, in units of the mesh. */
export const FROM_FELT = "fromFelt";
/** The value of `FROM_FELT` before the first stroke. */
export const UNTOUCHED = 9;
/** The distance up to which a stroke removes chalk, and the width of its soft edge. */
export const REACH = 0.4;
const EDGE = 0.1;

/** The shape with the attribute that the material needs. */
export const chalked = (shape: Shape): Shape =>
  shape.with(FROM_FELT, 1, new Float32Array(shape.cornerCount).fill(UNTOUCHED));

/** Beyond the `reach` of all strokes, the carving is still chalky and shows the facets of the chisel. */
const CHALK: Hooks = {
  declare: "varying vec3 vSpot; varying float vFromFelt;",
  declareVertex: `attribute float ${FROM_FELT};`,
  declareFragment: /* glsl */ `
    vec3 chance(vec3 cell) {
      cell = fract(cell * vec3(.1031, .103, .0973));
      cell += dot(cell, cell.yxz + 33.33);
      return fract((cell.xxy + cell.yxx) * cell.zyx);
    }
    vec3 facet(vec3 spot) {
      vec4 nearest = vec4(9.);
      for (int corner = 0; corner < 8; corner++) {
        vec3 cell = floor(spot) + vec3(corner & 1, corner >> 1 & 1, corner >> 2), own = chance(cell) - .5;
        float far = distance(spot, cell + own * .7);
        if (far < nearest.w) nearest = vec4(own, far);
      }
      return nearest.xyz;
    }`,
  placed: `vSpot = position; vFromFelt = ${FROM_FELT};`,
  color: /* glsl */ `
    float dull = smoothstep(reach - ${EDGE}, reach, vFromFelt);
    vec3 chalk = mix(diffuseColor.rgb * .5, vec3(.2, .24, .25), .45);
    diffuseColor.rgb = mix(vec3(.1, .13, .13), chalk, smoothstep(.35, 1., dull));`,
  glow: /* glsl */ `
    if (dull > 0.) {
      vec3 tilt = facet(vSpot * vec3(11., 7., 11.)) * .32 + (chance(floor(vSpot * 170.)) - .5) * .14;
      normal = normalize(normal + tilt * dull);
    }
    // What is left of the chalk catches the lamp, in waves that run up the work.
    float wave = .5 + .5 * sin(seconds * 5. - vSpot.y * 2.5);
    totalEmissiveRadiance += vec3(1., .42, .06) * dull * dull * calling * (.14 + 1. * wave * wave) * (.25 + normal.z * normal.z);
    vec3 fromFelt = vSpot - rubbedAt;
    totalEmissiveRadiance += tint * tint * (1. - dull) * warmth * open * normal.z * .65 * exp(-11. * dot(fromFelt, fromFelt));`,
  final: /* glsl */ `
    float band = vSpot.y - (1.6 - 3.2 * gleam);
    outgoingLight += outgoingLight * 2.5 * exp(-14. * band * band) + tint * .25 * exp(-90. * band * band);`,
};

/** The inside of the stone from which it was carved, relative to the average of its grade. */
const INHERITED: Hooks = {
  declareFragment: INSIDE,
  color: /* glsl */ `
    vec2 place = (vSpot.xy + vSight.xy * .12 + vSpot.z * vec2(.5, .3)) * .34;
    vec4 stone = insideOf(face, texture2D(pattern, place + .5), place, .35);
    float bluer = pow(meanColor.b * patchColor.g / (meanColor.g * patchColor.b), .75);
    vec3 inherited = pow(clamp(stone.rgb / meanColor, vec3(.08, .2, .16), vec3(2.)), vec3(.8)) * vec3(1., 1., clamp(bluer, .8, 1.5));
    inherited = mix(inherited, vec3(1.), max(dull, white * .7));
    diffuseColor.rgb *= inherited;`,
  light: "totalEmissiveRadiance *= inherited;",
};

const plain = (grey: number) => new Texture3D(1, 1, Uint8Array.of(grey, grey, grey, 255));

/**
 * Covered with chalk, whose picture is `map`. `face` is the picture of the stone's sawn face. Values from 0 to 1:
 * `warmth` lights the jade around `rubbedAt`, `calling` highlights the remaining chalk, and `gleam` moves a light down
 * the whole carving.
 */
export function chalkyJade(): Material {
  const jade = carvedJade(1, CHALK);
  return jade.copy({
    map: plain(190),
    glsl: [jade.data.glsl!, INHERITED].flat(),
    uniforms: {
      ...new Inside(0, KINDS[1]).uniforms,
      pattern: PLAIN_PATTERN,
      face: plain(90),
      reach: REACH,
      gleam: 0,
      warmth: 0,
      rubbedAt: new Vec3(),
      calling: 0,
      seconds: 0,
    },
  });
}
