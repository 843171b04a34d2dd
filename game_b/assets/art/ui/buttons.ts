import { box, clipped, fill, linear } from "#art/kit";
import { line, mix, soft } from "../kit";

/** For each finish: the colours at the top and bottom of the face, and of its thick edge. */
export const FINISHES = {
  /** For the main action. */
  sun: ["#ffd54a", "#ff9f2e", "#c9591f"],
  /** For videos, and for the phone. */
  leaf: ["#9be15a", "#45b45c", "#23735a"],
  /** For other places, and for closing. */
  sky: ["#7fdcf0", "#35a3d3", "#23629a"],
  off: ["#dcd5e0", "#b9aec4", "#84789a"],
};
export type Finish = keyof typeof FINISHES;

/** How far the face and its content move down when the button is pressed. */
export const SINK = 6;
const CORNER = 30;

export const BUTTON = { width: 80, height: 96, slices: [34, 46, 34, 30] as [number, number, number, number] };

/** A button face with a thick lower edge. Only the part between its highlight and its edge can be stretched. */
export function button(finish: Finish, pressed: boolean): string[] {
  const { width, height } = BUTTON;
  const [top, bottom, lip] = FINISHES[finish];
  const [down, lipHeight] = pressed ? [SINK, 3] : [0, 9];
  const whole = box(0, down, width, height - down, CORNER);
  const face = box(0, down, width, height - down - lipHeight, CORNER);
  const split = (42 / (height - down - lipHeight)).toFixed(3);
  return [
    soft(whole, 6, 5),
    fill(whole, lip),
    clipped(
      whole,
      fill(face, linear(`${top} ${mix(top, bottom, 0.45)}@${split} ${bottom}@${+split + 0.03} ${bottom}`)),
    ),
    fill(box(10, down + 6, width - 20, 26, 16), "#ffffff", { opacity: 0.42 }),
    line(whole, undefined, 5),
  ];
}

/** Signs for round buttons 84 wide. */
export const SIGNS = {
  back: "M50,22L30,38L50,54M32,38H60",
  close: "M28,24L56,52M56,24L28,52",
  plus: "M28,38H56M42,24V52",
  minus: "M28,38H56",
};

export const sign = (name: keyof typeof SIGNS) => [line(SIGNS[name], undefined, 19), line(SIGNS[name], "#fff8e6", 10)];
