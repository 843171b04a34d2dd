import { fill } from "./shapes";
import { type Definition, define, type Ink } from "./svg";

/** Relative to the drawing and not to the shape, or the blur of a thin shape would be cut off. */
const ROOMY = 'filterUnits="userSpaceOnUse" x="-50%" y="-50%" width="175%" height="175%"';
const TIGHT = 'x="0" y="0" width="1" height="1"';

/** A filter of these SVG primitives, in sRGB. Its area is the shape's box, unless `region` specifies a larger one. */
export function filter(primitives: string, region = TIGHT): Definition {
  return define("filter", `${region} color-interpolation-filters="sRGB"`, primitives);
}

/** The blur extends 2.5 times as far, so leave that much space at the edges of the drawing. */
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

/** The light source of lighting filters, at the upper left. `elevation` is in degrees. */
export function lamp(elevation: number): string {
  return `<feDistantLight azimuth="232" elevation="${elevation}"/>`;
}

export interface Relief {
  /** Width and steepness of the bevel. */
  bevel?: number;
  height?: number;
  shine?: number;
  sharpness?: number;
}

/** A look of metal or lacquer, with the blurred shape as height map. On large smooth shapes, steps would be visible. */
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
