import { clipped, type Definition, dice, fill, filter, type Markup, oval, polygon, rimmed, type Spot } from "#art/kit";
import { cast, INK, line, lit, shade } from "../kit";

/** The colours of a raw stone's surface and of its grains. */
export type Rind = readonly [colour: string, grain: string];

export const RINDS = {
  blackSand: ["#5a5468", "#2f2a3c"],
  whiteSalt: ["#e9e2d6", "#b8aca6"],
  yellowPear: ["#e0b25a", "#a87432"],
  redBerry: ["#a8524f", "#6a2a3a"],
  elephant: ["#a39a98", "#6f6570"],
  grey: ["#b3b2be", "#7f7c90"],
  rust: ["#b96a3f", "#7a3a30"],
  river: ["#b98f5a", "#7a5a3c"],
} satisfies Record<string, Rind>;

/** Fine noise in one colour, clipped to the shape that it is applied to. */
export function grains(colour: string, seed: number, size = 1): Definition {
  const [red, green, blue] = [1, 3, 5].map((i) => (Number.parseInt(colour.slice(i, i + 2), 16) / 255).toFixed(2));
  return filter(
    `<feTurbulence type="fractalNoise" baseFrequency="${(0.11 / size).toFixed(3)}" numOctaves="3" seed="${seed}"/>
    <feColorMatrix values="0 0 0 0 ${red}  0 0 0 0 ${green}  0 0 0 0 ${blue}  3.4 0 0 0 -1.7"/>
    <feComposite in2="SourceAlpha" operator="in"/>`,
  );
}

/** The two points at which the faces meet. With only one, a stone would look like an umbrella. */
const RIDGE: readonly [Spot, Spot] = [
  [-54, -42],
  [44, -30],
];
const CORNERS = 9;

const sunny = (x: number, y: number) => Math.cos(Math.atan2(y, x * 0.8) + 2.2);

export interface StoneOptions {
  seed?: number;
  /** Fractions of the usual width and height. */
  wide?: number;
  high?: number;
  /** Size of the grains; 1 is fine sand. */
  grain?: number;
  /** Width of the outline. */
  w?: number;
  /** Offset of the shadow to the right. */
  shadow?: number;
  /** Drawn on the surface, and clipped to it. */
  marks?: Markup;
}

/** A raw stone, about 340 wide, centred at 0, 0. The surface shows its kind, but not its value. */
export function rawStone([colour, grain]: Rind, options: StoneOptions = {}): string {
  const { seed = 4, wide = 1, high = 1, w = 13, marks, shadow = 30, grain: grainSize = 1 } = options;
  const roll = dice(seed * 31);
  const corners = Array.from({ length: CORNERS }, (_, i): Spot => {
    const [angle, reach] = [((i + roll() * 0.5) / CORNERS) * 2 * Math.PI, 0.94 + roll() * 0.14];
    return [Math.cos(angle) * 172 * wide * reach, Math.min(96, Math.sin(angle) * 130 * high * reach)];
  });
  const ridge = RIDGE.map(([x, y]): Spot => [x * wide, y * high]);
  const edges = corners.map((from, i) => {
    const to = corners[(i + 1) % CORNERS];
    const [x, y] = [(from[0] + to[0]) / 2, (from[1] + to[1]) / 2];
    const [left, right] = ridge.map((end) => Math.hypot(x - end[0], y - end[1]));
    const sun = sunny(x, y) + (roll() - 0.5) * 0.35;
    const tone = sun > 0 ? lit(colour, sun * 0.62) : shade(colour, -sun * 0.42);
    return { from, to, end: left < right ? 0 : 1, tone };
  });
  const plane = (spots: Spot[], tone: string) => fill(polygon(spots), tone, { stroke: tone, strokeWidth: 1.5 });
  const planes = edges.map(({ from, to, end, tone }, i) => {
    const turns = edges[(i + 1) % CORNERS].end !== end;
    const between = to[1] < 0 ? lit(colour, 0.7) : shade(colour, 0.2);
    return plane([from, to, ridge[end]], tone) + (turns ? plane([to, ...ridge], between) : "");
  });
  const outline = polygon(corners);
  return [
    cast(oval(shadow * wide, 98, 186 * wide, 26)),
    rimmed(outline, INK, INK, w),
    ...planes,
    fill(outline, INK, { filter: grains(grain, seed, grainSize), opacity: 0.42 }),
    line(`M${ridge[0]}L${ridge[1]}`, "#ffffff", 4, { opacity: 0.5 }),
    clipped(outline, marks),
  ].join("");
}
