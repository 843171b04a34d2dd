import { Color as LinearColor } from "three";
import { Color, Vec3 } from "../math";

/** x, y and z, as short as modelling wants them. */
export type Triple = readonly [x: number, y: number, z: number];
export type Pair = readonly [x: number, y: number];

/** "#rrggbb", 0xrrggbb or a `Color`, as on a screen; three numbers are linear light and may pass 1. */
export type Tone = string | number | Color | Triple;

export function vec(value: Triple | number): Vec3 {
  return typeof value === "number" ? new Vec3(value, value, value) : new Vec3(...value);
}

export function toLinear(tone: Tone): LinearColor {
  if (typeof tone === "object" && !(tone instanceof Color)) return new LinearColor().setRGB(...tone);
  return new LinearColor(tone instanceof Color ? tone.rgb : tone);
}

/** For a tone that is asked for in each frame, and seldom changes. */
export class LinearTone {
  #tone?: Tone;
  #light = new LinearColor();

  of(tone: Tone): LinearColor {
    if (tone !== this.#tone) this.#light = toLinear(tone);
    this.#tone = tone;
    return this.#light;
  }
}

/** A tone as linear light, `power` times as bright. */
export function linear(tone: Tone, power = 1): Triple {
  const { r, g, b } = toLinear(tone);
  return [r * power, g * power, b * power];
}

export function mixTones(from: Tone, to: Tone, share: number): Triple {
  const { r, g, b } = toLinear(from).lerp(toLinear(to), share);
  return [r, g, b];
}
