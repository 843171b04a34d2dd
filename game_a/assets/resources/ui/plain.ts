// Plain elements in grey with system fonts, for layouts that this game doesn't show. They need no textures.
import type { TextStyle } from "#engine/draw";
import { type Child, type ElementOptions, FILL, middle, type ShapeOptions, shape, text } from "#engine/layout";
import { type ButtonOptions, button, loader, textInput } from "#engine/ui";
import { PAGE } from "../../pieces";

const LETTERS: TextStyle = { font: "sans-serif", size: 30, fill: "#222222" };
const FIELD = { w: 280, h: 88 };
const SLOT = { w: 88, h: 88 };

/** A position in a grid in the middle of a page. The columns are -1, 0 and 1. */
export const cell = (row: number, column = 0) => ({
  ...middle(PAGE.w / 2 + column * 150, 220 + row * 104),
  follow: { x: 0.5, y: 0.5 },
});

export const ground = (name: string) => shape(name, { ...PAGE, fill: "#d8d8d8", follow: FILL, opaque: true });

export const plate = (name: string, options: Partial<ShapeOptions>) =>
  shape(name, { fill: "#f4f4f4", radius: 12, ...options });

/** The background from the first to the given row of the grid. */
export const sheet = (lastRow: number) => plate("", { ...cell(lastRow / 2), w: 660, h: (lastRow + 1) * 104 + 40 });

export const words = (name: string, said: string, options: Parameters<typeof text>[3] = {}) =>
  text(name, said, LETTERS, options);

export const slot = (name: string, options: ElementOptions) =>
  loader(name, { ...options, ...SLOT }, [shape("", { ...SLOT, fill: "#00000020", z: -1 })]);

export const field = (name: string, prompt: string, options: ElementOptions) =>
  textInput(name, LETTERS, { ...options, ...FIELD, prompt });

/** The button's face and title must be its first two children. */
export function plainButton(name: string, title: string, options: ButtonOptions = {}, extras: readonly Child[] = []) {
  const { w = FIELD.w, h = FIELD.h } = options;
  return button(name, { ...options, w, h }, [
    plate("", { w, h, fill: "#b4b4b4", follow: FILL }),
    words("title", title, { w, h, follow: FILL }),
    extras,
  ]);
}
