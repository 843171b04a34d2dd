import { fill, linear, oval, radial, shadow } from "#art/kit";
import { at } from "./form";

/** The soft shadow below buttons and panels. */
export const soft = (outline: string, y = 8, blur = 7, opacity = 0.35) =>
  shadow(outline, "#3a1746", { blur, y, opacity });

/** The shadow of an object on the ground. */
export const cast = (outline: string, opacity = 0.3) => fill(outline, "#43215f", { opacity });

/** A soft light behind the most important thing. */
export const glow = (x: number, y: number, across: number, colour = "#ffe9a8", down = across) =>
  fill(oval(x, y, across, down), radial(`#fffdf0@0@.95 ${colour}@.5@.55 ${colour}@1@0`));

export const glint = (x: number, y: number, scale: number, colour = "#ffffff") =>
  at(x, y, fill("M0,-16Q2,-2 16,0Q2,2 0,16Q-2,2 -16,0Q-2,-2 0,-16Z", colour), 0, scale);

/** Twelve rays around a soft light. */
export function rays(x: number, y: number, reach: number, colour: string): string {
  const ray = fill(`M-6,0L${-reach * 0.16},${-reach}H${reach * 0.16}L6,0Z`, linear(`${colour}@0@0 ${colour}@1@.8`));
  const light = fill(oval(x, y, reach), radial(`${colour}@0@.95 ${colour}@.5@.5 ${colour}@1@0`));
  return light + Array.from({ length: 12 }, (_, i) => at(x, y, ray, i * 30)).join("");
}
