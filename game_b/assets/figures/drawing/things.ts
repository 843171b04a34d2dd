/*
 * Holds the things a figure can carry in a hand or on its back, as functions that build their art
 * on request. Emoji go through `held` or `hung`, which shift the picture so that the hand meets it
 * at the right spot, and the rest are drawn from shapes around the same origin. Entries in HELD
 * return art with an optional `hangs` flag for the rig, while those in BACK return plain art. Each
 * call builds a new result, and the tables are not changed.
 */
import { patch } from "./clothes";
import { at, disc, dot, draw, fill, flow, form, INK, item, join, line, put } from "./paint";

/**
 * The art has its grip at 0, 0, so moving a drawing inside `art` also changes where the hand takes
 * hold of it.
 */
export interface Held {
  art: string;
  /** It hangs down vertically and swings, whatever the hand's rotation. */
  hangs?: boolean;
}

/**
 * `x` and `y` place the centre of the emoji relative to the grip. The rose at 2, -36 has its
 * centre 36 above the hand, which leaves the hand on the lower part of the stem.
 */
const held = (name: string, size: number, x: number, y: number, turn = 0, flip = 1): Held => ({
  art: at(x, y, item(name, size, turn, flip)),
});
/**
 * The default `y` is a little less than half the size, so the hand is just inside the upper edge.
 * The purse of 112 is moved down by 47, which puts its top about 9 above the grip.
 */
const hung = (name: string, size: number, y = size * 0.42, flip = 1): Held => ({
  art: at(0, y, item(name, size, 0, flip)),
  hangs: true,
});
/**
 * `len` reaches down from the grip and `up` reaches above it, so their sum is the full length. The
 * hammer's 34 and 88 make a handle of 122. The lower end is 1 wider on each side.
 */
const stick = (len: number, up: number, c: string, w = 13) =>
  form(`M${-w / 2},${-up}H${w / 2}L${w / 2 + 1},${len}H${-w / 2 - 1}Z`, c, { by: [-4, 0], w: 4.5 });

