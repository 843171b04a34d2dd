import { INK, line } from "../kit";
import type { JadeColour } from "./colours";

/** A carving, about 200 high, centred at 0, 0. The cord of a pendant extends beyond the top. */
export type Ornament = (colour: JadeColour, clear: number) => string;

/** Engraved lines: dark grooves with a bright edge. */
export const engraved = (lines: string, [, , deep]: JadeColour, width = 5) =>
  line(lines, deep, width, { opacity: 0.75 }) +
  line(lines, "#ffffff", width * 0.5, { opacity: 0.45, transform: "translate(1.5 3)" });

export const cord = (y: number) => {
  const loop = `M0,${y}Q-16,${y - 30} 0,${y - 64}Q16,${y - 30} 0,${y}`;
  return line(loop, INK, 10) + line(loop, "#e6303f", 5);
};
