/*
 * Builds the far background of outdoor pages and lends its cloud, city and small houses to other
 * scenery. `distance` stacks them from back to front: sky, clouds, city, hill, houses and finally
 * a pale haze across the horizon. City and houses take their variety from seeded dice, so an extra
 * roll, or a changed order of rolls, alters everything drawn after it.
 */
import { box, clipped, dice, fill, group, linear } from "#art/kit";
import { at, glow, line, lit, mix, shade } from "../kit";
import { SEEN } from "./scene";

export function cloud(x: number, y: number, scale: number, opacity = 1): string {
  const edge = "M-96,26C-128,22 -122,-20 -84,-18C-84,-58 -30,-70 -12,-42C8,-84 74,-66 68,-22C104,-30 124,18 90,26Z";
  // The same outline in white, moved up by 18, so that the blue below it stays visible as the
  // shaded underside of the cloud.
  const light = fill(edge, "#ffffff", { stroke: "#ffffff", strokeWidth: 14, transform: "translate(0 -18)" });
  const curls = line("M-70,-4q20,-22 44,-6M10,-20q22,-20 40,4", "#e6f1fb", 7);
  return group({ opacity }, at(x, y, clipped(edge, fill(edge, "#cfe3f7"), light, curls), 0, scale));
}

/**
 * The columns are the left edge, width, height and worth. Worth is an index into the three wall
 * colours in `skyline`, and a tower of worth 0 gets no pointed roof.
 */
const TOWERS = [
  [20, 44, 150, 0],
  [70, 52, 220, 1],
  [128, 38, 170, 0],
  [168, 64, 290, 2],
  [236, 46, 210, 0],
  [284, 56, 250, 1],
  [344, 40, 160, 0],
];

/** The golden city, 400 wide, which is visible in the background of all poor places. */
export function skyline(): string {
  const roll = dice(5);
  const tower = ([x, width, height, worth]: number[]) => {
    const colour = ["#f5cf86", "#f8dc9e", "#ffe6ad"][worth];
    const roof = `M${x + width * 0.2},${-height}L${x + width / 2},${-height - 46}L${x + width * 0.8},${-height}Z`;
    // Three windows share the width that is left after a margin of 6 on both sides. A tower 52
    // wide gives 13.3 for each, of which 4 is the gap.
    const wide = (width - 12) / 3;
    // Rows start 14 below the top and stop above the ground: a height of 150 gives 7 rows, from y
    // -136 to -34.
    const storeys = Array.from({ length: Math.ceil((height - 44) / 17) }, (_, i) => 14 + i * 17 - height);
    // A window that fails its roll leaves `false` in the list. It has to be filtered out before
    // `join`, which would write the word into the path.
    const windows = storeys.flatMap((y) =>
      [0, 1, 2].map((i) => roll() > 0.2 && box(x + 6 + i * wide, y, wide - 4, 9, 1)),
    );
    return [
      worth > 0 ? fill(roof, "#f0b95c") : "",
      fill(box(x, -height, width, height), linear(`${colour} ${lit(colour, 0.5)}`)),
      fill(box(x + width * 0.68, -height, width * 0.32, height), "#e3a869", { opacity: 0.45 }),
      fill(windows.filter(Boolean).join(""), "#fffbe8", { opacity: 0.85 }),
    ].join("");
  };
  return TOWERS.map(tower).join("");
}

/** Small houses on a distant hill. `haze` ranges from 0 (near) to 1 (far). */
export function shanties(count: number, width: number, seed: number, haze: number): string {
  const roll = dice(seed);
  const one = (colours: string[]) => mix(colours[Math.floor(roll(0, colours.length))], "#fdf0cf", haze);
  const house = (_: unknown, i: number) => {
    const x = ((i + 0.5) * width) / count + roll(-10, 10);
    // The lean moves the top of the house sideways while its foot stays in place, so the walls
    // tilt.
    const [half, high, lean] = [roll(23, 38), roll(36, 70), roll(-5, 5)];
    const wall = one(["#e9a26b", "#7fb9b4", "#e5c27a", "#c98a8f", "#9fb6cf"]);
    const roof = one(["#b4694a", "#5f8f9c", "#94617a"]);
    const [left, right] = [lean - half, lean + half];
    // The sine lifts the middle of the row by up to 14, so that the houses follow the curve of a
    // hill.
    return at(x, Math.sin((i / count) * 3.1) * -14, [
      fill(`M${-half},30L${left},${-high}L${right},${-high - 4}L${half},30Z`, wall),
      fill(`M${half * 0.44 + lean},${-high}L${right},${-high - 4}L${half},30H${half * 0.44}Z`, shade(wall, 0.16)),
      fill(
        `M${left - 7},${-high + 5}L${left + 6},${-high - 15}L${right},${-high - 19}L${right + 9},${-high + 1}Z`,
        roof,
      ),
      fill(box(-half * 0.6, 14 - high, 11, 12), "#fff3b8"),
      fill(box(-half * 0.04, 14 - high, 11, 12), shade(wall, 0.35)),
      roll() > 0.6 ? line(`M${half * 0.4 + lean},${-high - 14}v-20m-7,4h14m-11,6h8`, roof, 3) : "",
    ]);
  };
  return Array.from({ length: count }, house).join("");
}

/** The background of a page, 750 wide: sky, golden city and distant slums. The ground begins at `foot`. */
export const distance = (foot: number) => [
  fill(box(0, SEEN.top, 750, foot + 80 - SEEN.top), linear("#2f9fe0 #6fcbf2@.4 #d9f0e6@.68 #ffedbf@.9")),
  glow(60, 10, 380, "#ffffff"),
  cloud(560, 210, 0.9),
  cloud(300, 290, 0.5, 0.9),
  at(330, foot - 30, skyline(), 0, 0.86),
  fill(
    `M0,${foot - 46}Q120,${foot - 116} 270,${foot - 80}T520,${foot - 84}T750,${foot - 126}V${foot + 60}H0Z`,
    "#cfe0b0",
  ),
  at(0, foot - 66, shanties(11, 760, 8, 0.52)),
  fill(box(0, foot - 230, 750, 270), linear("#fff0c8@0@0 #fff0c8@.7@.5 #fff0c8@1@0")),
];
