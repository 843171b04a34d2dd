import { type Definition, define } from "./svg";

/**
 * A linear gradient, from top to bottom unless `way` gives x1, y1, x2, y2 as fractions of the painted shape's box.
 * Stops are written as "colour@position@opacity …". Without positions they are spaced evenly.
 */
export function linear(stops: string, [x1, y1, x2, y2] = [0, 0, 0, 1]): Definition {
  return define("linearGradient", `x1="${x1}" y1="${y1}" x2="${x2}" y2="${y2}"`, stopsOf(stops));
}

/** Centre and radius are fractions of the painted shape's box. */
export function radial(stops: string, [x, y, radius] = [0.5, 0.5, 0.5]): Definition {
  return define("radialGradient", `cx="${x}" cy="${y}" r="${radius}"`, stopsOf(stops));
}

export function stopsOf(stops: string): string[] {
  return stops.split(" ").map((stop, i, all) => {
    const [colour, place = i / (all.length - 1), opacity = 1] = stop.split("@");
    return `<stop offset="${place}" stop-color="${colour}" stop-opacity="${opacity}"/>`;
  });
}
