import { box, fill, linear, oval, ring } from "#art/kit";
import { draw, form, INK, icon, line } from "../kit";
import { patch } from "../materials";

/** The ring around the player's portrait. Its hole is 82 wide. */
export const portraitRing = () => [
  fill(ring(0, 0, 58, 39), INK),
  fill(ring(0, 0, 53, 44), linear("#fff0b0 #f0a63c #b96a2a")),
];

/** The sky behind a portrait. */
export const portraitSky = () => fill(oval(0, 0, 42), linear("#aee7ee #5fb9cf"));

/** The signs that lead to the other district: a straight one to the rich, a patched plank to the poor. */
export const BOARDS = {
  city: () =>
    draw(
      form("M0,8L132,0L172,38L132,78L4,72Z", "#35a3d3", {
        by: [-4, -7],
        inside: line("M0,26H150M0,52H150", "#23629a", 2.6, { opacity: 0.5 }),
      }),
    ),
  slum: () => [
    draw(
      form("M3,5L128,10L170,43L127,75L96,72L90,79L0,73L5,42Z", "#c98a4e", {
        by: [-4, -7],
        inside: line("M0,30Q70,22 150,34M0,55Q60,62 148,52M20,15Q60,12 90,18", "#7a4a2e", 2.6, { opacity: 0.55 }),
      }),
    ),
    patch(141, 56, 26, 22, -14, "#58aca4"),
  ],
};

/** The phone is ringing: two waves on each side of a button of this size. */
export function ringing(width: number, height: number): string[] {
  const wave = (side: number, distance: number, share: number, colour: string) => {
    const x = width / 2 + side * (width / 2 + distance);
    return line(
      `M${x},${(height * (1 - share)) / 2}q${side * 11},${(height * share) / 2} 0,${height * share}`,
      colour,
      7,
    );
  };
  return [-1, 1].flatMap((side) => [wave(side, 13, 0.7, "#ffffff"), wave(side, 28, 0.5, "#ffe27a")]);
}

/** The frame of a selectable portrait. It is bright if selected. */
export function frame(size: number, chosen: boolean): string[] {
  const edge = box(0, 0, size, size, size * 0.2);
  const [wide, slim, rim] = chosen ? [22, 12, "#ffd54a"] : [14, 5, "#fff3d0"];
  return [line(edge, INK, wide), line(edge, rim, slim)];
}

/** A tower of the golden city, standing 40 below 0, 0. If it is `high`, its roof is pointed. */
const tower = (x: number, width: number, height: number, colour: string, high = 0) => {
  const [left, top, right] = [x - width / 2, 40 - height, x + width / 2];
  const column = (across: number) =>
    Array.from({ length: Math.floor((height - 6) / 13) }, (_, i) =>
      box(left + width * across - 3.5, top + 7 + i * 13, 7, 8, 1),
    );
  const walls = form(`M${left},40V${top}H${right}V40Z`, colour, {
    by: [-5, -2],
    w: 4,
    inside: fill([0.28, 0.72].flatMap(column).join(""), "#3f8fb8"),
  });
  const roof = high
    ? `M${left - 4},${top}L${x},${top - high}L${right + 4},${top}Z`
    : box(left - 4, top - 5, width + 8, 8, 2);
  return draw(walls, form(roof, "#f08a3c", { by: [-3, -3], w: 4 }));
};

/** Icons of the buttons on the main screen, each about 100 high. */
export const KEYS = {
  home: () => icon("house", 0, 0, 76, { ring: 3.5 }),
  bag: () => icon("backpack", 0, 0, 76, { ring: 3.5 }),
  beg: () => icon("palms-up-together", 0, 0, 76, { ring: 3.5 }),
  door: () => icon("door", 0, 0, 76, { ring: 3.5 }),
  estates: () => icon("house-with-garden", 0, 0, 76, { ring: 3.5 }),
  roadmap: () => icon("classical-building", 0, 0, 70, { ring: 3.5 }),
  gear: () => icon("gear", 0, 0, 52, { ring: 2.8 }),
  phone: () => icon("mobile-phone", 0, 0, 100, { ring: 4.5 }),
  city: () => [tower(-24, 28, 42, "#ffdf9c"), tower(26, 28, 50, "#ffdf9c"), tower(0, 32, 62, "#fff0c8", 24)],
  slum: () => icon("derelict-house", 0, 0, 76, { ring: 3.5 }),
  blow: () => icon("wind-face", 0, 0, 76, { ring: 3.5 }),
  gift: () => icon("wrapped-gift", 0, 0, 76, { ring: 3.5 }),
  task: () => icon("scroll", 0, 0, 54, { ring: 2.8, turn: -8 }),
  scroll: () => icon("scroll", 0, 0, 72, { ring: 3.5, turn: -8 }),
};

/** The stamp on a completed task. */
export const done = () => [
  draw(form(oval(0, 0, 27), "#45b45c", { by: [-4, -5] })),
  line("M-12,1L-3,10L13,-9", INK, 15),
  line("M-12,1L-3,10L13,-9", "#fff8e6", 8),
];
