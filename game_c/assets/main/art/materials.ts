import { fill, filter, type Ink, linear, type Markup, overhung } from "#art/kit";

export const BRASS = linear("#ffe9b0 #c68f45@.35 #7a4c20@.6 #e9bd74@.85 #8a5a28");
export const GOLD = linear("#fff2b8 #ffc84f@.4 #e08a22");
/** Colour of the dark outline of brass parts. */
export const SOOT = "#2a1608";

/** Margin around every drawing, for its shadow. */
export const OVERHANG = 32;

export const drawing = (width: number, height: number, ...body: Markup[]) => overhung(OVERHANG, width, height, body);

/** Wood of any brown with wide dark bands and fine pores along x. */
export function rosewood(outline: string, brown: Ink, seed: number, strength = 0.6): string {
  const grain = filter(
    `<feTurbulence type="fractalNoise" baseFrequency=".0035 .035" numOctaves="3" seed="${seed}"/>
    <feColorMatrix values="0 0 0 0 .05  0 0 0 0 .02  0 0 0 0 .01  2.6 0 0 0 -1.05" result="bands"/>
    <feTurbulence type="fractalNoise" baseFrequency=".012 .55" numOctaves="2" seed="${seed + 1}"/>
    <feColorMatrix values="0 0 0 0 .03  0 0 0 0 .01  0 0 0 0 0  3 0 0 0 -1.45" result="pores"/>
    <feMerge><feMergeNode in="bands"/><feMergeNode in="pores"/></feMerge>
    <feComposite in2="SourceGraphic" operator="in"/>`,
  );
  const fillRule = "evenodd";
  return fill(outline, brown, { fillRule }) + fill(outline, "#fff", { fillRule, filter: grain, opacity: strength });
}
