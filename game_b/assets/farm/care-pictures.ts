import { fill, type Markup, oval } from "#art/kit";
import { stem } from "../art/items/plants";
import { draw, form, glow, icon, line } from "../art/kit";
import { thing } from "../art/ui/drawing";

const can = () => [
  line("M20,-14C50,-30 52,18 22,18", "#3b2136", 15),
  line("M20,-14C50,-30 52,18 22,18", "#7fdcf0", 7),
  draw(
    form("M-22,4L-40,-20L-50,-12L-24,28Z", "#35a3d3", { w: 4 }),
    form("M-56,-10Q-50,-28 -36,-28L-32,-20Q-44,-18 -48,-4Z", "#bff0fb", { w: 4, by: [-2, -2] }),
    form("M-26,-20H24L28,26H-28Z", "#5dc3e6", { w: 4 }),
  ),
  line("M-18,-10H14", "#d8f6ff", 4),
];

const grains = [
  [-9, 10],
  [2, 18],
  [11, 8],
  [0, 4],
  [-4, 26],
  [10, 27],
];
const sack = () => [
  draw(
    form("M-22,-20C-40,4 -40,30 -26,36Q0,42 26,36C40,30 40,4 22,-20L28,-36Q0,-28 -28,-36Z", "#e9c98e", { w: 4 }),
    form(oval(1, 15, 20), "#fff3d6", { w: 3, by: [-2, -2] }),
  ),
  line("M-22,-20Q0,-12 22,-20", "#e0483c", 6),
  grains.map(([x, y]) => fill(oval(x, y, 4), "#8a5a3a")),
];

const spray = () => [
  draw(
    form("M-18,-8H18Q26,2 25,16L22,38Q0,44 -22,38L-25,16Q-26,2 -18,-8Z", "#ff9ec4", {
      w: 4,
      inside: fill("M-30,10H30V24H-30Z", "#fff3f8"),
    }),
    form("M-8,-22H8V-8H-8Z", "#ffffff", { w: 4, by: [-2, -2] }),
    form("M-34,-40H14Q22,-38 22,-24H-6L-12,-30H-34Z", "#e8574a", { w: 4, by: [-2, -3] }),
  ),
  line("M-8,-22Q-16,-14 -20,-16", "#3b2136", 5),
];

const sickle = () => [
  stem("M-18,36L6,4", "#c98a4b", 9),
  draw(form("M0,8C34,-2 34,-36 -12,-42C50,-54 64,12 12,20Z", "#e6ecf5", { w: 4, by: [-3, -4] })),
];

const bubble = () =>
  draw(form("M0,58L-16,36C-70,36 -70,-48 0,-48C70,-48 70,36 16,36Z", "#fffaf0", { by: [-3, -5], sh: 0.12 }));

const drop = () => draw(form("M0,-13Q11,3 7,9Q0,15 -7,9Q-11,3 0,-13Z", "#7fdcff", { w: 2.6, by: [-2, -2] }));
const leaf = () => draw(form("M0,-14Q12,-3 0,14Q-12,-3 0,-14Z", "#a5d95e", { w: 3, by: [-2, -2] }));

const tool = (body: () => Markup) => thing(124, 112, body);

/** The tools for each stage of a crop, and the particles that they produce. */
export const carePictures = {
  bubble: thing(124, 116, bubble),
  "care/1": tool(can),
  "care/2": tool(sack),
  "care/3": tool(spray),
  "care/4": tool(sickle),
  "care/drop": thing(26, 36, drop),
  "care/grain": thing(20, 20, () => fill(oval(0, 0, 7), "#8a5a3a", { stroke: "#3b2136", strokeWidth: 2.6 })),
  "care/mist": { ...thing(90, 90, () => glow(0, 0, 42, "#eaf8ff")), density: 1 },
  "care/leaf": thing(34, 36, leaf),
  "care/sweep": {
    ...thing(230, 110, () => fill("M-108,30Q0,-84 108,30Q0,-40 -108,30Z", "#ffffff", { opacity: 0.9 })),
    density: 1,
  },
  "care/star": thing(44, 44, () => icon("sparkles", 0, 0, 40, { ring: 0 })),
};
