import { box, fill, linear, oval } from "#art/kit";
import { at, draw, form, INK, icon, line, soft } from "../kit";

/** A red badge with space for a "!" or a number. */
export const badge = (radius: number) => [
  fill(oval(0, 0, radius + 4), INK),
  fill(oval(0, 0, radius), linear("#ff7a5c #e62e4d")),
  fill(oval(-3, -radius * 0.45, radius * 0.5, radius * 0.26), "#ffffff", { opacity: 0.55 }),
];

/** The exclamation mark on the badge, drawn as a shape instead of a letter. */
export const exclamation = () =>
  fill("M-3.4,-11.5H3.4L2.2,2.5H-2.2ZM0,5.4a3.3,3.3 0 1 0 .1,0Z", "#ffffff", {
    stroke: "#ffffff",
    strokeWidth: 1.6,
    strokeLinejoin: "round",
  });

/** The mark of buttons that start a video. */
export const video = () => [
  draw(form(box(-19, -14, 38, 28, 8), "#fff8e6", { w: 4, by: [-2, -3] })),
  fill("M-6,-8L9,0L-6,8Z", "#e6445a", { stroke: "#e6445a", strokeWidth: 3, strokeLinejoin: "round" }),
];

const DROP = "M0,0C-6,-16 -38,-30 -38,-66a38,38 0 1 1 76,0C38,-30 6,-16 0,0Z";

/** Points to the next step. Its tip is at 0, 0. */
export const hint = () => [
  soft(DROP, 6, 4, 0.3),
  draw(form(DROP, "#ffb52e", { by: [-5, -7] })),
  fill(oval(0, -66, 26), "#fff8ea"),
  fill("M-6,-84H6L4,-62H-4ZM0,-55a5.5,5.5 0 1 0 .1,0Z", "#e6445a", {
    stroke: "#e6445a",
    strokeWidth: 3,
    strokeLinejoin: "round",
  }),
];

/** Points down at a button. Its tip is at 0, 0. */
export const arrow = () => {
  const edge = "M0,0L-36,-38H-17V-78H17V-38H36Z";
  return [soft(edge, 6, 4, 0.3), draw(form(edge, "#ffb52e", { by: [-5, -6] }))];
};

/** The sign on the button that folds a bar to the left. */
export const fold = () => line("M6,-11L-6,0L6,11", "#c9793f", 6);

/** The mark of a building that can be bought. */
export const contract = () => [
  fill(oval(0, 0, 61), INK),
  fill(oval(0, 0, 55), linear("#fff0b0 #f6b23f #d8782a")),
  fill(oval(0, 0, 44), linear("#aef0da #45b48c")),
  icon("page-with-curl", -2, -4, 70, { turn: -6 }),
  icon("coin", 28, 28, 42, { ring: 3 }),
];

/**
 * The plate above a building that has earned gold. Its box is the plate without the tail, which points down from the
 * middle.
 */
export function earnings(width: number, height: number): string[] {
  const middle = width / 2;
  const plate = `M28,0H${width - 28}Q${width},0 ${width},30T${width - 28},${height}H${middle + 12}L${middle},${height + 16}L${middle - 12},${height}H28Q0,${height} 0,30T28,0Z`;
  return [
    soft(plate, 6, 4, 0.3),
    draw(form(plate, "#fff6de", { w: 4.5, by: [-2, -5] })),
    line(`M28,7H${width - 28}`, "#ffffff", 3),
  ];
}

export const padlock = () => [
  line("M-15,-8V-24a15,15 0 0 1 30,0V-8", INK, 18),
  line("M-15,-8V-24a15,15 0 0 1 30,0V-8", "#dfe6f2", 8),
  draw(form(box(-27, -12, 54, 44, 11), "#ffc93c", { by: [-4, -5] })),
  fill("M-5,2a6,6 0 1 1 10,0L7,18H-7Z", INK),
];

/** The tutorial's finger. Its tip is at 0, 0. */
export const finger = () => at(24, 62, icon("backhand-index-pointing-up-light", 0, 0, 130, { ring: 4.5 }), -20);
