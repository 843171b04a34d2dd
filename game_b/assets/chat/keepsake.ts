/*
 * Draws an old photograph of a cloth-wrapped knife and a carved fish lying on a table. Everything
 * in the scene is clipped to the photo's area, which lies on a slightly larger white sheet, and
 * the whole is then tilted and shrunk a little. The drawing is centred on 0, 0, so `pictures.ts`
 * moves it by half the size of its picture.
 */
import { box, clipped, dice, fill, linear, oval, stroke } from "#art/kit";
import { at, draw, form, glow, INK, line, soft } from "../art/kit";

/**
 * Serves as clip, background and brown outline at once. The white sheet extends 17 beyond it at
 * the sides and 15 above and below.
 */
const PHOTO = box(-215, -145, 430, 290, 10);
/**
 * Colours the handle's wrapping and one hanging end. The other end and the knot have lighter blues
 * of their own, to be changed along with it.
 */
const CLOTH = "#3f78b8";

/** White flowers, as on printed blue cloth. */
function flowers(next = dice(6)): string[] {
  return Array.from({ length: 15 }, (_, i) => {
    // Five columns and three rows. Flower 7 is in column 2, row 1, so it lies at -18, -6 before
    // its random shift. The shifts of at most 10 and 6 keep rows at least 22 apart, more than a
    // flower's width of about 19.
    const [x, y] = [-150 + (i % 5) * 66 + next(-10, 10), -40 + Math.floor(i / 5) * 34 + next(-6, 6)];
    // Each petal is drawn just above 0, 0 and then turned around the flower's centre in steps of
    // 72 degrees.
    const petals = [0, 72, 144, 216, 288].map((turn) => at(x, y, fill(oval(0, -5, 3.2, 4.6), "#f3f8ff"), turn));
    // The yellow centre comes last, so that it covers the inner ends of the petals.
    return [...petals, fill(oval(x, y, 2.4), "#ffd25e")].join("");
  });
}

/** A carving knife with a handle wrapped in a child's blue bib, and the first thing that was carved with it. */
const knife = () => [
  draw(
    form("M70,-15L168,-13Q190,-8 206,16Q180,20 150,17L70,15Z", "#d5dde8", {
      by: [-2, -7],
      inside: line("M74,9L196,13", "#ffffff", 4),
    }),
    form(box(52, -20, 26, 40, 5), "#c98a3f", { by: [-3, -5] }),
    form("M-150,-25Q-162,0 -150,27Q-50,36 56,24V-24Q-50,-36 -150,-25Z", CLOTH, {
      by: [-4, -10],
      inside: [
        flowers(),
        [-110, -64, -18, 28].map((x) => line(`M${x},-40Q${x + 20},0 ${x - 6},42`, "#28527f", 4, { opacity: 0.6 })),
      ],
    }),
    form("M-20,20Q-52,44 -66,86L-40,80L-28,96Q-10,56 4,24Z", CLOTH, {
      by: [-4, -6],
      inside: line("M-12,30Q-34,56 -42,78", "#28527f", 3),
    }),
    form("M-4,20Q16,46 18,82L38,70L54,80Q44,40 20,20Z", "#4c88c9", { by: [-4, -6] }),
    form("M-30,10Q-12,0 16,10Q22,26 10,36Q-12,42 -28,32Q-36,20 -30,10Z", "#5a97d6", { by: [-4, -6] }),
  ),
];

/** A fish carved by a six-year-old child: asymmetric, with one eye. */
const fish = () =>
  draw(
    form("M-46,4Q-30,-26 6,-20Q28,-16 36,-2L58,-20Q54,2 60,20L36,8Q18,28 -14,24Q-38,20 -46,4Z", "#8fd0a4", {
      by: [-4, -6],
      inside: [line("M-18,-20Q-8,2 -20,22", "#4f9a70", 4), fill(oval(-31, 0, 4.5), INK)],
    }),
  );

/** An old, slightly faded photograph with a white border. */
export const keepsake = () =>
  at(
    0,
    0,
    [
      soft(box(-232, -160, 464, 320, 8), 9, 9),
      draw(form(box(-232, -160, 464, 320, 8), "#fffaf0", { by: [-2, -4], sh: 0.1 })),
      clipped(
        PHOTO,
        fill(PHOTO, linear("#f6d9a0 #d99a5e")),
        glow(-110, -110, 240, "#fff2c4"),
        fill("M-215,20H215V145H-215Z", linear("#b97843 #95582f")),
        [38, 74, 112].map((y) => line(`M-215,${y}Q0,${y + 7} 215,${y - 3}`, "#7c4526", 3, { opacity: 0.5 })),
        fill(oval(10, 78, 190, 22), "#5e3420", { opacity: 0.35 }),
        at(-4, 28, knife(), -12),
        at(118, 92, fish(), 6, 0.95),
        [0, 1, 2, 3, 4, 5].map((i) => fill(oval(-140 + i * 24, 112 + (i % 3) * 8, 4 + (i % 2) * 2, 3), "#bfe6c9")),
      ),
      stroke(PHOTO, "#8b5a3a", 3),
    ],
    -2,
    0.95,
  );
