import { Color as LinearColor } from "three";
import { Color, Vec3 } from "../math";

/** x, y and z, in a short form for models. */
export type Triple = readonly [x: number, y: number, z: number];
export type Pair = readonly [x: number, y: number];

/** A colour: "#rrggbb", 0xrrggbb or a `Color`. Three numbers are in linear colour space, and can be greater than 1. */
export type Tone = string | number | Color | Triple;

export function vec(value: Triple | number): Vec3 {
  return typeof value === "number" ? new Vec3(value, value, value) : new Vec3(...value);
}

export function toLinear(tone: Tone): LinearColor {
  if (typeof tone === "object" && !(tone instanceof Color)) return new LinearColor().setRGB(...tone);
  return new LinearColor(tone instanceof Color ? tone.rgb : tone);
}

/** Caches the conversion of a colour that is needed in each frame, but rarely changes. */
export class LinearTone {
  #tone?: Tone;
  #light = new LinearColor();

  of(tone: Tone): LinearColor {
    if (tone !== this.#tone) this.#light = toLinear(tone);
    this.#tone = tone;
    return this.#light;
  }
}

/** Converts a colour to linear colour space, and multiplies it by `power`. */
export function linear(tone: Tone, power = 1): Triple {
  const { r, g, b } = toLinear(tone);
  return [r * power, g * power, b * power];
}

export function mixTones(from: Tone, to: Tone, share: number): Triple {
  const { r, g, b } = toLinear(from).lerp(toLinear(to), share);
  return [r, g, b];
}
