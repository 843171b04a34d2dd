import { type Hooks, Material, type MaterialData, Texture3D } from "#engine/space";
import { texture } from "../textures";
import { INSIDE, Inside, PLAIN_PATTERN } from "./inside";
import { KINDS } from "./kinds";

/**
 * A sawn surface: covered with grey slurry until `rinsed` goes from 0 to 1 and water runs over it. Its picture is then
 * drawn a second time as if inside the stone, lit and with parallax, below the reflection of a window.
 */
const SAWN: Hooks = {
  declare: "varying vec2 vPlace, vWithin, vAcross, vLook;",
  declareVertex: "attribute vec3 across;",
  placed: /* glsl */ `
    vPlace = uv - .5; vAcross = across.xy;
    // Each cut shows another slice of the stone.
    vWithin = vPlace * (1. - .28 * abs(across.z)) + across.z * vec2(.12, .05); vLook = normalize(-mvPosition.xyz * mat3(modelViewMatrix)).xy;
    // The drops of water lie elsewhere on each stone.
    #ifdef USE_NORMALMAP
      vNormalMapUv = .5 + mat2(grain) * vPlace;
    #endif`,
  declareFragment: /* glsl */ `
    ${INSIDE}
    float pool(vec2 from, float tight) { return exp(-tight * dot(from, from)); }

    // The edge of the stone, from inside to outside: mist, a pale crystalline band, rust, and the skin.
    vec4 rimmed(vec4 jade, vec2 wave, vec2 place, float fine) {
      float far = 2. * length(place), ragged = far + .05 * fine + .14 * (wave.x + wave.y - 1.);
      float mist = smoothstep(.9 - rim.y - rim.x, .97 - rim.y, ragged), band = smoothstep(.92 - rim.y, .97 - .5 * rim.y, ragged);
      float rust = smoothstep(.9, .99, far + .035 * fine + .12 * (wave.x - .5)) * (.35 + .6 * rim.z);
      jade.rgb = mix(jade.rgb, meanColor * 1.5 + .05, mist * .5);
      jade.rgb = mix(jade.rgb, vec3(.84, .81, .68) * (1. + .5 * fine), band * .85);
      jade.rgb = mix(jade.rgb, vec3(.42, .14, .026) * (1. + .7 * fine), rust);
      jade.rgb = mix(jade.rgb, vec3(.033, .018, .011), smoothstep(.968, .992, far));
      jade.a *= 1. - max(mist * .4, band);
      return jade;
    }`,
  color: /* glsl */ `
    vec4 own = texture2D(pattern, vWithin + .5), inside = insideOf(map, own, vWithin, 0.);
    float fine = clamp(brightness(texture2D(map, vPlace * 3.7 + drift).rgb) - 1., -1., 1.);
    inside.rgb *= 1. + fine * mix(.32, .12, clear);
    vec4 cut = rimmed(inside, own.xy, vPlace, fine);
    diffuseColor.a = mix(1., (1. - inside.a) * smoothstep(.47, .43, length(vPlace)), laidOver);
    vec3 picture = mix(cut.rgb, inside.rgb, laidOver);
    float edge = rinsed * 3.4 - 1.5 - dot(vAcross, vec2(.45, -.9)) + picture.g * .35;
    float wet = smoothstep(0., .3, edge), core = smoothstep(.48, .38, length(vPlace)), glassy = clear * mix(cut.a, core, laidOver);
    float arc = length(vAcross - vec2(.5, 2.2)) + picture.g * .03;
    float sawMarks = sin(arc * 61.) * sin(arc * 23.) + .5 * sin(arc * 149.);
    vec3 slurry = vec3(.105, .112, .112) * (.62 + .9 * sqrt(dot(picture, vec3(.33)))) * (1. + .16 * sawMarks);
    slurry *= mix(.55, 1., core);
    diffuseColor.rgb = mix(slurry * .4, picture * mix(vec3(.34, .42, .52), vec3(.07, .11, .14), glassy), wet);`,
  roughness: "roughnessFactor = mix(.9, .07, wet);",
  glow: /* glsl */ `
    normal = normalize(mix(nonPerturbedNormal, normal, wet));
    vec2 drop = (normal - nonPerturbedNormal).xy, heart = vAcross + vLook * .5;
    vec3 below = texture2D(map, drift + mat2(grain) * (vec2(vPlace.y, -vPlace.x) * .5 - vLook * .08 - drop * .05), 1.5).rgb * hue;
    float within = .1 + 1.5 * pool(heart - vec2(-.05, -.3), 2.6) + .7 * pool(heart - vec2(-.7, .35), 6.);
    float flare = 1. + .1 * sin(glimmer * 1.4) + 1.8 * smoothstep(1.1, .2, edge);
    totalEmissiveRadiance = (picture * (.35 + 1.5 * below.g) + below * .14) * within * flare * glassy * wet;

    // Slurry keeps its grey, whether the lamp falls on it or the cool edge light.
    totalEmissiveRadiance += slurry * vec3(.95, .86, .72) * (1. - wet);

    // Tiny crystals flash.
    vec2 cell = floor(vPlace * 60.);
    vec3 chance = fract(sin(cell.x * vec3(12.9, 39.3, 7.7) + cell.y * vec3(78.2, 11.1, 53.9)) * 437.5);
    float flash = pow(max(0., sin(chance.x * 60. + (vLook.x + vLook.y) * 22. + glimmer * 1.5)), 14.) * step(.92, chance.y);
    flash *= smoothstep(.26, 0., length(fract(vPlace * 60.) - .3 - .4 * chance.xz));
    totalEmissiveRadiance += vec3(.8, 1., .88) * flash * glassy * wet;

    // The lamp lies on the film of water as a soft bow, and each drop catches it.
    float bow = length((heart + drop * .4 + picture.g * .06 - vec2(.12, -.42)) * vec2(.85, 1.)) - 1.02;
    float film = (exp(-bow * bow * 190.) * .2 + exp(-bow * bow * 14.) * .035) * pool(heart - vec2(-.62, .5), 3.2);
    float water = smoothstep(0., .1, edge) * smoothstep(.3, .1, edge);
    totalEmissiveRadiance += vec3(1., .96, .9) * ((film + smoothstep(.4, .75, drop.y - drop.x) * .35) * wet + water * .14);`,
  light: "reflectedLight.indirectSpecular *= .12 + length(drop) * 2.;",
};

/** Used while the right picture is loading or missing, since the shader needs some texture. */
const PLAIN = new Texture3D(1, 1, Uint8Array.of(150, 150, 145, 255));

export function sawn(picture: string | null, data: MaterialData = {}): Material {
  return new Material({
    map: (picture && texture(picture, { repeats: true })) || PLAIN,
    normalMap: texture("water-slopes.jpg", { raw: true }),
    side: "both",
    glsl: SAWN,
    uniforms: {
      rinsed: 1,
      clear: 0,
      glimmer: 0,
      laidOver: 0,
      pattern: PLAIN_PATTERN,
      ...new Inside(0, KINDS[0]).uniforms,
    },
  }).copy(data);
}
