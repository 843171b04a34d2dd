import { Color, lerp } from "#engine/math";
import type { Skin } from "./skins";

/** From dark to light. */
const JADE = ["#04301f", "#07552f", "#0f8446", "#35b76c", "#9be3ae"];
/** How far a stone's shades of green are blended towards the colour of its own pieces. */
const LEAN = 0.14;

function linear(color: Color | string): number[] {
  const { r, g, b } = Color.from(color);
  return [r, g, b].map((byte) => (byte / 255) ** 2.2);
}

const brightness = ([r, g, b]: number[]) => r * 0.3 + g * 0.6 + b * 0.1;

/** Four colours and the stain of each skin, in linear light. */
export function skinPalette(skins: Skin[], tint: Color): Float32Array {
  const factors = linear(tint);
  const parts = skins.flatMap(({ colours, stain }) => [...colours, stain]).flatMap(linear);
  return Float32Array.from(parts, (part, index) => part * factors[index % 3]);
}

export function jadePalette(colour: Color): Float32Array {
  const own = linear(colour);
  const leaning = (jade: number[]) =>
    jade.map((part, index) => lerp(part, (own[index] / (brightness(own) || 1)) * brightness(jade), LEAN));
  return Float32Array.from(JADE.map(linear).flatMap(leaning));
}
