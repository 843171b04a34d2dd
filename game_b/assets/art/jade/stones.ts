/*
 * Pairs each icon number with a rind and the options from which `rawStone` draws the stone. The
 * marks are built once, when the module loads. `rawStone` paints them last and clips them to its
 * outline, so they may reach past the edge. It does not scale them with `wide` and `high`; the
 * entries that set either of these have no marks.
 */
import { dice, fill, type Markup, oval } from "#art/kit";
import { line } from "../kit";
import { RINDS, type Rind, type StoneOptions } from "./raw-stone";

/** Randomly distributed round marks. */
function spots(count: number, seed: number, size: number, colour: string, rim?: string): Markup {
  // Each call has its own dice, separate from the one with which `rawStone` shapes the corners, so
  // marks can change without altering the outline.
  const roll = dice(seed);
  return Array.from({ length: count }, () => {
    // Three rolls per spot, in this order: an extra roll would move the spots after it, while a
    // higher `count` only appends new ones. A size of 12 gives radii from 8.4 to 15.6.
    const [x, y, radius] = [roll(-150, 150), roll(-110, 90), roll(size * 0.7, size * 1.3)];
    return fill(oval(x, y, radius, radius * 0.8), colour, rim ? { stroke: rim, strokeWidth: 5 } : {});
  });
}
/**
 * Five waves in one path, `gap` apart: a gap of 34 shifts them by -68, -34, 0, 34 and 68. `T`
 * mirrors the control point, so a wave that rises on the left dips on the right. The ends at 190
 * lie beyond the stone and are clipped.
 */
const layers = (colour: string, width: number, gap: number) =>
  line(
    [-2, -1, 0, 1, 2]
      .map((i) => `M-190,${i * gap + 10}Q-60,${i * gap - 26} 60,${i * gap + 8}T190,${i * gap - 6}`)
      .join(""),
    colour,
    width,
  );
/**
 * Translucent, because marks are painted over the grains, which would otherwise vanish beneath it.
 */
const veil = (colour: string) => fill(oval(30, -30, 150, 60), colour, { opacity: 0.45 });
/**
 * A finished string rather than a function, since the stones that use it share the same highlight.
 */
const gloss = fill("M-110,-60Q-60,-104 20,-96Q-30,-74 -60,-30Z", "#ffffff", { opacity: 0.6 });

/** The surface of each raw stone, by icon number. */
export const STONES: Record<number, readonly [rind: Rind, options: StoneOptions]> = {
  120001: [RINDS.blackSand, { seed: 3 }],
  120002: [RINDS.whiteSalt, { seed: 5 }],
  120003: [RINDS.yellowPear, { seed: 7, marks: spots(26, 2, 6, "#8a5a24") }],
  120004: [RINDS.redBerry, { seed: 9, marks: spots(34, 3, 12, "#c4666a", "#7a3040") }],
  120005: [RINDS.elephant, { seed: 11, marks: layers("#6f6570", 5, 34) }],
  120006: [RINDS.grey, { seed: 13 }],
  120007: [
    RINDS.rust,
    { seed: 15, marks: line("M-120,-80L-60,80M-40,-110L0,90M50,-90L90,70", "#e0905a", 12, { opacity: 0.7 }) },
  ],
  121015: [["#c9545a", "#8f2f3a"], { seed: 17, marks: layers("#fbe3d6", 17, 42) }],
  121016: [["#e88a92", "#b5485a"], { seed: 19, marks: spots(46, 5, 13, "#f5aab0", "#c45a6a") }],
  121017: [["#3f4a6a", "#232a44"], { seed: 21, marks: veil("#c9cedb") }],
  121018: [RINDS.river, { seed: 18, wide: 0.74, high: 0.82 }],
  121019: [["#8fa08a", "#5f7260"], { seed: 23, marks: gloss }],
  121020: [["#f2e2a0", "#c9b36a"], { seed: 25, high: 0.66 }],
  121021: [["#c9a37a", "#8a6a4a"], { seed: 27, marks: spots(30, 7, 5, "#fffbe0") }],
  121022: [["#d9a040", "#a06a24"], { seed: 29, marks: veil("#e0402f") }],
  121023: [["#2f2c38", "#17151f"], { seed: 31, marks: spots(30, 9, 7, "#4fc47a") }],
  121024: [["#8f6444", "#5f3f2c"], { seed: 33, wide: 0.66, high: 1.06 }],
  121025: [["#33303c", "#1d1a26"], { seed: 35, marks: gloss }],
  121026: [["#ead9b8", "#d9c49c"], { seed: 37, grain: 0.5 }],
  121027: [["#5f4030", "#3f281e"], { seed: 39, marks: spots(9, 11, 30, "#2f1c14") }],
  121028: [["#f7ecd0", "#c9b48a"], { seed: 41, grain: 1.6, marks: spots(60, 13, 5, "#ffffff", "#d5c29c") }],
  121029: [["#f5c52e", "#c9921f"], { seed: 43, marks: gloss }],
  121030: [["#d9ba84", "#7a5a34"], { seed: 45, grain: 3 }],
  121031: [["#e6dcd0", "#b9a898"], { seed: 47, marks: spots(7, 15, 34, "#b5a08c", "#f4ece0") }],
  121032: [["#7fb04f", "#4f7a34"], { seed: 49, marks: spots(16, 17, 17, "#2f5a2a", "#a5d070") }],
  121033: [["#e8a03a", "#b56f1f"], { seed: 51, marks: spots(40, 19, 12, "#8a4a14", "#f7c46a") }],
  121034: [["#4f4c58", "#33303c"], { seed: 53, marks: line("M-190,30Q-20,-50 190,-20", "#fbfaf4", 26) }],
  121035: [
    ["#e3b83a", "#a87a1f"],
    { seed: 55, marks: line("M-120,-60L-70,0L-100,70M-20,-100L10,-20L-20,60M90,-70L70,0L110,60", "#8a5f14", 9) },
  ],
  121036: [["#b5ac84", "#827a58"], { seed: 57, high: 0.62 }],
  121037: [["#d6d6da", "#a9a9b2"], { seed: 59, marks: layers("#8d8f9c", 3.4, 22) }],
  121038: [
    ["#a596b8", "#6f6088"],
    { seed: 61, marks: [fill(oval(20, 10, 58, 42), "#3f3050"), fill(oval(26, 18, 46, 30), "#5a4670")] },
  ],
};