/** Things in a hand. The grip is at 0, 0, and the thing points up. */
export const HELD = {
  flower: () => held("wilted-flower", 150, -4, -52),
  rose: () => held("rose", 116, 2, -36),
  fan: () => held("folding-hand-fan", 196, 0, -76),
  purse: () => hung("handbag", 112),
  moneybag: () => hung("money-bag", 160),
  case: () => hung("briefcase", 138, 56),
  lantern: () => hung("red-paper-lantern", 160, 72),
  // The food comes after the woven body and before the handle, so it sticks out over the rim but
  // stays behind the handle. The handle is drawn twice, 17 wide in ink and then 8 wide in colour,
  // which leaves an outline of 4.5 on each side.
  basket: () => ({
    art:
      draw(
        form("M-62,48H62L48,112H-48Z", "#d9a35c", {
          inside: line("M-70,66H70M-70,84H70M-70,100H70M-30,40V120M0,40V120M30,40V120", "#a9713a", 4),
        }),
      ) +
      at(-26, 34, item("leafy-green", 64)) +
      at(24, 30, item("carrot", 62)) +
      line("M-56,48C-56,-20 56,-20 56,48", INK, 17) +
      line("M-56,48C-56,-20 56,-20 56,48", "#c98a4b", 8),
    hangs: true,
  }),
  // The -1 mirrors the picture, and the negative `x` moves it to the left of the hand.
  megaphone: () => held("megaphone", 176, -44, -26, 0, -1),
  newspaper: () => held("rolled-up-newspaper", 126, 0, -34, -20),
  umbrella: () => held("closed-umbrella", 168, 0, 22),
  glass: () => held("magnifying-glass-tilted-right", 118, 24, -38, 0),
  phone: () => held("mobile-phone", 116, 0, -38, -8),
  lolly: () => held("lollipop", 150, -6, -68, -20),
  trumpet: () => held("trumpet", 150, -28, -24),
  // The enlargement by 1.25 is applied around 0, 0, so the grip stays where it is. The numbers
  // inside are sizes before that: the top of the handle at -88 ends up at -110.
  hammer: () => ({
    art: at(
      0,
      0,
      draw(stick(34, 88, "#b9773f")) +
        at(
          0,
          -92,
          draw(form("M-44,-22H44V22H-44Z", "#a8a0b3", { w: 5, inside: fill("M-50,4H50V30H-50Z", "#7d748c") })),
        ),
      0,
      1.25,
    ),
  }),
  // The white strip starts at x 40 and goes on past the blade's edge at 58, so it marks 18 units
  // along that edge.
  cleaver: () => ({
    art: draw(
      stick(18, 26, "#7a4a35", 16),
      form("M-12,-28H58V-118Q20,-124 -12,-112Z", "#c9d3df", {
        w: 5,
        inside: fill("M40,-130H70V0H40Z", "#fff", { opacity: 0.6 }) + dot(6, -96, 6, INK),
      }),
    ),
  }),
  // The shaft goes 168 down and just 12 up. The knob's lowest point is at -11, so it overlaps the
  // top of the shaft by 1 and leaves no gap.
  cane: () => ({
    art: draw(stick(168, 12, INK, 12), form("M-14,-24a14,13 0 1 0 28,0a14,13 0 1 0 -28,0Z", "#ffd75e", { w: 4.5 })),
    hangs: true,
  }),
  staff: () => ({
    art: draw(
      form("M-8,196L-5,-120C-14,-170 52,-176 44,-126C40,-104 16,-112 22,-128L8,-120L9,196Z", "#a9713a", {
        by: [-4, 0],
        inside: line("M0,-60l4,40M-2,60l5,50", "#7a4a35", 3.4),
      }),
    ),
    hangs: true,
  }),
  // The line starts near the tip of the rod at -328 and ends at 44, -150. The fish has its centre
  // at the same x, 32 lower, so these numbers must move together.
  rod: () => ({
    art:
      draw(form("M-7,60L-3,-330H3L8,60Z", "#c98a4b", { w: 4, by: [-3, 0] })) +
      line("M0,-328Q40,-250 44,-150", "#fff", 3) +
      at(44, -118, item("fish", 78, 66)),
    hangs: true,
  }),
  // The red band from 22 to 42 hides the joint, where the handle ends at 30 and the bristles begin
  // at 26.
  broom: () => ({
    art: draw(
      stick(30, 150, "#b9773f", 12),
      form("M-16,26H16L44,120Q0,134 -42,120Z", "#f0c66a", {
        inside: line("M-8,40L-20,130M2,40V130M12,40L24,130", "#b97f35", 4),
      }),
      form("M-18,22H18V42H-18Z", "#e8574a", { w: 4 }),
    ),
    hangs: true,
  }),
  /** A clothes pole with a forgotten sock. */
  pole: () => ({
    art:
      draw(stick(230, 84, "#e0a860", 14)) +
      draw(
        form("M2,-70H30L32,-32L54,-16L46,2L12,-2L2,-24Z", "#e8574a", {
          w: 4,
          inside: line("M0,-58H34M0,-42H34", "#fff3d6", 6),
        }),
      ),
    hangs: true,
  }),
  // The surface of the food reuses the curve of the bowl's front rim, so the two shapes meet
  // without a gap.
  bowl: () => ({
    art:
      draw(
        form("M-52,-44Q0,-30 52,-44C50,2 26,10 0,10C-26,10 -50,2 -52,-44Z", "#e8dcc0", {
          inside: line("M-60,-28Q0,-12 60,-28", "#3f7fb0", 6) + line("M22,-46L12,-28L20,-18", INK, 3),
        }),
        form("M-52,-44Q0,-58 52,-44Q0,-30 -52,-44Z", "#8a6a58", { w: 4.5, sh: 0 }),
      ) + dot(-8, -46, 9, "#f3b63f", { stroke: INK, strokeWidth: 3 }),
    hangs: true,
  }),
  slingshot: () => ({
    art: at(
      0,
      0,
      draw(form("M-7,24V-26L-36,-66L-24,-76L0,-44L24,-76L36,-66L8,-26V24Z", "#b9773f", { w: 4.5 })) +
        line("M-30,-72Q-6,-30 30,-72", "#d8394b", 5),
      0,
      1.4,
    ),
  }),
  pick: () => ({
    art:
      draw(stick(46, 110, "#b9773f")) +
      at(0, -104, draw(form("M-86,22Q-50,-26 0,-28Q50,-26 86,22Q40,-2 0,0Q-40,-2 -86,22Z", "#8f9bb3", { w: 5 }))),
  }),
  // `put` moves a drawing that still has its ink and body apart, so the bowl can join the stem in
  // one `draw`. `at` moves finished art. The bowl's bottom is at -81 and covers the stem's end at
  // -90.
  pipe: () => ({
    art:
      draw(
        form("M-5,30L-4,-90H4L6,30Z", "#7a4a35", { w: 4 }),
        put(0, -96, 0, form("M-20,-22H20V8Q0,22 -20,8Z", "#f3b63f", { w: 4.5 })),
      ) + line("M6,-126q-14,-18 4,-32q16,-14 2,-32", "#fff", 6, { opacity: 0.8 }),
  }),
  ladle: () => ({
    art: at(
      0,
      0,
      draw(
        stick(30, 90, "#a8a0b3", 11),
        form("M-34,-104Q0,-92 34,-104Q34,-60 0,-60Q-34,-60 -34,-104Z", "#c9d3df", { w: 5 }),
      ),
      0,
      1.3,
    ),
  }),
  // The string starts at the grip and the whole balloon is above it. `hangs` keeps it upright here
  // too, whatever the rotation of the hand.
  balloon: () => ({
    art: at(
      0,
      0,
      line("M0,0Q-14,-60 6,-120", INK, 3.6) +
        draw(
          form("M6,-118C-60,-150 -50,-250 6,-250C62,-250 72,-150 6,-118L16,-104H-4Z", "#e8574a", {
            inside: disc(-16, -210, 10, 18, "#fff", { opacity: 0.6, transform: "rotate(20 -16 -210)" }),
          }),
        ),
      0,
      1.5,
    ),
    hangs: true,
  }),
  pencil: () => held("pencil", 150, 4, -40, -45),
  clipboard: () => held("clipboard", 170, 4, -34, -6),
  abacus: () => held("abacus", 190, -6, -40, -8),
  // The hen's centre is 30 above the grip, so it sits on the hand, and `hangs` keeps it from
  // tipping over with the arm.
  hen: () => ({ art: at(6, -30, item("chicken", 120)), hangs: true }),
} satisfies Record<string, () => Held>;
export type HeldName = keyof typeof HELD;

