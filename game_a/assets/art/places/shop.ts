import { clipped, fill, linear, oval, polygon, radial, stroke, svg } from "#art/kit";
import { cloth, shade } from "../materials";
import { wood } from "../wood";
import { band, HEIGHT, page, vignette, WIDTH } from "./page";
import { daylight, latticeWindow, MOON_RIM, moonWindow } from "./windows";

/** The y position at which the counter meets the wall on the pages for buying and selling. */
export const COUNTER_EDGE = 378;
/** The lower edge of the stall's cloth. */
export const LINEN_END = HEIGHT - 246;
/** The y position at which the counter meets the wall on the title page. */
export const FRONT_EDGE = HEIGHT - 560;

/** The counter with the raw stones of the day. */
export function counter(): string {
  return page(
    wall(),
    boards(COUNTER_EDGE),
    fill(band(COUNTER_EDGE, 740), linear("#2a1006@0@.5 #2a1006@.12@.08 #2a1006@1@0")),
    daylight(40, COUNTER_EDGE + 8, 600, 640, "wide"),
    lip(COUNTER_EDGE),
  );
}

/** The counter with a pale cloth, on which green jade is clearly visible. */
export function stall(): string {
  const inset = (by: number) =>
    polygon([
      [26 + by, COUNTER_EDGE + 26 + by],
      [WIDTH - 26 - by, COUNTER_EDGE + 26 + by],
      [WIDTH - 2 - by, LINEN_END - by],
      [2 + by, LINEN_END - by],
    ]);
  return page(
    wall(),
    boards(COUNTER_EDGE),
    shade(inset(0), 9, [3, 9], 0.7),
    cloth(inset(0), linear("#dcc596 #efdcb2@.4 #e2c894"), { grain: 0.7, depth: 0.5 }),
    stroke(inset(19), "#a5281a", 9, { strokeLinejoin: "miter" }),
    stroke(inset(28), "#c98f3a", 2),
    daylight(60, COUNTER_EDGE + 20, 560, 600, "wide"),
    lip(COUNTER_EDGE),
  );
}

/** The shop in the evening: the wall and the counter, lit by a lamp on the left. */
export function shopfront(): string {
  return page(
    wood(0, 0, WIDTH, FRONT_EDGE + 20, { seed: 31, ring: 34, upright: true }),
    fill(band(0, FRONT_EDGE), "#3a1206", { opacity: 0.45 }),
    boards(FRONT_EDGE),
    lip(FRONT_EDGE),
    lamplight(),
  );
}

/**
 * The round window, with the position and light of that wall. It is a separate picture, since the wall is stretched.
 */
export function frontWindow(): string {
  const [x, y, radius] = [WIDTH / 2, FRONT_EDGE - 300, 300];
  const outline = oval(x, y, radius + MOON_RIM);
  const lit = clipped(outline, moonWindow(x, y, radius), lip(FRONT_EDGE), lamplight(), vignette());
  return svg(WIDTH, HEIGHT, clipped(band(0, FRONT_EDGE - 10), shade(outline, 8, [4, 10], 0.6), lit));
}

function lamplight(): string[] {
  const light = radial("#ffd27a@0@.8 #ff9a3a@.4@.35 #5a1e08@1@0");
  return [
    fill(oval(110, FRONT_EDGE - 400, 430), light, { blend: "soft-light" }),
    fill(oval(110, FRONT_EDGE - 400, 360), light, { blend: "screen", opacity: 0.5 }),
  ];
}

/** The dim wall with its paper window. */
function wall(): string[] {
  return [
    wood(0, 0, WIDTH, COUNTER_EDGE + 20, { seed: 31, ring: 30 }),
    latticeWindow(30, COUNTER_EDGE - 176, 690, 158),
    fill(band(0, COUNTER_EDGE + 20), "#96603a", { blend: "multiply" }),
  ];
}

/** The rear edge of the counter. */
function lip(y: number): string {
  return (
    shade(band(y - 22, 20), 8, [0, 0], 0.9) + fill(band(y - 10, 14), linear("#f2b878 #a85a2c@.14 #5a2411@.5 #1f0a04"))
  );
}

/** The counter's boards below `y`. They become wider towards the front. */
function boards(y: number): string[] {
  const joint = linear("#ffdca0@0@.55 #ffe0a8@.025@.08 #000@.06@0 #000@.965@0 #0c0401@1@.8");
  const count = Math.round((HEIGHT - y) / 130);
  const edge = (i: number) => Math.round(y + ((HEIGHT - y) * (1.18 ** i - 1)) / (1.18 ** count - 1));
  return Array.from({ length: count }, (_, i) => {
    const [top, height] = [edge(i), edge(i + 1) - edge(i)];
    const grain = { seed: 40 + i * 7, ring: 10 + i * 3, relief: 1.2, fibre: Math.max(0.28 - i * 0.03, 0.08) };
    return wood(0, top, WIDTH, height, { kind: "mahogany", ...grain }) + fill(band(top, height), joint);
  });
}
