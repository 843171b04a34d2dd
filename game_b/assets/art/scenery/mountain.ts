/*
 * Builds the mountain as a list of markup in paint order, where later entries cover earlier ones.
 * `mountain` shapes the outline and the winding path, then hands ledges, path and steps to `form`
 * as the inside of the outline. Positions come from fixed tables and literals, so the layout is
 * the same on each call.
 */
import { fill, linear } from "#art/kit";
import { at, cast, draw, flow, form, line } from "../kit";
import { tree } from "./greens";
import { wishTree } from "./wish-tree";

const ledge = (x: number, y: number, width: number) => {
  // `brow` stays open, without a Z, so that it can begin the filled face and also be stroked alone
  // as the bright upper edge.
  const [right, brow] = [x + width, `M${x},${y}Q${x + width * 0.5},${y - 16} ${x + width},${y - 2}`];
  return [
    fill(
      `${brow}L${x + width * 0.86},${y + 30}L${x + width * 0.6},${y + 20}L${x + width * 0.4},${y + 38}L${x + width * 0.14},${y + 22}Z`,
      "#b9a06a",
    ),
    fill(
      `M${x + width * 0.6},${y - 10}L${right},${y - 2}L${x + width * 0.86},${y + 30}L${x + width * 0.6},${y + 20}Z`,
      "#8f7458",
    ),
    line(brow, "#d4ee94", 6),
  ];
};

/**
 * Flat pairs of x and y: 18 numbers give nine steps, the first of which becomes `M-6,-18l26,-3`.
 */
const STEPS = [-6, -18, 20, -44, -22, -84, -52, -116, -8, -154, 30, -190, 40, -218, 10, -256, 2, -296];
/**
 * x, y, scale and seed. The seed also picks the green: odd ones get the darker colour.
 */
const TREES = [
  [-246, 4, 0.95, 3],
  [-196, 12, 1.15, 5],
  [-140, 10, 0.9, 6],
  [130, 12, 0.95, 4],
  [186, 12, 1.2, 7],
  [244, 6, 0.95, 8],
  [-176, -128, 0.66, 4],
  [142, -106, 0.7, 5],
  [92, -226, 0.56, 8],
  [-110, -246, 0.5, 6],
] as const;

/** The mountain with the wish tree, about 560 wide and 540 high, standing on 0, 0. */
export function mountain() {
  const peak = flow(
    "-270,10 -262,-80 -208,-124 -196,-206 -146,-236 -122,-306 -66,-336 22,-342 80,-312 108,-236 168,-214 196,-130 256,-92 272,10",
    true,
    0.12,
  );
  const path = flow(
    "-16,14 34,-42 -56,-92 -78,-136 26,-182 46,-228 -8,-274 -10,-334 12,-334 18,-276 78,-230 58,-174 -36,-130 -12,-94 94,-42 62,14",
    true,
    0.16,
  );
  const steps = Array.from({ length: STEPS.length / 2 }, (_, i) => `M${STEPS[2 * i]},${STEPS[2 * i + 1]}l26,-3`);
  // The faint copy of the path, 7 lower, has to come before the path itself, or it would tint the
  // path instead of showing below it.
  const planes = [
    fill("M40,-350L300,40L110,30L96,-150Z", "#5a2a6e", { opacity: 0.15 }),
    ledge(-214, -112, 92),
    ledge(-150, -226, 70),
    ledge(110, -204, 84),
    ledge(150, -84, 108),
    ledge(-250, -20, 74),
    fill(path, "#a9683f", { opacity: 0.45, transform: "translate(0 7)" }),
    fill(path, linear("#fff3cf #f3cf92")),
    line(steps.join(""), "#c98f57", 4, { opacity: 0.7 }),
  ];
  // The wish tree comes before the peak, which therefore hides the foot of its trunk.
  return [
    cast("M-280,6Q0,-10 310,6Q330,34 0,38Q-270,34 -280,6Z", 0.22),
    at(4, -330, wishTree(), 0, 0.44),
    draw(form(peak, "#8cc25a", { by: [-14, -14], sh: 0.3, inside: planes })),
    TREES.map(([x, y, scale, seed]) => tree(x, y, scale, seed % 2 ? "#5fae55" : "#7cc65c", seed)),
  ];
}
