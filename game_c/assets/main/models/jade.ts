/*
 * Makes the jade material by joining a coat with shared shader code and the colours of a grade.
 * The coat's dull value controls the whole look: at 0 the polished jade shows, with a roughness of
 * .12 and its inner glow, and at 1 the coat's own colour, with .8 and almost no glow. Light is
 * coloured by raising the tint to a power that grows with thickness. Where there is no white, a
 * channel of 0.5 becomes 0.76 at thickness 0 but 0.06 at thickness 1.
 */
import { type Finish, type Hooks, Material } from "#engine/space";
import { gradeOf } from "./grades";

/**
 * Single-pass translucency, from values that were computed for each vertex: `stone` holds the thickness behind the
 * surface, the ambient occlusion, and the cloudiness.
 */
const JADE: Hooks = {
  declare: "varying vec3 vStone, vWithin, vSight;",
  declareVertex: "attribute vec3 stone;",
  declareFragment: /* glsl */ `
    float wisps(vec3 at) {
      at += .7 * sin(at.yzx * 1.3 + 1.1);
      at += .32 * sin(at.zxy * 2.9 + .4);
      at += .17 * sin(at.yzx * 6.1 + 2.);
      at += .09 * sin(at.zxy * 13.7);
      return dot(sin(at), cos(at.yzx * 1.13)) / 1.5;
    }`,
  placed: "vStone = stone; vWithin = position; vSight = normalize(mvPosition.xyz * mat3(modelViewMatrix));",
  color: /* glsl */ `
    float cloud = smoothstep(-.12, .3, vStone.z), white = 1. - smoothstep(-.9, -.35, vStone.z), open = vStone.y;
    // Moss and cotton lie below the surface and slide as it turns. The milkier the jade, the more it has of them.
    float flawed = 1.3 - clear, moss = smoothstep(.15, .95, wisps((vWithin + vSight * .1) * 3.1)) * flawed * (1. - white);
    float cotton = smoothstep(0., 1., wisps((vWithin + vSight * .04) * 8.3 + 5.)) * flawed;
    vec3 jade = mix(mix(bodyColor, patchColor, cloud * .85), vec3(.62, .7, .6), white * .85);
    jade *= mix(vec3(1.), patchColor, moss);
    diffuseColor.rgb = mix(jade, diffuseColor.rgb, dull);`,
  roughness: "roughnessFactor = mix(.12, .8, dull);",
  light: /* glsl */ `
    const vec3 LAMP = vec3(1., .87, .7);
    vec3 eye = geometryViewDir, toLamp = normalize((viewMatrix * vec4(-45., 80., 60., 0.)).xyz);
    float facing = saturate(dot(normal, eye)), mirrored = dot(normal, normalize(eye + toLamp)), wet = 1. - dull;

    // Thin parts are pale and bright, thick ones deep. The lamp gathers on the side away from it.
    vec3 deep = mix(mix(tint, sqrt(patchColor), cloud * .5), vec3(.86, .95, .84), white);
    vec3 through = pow(deep, vec3(.4 + vStone.x * mix(3.6, 1.2, white)));
    through *= mix(vec3(1.), patchColor * .9, moss) * (1. + .45 * cotton);
    vec3 inside = refract(-eye, normal, .62);
    float gathered = (1. - smoothstep(-.9, .3, dot(normal, toLamp))) * (.35 + .65 * facing);
    float waxy = pow(saturate(mirrored), 6.);
    vec3 within = getIBLRadiance(inside, inside, .4) * .8 + LAMP * (1.5 * gathered + .7 * waxy + .12);
    totalEmissiveRadiance += through * within * clear * mix(.5, 1., open) * mix(1., .04, dull);

    vec3 paleEdge = tint * tint * pow(1. - facing, 4.) * .35;
    totalEmissiveRadiance += (paleEdge + LAMP * smoothstep(.976, .993, mirrored) * .8) * open * wet;
    reflectedLight.directDiffuse *= mix(.1, .5, dull);
    // Hollows turn greener, not black.
    reflectedLight.indirectDiffuse *= mix(diffuseColor.rgb, vec3(1.), open);
    reflectedLight.indirectSpecular *= open;`,
};

/**
 * The jade code reads dull without declaring it, so even a bare surface needs this coat, or the
 * shader wouldn't compile.
 */
const POLISHED_THROUGH: Hooks = { color: "float dull = 0.;" };

/**
 * Separate from carvedJade so that an existing material can be switched to another grade by its
 * uniforms alone. An unknown level gets the first grade.
 */
export function jadeFinish(level: number): Finish {
  const { body, patch, tint, clear } = gradeOf(level);
  // The names must match those in the GLSL code, where body and patch are called bodyColor and
  // patchColor. The shader derives the amount of moss and cotton from clear: 0.5 gives a factor of
  // 0.8, and 1 leaves 0.3.
  return { uniforms: { bodyColor: body, patchColor: patch, tint, clear } };
}

/**
 * Creates a jade material. A `coat` must declare `dull` (0 to 1) in its colour hook, and leave its own colour in
 * `diffuseColor`.
 */
export function carvedJade(level: number, coat = POLISHED_THROUGH): Material {
  // The coat comes first because the jade's colour step uses dull and blends its own colour over
  // the diffuseColor that the coat has left.
  return new Material({ ...jadeFinish(level), glsl: [coat, JADE] });
}
