import { type Hooks, type Material, type MaterialData, Texture3D } from "#engine/space";
import { seededRandom } from "#engine/time";
import { candy } from "../../assets/main/models";

const chance = seededRandom(7);

/** A texture, since computing noise for every pixel is slow on phones. */
const NOISE = new Texture3D(
  64,
  64,
  new Uint8Array(64 * 64 * 4).map(() => chance() * 255),
  {
    raw: true,
    mipmaps: true,
    repeats: true,
  },
);

/** The grain runs along x. The rings are distances from a curved axis, so every cut reveals new ones. */
const GRAIN: Hooks = {
  declare: "varying vec3 inWood;",
  declareFragment: /* glsl */ `
    float woodNoise(vec2 p) {
      vec2 cell = floor(p), f = fract(p);
      return texture2D(woodSeed, (cell + f * f * (3.0 - 2.0 * f) + 0.5) / 64.0).r;
    }
    vec3 grain(vec3 p) {
      float bend = woodNoise(vec2(p.x * 0.9 + 5.0, p.z * 1.5)) * 0.34 + woodNoise(vec2(p.x * 2.6, p.y * 5.0)) * 0.05;
      float away = length(vec2(p.y - 0.75 + bend, p.z * 1.3 - 0.12));
      float ring = fract(away * 10.0 + woodNoise(vec2(away * 16.0, 2.0)) * 0.8);
      ring = smoothstep(0.05, 0.8, ring) * (1.0 - smoothstep(0.86, 1.0, ring));
      ring *= 0.45 + 0.55 * woodNoise(vec2(p.x * 1.3, away * 10.0));
      float fibre = woodNoise(vec2(p.x * 7.0, (p.y + p.z * 1.7) * 130.0));
      return mix(paleWood, darkWood, ring * 0.8) * (0.95 + 0.08 * fibre);
    }`,
  color: "diffuseColor.rgb *= grain(inWood);",
  // Prevents the blue ambient light from turning shaded wood grey.
  light: `
    float lampLit = dot(reflectedLight.directDiffuse, vec3(0.33)) / dot(diffuseColor.rgb, vec3(0.33));
    totalEmissiveRadiance += diffuseColor.rgb * vec3(0.3, 0.13, 0.0) * (1.0 - smoothstep(0.0, 0.35, lampLit));`,
};

/** `own` must set `inWood`, the position inside the block. */
export function wood(own: Hooks, { uniforms, ...data }: MaterialData): Material {
  const grain = { woodSeed: NOISE, paleWood: "#fde3bd", darkWood: "#e6b070" } as const;
  return candy(
    { color: 0xffffff, vertexColors: false, ...data, glsl: [GRAIN, own], uniforms: { ...grain, ...uniforms } },
    0.12,
  );
}
