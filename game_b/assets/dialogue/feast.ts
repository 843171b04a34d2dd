import { fill, oval } from "#art/kit";
import { at, draw, form, icon, line } from "../art/kit";

/** A laid table, 750 wide. Its edge is at 0, so that the text box can cover the rest. */
export const feast = () => [
  draw(form("M-30,-70H780L800,8H-50Z", "#d8434f", { by: [-4, -6] })),
  line("M-40,-8H790", "#ffd75e", 7),
  [
    ["steaming-bowl", 70, 112],
    ["dumpling", 176, 84],
    ["fish", 290, 104],
    ["pot-of-food", 420, 124],
    ["teapot", 540, 92],
    ["steaming-bowl", 664, 112],
  ].map(([name, x, size]) => [
    fill(oval(Number(x), -30, Number(size) * 0.56, 13), "#9c2438", { opacity: 0.6 }),
    at(Number(x), -32 - Number(size) / 2, icon(String(name), 0, 0, Number(size))),
  ]),
];
