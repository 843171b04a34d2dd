import { clamp, lerp } from "#engine/math";
import { linear, Texture3D, type Uniform } from "#engine/space";
import { seededRandom } from "#engine/time";
import { clouds } from "../noise";
import { CHARACTERS, type Features } from "./features";
import type { Kind } from "./kinds";

const { cos, PI, sin } = Math;

/** Enough, since the fields are smooth and the shader sharpens their edges. */
const SIZE = 64;

/**
 * GLSL: the colour inside a stone, at a place from -0.5 to 0.5. Each stone shows another part of its grade's picture,
 * turned and bent differently, and its own features above that. The alpha value is how glassy the place is.
 */
export const INSIDE = /* glsl */ `
  // 1 for the average of the picture.
  float brightness(vec3 picture) { return dot(picture, vec3(.3, .6, .1)) / dot(meanColor, vec3(.3, .6, .1)); }
  float feature(float field, float soft, float grain) {
    return smoothstep(.5 - .5 * soft, .5 + .5 * soft, field + grain);
  }
  vec4 insideOf(sampler2D grade, vec4 own, vec2 place, float softer) {
    vec2 at = drift + mat2(grain) * place * .8 + (own.xy - .5) * .34;
    vec3 picture = texture2D(grade, at).rgb;
    float light = clamp(brightness(picture), .35, 2.2), rough = (light - 1.) * .12;
    float zoned = zone.a * feature(own.z, soft.x + softer, rough), veined = vein.a * feature(own.w, soft.y + softer, rough);
    picture = mix(picture, zone.rgb * mix(1., light, .6), zoned);
    picture = mix(picture, vein.rgb * mix(1., light, .6), veined);
    return vec4(picture * hue, (1. - soft.z * zoned) * (1. - soft.w * veined));
  }`;

/** What sets the inside of one stone apart from all others of its grade. */
export class Inside {
  /** All but the pattern, which takes a few milliseconds to create. */
  readonly uniforms: Record<string, Uniform>;
  readonly #features: Features;
  #pattern?: Texture3D;

  constructor(
    private readonly seed: number,
    { characters, paints, meanColor, warmth }: Kind,
  ) {
    const draw = seededRandom(seed);
    const grown = () => CHARACTERS[characters[Math.floor(draw() * characters.length)]](paints, draw);
    const [main, second] = [grown(), grown()];
    this.#features = draw() < 0.6 ? main : { zone: main.zone, vein: second.vein };
    const { zone, vein } = this.#features;
    const [turn, mirrored] = [2 * PI * draw(), draw() < 0.5 ? -1 : 1];
    const [warm, light] = [lerp(...warmth, draw()), 0.85 + 0.3 * draw()];
    this.uniforms = {
      /** A matrix that turns the picture, and mirrors half of them. */
      grain: [cos(turn), sin(turn), -sin(turn) * mirrored, cos(turn) * mirrored],
      drift: [draw(), draw()],
      /** Factors for red, green and blue: yellowish or bluish. */
      hue: [light * (1 + warm), light, light * (1 - warm)],
      meanColor,
      zone: [...linear(zone.color), zone.opacity ?? 1],
      vein: [...linear(vein.color), vein.opacity ?? 1],
      soft: [zone.soft ?? 0.1, vein.soft ?? 0.1, zone.milky ?? 0, vein.milky ?? 0],
      /** Widths of the mist and of the pale band along the skin, and how rusty that is. */
      rim: [0.1 + 0.22 * draw() ** 2, 0.03 + 0.09 * draw() ** 2, draw()],
    };
  }

  get pattern(): Texture3D {
    this.#pattern ??= patternOf(this.seed, this.#features);
    return this.#pattern;
  }
}

const toByte = (share: number) => clamp(Math.round(share * 255), 0, 255);

/** How the picture is bent (red and green), and the fields of the zone (blue) and the vein (alpha). */
function patternOf(seed: number, { zone, vein }: Features): Texture3D {
  const own = (seed % 977) * 0.37;
  const bytes = new Uint8Array(SIZE * SIZE * 4);
  for (let row = 0; row < SIZE; row++)
    for (let column = 0; column < SIZE; column++) {
      const [x, y] = [column, row].map((step) => ((step + 0.5) / SIZE) * 2 - 1);
      const bend = [clouds(x * 1.2 + own, y * 1.2, 3, 2), clouds(x * 1.2, y * 1.2 + own, 8, 2)].map((by) => 0.5 + by);
      bytes.set([...bend, zone.field(x, y), vein.field(x, y)].map(toByte), (row * SIZE + column) * 4);
    }
  return new Texture3D(SIZE, SIZE, bytes, { raw: true });
}

/** Used until the pattern is needed, since the shader needs some texture. */
export const PLAIN_PATTERN = new Texture3D(1, 1, Uint8Array.of(128, 128, 0, 0), { raw: true });
