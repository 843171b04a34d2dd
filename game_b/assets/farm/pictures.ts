import { blur, box, fill, group, linear, type Markup, radial } from "#art/kit";
import type { Pictures } from "#art/recipe";
import { at, draw, form, INK, line } from "../art/kit";
import { distance, meadow, wide } from "../art/scenery";
import { piece } from "../art/ui/drawing";
import { carePictures } from "./care-pictures";
import { growthPictures } from "./growth";
import { machinePictures } from "./machine-pictures";
import { plotPictures } from "./plots";

/** As high as the tallest phone. */
const TALL = 1760;
/** The y position at which the meadow begins. */
const MEADOW = 262;

const rail = (y: number) => {
  const outline = `M-10,${y}Q380,${y - 20} 760,${y - 8}`;
  return line(outline, INK, 17) + line(outline, "#e0b27a", 8);
};

const pale = (i: number, y: number) =>
  draw(
    form(
      `M${12 + i * 90},${y - 4}V${y - 72 - (i % 3) * 4}l11,-12l11,12V${y - 4}Z`,
      ["#e9bd83", "#d9a566", "#f0cb95"][i % 3],
      {
        w: 4,
        by: [-3, -3],
      },
    ),
  );

const fence = (y: number) => [rail(y - 44), rail(y - 22), [0, 1, 2, 3, 4, 5, 6, 7, 8].map((i) => pale(i, y))];

/** Wide beams of light from the upper left. */
function daylight(): Markup {
  const beam = (angle: number, width: number) => {
    const [x, y] = [1700 * Math.cos(angle), 1700 * Math.sin(angle)];
    return fill(`M0,-40L${x - width},${y}L${x + width},${y}Z`, linear("#fff3c0@0@.34 #fff3c0@1@0", [0, 0, 0.6, 1]));
  };
  return [
    group({ filter: blur(14) }, beam(0.5, 90), beam(0.86, 70), beam(1.24, 110)),
    fill(box(0, 0, 750, TALL), radial("#4b2a6b@.6@0 #4b2a6b@1@.2", [0.35, 0.4, 0.9])),
  ];
}

const mown = (y: number, high: number) =>
  fill(`M0,${y}Q375,${y - 18} 750,${y}V${y + high}Q375,${y + high + 18} 0,${y + high}Z`, "#fff3b0", { opacity: 0.2 });

const scarecrow = () =>
  at(70, 214, [
    line("M0,0V-120M-52,-112H52", INK, 15),
    line("M0,0V-120M-52,-112H52", "#c98a4b", 7),
    draw(
      form(
        "M-22,-124H22L56,-122L58,-98L26,-96L30,-44L16,-36L6,-46L-6,-36L-18,-46L-30,-40L-26,-96L-58,-98L-56,-122Z",
        "#5d8fc0",
        {
          w: 4.4,
          inside: [fill("M-14,-92H4V-74H-14Z", "#ffd75e"), line("M12,-70h14m-7,-7v14", "#d8e8f6", 3)],
        },
      ),
      form("M-22,-150C-26,-116 26,-116 22,-150C24,-178 -24,-178 -22,-150Z", "#f0cf9a", { w: 4.4, by: [-4, -5] }),
      form("M-44,-164Q0,-178 44,-164Q40,-156 0,-162Q-40,-156 -44,-164Z", "#e0a83f", { w: 4.2, by: [-2, -3] }),
      form("M-22,-168Q-18,-202 2,-200Q20,-198 22,-168Q0,-174 -22,-168Z", "#f0bf52", {
        w: 4.2,
        by: [-3, -3],
        inside: line("M-26,-174Q0,-180 26,-174", "#d8394b", 7),
      }),
    ),
    line("M-11,-146l6,6m0,-6l-6,6M5,-146l6,6m0,-6l-6,6M-9,-130Q0,-123 9,-130", INK, 3.4),
  ]);

export default {
  field: wide(750, TALL, 1, () => [
    distance(270),
    // Without tufts, of which the plots would hide all but the feet.
    meadow(MEADOW, TALL, 0),
    [330, 660, 990].map((y) => mown(y, 170)),
    fence(296),
    daylight(),
  ]),
  scarecrow: { ...piece(140, 230, scarecrow), density: 1.5, late: true },
  ...plotPictures,
  ...growthPictures,
  ...carePictures,
  ...machinePictures,
} satisfies Pictures;
