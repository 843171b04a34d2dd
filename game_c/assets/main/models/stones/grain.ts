import type { Uniform } from "#engine/space";
import { seededRandom } from "#engine/time";

const { cos, PI, sin, sqrt } = Math;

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
