import { type Child, type ElementOptions, FILL, middle, picture, text } from "#engine/layout";
import { type LabelOptions, label } from "#engine/ui";
import { knobButton } from "./buttons";
import { ON_PAPER, sized } from "./letters";
import { CENTRED, PAGE } from "./page";

export const WINDOW_WIDTH = 608;

/** One of the common pictures, as decoration. */
export const ui = (name: string, options: Parameters<typeof picture>[2] = {}, children?: readonly Child[]) =>
  picture("", `resources://ui/${name}`, options, children);

/** Dark lacquer in a brass rim: the ground of all numbers that change their colour. */
export const slate = (options: ElementOptions, children?: readonly Child[]) => ui("slate", options, children);

/** Sunken lacquer for one number, 58 high. */
export const pill = (options: ElementOptions & { w: number }, children?: readonly Child[]) =>
  ui("pill", { h: 58, ...options }, children);

/** The torn sheet of a question. */
export const card = (options: ElementOptions, children?: readonly Child[]) => ui("card", options, children);

/** The one line that tells a new player what to do; 372 by 80 by default. Its `title` is the line. */
export function tipStrip(name: string, words: string, options: LabelOptions = {}) {
  const { w = 372, h = 80 } = options;
  return label(name, { ...options, w, h }, [
    ui("strip", { w, h, follow: FILL }),
    text("title", words, sized(ON_PAPER, 38), { x: 20, w: w - 40, h, follow: FILL }),
  ]);
}

/** For a view whose parts are the page's own children: places in a window of this height that stands in its middle. */
export const inWindow = (height: number) => (x: number, y: number) => ({
  x: (PAGE.w - WINDOW_WIDTH) / 2 + x,
  y: (PAGE.h - height) / 2 + y,
  follow: CENTRED.follow,
});

/** On the corner of a window whose frame has none. */
export const closeKnob = (name: string, at = (x: number, y: number): ElementOptions => ({ x, y })) =>
  knobButton(name, "resources://ui/sign-cross", at(WINDOW_WIDTH - 67, -26));

/** The lowest child of a window's content, as large as that. What it holds begins 140 down and 64 in. */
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
