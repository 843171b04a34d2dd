/** The colour of outlines: dark purple-brown, not black. */
export const INK = "#3b2136";

const partsOf = (colour: string) => [1, 3, 5].map((start) => Number.parseInt(colour.slice(start, start + 2), 16));

/** Colours must have the form "#rrggbb". */
export function mix(from: string, to: string, share: number): string {
  const target = partsOf(to);
  const mixed = partsOf(from).map((part, i) => Math.round(part + (target[i] - part) * share));
  return `#${mixed.map((part) => part.toString(16).padStart(2, "0")).join("")}`;
}

/** Darkens a colour towards violet. */
export const shade = (colour: string, share = 0.3) => mix(colour, "#5a2a6e", share);
/** Brightens a colour towards a warm cream. */
export const lit = (colour: string, share = 0.3) => mix(colour, "#fff2c0", share);
