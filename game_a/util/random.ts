import { Color, clamp, lerp, type Point, Vec2 } from "#engine/math";
import { clock, random } from "#engine/time";
import { TAU } from "./constants";
import { angle2vec2 } from "./geometry";

const ID_CHARACTERS = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789";

export function randomRange(from: number, to: number): number {
  return lerp(from, to, random());
}

/** Both bounds are included; with one argument, from 0 up to but excluding it. Undefined for an empty range. */
export function randomInt(from: number, to?: number): number | undefined {
  if (to === undefined) return randomInt(0, from - 1);
  const count = Math.ceil(to) - Math.floor(from) + 1;
  return count > 0 ? Math.floor(from) + Math.floor(random() * count) : undefined;
}

/** Rounds up with the probability of the fraction, otherwise down. */
export function randomIntByFloat(value: number): number {
  const whole = Math.floor(value);
  return random() < value - whole ? whole + 1 : whole;
}

export function randomNormal(mean = 0, spread = 2): number {
  // `1 -` avoids log(0).
  const size = Math.sqrt(-2 * Math.log(1 - random()));
  return mean + size * Math.cos(TAU * random()) * spread;
}

export function randomVec2Dir(): Vec2 {
  return angle2vec2(randomRange(0, TAU));
}

/** A random point in a square, or in a circle, where points are denser near the centre. */
export function randomVec2Range(centre: Point, radius: number, inCircle = false): Vec2 {
  if (inCircle) return randomVec2Dir().times(randomRange(0, radius)).plus(centre);
  return new Vec2(randomRange(-radius, radius), randomRange(-radius, radius)).plus(centre);
}

export function randomVec2RangeLTRB(corner: Point, opposite: Point): Vec2 {
  return new Vec2(randomRange(corner.x, opposite.x), randomRange(corner.y, opposite.y));
}

export function randomColor(saturation = 1, lightness = 0.5): Color {
  return HslToRgb(random(), clamp(saturation, 0, 1), clamp(lightness, 0, 1));
}

/** All values are from 0 to 1. */
export function HslToRgb(hue: number, saturation: number, lightness: number): Color {
  const reach = saturation * Math.min(lightness, 1 - lightness);
  const [r, g, b] = [0, 8, 4].map((start) => {
    const hour = (start + hue * 12) % 12;
    return 255 * (lightness - reach * clamp(Math.min(hour - 3, 9 - hour), -1, 1));
  });
  return new Color(r, g, b);
}

/** 4 characters from the time, and 12 random ones. */
export function generateRandomId(): string {
  const drawn = Array.from({ length: 12 }, () => ID_CHARACTERS[Math.floor(random() * ID_CHARACTERS.length)]);
  return clock.wallTime.toString(36).slice(-4) + drawn.join("");
}
