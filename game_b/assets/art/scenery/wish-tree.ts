/*
 * Builds the wish tree from parts that share one origin, the foot of the trunk, so that they can
 * be stacked without offsets. `clump` and `trunk` return shapes that aren't drawn yet, which lets
 * `wishTreeParts` combine several in one `draw`. `wishTree` then fixes the order: back leaves,
 * trunk, lower ribbons, front leaves, upper ribbons and lanterns. Only the lantern is centred on
 * 0, 0 and has to be placed with `at`.
 */
import { box, fill, oval } from "#art/kit";
import { at, cast, type Drawn, draw, form, INK, icon, join, line, lit, shade } from "../kit";
import { puff } from "./greens";

const BARK = "#9a6242";
const [DARK, MIDDLE, LIGHT] = ["#4fa65a", "#6cbf55", "#8ed15a"];

const trunk = (): Drawn =>
  form(
    "M-34,-150C-30,-90 -44,-40 -96,4C-62,2 -50,-4 -34,-6C-30,6 -20,12 -6,14C4,6 12,0 22,-4C40,4 66,10 96,8C56,-24 40,-70 44,-120C50,-150 80,-176 104,-196L84,-212C64,-190 40,-178 30,-172L24,-230H-14L-10,-176C-34,-190 -60,-206 -74,-226L-96,-212C-80,-186 -50,-170 -34,-150Z",
    BARK,
    {
      by: [-9, -4],
      inside: [
        line("M-18,-140Q-14,-70 -42,-12M6,-150Q4,-60 0,-6M26,-130Q20,-60 44,-8", shade(BARK, 0.5), 4, { opacity: 0.6 }),
        fill(oval(6, -96, 13, 18), shade(BARK, 0.65)),
      ],
    },
  );

function clump(
  x: number,
  y: number,
  across: number,
  down: number,
  bulges: number,
  colour: string,
  seed: number,
): Drawn {
  // Offsets of the light spots as shares of `across` and `down`, so that they follow the clump's
  // size. For the clump at -68, -330, which is 98 by 72, the first spot is at about -102, -357.
  const spots = [
    [-0.35, -0.38],
    [0.18, -0.5],
    [-0.05, -0.08],
  ];
  // `seed + 1` gives the spots a different seed from the clump's own edge.
  const lights = spots.map(([u, v]) =>
    fill(puff(x + u * across, y + v * down, across * 0.2, down * 0.13, 6, seed + 1, 0.3), lit(colour, 0.42), {
      opacity: 0.75,
    }),
  );
  return form(puff(x, y, across, down, bulges, seed, 0.3), colour, { sh: 0.34, by: [-10, -13], inside: lights });
}

/** A red ribbon with a wish, which hangs from 0, 0. */
export const ribbon = (length: number) =>
  line("M0,-16V0", INK, 3) +
  draw(
    form(`M-7,0H7L9,${length}L0,${length - 9}L-9,${length}Z`, "#e8413c", {
      w: 3.4,
      by: [-4, 0],
      inside: fill(box(-4, 8, 8, length - 26), "#ffd75e"),
    }),
  );

/**
 * The tilt depends on x alone, so a ribbon keeps it on each call. The remainder takes the sign of
 * x: 56 gives 2 - 6 = -4, but -150 gives -10 - 6 = -16. Ribbons on the left therefore lean
 * further.
 */
const wishes = (list: readonly number[][]) =>
  list.map(([x, y, length]) => at(x, y, ribbon(length), ((x * 7) % 13) - 6));

/** The parts of the tree, relative to the foot of its trunk. */
export const wishTreeParts = {
  trunk: () =>
    draw(
      trunk(),
      form("M-45,-72Q0,-54 47,-74L46,-54Q2,-34 -47,-52Z", "#e8413c", {
        by: [-3, -5],
        inside: line("M-34,-64l8,18M-14,-60l7,18M8,-60l6,18M28,-64l6,18", "#ffd75e", 4),
      }),
    ),
  back: () =>
    draw(
      join(
        clump(-122, -262, 84, 66, 9, DARK, 2),
        clump(132, -256, 86, 68, 9, DARK, 5),
        clump(6, -232, 96, 48, 9, shade(DARK, 0.2), 8),
      ),
    ),
  front: () =>
    draw(
      join(
        clump(-68, -330, 98, 72, 10, MIDDLE, 3),
        clump(78, -326, 96, 74, 10, MIDDLE, 6),
        clump(2, -386, 86, 62, 9, LIGHT, 4),
      ),
    ),
  lantern: () => icon("red-paper-lantern", 0, 0, 52),
};

/** The whole tree, about 340 wide and 450 high, standing on 0, 0. */
export const wishTree = () => [
  wishTreeParts.back(),
  wishTreeParts.trunk(),
  wishes([
    [-150, -206, 44],
    [-112, -196, 58],
    [-52, -196, 42],
    [56, -192, 50],
    [112, -194, 62],
    [160, -200, 44],
  ]),
  wishTreeParts.front(),
  wishes([
    [-120, -286, 46],
    [-30, -282, 54],
    [34, -278, 40],
    [96, -280, 52],
  ]),
  at(-84, -250, wishTreeParts.lantern()),
  at(66, -242, wishTreeParts.lantern()),
];

/**
 * `wishTree` doesn't include this shadow, so whoever wants it has to paint it before the tree.
 */
export const treeShadow = () =>
  cast("M-110,10C-30,-10 120,-14 250,10C280,30 120,44 20,36C-60,34 -120,24 -110,10Z", 0.28);
