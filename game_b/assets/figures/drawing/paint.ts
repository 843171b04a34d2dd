import { fill, type Ink, linear, oval, type Paint, radial } from "#art/kit";
import { type Drawn, type FormOptions, form as fullForm, INK, icon, join, line, mix, put } from "../../art/kit";

export { clipped, fill } from "#art/kit";
export { at, type Drawn, draw, flow, INK, join, line, lit, mix, NOTHING, put, shade } from "../../art/kit";
export { bend } from "../../art/outlines";

/** The colour of shadows on skin, which is reddish. */
export const skinShade = (skin: string) => mix(skin, "#c4455c", 0.3);

export const dot = (x: number, y: number, radius: number, ink: Ink, paint?: Paint) =>
  fill(oval(x, y, radius), ink, paint);

export const disc = (x: number, y: number, across: number, down: number, ink: Ink, paint?: Paint) =>
  fill(oval(x, y, across, down), ink, paint);

type Stop = readonly [colour: string, at: number, opacity: number];
const stops = (list: readonly Stop[]) => list.map((stop) => stop.join("@")).join(" ");
export const fading = (...list: readonly Stop[]) => linear(stops(list));
export const glowing = (...list: readonly Stop[]) => radial(stops(list));

/** A shape without an outline. */
export const painted = (body: string): Drawn => ({ ink: "", body });

/** Draws something on both sides. */
export const both = (make: (side: number) => Drawn) =>
  join(...[-1, 1].map((side) => put(0, 0, 0, make(side), side, 1)));

interface EdgeOptions extends FormOptions {
  /** The part of the border that gets an outline, if the rest is connected to another piece. */
  edge?: string;
}

export function form(outline: string, colour: Ink, { edge, ...options }: EdgeOptions = {}): Drawn {
  if (edge === undefined) return fullForm(outline, colour, options);
  return { ink: line(edge, INK, 10), body: fullForm(outline, colour, { ...options, w: 0 }).body };
}

/** An emoji with an outline, centred at 0, 0. */
export const item = (name: string, size: number, turn = 0, flip = 1) =>
  icon(name, 0, 0, size, { ring: 4.5, turn, flip: flip < 0 });
