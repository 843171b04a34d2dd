/*
 * Draws the wooden parts of the cabinet as SVG: compartments with their back walls, a carved band,
 * the plain wall and the edges at the top and foot. Unlike drawings made with `drawing`, these
 * have no margin around them, so each fills exactly the given size. Shapes are painted in order,
 * so wood comes first and shadows, brass and lit edges lie on it.
 */
import { blur, box, clipped, fill, linear, moved, oval, radial, stroke, svg } from "#art/kit";
import { BRASS, rosewood } from "./materials";

const FRONT = linear("#6b4029 #472818@.4 #35200f");
const GAP = "#120906";
const LIT_EDGE = "#a87650";

/** One compartment of the cabinet: a window that shows the carving, and a panel for text below it. */
export function niche(width: number, height: number, sill: number): string {
  const [margin, corner] = [14, 18];
  const right = width - margin;
  // Only the upper corners are round; the lower edge is straight and lies on the sill. Added to
  // the outer box, this outline becomes a hole, because `rosewood` fills by the even-odd rule.
  const window = `M${margin + corner} ${margin}H${right - corner}q${corner} 0 ${corner} ${corner}V${sill}H${margin}V${margin + corner}q0 ${-corner} ${corner} ${-corner}z`;
  // For a height of 340 and a sill at 222, the panel reaches from 234 to 332, which leaves 8 below
  // it.
  const front = box(10, sill + 12, width - 20, height - sill - 20, 8);
  return svg(
    width,
    height,
    rosewood(box(0, 0, width, height) + window, "#3f2416", 11),
    stroke(`M1 ${height}V1H${width}`, "#9a6440", 2, { opacity: 0.5 }),
    stroke(`M${width - 1} 0V${height - 1}H0`, "#0d0503", 3, { opacity: 0.8 }),
    clipped(window, stroke(window, "#000", 16, { opacity: 0.7, filter: blur(9) })),
    stroke(window, "#140a06", 5),
    stroke(window, BRASS, 2),
    fill(box(8, sill - 2, width - 16, 9), BRASS),
    fill(box(8, sill + 7, width - 16, 7), "#000", { opacity: 0.5 }),
    rosewood(front, FRONT, 11),
    stroke(front, GAP, 3),
    stroke(`M${margin} ${sill + 14.5}H${right}`, LIT_EDGE, 1.5, { opacity: 0.7 }),
  );
}

/** The background of an empty compartment: a lit back wall and an empty stand. */
export function nicheBack(width: number, height: number): string {
  // `y` is the level of the stand. The floor starts 12 above it and is 34 high, so it ends exactly
  // at the lower edge.
  const [x, y] = [width / 2, height - 22];
  return svg(
    width,
    height,
    rosewood(box(0, 0, width, height), radial("#7c3f1b #4a220f@.55 #24100a", [0.5, 0.42, 0.68]), 6, 0.25),
    fill(box(0, y - 12, width, 34), linear("#1c0c07 #3a1a0d")),
    fill(oval(x + 4, y + 9, 74, 10), "#000", { opacity: 0.6, filter: blur(4) }),
    fill(oval(x, y + 6, 66, 9) + box(x - 66, y - 1, 132, 7), "#2a0d08"),
    stroke(oval(x, y - 1, 66, 9), "#8a4526", 1.2, { fill: linear("#3a130b #5e2412") }),
  );
}

/** A carved band with a meander pattern, for the foot of the cabinet. */
export function fret(width: number, height: number): string {
  const [pitch, step] = [70, 11];
  const count = Math.floor((width - 20) / pitch);
  // Each key is 55 wide in a pitch of 70, so the last gap of 15 is added back to centre the row.
  // At a width of 750 there are 10 keys, and 32.5 remains on both sides.
  const [left, foot] = [(width - count * pitch + 15) / 2, height / 2 + 2.5 * step];
  const curl = `v${-5 * step}h${5 * step}v${3.7 * step}h${-3.6 * step}v${-2.4 * step}h${2.3 * step}v${1.2 * step}`;
  const keys = Array.from({ length: count }, (_, index) => `M${left + index * pitch} ${foot}${curl}`).join("");
  const rules = [12, height - 12].map((y) => `M0 ${y}H${width}`).join("");
  const carving = `${keys}M${left} ${foot}H${width - left}${rules}`;
  return svg(
    width,
    height,
    fill(box(0, 12, width, height - 24), GAP, { opacity: 0.55 }),
    moved(1.5, 2.5, stroke(carving, "#000", 7, { opacity: 0.7, filter: blur(1.5) })),
    moved(-0.8, -1.2, stroke(carving, LIT_EDGE, 5.5, { opacity: 0.75 })),
    stroke(carving, "#4a2b1a", 5.5),
  );
}

export function board(width: number, height: number): string {
  return svg(width, height, rosewood(box(0, 0, width, height), "#4a2b1a", 5));
}

/** The top or bottom edge of the cabinet: dark towards the edge of the screen, with a brass line on the other side. */
export function cornice(width: number, height: number, where: "top" | "foot"): string {
  // Measures from the inner edge, which is the lower one at the top of the screen and the upper
  // one at the foot. Thus the same calls put the brass line on the correct side.
  const strip = (fromPlaces: number, thick: number) =>
    box(0, where === "top" ? height - fromPlaces - thick : fromPlaces, width, thick);
  const whole = strip(0, height);
  return svg(
    width,
    height,
    rosewood(whole, "#4a2b1a", where === "top" ? 5 : 9),
    fill(whole, linear("#000@0@.6 #000@.2@.3 #000@.5@0", where === "top" ? [0, 0, 0, 1] : [0, 1, 0, 0])),
    fill(strip(0, 7), "#140a06"),
    fill(strip(0, 3), "#c68f45"),
  );
}
