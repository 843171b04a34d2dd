export { goldButton, type KeyOptions, knobButton, redButton, woodButton } from "./buttons";
export { brassSlider, brassToggle } from "./controls";
export * from "./letters";
export { POPS_IN, Sway } from "./motion";
export { backdrop, CENTRED, PAGE, shopfront, veil } from "./page";
export { card, closeKnob, inWindow, pill, slate, tipStrip, ui, WINDOW_WIDTH, windowFrame } from "./panels";
export { twinkling } from "./twinkling";
