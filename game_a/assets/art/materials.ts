import { fill, filter, type Ink, lamp, linear, type Markup, overhung, type Relief, relief, shadow } from "#art/kit";

/** Space around each piece for its shadow. */
export const OVERHANG = 44;

export const drawing = (width: number, height: number, ...body: Markup[]) => overhung(OVERHANG, width, height, body);

/** Copies the red channel to alpha, since SVG lighting filters read the height from alpha. */
export const RED_AS_HEIGHT = '<feColorMatrix values="0 0 0 0 0 0 0 0 0 0 0 0 0 0 0 1 0 0 0 0"/>';

/** A shadow below an outline. It is dark brown, not grey, and falls down and slightly to the right. */
export function shade(outline: string, blur: number, [x, y]: [number, number], opacity: number): string {
  return shadow(outline, "#120703", { blur, x, y, opacity });
}

export function brass(outline: string, form: Relief = {}): string {
  const metal = linear("#ffd991 #dd9f4a@.35 #a9682a@.62 #e0a558@.8 #8a521e", [0, 0, 0.25, 1]);
  return relief(outline, metal, { bevel: 2.2, height: 4, ...form });
}

/** Leather (grain 0.5) or felt (grain 0.9). */
export function cloth(outline: string, ink: Ink, { grain = 0.55, depth = 0.9 } = {}): string {
  const weave = filter(
    `<feTurbulence type="fractalNoise" baseFrequency="${grain}" numOctaves="2" seed="3"/>${RED_AS_HEIGHT}
    <feDiffuseLighting surfaceScale="${depth}" diffuseConstant="1.2" lighting-color="#fff">${lamp(58)}</feDiffuseLighting>
    <feComposite in2="SourceGraphic" operator="arithmetic" k1="1"/>
    <feComposite in2="SourceAlpha" operator="in"/>`,
  );
  return fill(outline, ink, { filter: weave });
}
