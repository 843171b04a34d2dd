/*
 * Draws the view from below a bridge, the vault that frames it, and the things around the fire.
 * The night and the vault are separate layers: MOUTH cuts a transparent opening into the vault,
 * through which the night shows. Both use the same page coordinates, whereas the lamp, the seat
 * and the campfire are drawn around their own origin.
 */
import { box, clipped, dice, fill, group, linear, type Markup, oval, radial } from "#art/kit";
import { at, cast, draw, form, glow, INK, icon, line, mix, shade } from "../art/kit";
import { EVERYWHERE, SEEN, shanties, skyline } from "../art/scenery";

// A rainy night, seen from below a bridge. Everything is drawn for 750 by 1624.

const FLOOR = 1010;
/**
 * The opening's curve peaks at a quarter of SPRING plus three quarters of its control height: 160
 * + 240 = 400, which is CROWN. This holds because the 80 in MOUTH is a third of SPRING - CROWN, so
 * changing either means changing the 80 too.
 */
const [LEFT, RIGHT, SPRING, CROWN] = [96, 654, 640, 400];
/** The outline of the vault's opening. */
export const MOUTH = `M${LEFT},${FLOOR}V${SPRING}C${LEFT},${CROWN - 80} ${RIGHT},${CROWN - 80} ${RIGHT},${SPRING}V${FLOOR}Z`;

/** The lit windows of the city, one in each tower of `night`. */
export const cityLights = () =>
  [
    [212, 762],
    [255, 724],
    [331, 759],
    [378, 668],
    [440, 735],
    [480, 675],
    [550, 751],
  ].map(([x, y]) => glow(x, y, 26, "#ffd27a"));

/** The view outside: the river, the slums, and the dark city. */
export const night = () => [
  fill(box(0, 0, 750, 1100), linear("#1d2a5e@0 #34508f@.45 #6f7fb5@.75 #8f8fb0@.9")),
  group({ opacity: 0.5 }, at(170, 900, skyline(), 0, 1.05)),
  fill(box(0, 400, 750, 520), "#34508f", { opacity: 0.38 }),
  at(60, 880, shanties(9, 640, 8, 0)),
  fill(box(0, 700, 750, 210), linear("#26386f@0@0 #26386f@.6@.6")),
  fill(box(0, 900, 750, 130), linear("#4f6fa8 #2c3f78")),
  line("M130,936h90M300,950h140M520,932h80M180,976h120M420,986h130", "#a9c4ea", 5, { opacity: 0.5 }),
  line("M330,920v60M420,922v40", "#ffd98a", 9, { opacity: 0.35 }),
];

/** The stones around the opening, and the rows of stones in perspective. */
function stones(): Markup {
  // The side stones are computed before the rings, although they are painted last. Moving that
  // code changes the random tones of both.
  const roll = dice(6);
  // Maps an angle to a half ellipse around the opening. At reach 1, angle 0 gives the left edge
  // (96, 640), a half turn gives the right edge, and the top is at 378, which is 22 above the
  // crown.
  const point = (angle: number, reach: number) => {
    const [across, up] = [(RIGHT - LEFT) / 2, SPRING - CROWN + 22];
    return `${375 - Math.cos(angle) * across * reach},${SPRING - Math.sin(angle) * up * reach}`;
  };
  const ring = (from: number, to: number, count: number, colour: string) =>
    Array.from({ length: count }, (_, i) => {
      const [a, b] = [(i / count) * Math.PI, ((i + 1) / count) * Math.PI];
      // The first roll decides between a lighter and a darker tone, the second how much of it is
      // mixed in.
      const tone = mix(colour, roll() > 0.5 ? "#c9a0a8" : "#4a2f5f", roll(0, 0.24));
      const edge = `M${point(a, from)}L${point(a, to)}L${point(b, to)}L${point(b, from)}Z`;
      return fill(edge, tone, { stroke: shade(colour, 0.7), strokeWidth: 5, strokeLinejoin: "round" });
    });
  const sides = [-1, 1].flatMap((side) =>
    [0, 1, 2, 3, 4].flatMap((row) =>
      [0, 1, 2, 3].map((column) => {
        // Column 0 on the right reaches from 654 to about 727. On the left it is mirrored, from 96
        // to about 23.
        const [from, to] = [1 + column * 0.26, 1.26 + column * 0.26].map(
          (reach) => 375 + (side * (RIGHT - LEFT) * reach) / 2,
        );
        // Five rows end at 1020, 10 below the floor line. The floor is painted later and hides the
        // rest.
        const y = SPRING + row * 76;
        const colour = ["#8a7490", "#775f80", "#64506f", "#523f5f"][column];
        const tone = mix(colour, roll() > 0.5 ? "#c9a0a8" : "#4a2f5f", roll(0, 0.2));
        // On the left side `to` is smaller than `from`, so the box takes the smaller one as its
        // edge and a positive width.
        return fill(box(Math.min(from, to), y, Math.abs(to - from), 76), tone, {
          stroke: shade(colour, 0.7),
          strokeWidth: 5,
        });
      }),
    ),
  );
  // From the outermost ring to the innermost, since their reaches overlap slightly, as in 1.24 to
  // 1.5 and 1 to 1.26. The nearer ring thus covers the seam.
  return [
    ring(1.72, 3.4, 13, "#43324f"),
    ring(1.48, 1.76, 15, "#523f5f"),
    ring(1.24, 1.5, 17, "#6c5678"),
    ring(1, 1.26, 19, "#9a839c"),
    sides,
  ];
}

