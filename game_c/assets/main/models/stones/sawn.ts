import { type Hooks, Material, type MaterialData, Texture3D } from "#engine/space";
import { texture } from "../textures";

/**
 * A sawn face: grey with slurry, until `rinsed` has gone from 0 to 1 and the water has run over it. Then its picture
 * is seen a second time, lit from within and sliding under the surface, and a window is mirrored on top.
 */
const SAWN: Hooks = {
  declare: "varying vec2 vPlace, vAcross, vLook;",
  placed: /* glsl */ `
    vPlace = uv - .5;
    vAcross = position.xy / .06;
    vLook = normalize(-mvPosition.xyz * mat3(modelViewMatrix)).xy;`,
  color: /* glsl */ `
    vec3 picture = diffuseColor.rgb;
    float edge = rinsed * 3.2 - 1.5 - dot(vAcross, vec2(.45, -.9)) + picture.g * .35;
    float wet = smoothstep(0., .3, edge), core = 1. - smoothstep(.36, .48, length(vPlace));
    float sawMarks = sin(length(vAcross - vec2(0., 3.)) * 150. + picture.g * 9.);
    vec3 slurry = mix(vec3(.2, .21, .22), picture, .16) * (1. + .06 * sawMarks);
    diffuseColor.rgb = mix(slurry, picture * mix(vec3(.36, .42, .5), vec3(.14, .2, .24), clear * core), wet);`,
  roughness: "roughnessFactor = mix(.9, .07, wet);",
  glow: /* glsl */ `
    normal = normalize(mix(nonPerturbedNormal, normal, wet));
    vec2 bent = vLook * .1 + (normal - nonPerturbedNormal).xy * .06;
    vec3 below = texture2D(map, .5 + vec2(vPlace.y, -vPlace.x) * .72 - bent).rgb;
    vec2 heart = vAcross + vLook * .5;
    float within = .14 + 1.25 * exp(-3.2 * dot(heart - vec2(-.45, .15), heart - vec2(-.45, .15)))
      + .7 * exp(-6. * dot(heart - vec2(.3, -.45), heart - vec2(.3, -.45)));
    float flare = 1. + 2.2 * smoothstep(1.3, .2, edge);
    totalEmissiveRadiance = sqrt(picture * below) * within * flare * clear * core * wet * .8;

    // Tiny crystals flash as the angle changes.
    vec2 cell = floor(vPlace * 70.);
    vec3 chance = fract(sin(vec3(dot(cell, vec2(12.9, 78.2)), dot(cell, vec2(39.3, 11.1)), dot(cell, vec2(7.7, 53.9)))) * 437.5);
    float flash = pow(max(0., sin(chance.x * 60. + (vLook.x + vLook.y) * 22. + glimmer)), 14.) * step(.93, chance.y);
    flash *= smoothstep(.3, 0., length(fract(vPlace * 70.) - .3 - .4 * chance.xz));
    totalEmissiveRadiance += vec3(.8, 1., .88) * flash * clear * core * wet * .9;

    float band = dot(vAcross, vec2(.43, .25)) + vLook.x * .8 + (normal - nonPerturbedNormal).x * .2 + .2;
    float window = smoothstep(-.03, .04, band) * smoothstep(.12, .06, band) + .6 * smoothstep(.02, 0., abs(band - .155));
    float water = smoothstep(0., .1, edge) * smoothstep(.3, .1, edge);
    totalEmissiveRadiance += vec3(1., .97, .92) * (window * .045 * smoothstep(-.7, .7, vAcross.y) * wet + water * .12);`,
};

/** The shader needs some picture, also while the right one is on its way or missing. */
const PLAIN = new Texture3D(1, 1, Uint8Array.of(150, 150, 145, 255));

export function sawn(picture: string | null, data: MaterialData = {}): Material {
  return new Material({
    map: (picture && texture(picture)) || PLAIN,
    normalMap: texture("water-slopes.jpg", { raw: true }),
    side: "both",
    glsl: SAWN,
    uniforms: { rinsed: 1, clear: 0, glimmer: 0 },
  }).copy(data);
}
