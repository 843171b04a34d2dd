import { fill } from "./shapes";
import { type Definition, define, type Ink } from "./svg";

/** Measured by the drawing, not by the shape, or the blur of a thin shape would be cut off. */
const ROOMY = 'filterUnits="userSpaceOnUse" x="-50%" y="-50%" width="175%" height="175%"';
const TIGHT = 'x="0" y="0" width="1" height="1"';

/** Filter primitives, on colours as they are seen. They reach as far as the shape's box, unless `region` tells more. */
export function filter(primitives: string, region = TIGHT): Definition {
  return define("filter", `${region} color-interpolation-filters="sRGB"`, primitives);
}

/** It reaches 2.5 times as far: leave that much room to the drawing's edge. */
export function blur(by: number): Definition {
  return filter(`<feGaussianBlur stdDeviation="${by}"/>`, ROOMY);
}

export interface Shadow {
  blur: number;
  x?: number;
  y?: number;
  opacity: number;
}

export function shadow(outline: string, colour: string, { blur: by, x = 0, y = 0, opacity }: Shadow): string {
  return fill(outline, colour, { transform: `translate(${x} ${y})`, opacity, filter: blur(by) });
}

/** The lamp of lighting filters: at the upper left, so many degrees high. */
export function lamp(elevation: number): string {
  return `<feDistantLight azimuth="232" elevation="${elevation}"/>`;
}

export interface Relief {
  /** The width of the bevel, and its steepness. */
  bevel?: number;
  height?: number;
  shine?: number;
  sharpness?: number;
}

/** Metal or lacquer: the outline's own blurred shape is its height. Large smooth forms would show terraces. */
export function relief(
  outline: string,
  ink: Ink,
  { bevel = 3, height = 5, shine = 0.9, sharpness = 24 }: Relief = {},
): string {
  const lit = filter(
    `<feGaussianBlur in="SourceAlpha" stdDeviation="${bevel}" result="height"/>
    <feDiffuseLighting surfaceScale="${height}" diffuseConstant="1.25" lighting-color="#fff">${lamp(54)}</feDiffuseLighting>
    <feComposite in2="SourceGraphic" operator="arithmetic" k1="1.02" result="body"/>
    <feSpecularLighting in="height" surfaceScale="${height}" specularConstant="${shine}" specularExponent="${sharpness}"
      lighting-color="#fff3cf">${lamp(48)}</feSpecularLighting>
    <feComposite in2="body" operator="arithmetic" k2="1" k3="1"/>
    <feComposite in2="SourceAlpha" operator="in"/>`,
    'x="-5%" y="-10%" width="110%" height="120%"',
  );
  return fill(outline, ink, { filter: lit });
}
