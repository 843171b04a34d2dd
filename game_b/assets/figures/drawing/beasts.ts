/*
 * Supplies the shapes of the four-legged kinds that `drawAnimal` assembles into pieces. Within a
 * kind, the head, mouths, ears and eyes share the coordinates of the head, so a change of the
 * head's outline means moving the others too. Marks are placed as fractions of length and girth
 * and thereby follow the proportions of the recipe, while heads, tails and feet have fixed sizes.
 */
import { hollow, type Kind } from "./animal-kind";
import { disc, dot, draw, fill, flow, form, INK, join, line, lit, painted, put, shade } from "./paint";

/**
 * The top at y -10 reaches above the ankle, which hides the lower end of the leg, and the bottom
 * is the sole at y 14.
 */
const hoof = (colour: string) => form("M-13,-10H13L18,14H-15Z", colour, { w: 4.5, by: [-3, -4] });
/**
 * Longer towards +x, since the animal looks to the right; the two short lines separate the toes.
 */
const paw = (colour: string) =>
  form("M-16,-10H12Q28,-4 28,8Q26,14 18,14H-16Q-22,2 -16,-10Z", colour, {
    w: 4.5,
    by: [-3, -4],
    inside: line("M14,4v8M21,5v7", shade(colour, 0.5), 2.6),
  });
/**
 * The root is at 0, 0 and the tip at x -66, so the ear points backwards from its place on the
 * head. The goat and the deer share it.
 */
const leaf = (c: string, inner: string) =>
  form("M0,0C-16,-14 -52,-22 -66,-4C-52,12 -18,16 0,0Z", c, {
    w: 4.5,
    by: [-3, -4],
    inside: fill("M-8,0C-20,-8 -44,-12 -56,-3C-44,6 -20,8 -8,0Z", inner),
  });

