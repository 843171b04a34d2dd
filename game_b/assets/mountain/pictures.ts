import { dice, fill, linear, type Markup } from "#art/kit";
import type { Pictures } from "#art/recipe";
import { at, cast, flow, glow, line } from "../art/kit";
import { distance, EVERYWHERE, hanging, leaves, meadow, mendingBoard, SEEN, scene, tree, tuft } from "../art/scenery";

/** A clearing, with the golden city far below. */
function clearing(): Markup {
  const roll = dice(11);
  const woods = [
    [70, 752, 1.2, 3],
    [168, 742, 0.95, 5],
    [690, 742, 1.2, 4],
    [610, 728, 0.9, 7],
    [18, 806, 1.5, 6],
    [736, 820, 1.6, 8],
    [744, 930, 1.8, 5],
    [8, 920, 1.7, 4],
  ];
  const path = flow(
    "300,724 352,720 396,800 350,900 420,1040 640,1200 780,1330 780,1740 140,1740 210,1330 150,1120 230,930 320,810",
  );
  return [
    distance(710),
    meadow(730, SEEN.foot),
    fill(path, "#a9683f", { opacity: 0.35, transform: "translate(0 9)" }),
    fill(path, linear("#fff3cf #ffe3ae@.5 #f0c084")),
    line(path, "#fff6d8", 5, { opacity: 0.8 }),
    woods.map(([x, y, scale, seed]) => tree(x, y, scale, seed % 2 ? "#5fae55" : "#7cc65c", seed)),
    Array.from({ length: 12 }, () => tuft(roll(20, 730), roll(900, 1500), roll(0.9, 1.4), "#79bb4c")),
    leaves(16, 5, 60, 960, 640, 480),
    glow(120, 200, 340, "#fffdf0"),
    fill(EVERYWHERE, linear("#ffffff@0@0 #ffffff@.8@0 #4a2b6b@1@.22")),
  ];
}

export default {
  clearing: scene(1.2, clearing),
  board: hanging(280, 100, () => at(0, 50, [cast("M-118,20L124,14L134,30L-106,40Z", 0.3), mendingBoard(0, 0, 2, 236)])),
} satisfies Pictures;
