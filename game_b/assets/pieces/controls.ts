import { box, type Child, type ElementOptions, middle, part, picture, text } from "#engine/layout";
import {
  type ProgressBarOptions,
  progressBar,
  type SliderOptions,
  slider,
  type ToggleOptions,
  toggle,
} from "#engine/widgets";
import { FMButton } from "../../scripts/core/components/fm-button";
import { SIGN, SIGN_OFF, sized } from "./letters";

const ui = (role: string, name: string, options: ElementOptions) => picture(role, `publicRes://ui/${name}`, options);

/** Distance of a bar's filling from its edge. */
const RIM = 7;

/** A progress bar, 42 high, which is filled from the left. */
export function bar(name: string, colour: "sun" | "leaf" | "sky", options: ProgressBarOptions & { w: number }) {
  const { w } = options;
  return progressBar(name, { ...options, h: 42 }, [
    ui("groove", "groove", { w, h: 42 }),
    ui("bar", `filling-${colour}`, { x: RIM, y: RIM, w: w - 2 * RIM, h: 42 - 2 * RIM }),
  ]);
}

/** A slider, 42 high. Its grip is 70 wide and may contain a number. */
export function goldSlider(name: string, options: SliderOptions & { w: number }, onGrip: readonly Child[] = []) {
  const { w } = options;
  return slider(name, { ...options, h: 42 }, [
    ui("groove", "groove", { x: -RIM, w: w + 2 * RIM, h: 42 }),
    ui("bar", "filling-leaf", { y: RIM, w, h: 42 - 2 * RIM }),
    picture("grip", "publicRes://ui/button-sun", middle(0, 21, 70, 70), onGrip),
  ]);
}

/** One of a row of tabs, 152 by 80 by default. The selected tab is yellow. */
export function tab(name: string, title: string, options: ToggleOptions = {}) {
  const { w = 152, h = 80 } = options;
  const face = (role: string, finish: string, style: typeof SIGN) =>
    picture(role, `publicRes://ui/button-${finish}`, { w, h }, [
      text("title", title, sized(style, 34), middle(w / 2, h / 2 - 4, w - 24, h - 12)),
    ]);
  return toggle(name, { ...options, w, h, parts: [part(FMButton), ...(options.parts ?? [])] }, [
    face("face", "off", SIGN_OFF),
    face("mark", "sun", SIGN),
  ]);
}

/** The look of a switch in one of its two states, 112 by 60. */
export const switchFace = (name: string, isOn: boolean, options: ElementOptions = {}) =>
  box(name, { ...options, w: 112, h: 60 }, [
    ui("groove", "groove", { y: 9, w: 112, h: 42 }),
    isOn && ui("bar", "filling-leaf", { x: RIM, y: 9 + RIM, w: 112 - 2 * RIM, h: 42 - 2 * RIM }),
    ui("grip", isOn ? "button-sun" : "button-off", { x: isOn ? 52 : 0, w: 60, h: 60 }),
  ]);
