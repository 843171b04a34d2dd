import { fill, oval } from "#art/kit";
import { flow, glint, line } from "../kit";
import { JADE } from "./colours";
import { gem } from "./gem";

/** The marks on a raw stone's surface, enlarged, about 60 wide, centred at 0, 0. */
export const MARKS = {
  jade: () =>
    gem("M-26,4L-16,-20L10,-24L28,-4L16,18L-10,22Z", JADE.brightGreen, 0.9, { w: 6, seed: 9 }) + glint(10, -12, 0.5),
  flaw: () =>
    fill(flow("-24,2 -12,-16 10,-14 26,0 12,14 -12,16"), "#3d2a3c", { opacity: 0.75 }) +
    fill(flow("-12,0 -4,-8 8,-6 12,2 2,8"), "#7d5a52", { opacity: 0.9 }),
  crack: () =>
    line("M-30,-18L-10,-6L-14,6L8,12L4,22L28,30", "#2b1c33", 8) +
    line("M-30,-15L-10,-3L-14,9L8,15L4,25L28,33", "#f3d9b0", 3, { opacity: 0.7 }) +
    line("M-10,-6L4,-18M8,12L24,4", "#2b1c33", 5),
};

/** A circle that closes around a mark while it is being examined. `done` ranges from 0 to 1. */
export const examining = (radius: number, done = 1) => [
  line(oval(0, 0, radius), "#fff6de", 12, { opacity: 0.9 }),
  line(oval(0, 0, radius), "#e6303f", 7, { strokeDasharray: `${2 * Math.PI * radius * done} 999` }),
];
