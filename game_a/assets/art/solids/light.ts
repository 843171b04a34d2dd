// The lighting of all 3D objects: a paper window at the upper left. x is right, y down, z towards the viewer.
import { smoothstep } from "#art/kit";
import { Color, clamp } from "#engine/math";

/** A position, a direction, or a colour as linear red, green and blue. */
export type Triple = readonly number[];

export const dot = (a: Triple, b: Triple) => a[0] * b[0] + a[1] * b[1] + a[2] * b[2];

export function unit(vector: Triple): Triple {
  const length = Math.sqrt(dot(vector, vector)) || 1;
  return vector.map((part) => part / length);
}

export const TO_WINDOW = unit([-0.5, -0.62, 0.62]);
/** The half vector between the window and the viewer, for highlights. */
export const SHINING = unit([TO_WINDOW[0], TO_WINDOW[1], TO_WINDOW[2] + 1]);

const SUN = [1.9, 1.7, 1.35];
const SKY = [0.3, 0.32, 0.36];
const FLOOR = [0.34, 0.2, 0.1];

export function linearColour(hex: string): Triple {
  const { r, g, b } = Color.from(hex);
  return [r, g, b].map((byte) => (byte / 255) ** 2.2);
}

/** Converts linear light to a byte of the screen, with filmic tone mapping. */
export function exposed(light: number): number {
  const dimmed = light * 0.9;
  const onFilm = (dimmed * (2.51 * dimmed + 0.03)) / (dimmed * (2.43 * dimmed + 0.59) + 0.14);
  return 255 * clamp(onFilm, 0, 1) ** (1 / 2.2);
}

/**
 * The light on a surface: sunlight, and ambient light where it is open, which is cool from above and brown from below.
 */
export function falling(channel: number, normal: Triple, sun: number, open: number): number {
  return sun * SUN[channel] + ((0.5 - 0.5 * normal[1]) * SKY[channel] + Math.max(normal[1], 0) * FLOOR[channel]) * open;
}

/** The environment that shiny materials reflect: a bright window in a dark room. */
export function mirroredRoom(direction: Triple): Triple {
  const up = 0.5 - 0.5 * direction[1];
  const facing = dot(direction, TO_WINDOW);
  const window = smoothstep(0.7, 0.95, facing) * 1.7 + smoothstep(0, 0.9, facing) * 0.35;
  return [0.1 + 0.34 * up + window, 0.07 + 0.27 * up + window * 0.93, 0.05 + 0.2 * up + window * 0.76];
}
