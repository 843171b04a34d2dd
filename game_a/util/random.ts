import { lerp } from "#engine/math";
import { clock, random } from "#engine/time";

const ID_CHARACTERS = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789";

export function randomRange(from: number, to: number): number {
  return lerp(from, to, random());
}

/** 4 characters of the time, and 12 by chance. */
export function generateRandomId(): string {
  const drawn = Array.from({ length: 12 }, () => ID_CHARACTERS[Math.floor(random() * ID_CHARACTERS.length)]);
  return clock.wallTime.toString(36).slice(-4) + drawn.join("");
}
