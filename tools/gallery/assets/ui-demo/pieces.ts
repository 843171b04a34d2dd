/*
 * Builds the panels, buttons and sliders of the demo, with a shared set of serif text styles.
 * Where options are spread last, as in `tab`, the caller's values win over the defaults. Pictures
 * and colors for states such as `selected` are declared as looks of the children, so the pages
 * needn't swap them.
 */
import type { TextStyle } from "#engine/draw";
import { box, FILL, middle, type Place, picture, shape, text } from "#engine/layout";
import { type ButtonOptions, button, type SliderOptions, slider } from "#engine/ui";

const SERIF = { font: "Noto Serif SC", weight: 900, size: 36 };
export const ON_PAPER: TextStyle = { ...SERIF, fill: "#4a2612" };
export const ON_WOOD: TextStyle = { ...SERIF, fill: "#ffe9bd", outline: { color: "#2a1208", width: 0.13 } };
export const CAPTION: TextStyle = { ...SERIF, weight: 700, size: 24, fill: "#d8b07a" };
const ON_GOLD: TextStyle = { ...SERIF, size: 42, fill: "#5a2c0a", outline: { color: "#ffe7a4", width: 0.11 } };

export const art = (name: string) => `ui-demo://ui/${name}`;

export const panel = (kind: "paper" | "lacquer", w: number, h: number, place: Place = {}) =>
  picture("", art(kind), { w, h, follow: FILL, ...place });

/** A button whose face moves down when it is pressed. */
export function key(name: string, title: string, options: ButtonOptions) {
  // The width is needed here because the children are laid out by it. The height stays 100
  // whatever the options say.
  const { w = 250 } = options;
  // The dark shape begins 12 below the face, which sinks by 10, so an edge of 2 still shows while
  // the key is pressed.
  return button(name, { ...options, w, h: 100 }, [
    shape("", { y: 12, w, h: 88, fill: "#6b3a10", radius: 42 }),
    box("", { sinks: 10 }, [
      picture("", art("gold"), {
        w,
        h: 88,
        looks: { face: { down: { picture: art("gold-down") }, off: { picture: art("grey") } } },
      }),
      text("title", title, ON_GOLD, {
        ...middle(w / 2, 43),
        looks: { face: { off: { style: { ...ON_WOOD, size: 42, fill: "#d6cec2" } } } },
      }),
    ]),
  ]);
}

export const tab = (name: string, title: string, options: ButtonOptions) =>
  button(name, { w: 170, h: 88, ...options }, [
    picture("", art("wood"), { w: 170, h: 88, looks: { selected: { on: { picture: art("red") } } } }),
    text("title", title, ON_WOOD, middle(85, 43)),
  ]);

/**
 * The knob's centre moves from 32 to 92, which is 32 from either end of the width of 124.
 * `toggles` is just a default: the demo passes the name of a controller instead.
 */
export const toggle = (name: string, options: ButtonOptions) =>
  button(name, { w: 124, h: 64, toggles: true, squeeze: 1, ...options }, [
    shape("", { w: 124, h: 64, radius: 32, fill: "#120703", looks: { selected: { on: { color: "#0f8446" } } } }),
    picture("", art("knob"), { ...middle(32, 32), looks: { selected: { on: { x: 92 } } }, glide: 0.15 }),
  ]);

/**
 * At a y of 16, the groove is centred in a control of height 64. The bar is inset by 6 on each
 * side, so a width of 400 leaves it 388.
 */
export const groove = (w: number) => [
  picture("", art("groove"), { y: 16, w, h: 32 }),
  shape("bar", { x: 6, y: 22, w: w - 12, h: 20, fill: "#f2b84a", radius: 10 }),
];

/**
 * The title is centred at 475, beyond the track of 400, so a rail needs free space to its right.
 */
export const rail = (name: string, options: SliderOptions) =>
  slider(name, { w: 400, h: 64, reach: 32, tells: "value", ...options }, [
    groove(400),
    picture("grip", art("knob"), middle(0, 32)),
    text("title", "", ON_WOOD, middle(475, 32)),
  ]);
