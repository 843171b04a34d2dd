import { type Child, middle, picture } from "#engine/layout";
import { type ButtonOptions, button, type SliderOptions, slider } from "#engine/ui";
import { ui } from "./panels";

/** Half the width of a grip, which is the minimum distance of its middle from the slider's ends. */
const END = 28;

/** A slider, 376 by 64 and from 0 to 100 by default. */
export function brassSlider(name: string, options: SliderOptions = {}, extras: readonly Child[] = []) {
  const { w = 376 } = options;
  return slider(name, { ...options, w, h: 64 }, [
    ui("groove", { x: 8, y: 25, w: w - 16, h: 14, follow: { w: 1 } }),
    ui("groove-filling", { x: 10, y: 27, w: END, h: 10 }),
    picture("bar", "resources://ui/groove-filling", { x: END, y: 27, w: w - 2 * END, h: 10 }),
    picture("grip", "resources://ui/grip", middle(END, 32)),
    extras,
  ]);
}

/** A switch, 126 by 64. `toggles` is the name of the controller that it changes. */
export function brassToggle(name: string, options: ButtonOptions = {}) {
  const glide = 0.16;
  return button(name, { toggles: true, squeeze: 1, ...options, w: 126, h: 64 }, [
    ui("switch", middle(63, 32)),
    ui("switch-filling", { ...middle(63, 32), alpha: 0, looks: { selected: { on: { alpha: 1 } } }, glide }),
    ui("grip", { ...middle(34, 32), looks: { selected: { on: { x: 92 } } }, glide }),
  ]);
}
