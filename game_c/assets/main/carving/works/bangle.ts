import { len, type Solid } from "../solid";

export const bangle: Solid = (x, y, z) => len((len(x, y) - 0.8) * 1.05, z * 0.82) - 0.155;
