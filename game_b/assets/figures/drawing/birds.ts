/*
 * Supplies the shapes of the birds, in the same form as those of the beasts, with wings in place
 * of ears. Tails and wings are fans made by `feathers`, and the feet are either claws or webs. The
 * bill belongs to the head, so the closed mouth is merely a line across it, whereas the open mouth
 * is a complete bill of its own. Mouths and eyes use the head's coordinates and have to move with
 * it.
 */
import { GUM, type Kind } from "./animal-kind";
import { dot, draw, fill, flow, form, INK, join, line, put, shade } from "./paint";

/**
 * Toes are strokes, not closed shapes, so this builds the result by hand: the ink stroke of 15
 * lies in `body` directly under the coloured one of 6.5, which leaves a rim of 4.25, and `ink`
 * stays empty.
 */
const claw = (colour: string) => ({
  ink: "",
  body:
    line("M0,-8V8M0,8L26,12M0,8L18,14M0,8L-16,13", INK, 15) +
    line("M0,-8V8M0,8L26,12M0,8L18,14M0,8L-16,13", colour, 6.5),
});
const web = (colour: string) =>
  form("M-6,-10H6L34,12Q20,16 10,13Q-2,17 -16,12Z", colour, {
    w: 4.5,
    by: [-3, -3],
    inside: line("M2,-2L22,12M0,-2L4,14", shade(colour, 0.4), 2.6),
  });
/**
 * Each feather grows from 0, 0 along +y and is then turned, so differing angles spread the fan.
 * The outline and the quill are fractions of the length: at 100, the quill ends at y 84. An entry
 * without a colour takes `c`, and the quill is shaded from whichever applies.
 */
const feathers = (c: string, list: [turn: number, length: number, colour?: string][]) =>
  join(
    ...list.map(([turn, length, colour]) =>
      put(
        0,
        0,
        turn,
        form(
          `M-9,-8C-30,${length * 0.35} -24,${length * 0.85} 4,${length}C26,${length * 0.8} 22,${length * 0.3} 9,-8Z`,
          colour ?? c,
          {
            w: 4.5,
            by: [-5, -5],
            inside: line(`M0,6Q-8,${length * 0.5} 3,${length * 0.84}`, shade(colour ?? c, 0.4), 3),
          },
        ),
      ),
    ),
  );

