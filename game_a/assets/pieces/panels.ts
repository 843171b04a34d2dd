import { type Child, type ElementOptions, FILL, middle, picture, text } from "#engine/layout";
import { type LabelOptions, label } from "#engine/ui";
import { knobButton } from "./buttons";
import { ON_PAPER, sized } from "./letters";
import { CENTRED, PAGE } from "./page";

export const WINDOW_WIDTH = 608;

/** One of the shared pictures, as a decoration. */
export const ui = (name: string, options: Parameters<typeof picture>[2] = {}, children?: readonly Child[]) =>
  picture("", `resources://ui/${name}`, options, children);

/** Dark lacquer with a brass rim, the background of all numbers whose colour changes. */
export const slate = (options: ElementOptions, children?: readonly Child[]) => ui("slate", options, children);

/** A recessed lacquer field for one number, 58 high. */
export const pill = (options: ElementOptions & { w: number }, children?: readonly Child[]) =>
  ui("pill", { h: 58, ...options }, children);

/** The torn sheet behind a question. */
export const card = (options: ElementOptions, children?: readonly Child[]) => ui("card", options, children);

/** An instruction for new players in one line, 372 by 80 by default. The text is its `title`. */
export function tipStrip(name: string, words: string, options: LabelOptions = {}) {
  const { w = 372, h = 80 } = options;
  return label(name, { ...options, w, h }, [
    ui("strip", { w, h, follow: FILL }),
    text("title", words, sized(ON_PAPER, 38), { x: 20, w: w - 40, h, follow: FILL }),
  ]);
}

/**
 * For views whose elements are direct children of the page. Returns a function that converts positions in a centred
 * window of
 * this height to positions in the page.
 */
export const inWindow = (height: number) => (x: number, y: number) => ({
  x: (PAGE.w - WINDOW_WIDTH) / 2 + x,
  y: (PAGE.h - height) / 2 + y,
  follow: CENTRED.follow,
});

/** The close button at the corner of a window without `windowFrame`. */
export const closeKnob = (name: string, at = (x: number, y: number): ElementOptions => ({ x, y })) =>
  knobButton(name, "resources://ui/sign-cross", at(WINDOW_WIDTH - 67, -26));

/**
 * The frame of a window, as the lowest child of its content. The usable area begins 140 from the top and 64 from the
 * left.
 */
export function windowFrame(
  name: string,
  title: string,
  { closes = true, ...options }: LabelOptions & { closes?: boolean },
) {
  const { w = WINDOW_WIDTH, h = 560 } = options;
  return label(name, { follow: FILL, ...options, w, h }, [
    ui("window", { w, h, follow: FILL }),
    text("title", title, sized(ON_PAPER, 46), { ...middle(w / 2, 88), follow: { x: 0.5 } }),
    closes && knobButton("closeButton", "resources://ui/sign-cross", { x: w - 67, y: -26, follow: { x: 1 } }),
  ]);
}
