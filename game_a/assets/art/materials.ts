import { fill, filter, type Ink, lamp, linear, type Markup, overhung, type Relief, relief, shadow } from "#art/kit";

/** Room around every piece, for its shadow. */
export const OVERHANG = 44;

export const drawing = (width: number, height: number, ...body: Markup[]) => overhung(OVERHANG, width, height, body);

/** Lighting reads alpha as height. */
export const RED_AS_HEIGHT = '<feColorMatrix values="0 0 0 0 0 0 0 0 0 0 0 0 0 0 0 1 0 0 0 0"/>';

/** Brown-black, never grey; it falls down, and a little to the right. */
export function shade(outline: string, blur: number, [x, y]: [number, number], opacity: number): string {
  return shadow(outline, "#120703", { blur, x, y, opacity });
}

export function brass(outline: string, form: Relief = {}): string {
  const metal = linear("#ffd991 #dd9f4a@.35 #a9682a@.62 #e0a558@.8 #8a521e", [0, 0, 0.25, 1]);
  return relief(outline, metal, { bevel: 2.2, height: 4, ...form });
}

/** Leather at a grain of 0.5, felt at 0.9. */
export function cloth(outline: string, ink: Ink, { grain = 0.55, depth = 0.9 } = {}): string {
  const weave = filter(
    `<feTurbulence type="fractalNoise" baseFrequency="${grain}" numOctaves="2" seed="3"/>${RED_AS_HEIGHT}
    <feDiffuseLighting surfaceScale="${depth}" diffuseConstant="1.2" lighting-color="#fff">${lamp(58)}</feDiffuseLighting>
    <feComposite in2="SourceGraphic" operator="arithmetic" k1="1"/>
    <feComposite in2="SourceAlpha" operator="in"/>`,
  );
  return fill(outline, ink, { filter: weave });
}
