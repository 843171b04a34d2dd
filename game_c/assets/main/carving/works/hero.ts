import { cut, ellipsoid, len, limb, melt, type Solid } from "../solid";

const { abs } = Math;

type Face = {
  /** Eyebrow from nose to temple, as points [x, y, z, radius]. */
  brow: number[][];
  /** How far the eyes are open, and how much their outer corners are raised. */
  eye: number;
  rise: number;
  lobe: number;
};

/** The head shape of all heroes, who differ in their brows and eyes. */
export function head({ brow, eye, rise, lobe }: Face): Solid {
  const eyebrow = limb(...brow);
  return (x, y, z) => {
    const s = abs(x);
    let d = melt(ellipsoid(x, y - 0.46, z - 0.03, 0.29, 0.3, 0.28), len(s - 0.13, y - 0.36, z - 0.16) - 0.14, 0.08);
    const slant = y - 0.455 - (s - 0.12) * rise;
    d = cut(d, ellipsoid(s - 0.12, slant, z - 0.31, 0.085, eye + 0.018, 0.05), 0.03);
    d = melt(d, ellipsoid(s - 0.115, slant, z - 0.25, 0.068, eye, 0.045), 0.006);
    d = cut(d, len(s - 0.11, slant, z - 0.305) - 0.024, 0.01);
    d = melt(d, ellipsoid(x, y - 0.385, z - 0.31, 0.05, 0.055, 0.05), 0.03);
    d = melt(d, ellipsoid(s - 0.3, y - 0.41 + lobe * 0.4, z, 0.045, 0.09 + lobe, 0.065), 0.02);
    return melt(d, eyebrow(s, y, z), 0.015);
  };
}

/** The low rock on which the figures stand. */
export const rock: Solid = (x, y, z) =>
  ellipsoid(x, y + 1.02, z, 0.56, 0.15, 0.42) + 0.018 * Math.sin(x * 13) * Math.cos(z * 11);

/** Cuts the bottom flat. */
export const grounded = (d: number, y: number) => cut(d, y + 1.04, 0.02);