export const BEASTS = {
  cat: {
    // Later parts of `inside` cover earlier ones: the light muzzle comes first, then stripes and
    // whiskers, then the nose. The nose's tip at 95, -7 meets the start of the closed mouth at 95,
    // -8.
    head: ({ colour: c, second }) =>
      form(flow("-18,-30 0,-64 42,-74 84,-60 102,-26 88,8 46,20 4,8"), c, {
        inside:
          disc(84, -2, 27, 17, lit(c, 0.75)) +
          line("M30,-80L34,-56M46,-82L48,-58M62,-80L61,-58", second, 7) +
          line("M70,4L38,10M70,10L44,22", "#fff", 2.6) +
          fill("M88,-16H102L95,-7Z", "#e8747a"),
      }),
    rest: () => line("M95,-8Q94,2 84,2M95,-8Q98,0 104,-2", INK, 3.6),
    open: () => hollow("M80,-2Q94,-8 102,-3Q102,18 90,18Q80,16 80,-2Z", disc(92, 16, 8, 6, "#ff7f86")),
    ear: ({ colour: c }) =>
      form("M-24,8Q-26,-30 -12,-50Q16,-34 26,2Z", c, {
        w: 4.5,
        by: [-4, -5],
        inside: fill("M-12,2Q-14,-20 -9,-34Q8,-24 13,0Z", "#f2a0a0"),
      }),
    ears: [
      [18, -56],
      [66, -64],
    ],
    eyes: [
      [50, -28, 1.05],
      [86, -30, 0.9],
    ],
    // Stripes run from the back almost to the middle of the body. With length 150 they start at x
    // 15, 51, 87 and 123, and with girth 56 they go from y -56 to -5.6.
    marks: ({ second }, l, g) =>
      [0.1, 0.34, 0.58, 0.82]
        .map((k) => line(`M${l * k},${-g}Q${l * k + 8},${-g * 0.5} ${l * k - 2},${-g * 0.1}`, second, 11))
        .join(""),
    // The stripes are 80 wide, more than the tail, so that they reach both of its edges.
    tail: ({ colour: c, second }) =>
      form("M-12,-6C-16,60 -34,110 2,176C16,190 30,170 20,154C-2,110 14,60 12,-6Z", c, {
        w: 4.5,
        inside: [40, 76, 112, 146].map((y) => line(`M-40,${y}H40`, second, 11)).join(""),
      }),
    foot: ({ colour }) => paw(lit(colour, 0.6)),
  },
  dog: {
    head: ({ colour: c, second }) =>
      form(flow("-18,-30 0,-70 42,-84 76,-70 90,-44 126,-38 138,-18 120,4 78,10 40,18 2,8"), c, {
        inside:
          fill(flow("60,-90 100,-70 96,-40 70,-30 50,-56"), second) +
          disc(112, 0, 40, 15, lit(c, 0.7)) +
          disc(130, -32, 14, 10, INK) +
          disc(126, -36, 4, 2.6, "#fff"),
      }),
    rest: () => line("M130,-20Q126,-4 96,-6", INK, 4),
    // The tongue is a shape of its own after the mouth, not part of the mouth's inside, because it
    // hangs far below the lower lip at y 22.
    open: () =>
      hollow("M84,-10Q112,-4 130,-16Q128,12 108,22Q90,20 84,-10Z") +
      draw(form("M98,4Q112,0 118,6Q126,40 110,44Q96,42 98,4Z", "#ff7f86", { w: 3.6, by: [-3, -3] })),
    ear: ({ second }) => form(flow("-10,-8 16,-10 28,16 24,52 4,66 -16,40"), second, { w: 4.5, by: [-4, -5] }),
    ears: [
      [16, -58],
      [66, -74],
    ],
    eyes: [
      [62, -46, 1],
      [92, -50, 0.86],
    ],
    // The patch starts above the back, at -1.1 of the girth, so that no strip of coat is left
    // between it and the edge. The light belly is an ellipse centred on the lower edge, of which
    // the upper half matters.
    marks: ({ second }, l, g) =>
      fill(
        flow(`${l * 0.2},${-g * 1.1} ${l * 0.62},${-g * 1.1} ${l * 0.66},${-g * 0.3} ${l * 0.3},${-g * 0.1}`),
        second,
      ) + disc(l * 0.6, g, l * 0.5, g * 0.35, "#fff3d6", { opacity: 0.8 }),
    tail: ({ colour: c }) => form("M-14,-6C-26,40 -20,80 14,112C24,118 30,106 24,98C8,70 20,40 14,-6Z", c, { w: 4.5 }),
    foot: ({ colour }) => paw(lit(colour, 0.5)),
  },
  goat: {
    // The roots of the horn and the beard lie inside the outline of the head, so no gap appears
    // between the parts.
    head: ({ colour: c, second, third }) =>
      join(
        put(
          0,
          0,
          0,
          form("M8,-50C16,-100 -8,-132 -50,-140C-20,-156 30,-140 44,-56Z", third, {
            w: 4.5,
            by: [-4, -5],
            inside: line("M8,-76L44,-82M4,-100L40,-108M-10,-118L22,-134", shade(third, 0.4), 5),
          }),
        ),
        form("M72,4Q92,10 96,2Q100,44 78,62Q64,36 72,4Z", second, { w: 4.5, by: [-3, -3] }),
        form(flow("-18,-22 2,-56 36,-66 68,-50 108,-26 120,-6 104,12 64,10 26,16 0,8"), c, {
          inside:
            disc(108, -2, 26, 17, lit(c, 0.7)) +
            dot(112, -12, 3.4, INK) +
            line("M40,-66Q60,-50 100,-30", shade(c, 0.2), 3),
        }),
      ),
    rest: () => line("M116,2Q100,8 84,0", INK, 3.8),
    // The white shape covers just the upper part of the mouth and leaves the gum colour visible
    // below the teeth.
    open: () => hollow("M78,0Q100,4 114,0Q112,22 94,24Q80,18 78,0Z", fill("M70,-10H120V6Q96,10 70,6Z", "#fff")),
    ear: ({ colour: c }) => leaf(c, "#f2b0a0"),
    ears: [[10, -38]],
    eyes: [[52, -34, 1.08]],
    // Small tufts hang along the flank. On the goat's body they begin at x 51, 85, 119 and 153,
    // all at y 37.
    marks: ({ second }, l, g) =>
      disc(l * 0.2, -g * 0.2, l * 0.22, g * 0.6, second, { opacity: 0.9 }) +
      [0.3, 0.5, 0.7, 0.9].map((k) => line(`M${l * k},${g * 0.5}l8,12 8,-10`, shade(second, 0.2), 4)).join(""),
    tail: ({ colour: c }) => form("M-12,-4Q-26,26 -8,56Q10,50 14,-4Z", c, { w: 4.5 }),
    foot: () => hoof("#5b4668"),
  },
  pig: {
    // The snout has its own outline and extends past the head, to x 127 instead of 100. Its
    // nostrils belong to its inside and move with it.
    head: ({ colour: c, second }) =>
      join(
        form(flow("-22,-32 -4,-76 42,-86 84,-68 100,-36 98,0 74,18 28,22 -8,8"), c, {
          inside: disc(40, 2, 20, 12, "#ff6f6a", { opacity: 0.35 }),
        }),
        form("M88,-20C88,-54 126,-54 127,-20C127,12 90,14 88,-20Z", second, {
          w: 4.5,
          by: [-4, -5],
          inside: disc(102, -20, 4.5, 8, INK) + disc(116, -20, 4.5, 8, INK),
        }),
      ),
    rest: () => line("M92,10Q76,18 62,8", INK, 3.8),
    open: () => hollow("M56,6Q76,14 94,8Q92,32 74,32Q58,28 56,6Z", disc(76, 30, 10, 7, "#ff7f86")),
    ear: ({ colour: c, second }) =>
      form("M-22,4Q-18,-40 12,-50Q34,-30 34,2Q14,-14 -22,4Z", c, {
        w: 4.5,
        by: [-4, -5],
        inside: fill("M-6,-6Q2,-30 14,-36Q24,-20 24,-8Z", second),
      }),
    ears: [
      [14, -60],
      [64, -74],
    ],
    eyes: [
      [56, -46, 0.95],
      [88, -52, 0.84],
    ],
    // The places scale with the body but the spots don't: the first is at 54, -29.4 on the pig and
    // measures 30 by 22 from its centre for any build.
    marks: ({ second }, l, g) =>
      disc(l * 0.3, -g * 0.3, 30, 22, second, { opacity: 0.7 }) +
      disc(l * 0.75, g * 0.25, 22, 16, second, { opacity: 0.7 }),
    // An open curl has no area to fill, so the same path is stroked twice. Ink of width 20 under
    // colour of width 10 leaves a rim of 5 on each side; both paths must stay identical.
    tail: ({ colour: c }) =>
      painted(
        line("M0,0C-22,16 -20,40 0,36C16,32 8,12 -6,24C-22,38 -10,60 6,62", INK, 20) +
          line("M0,0C-22,16 -20,40 0,36C16,32 8,12 -6,24C-22,38 -10,60 6,62", c, 10),
      ),
    foot: () => hoof("#a8556a"),
  },
  deer: {
    // The antlers are strokes as well, ink below and colour above. One constant serves both, which
    // keeps the rim even when the branches change.
    head: ({ colour: c, second, third }) => {
      const antlers = "M22,-58Q0,-104 26,-160M11,-96L-24,-118M13,-126L46,-150M36,-60Q44,-96 74,-122M46,-90L40,-120";
      return join(
        painted(line(antlers, INK, 20) + line(antlers, third, 10)),
        form(flow("-16,-20 2,-54 34,-64 62,-50 100,-26 110,-8 94,6 58,6 22,14 0,8"), c, {
          inside: disc(84, 4, 42, 12, second) + disc(106, -14, 10, 8, INK) + disc(103, -17, 3, 2, "#fff"),
        }),
      );
    },
    rest: () => line("M104,-4Q90,2 76,-4", INK, 3.6),
    open: () => hollow("M72,-4Q90,0 104,-4Q102,14 86,16Q74,12 72,-4Z"),
    ear: ({ colour: c }) => leaf(c, "#f2b8a0"),
    ears: [[6, -36]],
    eyes: [[48, -32, 1.15]],
    // The light belly is centred just below the lower edge. The spots have hand-set fractions that
    // keep them on the upper half: the first is at 17, -32 for the deer.
    marks: ({ second }, l, g) =>
      disc(l * 0.5, g * 1.02, l * 0.6, g * 0.4, second) +
      [
        [0.1, -0.5],
        [0.26, -0.7],
        [0.3, -0.3],
        [0.46, -0.56],
        [0.6, -0.74],
        [0.66, -0.34],
        [0.82, -0.6],
      ]
        .map(([x, y]) => disc(l * x, g * y, 7, 6, second))
        .join(""),
    tail: ({ colour: c, second }) =>
      form("M-13,-6Q-26,24 -6,50Q16,34 13,-6Z", c, { w: 4.5, inside: fill("M-4,60Q-22,30 -4,6Z", second) }),
    foot: () => hoof("#5a4040"),
  },
} satisfies Record<string, Kind>;