export const BIRDS = {
  rooster: {
    // The comb and the wattle both use `third`, so a recipe changes them together.
    head: ({ colour: c, third }) =>
      join(
        form(flow("-8,-38 -16,-66 4,-62 10,-88 26,-64 44,-78 42,-52 54,-44 34,-36"), third, { w: 4.5, by: [-3, -5] }),
        form("M40,-36L78,-22L42,-12Z", "#f3b63f", { w: 4.5, by: [-3, -3] }),
        form(flow("-20,-10 -14,-42 14,-56 42,-42 46,-18 28,2 0,6"), c),
        put(36, -6, 0, form("M-9,-6C-20,22 -4,34 4,26C16,18 10,0 8,-6Z", third, { w: 4.5, by: [-3, -3] })),
      ),
    rest: () => line("M46,-22L70,-22", shade("#f3b63f", 0.5), 3),
    // The two halves of the bill meet at 46, -22, and the smaller shape inside shows the throat.
    open: () =>
      draw(
        form("M40,-38L78,-38L46,-22L72,-6L40,-10Z", "#f3b63f", {
          w: 4.5,
          by: [-3, -3],
          inside: fill("M46,-30L64,-30L46,-22L62,-12L46,-14Z", GUM),
        }),
      ),
    ears: [],
    eyes: [[22, -32, 0.95]],
    // Each arc is 18 wide and starts 9 before its point, which centres it there. With length 74
    // and girth 66, the first runs from x 5.8 to 23.8 at y 13.2.
    marks: ({ second }, l, g) =>
      [
        [0.2, 0.2],
        [0.45, 0.4],
        [0.7, 0.2],
        [0.55, 0],
        [0.9, 0.45],
        [0.3, 0.65],
      ]
        .map(([x, y]) => line(`M${l * x - 9},${g * y}q9,13 18,0`, shade(second, 0.3), 4))
        .join(""),
    // All five feathers name their own colour, so `second` has no effect on the tail; on the wing
    // it colours every feather.
    tail: ({ second }) =>
      feathers(second, [
        [52, 118, "#2f6f6a"],
        [26, 146, "#3f8f7a"],
        [0, 154, "#2f6f6a"],
        [-26, 128, "#4fa65a"],
        [-50, 90, "#2f6f6a"],
      ]),
    foot: () => claw("#f3b63f"),
    wing: ({ second }) =>
      feathers(second, [
        [12, 96],
        [-4, 104],
        [-22, 92],
      ]),
  },
  goose: {
    // The webbed feet take `third` too, which keeps legs and feet alike.
    legs: ({ third }) => third,
    // The knob above the bill is a circle of two half arcs, because a single arc that ends at its
    // start draws nothing.
    head: ({ colour: c, third }) =>
      join(
        form("M34,-34Q70,-34 92,-18Q92,-6 76,-6Q50,-2 34,-10Z", third, {
          w: 4.5,
          by: [-3, -4],
          inside: dot(56, -24, 3, INK),
        }),
        form("M28,-44a13,12 0 1 0 26,0a13,12 0 1 0 -26,0Z", third, { w: 4.5, by: [-3, -3] }),
        form(flow("-22,-8 -18,-40 10,-56 38,-44 44,-20 28,2 0,8"), c),
      ),
    // This orange is fixed, here and in the open bill, and equals the goose's `third` in its
    // recipe. A goose of another colour needs all of them changed.
    rest: () => line("M46,-16L84,-13", shade("#f2a33c", 0.5), 3),
    open: () =>
      draw(
        form("M36,-38L90,-40L54,-22L84,0L36,-6Z", "#f2a33c", {
          w: 4.5,
          by: [-3, -3],
          inside: fill("M46,-30L70,-32L48,-22L68,-8L46,-12Z", GUM),
        }),
      ),
    ears: [],
    eyes: [[20, -30, 0.9]],
    marks: ({ second }, l, g) =>
      line(
        `M${l * 0.1},${g * 0.3}q14,16 28,0M${l * 0.4},${g * 0.6}q14,16 28,0M${l * 0.8},${g * 0.4}q14,16 28,0`,
        second,
        4.5,
      ),
    tail: ({ colour }) =>
      feathers(colour, [
        [16, 62],
        [-4, 70],
        [-24, 56],
      ]),
    foot: ({ third }) => web(third),
    // The first feather uses `second`, which gives the light wing a single darker feather.
    wing: ({ colour, second }) =>
      feathers(colour, [
        [10, 122, second],
        [-4, 130],
        [-20, 108],
      ]),
  },
  crane: {
    // The same colour is passed to `claw` below; the two have to stay equal.
    legs: () => "#5b4668",
    // The red cap is wider than the head on both sides, so that its colour reaches the outline.
    head: ({ colour: c, third }) =>
      join(
        form("M30,-28L112,-8Q112,-2 104,-2L30,-8Z", "#c9a05a", { w: 4.5, by: [-2, -3] }),
        form(flow("-16,-6 -12,-32 10,-44 32,-34 36,-14 22,2 0,6"), c, {
          inside: fill("M-30,-60H50V-34Q10,-26 -30,-40Z", third),
        }),
      ),
    rest: () => line("M40,-14L100,-5", "#7a5a30", 2.6),
    open: () => draw(form("M30,-32L108,-30L44,-17L104,6L30,-6Z", "#c9a05a", { w: 4.5, by: [-2, -3] })),
    ears: [],
    eyes: [[18, -20, 0.74]],
    tail: ({ second }) =>
      feathers(second, [
        [24, 92],
        [4, 112],
        [-18, 98],
        [-38, 74],
      ]),
    foot: () => claw("#5b4668"),
    wing: ({ colour, second }) =>
      feathers(colour, [
        [12, 136, second],
        [0, 140],
        [-16, 122],
      ]),
    // A dark band on the throat's side that begins 60 along the neck. It goes on to y 240, past
    // the crane's neck of 190, so no light strip remains below the head.
    mane: ({ second }) => fill("M-60,60H-4Q-10,150 -2,240H-60Z", second),
  },
} satisfies Record<string, Kind>;
