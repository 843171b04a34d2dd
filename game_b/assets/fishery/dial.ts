import { fill, linear, type Markup, oval, radial, ring } from "#art/kit";
import { draw, form, INK, icon, line } from "../art/kit";
import { DIAL } from "./places";

const { water, arc, face, rim } = DIAL;

const tick = (_: unknown, i: number) => {
  const turn = (i * Math.PI) / 12;
  const [x, y] = [Math.sin(turn), -Math.cos(turn)];
  return line(`M${x * 174},${y * 174}L${x * 182},${y * 182}`, "#fff3cf", 5);
};

/** A wooden wheel with a pale strip for the targets, around a pool. */
export const dial = (): Markup => [
  fill(oval(0, 6, rim), "#3a1746", { opacity: 0.35 }),
  fill(oval(0, 0, rim), INK),
  fill(oval(0, 0, rim - 6), linear("#ffe0a0 #d99a4e #9a5f3c")),
  fill(oval(0, 0, face + 4), INK),
  fill(oval(0, 0, face), linear("#fff8e6 #ffecc6")),
  fill(ring(0, 0, face, face - 9), "#d9b98a", { opacity: 0.5 }),
  fill(oval(0, 0, water + 5), INK),
  fill(oval(0, 0, water), linear("#4fb9d9 #2a6fa6")),
  line("M-60,-30q16,-10 32,0t32,0M-20,44q16,-10 32,0t32,0", "#a5e6f5", 5, { opacity: 0.6 }),
  Array.from({ length: 24 }, tick),
];

/** A complete ring, of which only sectors are displayed. */
export const targets = (): Markup => [
  fill(ring(0, 0, arc[1], arc[0]), "#52c45c"),
  fill(ring(0, 0, arc[1], arc[1] - 13), "#b9f28a"),
  fill(ring(0, 0, arc[0] + 10, arc[0]), "#36984a"),
];

export const targetEdges = (): Markup => fill(ring(0, 0, face, water + 4), INK);

/** Points up. */
export const pointer = (): Markup => [
  draw(form("M-12,20L-9,-128L0,-170L9,-128L12,20Z", "#e8413c", { by: [-3, 0] })),
  icon("anchor", 0, 0, 118, { ring: 5 }),
];

/** Marks the position of a tap as a hit or a miss. */
export const verdict = (isHit: boolean): Markup => {
  const sign = isHit ? "M-22,2L-7,18L24,-16" : "M-17,-17L17,17M17,-17L-17,17";
  return [
    draw(form(oval(0, 0, 44), isHit ? "#3fbf4a" : "#e8413c", { w: 6 })),
    line(sign, INK, 21),
    line(sign, "#ffffff", 12),
  ];
};

/** The light around the dial after a hit or a miss. */
export const halo = (colour: string): Markup =>
  fill(
    oval(0, 0, 256),
    radial(`${colour}@0@0 ${colour}@.64@0 #ffffff@.72@.95 ${colour}@.77@.95 ${colour}@.86@.4 ${colour}@1@0`),
  );