/** The luggage of the refugees. */
const luggage = () => [
  icon("backpack", 62, 1004, 96, { turn: -8 }),
  icon("basket", 690, 1010, 92),
  icon("pot-of-food", 330, 1168, 74),
];

/** The vault with its floor. The opening is transparent. */
export const vault = () => {
  // The joints spread from 96 apart at the back to 356 apart at the front, with the middle one
  // vertical.
  const joints = [-3, -2, -1, 0, 1, 2, 3]
    .map((i) => `M${375 + i * 96},${FLOOR}L${375 + i * 356},${SEEN.foot}`)
    .join("");
  // Only the wall is clipped. The floor comes after it and covers its lower edge, then the
  // firelight tints both, and the luggage stays untinted on top.
  return [
    clipped(`${EVERYWHERE}${MOUTH}`, fill(EVERYWHERE, "#43324f"), stones()),
    line(MOUTH, INK, 7),
    fill(box(0, FLOOR, 750, SEEN.foot - FLOOR), linear("#a98a92 #7d6178@.3 #4a3658")),
    line(`${joints}M0,1074H750M0,1164H750M0,1290H750M0,1460H750`, "#4a3358", 4, { opacity: 0.5 }),
    line(`M0,${FLOOR}H750`, INK, 6),
    // Light of the fire on everything near it.
    fill(oval(400, 1120, 420, 210), radial("#ffd98a@0@.85 #ff9f5a@.45@.4 #ff9f5a@1@0")),
    fill(oval(375, 820, 470, 480), radial("#ffb86a@0@0 #ffb86a@.6@.12 #ffb86a@1@0")),
    luggage(),
  ];
};

/**
 * The hanging point is the origin. When the lamp is off, `isOn &&` yields false, which draws
 * nothing, and the glass gets dull colours.
 */
export const lamp = (isOn: boolean) => [
  line("M0,0V40", INK, 6),
  isOn && fill(oval(0, 92, 88), radial("#fff3b8@0@.9 #ffc86a@.4@.45 #ffc86a@1@0")),
  draw(form("M-30,52H30L38,70H-38Z", "#58aca4", { w: 4 })),
  draw(form("M-26,70H26L20,122H-20Z", linear(isOn ? "#fffdf0 #ffd75e" : "#8f86a8 #5f5680"), { sh: 0, w: 4 })),
  draw(form("M-30,122H30V134H-30Z", "#58aca4", { w: 4 })),
];

/** A seat by the fire, 150 wide and 70 high. */
export const seat = () => [
  cast("M-76,2H86L100,14H-60Z", 0.4),
  draw(form(box(-74, -66, 148, 66, 10), "#b9773f", { inside: line("M-74,-44H74M-74,-22H74", "#7a4a34", 4) })),
  draw(
    form("M-82,-74H82V-40L60,-30L38,-42L14,-30L-12,-42L-36,-30L-60,-42L-82,-34Z", "#e8574a", {
      inside: line("M-50,-78V-30M0,-78V-30M50,-78V-30", "#ffd75e", 7),
    }),
  ),
];

/**
 * Stones first, then two crossed logs turned by 14 degrees each way. The flame is a separate
 * picture.
 */
export const campfire = () => [
  cast("M-84,4H88L104,18H-70Z", 0.4),
  [-62, -24, 20, 62].map((x, i) => draw(form(oval(x, 2 + (i % 2) * 6, 25, 17), "#9a8fa8", { w: 4 }))),
  at(0, -8, draw(form(box(-64, -12, 128, 22, 10), "#8a5a48", { w: 4 })), 14),
  at(0, -8, draw(form(box(-64, -12, 128, 22, 10), "#a8714c", { w: 4 })), -14),
];