/** Things on a back. The hip is at 0, 0. */
export const BACK = {
  /** The peddler's large backpack. */
  pack: () =>
    draw(
      form(flow("-120,-40 -190,-110 -200,-260 -150,-366 -40,-392 60,-360 70,-120 0,-40"), "#c98a4b", {
        inside:
          line("M-200,-150Q-80,-110 80,-150M-200,-280Q-80,-240 80,-290", "#7a4a35", 13) +
          patch(-140, -212, 56, 50, 8, "#58aca4"),
      }),
    ) +
    draw(
      form("M-196,-440L20,-470Q48,-440 24,-402L-190,-372Q-222,-404 -196,-440Z", "#e8574a", {
        inside: line("M-150,-450L-142,-372M-110,-456L-102,-378M-60,-462L-52,-384", "#ffd75e", 8),
      }),
    ) +
    disc(-194, -406, 24, 35, "#ffd9a0", { stroke: INK, strokeWidth: 5 }) +
    line("M-194,-424q16,8 8,24q-12,12 -18,-4q2,-10 10,-6", "#c9483f", 5) +
    at(-206, -290, item("red-paper-lantern", 96)),
  creel: () =>
    draw(
      form("M-150,-190Q-90,-210 -30,-196L-20,-40Q-80,-16 -140,-40Z", "#d9a35c", {
        inside: line("M-160,-160H0M-160,-126H0M-160,-92H0M-160,-58H0M-120,-200V0M-86,-200V0M-50,-200V0", "#a9713a", 4),
      }),
    ) + at(-96, -212, item("fish", 92, -60)),
  cape: () =>
    draw(
      form(
        "M-70,-236C-150,-120 -190,40 -196,150Q-140,120 -110,158Q-60,124 -20,160Q30,124 70,158Q110,122 150,146C130,20 100,-140 70,-236Z",
        "#5a3f7a",
        { inside: line("M-60,-200Q-120,0 -130,140M0,-200V140M50,-200Q90,0 90,140", "#3f2a5a", 5) },
      ),
    ),
  sack: () =>
    draw(
      form(flow("-40,-60 -150,-70 -196,-160 -170,-270 -90,-306 -20,-270 20,-160"), "#d9c09a", {
        inside: patch(-130, -170, 54, 46, -8, "#58aca4") + line("M-60,-290Q-90,-240 -70,-200", "#a98a62", 4),
      }),
      form("M-70,-300L-40,-340L-12,-320L-20,-280Z", "#d9c09a", { w: 5 }),
    ),
  banjo: () => at(-96, -210, item("banjo", 250, 30, -1)),
  flags: () =>
    draw(
      ...[-46, -22, 8, 32].map((a, i) =>
        put(
          i * 14 - 22,
          -170,
          a * 1.1,
          join(
            form("M-5,0H5V-300H-5Z", "#f3b63f", { w: 4 }),
            form("M6,-296Q60,-316 112,-260Q74,-238 84,-200Q36,-220 6,-190Z", i % 2 ? "#e8574a" : "#58aca4", {
              w: 4.5,
              inside: dot(44, -250, 13, "#ffd75e"),
            }),
          ),
        ),
      ),
    ),
} satisfies Record<string, () => string>;
/**
 * The names come from the keys, so a new entry in BACK is at once allowed in a recipe.
 */
export type BackName = keyof typeof BACK;
