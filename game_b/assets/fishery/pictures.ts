import { fill, group, type Markup, oval, radial, stroke } from "#art/kit";
import type { PictureRecipe, Pictures } from "#art/recipe";
import { at, draw, form, INK, icon, line } from "../art/kit";
import { scene, standing } from "../art/scenery";
import { thing } from "../art/ui/drawing";
import { dial, halo, pointer, targetEdges, targets, verdict } from "./dial";
import { JOINT, JOINTS } from "./rod";
import { deepWater, farFish, lake, weed } from "./waters";

const soft = (size: number, draw: () => Markup, density = 1): PictureRecipe => ({
  ...thing(size, size, draw),
  density,
});

/** A piece of the bamboo rod. It becomes thinner towards the tip. */
function bamboo(i: number): PictureRecipe {
  const half = (at: number) => 8 - (5.6 * at) / JOINTS;
  const [foot, top] = [half(i), half(i + 1)];
  const edge = `M${-foot},${JOINT / 2 + 2}L${-top},${-JOINT / 2 - 1}H${top}L${foot},${JOINT / 2 + 2}Z`;
  const knot = line(`M${-foot - 1},${JOINT / 2}H${foot + 1}`, "#8a5a30", 4);
  return thing(30, JOINT, () => [
    fill(edge, INK, { stroke: INK, strokeWidth: 7, strokeLinejoin: "round" }),
    draw(form(edge, "#e0a860", { w: 0, by: [-3, 0] })),
    i > 0 ? knot : fill(`M-9,${JOINT / 2 + 2}V-8H9V${JOINT / 2 + 2}Z`, "#a8473f"),
  ]);
}

const bubble = () => [stroke(oval(0, 0, 13), "#e3fbff", 3.5), line("M-6,-4Q-5,-8 0,-8", "#ffffff", 3.5)];

export default {
  lake: scene(1.1, lake),
  water: scene(1, deepWater),
  duck: standing(130, 110, () => icon("duck", 0, -40, 84, { ring: 3.2 })),
  bucket: standing(190, 190, () => icon("bucket", 0, -74, 150, { ring: 4.5 })),
  weed: { ...thing(120, 180, () => at(-14, -46, weed())), density: 1.3 },
  "far/fish": soft(100, () => farFish("fish", 90)),
  "far/tropical": soft(90, () => farFish("tropical-fish", 80)),
  bubble: soft(32, bubble, 1.5),
  drop: soft(
    28,
    () => fill("M0,-12Q11,4 7,9Q0,15 -7,9Q-11,4 0,-12Z", "#e6fbff", { stroke: "#7fd0ea", strokeWidth: 2 }),
    1.5,
  ),
  bobber: {
    ...thing(60, 50, () => [
      stroke(oval(0, 8, 24, 6), "#ffffff", 3, { opacity: 0.8 }),
      draw(form("M-9,8V-4Q-9,-16 0,-16Q9,-16 9,-4V8Z", "#e8413c", { w: 3, by: [-2, -2] })),
      fill("M-9,2H9V8H-9Z", "#ffffff"),
      line("M0,-16V-24", INK, 4),
    ]),
    density: 2,
  },
  ripple: { ...thing(130, 34, () => stroke(oval(0, 0, 58, 11), "#ffffff", 5)), density: 1.5 },
  ...Object.fromEntries(Array.from({ length: JOINTS }, (_, i) => [`rod/${i}`, bamboo(i)])),
  "dial/wheel": { ...thing(404, 404, dial), density: 1.6 },
  "dial/target": { ...thing(336, 336, targets), density: 1.6 },
  "dial/edge": { ...thing(336, 336, targetEdges), density: 1.2 },
  "dial/hit": { ...thing(100, 100, () => verdict(true)), density: 1.6 },
  "dial/miss": { ...thing(100, 100, () => verdict(false)), density: 1.6 },
  "dial/pointer": { ...thing(130, 360, pointer), density: 1.6 },
  "flash/green": soft(520, () => halo("#7df04e"), 0.8),
  "flash/red": soft(520, () => halo("#ff4a3a"), 0.8),
  glow: soft(640, () => group({}, fill(oval(0, 0, 318), radial("#c9ff9a@0@.6 #c9ff9a@.5@.3 #c9ff9a@1@0"))), 0.3),
} satisfies Pictures;
