import type { Uniform } from "#engine/space";
import { seededRandom } from "#engine/time";

const { cos, PI, sin, sqrt } = Math;

/**
 * GLSL: where a place on a sawn face, from -0.5 to 0.5, is found in the picture of its grade. Each stone shows another
 * part of it, turned and bent differently.
 */
export const GROWN = /* glsl */ `
  vec2 grown(vec2 place) {
    vec2 at = mat2(grain) * place * .74;
    return .5 + at + drift + .022 * sin(at.yx * 13. + drift * 90.);
  }`;

/** Uniforms that set the inside of one stone apart from all others of its grade. */
export function grainOf(seed: number): Record<string, Uniform> {
  const draw = seededRandom(seed);
  const [turn, aside, far] = [2 * PI * draw(), 2 * PI * draw(), 0.11 * sqrt(draw())];
  const [mirrored, warm, light] = [draw() < 0.5 ? -1 : 1, 2 * draw() - 1, 0.94 + 0.12 * draw()];
  return {
    /** A matrix that turns the pattern, and mirrors half of them. */
    grain: [cos(turn), sin(turn), -sin(turn) * mirrored, cos(turn) * mirrored],
    drift: [cos(aside) * far, sin(aside) * far],
    /** Factors for red, green and blue: yellowish or bluish. */
    hue: [light * (1 + 0.2 * warm), light, light * (1 - 0.2 * warm)],
  };
}
