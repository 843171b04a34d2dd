import { fill, type Markup } from "#art/kit";
import { cast, draw, form, INK, icon, line } from "../art/kit";
import { rock } from "../art/materials";
import { tuft } from "../art/scenery";
import { thing } from "../art/ui/drawing";

/** Half the depth of a plot. */
const DEEP = 74;

const rim = (inset = 0) => {
  const [x, foot] = [92 - inset, 108 - inset * 1.3];
  const [top, low] = [inset - DEEP, DEEP - 10 - inset];
  return `M${-x},${top}Q0,${top - 12} ${x},${top}L${foot},${low}Q0,${low + 16} ${-foot},${low}Z`;
};

const bed = (colour: string) => [
  cast(`M-108,${DEEP - 10}Q0,${DEEP + 8} 112,${DEEP - 12}L124,${DEEP}Q0,${DEEP + 24} -100,${DEEP + 6}Z`, 0.24),
  draw(form(rim(), colour, { by: [-3, -6] })),
];

const furrow = (x: number) => [
  line(`M${x * 0.84},${8 - DEEP}L${x * 1.06},${DEEP - 14}`, "#6f3d30", 9, { opacity: 0.55 }),
  line(`M${x * 0.84 + 9},${8 - DEEP}L${x * 1.06 + 11},${DEEP - 14}`, "#d08e57", 5, { opacity: 0.7 }),
];

const soil = () => [
  bed("#dca564"),
  fill(rim(9), "#9a5c39", { stroke: INK, strokeWidth: 3.5 }),
  [-58, -20, 20, 58].map(furrow),
];

const GRASS = "#7fae4f";
const stony = () => [
  bed("#c2ac80"),
  rock(-60, 26, 54, 38, { colour: "#c3bccb", seed: 4 }),
  rock(64, 44, 46, 30, { colour: "#d2cbd6", seed: 6 }),
  tuft(-34, 52, 0.8, "#8fae4f"),
  tuft(56, -34, 0.7, "#8fae4f"),
];
const grassy = () => [
  bed("#a9b56a"),
  tuft(-66, -8, 0.9, GRASS),
  tuft(66, -24, 0.8, GRASS),
  tuft(-30, 48, 0.9, GRASS),
  tuft(58, 42, 1, GRASS),
];

const plot = (body: () => Markup) => ({ ...thing(250, 190, body), density: 1.5, atlas: "growth" });

export const plotPictures = {
  "plot/stony": plot(stony),
  "plot/grassy": plot(grassy),
  "plot/soil": plot(soil),
  seedling: thing(56, 56, () => icon("seedling", 0, 0, 48, { ring: 3 })),
  plus: thing(64, 64, () => [
    draw(form("M-29,0A29,29 0 1 1 29,0A29,29 0 1 1 -29,0Z", "#fff3d0", { by: [-2, -4] })),
    line("M0,-15V15M-15,0H15", "#e0843a", 10),
  ]),
};
