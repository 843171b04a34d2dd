/*
 * Draws a fishing hut that stands in its pond. The list is in painting order: the posts cover the
 * water, the deck covers the tops of the posts, and the roof sheets come after the wall and the
 * shadow they throw on it.
 */
import { fill, linear, oval, radial } from "#art/kit";
import { cast, draw, flow, form, INK, icon, line } from "../kit";
import { quad, tin, wood } from "../materials";

/**
 * The wide dark line below the narrow brown one leaves an outline of 4 on both sides. The foot at
 * y -6 lies within the pond.
 */
const post = (x: number) => line(`M${x},-150L${x + 6},-6`, INK, 17) + line(`M${x},-150L${x + 6},-6`, "#a8714c", 9);

/** A hut on stilts above its pond, about 400 wide and 440 high. The shore is at 0, 0. */
export function fishery() {
  const pond = flow("-190,-30 -120,-72 40,-80 170,-54 206,0 120,52 -60,60 -180,24", true, 0.18);
  const waves = line("M-130,10q30,-10 60,0M20,30q34,-10 70,0M90,-24q30,-8 56,2", "#dff8ff", 6, { opacity: 0.8 });
  return [
    draw(form(pond, linear("#8fe3ee #3fa9d6 #2b7fb8"), { sh: 0, inside: waves })),
    [-92, -20, 84].map(post),
    wood(quad(-136, -160, 138, -166, 146, -142, -144, -136), 1, "#e0a860", { seed: 5, lying: true }),
    wood(quad(-104, -288, 96, -296, 102, -150, -108, -146), 6, "#6fb3b0", { seed: 6 }),
    draw(form("M-30,-250L34,-254L38,-154L-32,-152Z", "#5b2f4a", { by: [6, 8] })),
    fill(oval(64, -194, 17), radial("#fff3b8 #ffc14d"), { stroke: INK, strokeWidth: 5 }),
    cast("M-104,-288L96,-296L98,-262L-106,-254Z", 0.34),
    tin(quad(-96, -372, 4, -384, 10, -284, -140, -272), 7, "#d9825a", 3),
    tin(quad(0, -384, 92, -372, 142, -286, 6, -282), 7, "#7fb3bd", 8),
    icon("bucket", 112, -180, 56),
    icon("fishing-pole", -132, -202, 96, { turn: -12 }),
    icon("fish", -66, 8, 62, { turn: -20 }),
    icon("ring-buoy", -76, -214, 46),
  ];
}
