export { JADE, type JadeColour } from "./colours";
export type { Ornament } from "./engraving";
export { examining, MARKS } from "./marks";
export { ORNAMENTS } from "./ornaments";
export { RINDS, type Rind, rawStone, type StoneOptions } from "./raw-stone";
export { slice } from "./slice";
export { STONES } from "./stones";
export { CARVINGS, label, SECRET, SLICES, WORN } from "./works";
