import { clipped, type Definition, fill, filter, group, lamp, linear, type Markup, radial, rimmed } from "#art/kit";
import { INK } from "../kit";
import type { JadeColour } from "./colours";

export interface GemOptions {
  seed?: number;
  /** Width of the outline. */
  w?: number;
  inside?: Markup;
}

/**
 * The inside of the jade: milky clouds, which disappear with increasing clarity, and a wet highlight, which becomes
 * stronger.
 */
function flesh(clear: number, seed: number): Definition {
  const milk = `${2.2 - clear} 0 0 0 ${(-0.62 - clear * 0.42).toFixed(2)}`;
  const wet = `specularConstant="${(0.45 + clear * 0.75).toFixed(2)}" specularExponent="${Math.round(12 + clear * 20)}"`;
  return filter(
    `<feTurbulence type="fractalNoise" baseFrequency=".018 .032" numOctaves="3" seed="${seed}"/>
    <feColorMatrix values="0 0 0 0 .96  0 0 0 0 1  0 0 0 0 .95  ${milk}"/>
    <feComposite in2="SourceAlpha" operator="in" result="milk"/>
    <feGaussianBlur in="SourceAlpha" stdDeviation="5" result="height"/>
    <feSpecularLighting in="height" surfaceScale="6" ${wet} lighting-color="#fff" result="shine">${lamp(50)}</feSpecularLighting>
    <feComposite in="shine" in2="SourceAlpha" operator="in" result="wet"/>
    <feMerge><feMergeNode in="SourceGraphic"/><feMergeNode in="milk"/><feMergeNode in="wet"/></feMerge>`,
    'x="-8%" y="-8%" width="116%" height="116%"',
  );
}

/** A worked piece of jade. Its value is visible: at `clear` 0 it is dull and milky, at 1 like glass lit from inside. */
export function gem(outline: string, [light, body, deep]: JadeColour, clear = 0.6, options: GemOptions = {}): string {
  const { seed = 3, w = 8, inside } = options;
  const lit = fill(outline, radial(`${light}@0@${(clear * 0.85).toFixed(2)} ${body}@1@0`, [0.66, 0.7, 0.5]));
  return [
    rimmed(outline, INK, INK, w, { fillRule: "evenodd" }),
    fill(outline, linear(`${light} ${body} ${deep}`, [0.25, 0, 0.75, 1]), {
      fillRule: "evenodd",
      filter: flesh(clear, seed),
    }),
    clear > 0.5 ? group({ blend: "screen" }, clipped(outline, lit)) : "",
    clipped(outline, inside),
  ].join("");
}
