/*
 * Models the sceptre upright and turns each incoming point into that upright frame, which makes
 * the result lean. Head, foot and coin are flat outlines thickened by slab, and the handle and
 * scrolls are limbs. The coin's hole is cut after everything is joined, since a later melt could
 * fill it again.
 */
import { cut, len, limb, line, melt, type Solid } from "../solid";

const { abs, cos, max, min, sin } = Math;

/** Tilt to the right, in radians. */
export const lean = 0.42;
const c = cos(lean),
  s = sin(lean);

/** A ruyi sceptre: a cloud-shaped head, a long curved handle with a coin, and a small cloud at the end. */
export const ruyi = (): Solid => {
  const handle = limb(
    [-0.2, -1.02, 0, 0.12],
    [-0.06, -0.86, 0.01, 0.105],
    [0.11, -0.52, 0.05, 0.105],
    [0.1, -0.1, 0.06, 0.115],
    [-0.03, 0.26, 0.02, 0.11],
    [0, 0.66, 0, 0.11],
  );
  const spiral = limb(
    [0.1, 0.5, 0.1, 0.04],
    [0.26, 0.45, 0.12, 0.052],
    [0.45, 0.5, 0.12, 0.056],
    [0.53, 0.65, 0.12, 0.052],
    [0.43, 0.77, 0.12, 0.048],
    [0.3, 0.72, 0.12, 0.044],
    [0.3, 0.62, 0.12, 0.04],
    [0.38, 0.61, 0.12, 0.036],
  );
  const crest = limb(
    [0.43, 0.77, 0.1, 0.048],
    [0.34, 0.93, 0.1, 0.048],
    [0.16, 1.01, 0.1, 0.048],
    [0, 0.95, 0.1, 0.04],
  );
  const curl = limb(
    [-0.12, -1.1, 0.07, 0.05],
    [-0.3, -1.14, 0.07, 0.055],
    [-0.38, -1, 0.07, 0.05],
    [-0.28, -0.92, 0.07, 0.045],
    [-0.22, -1, 0.07, 0.04],
  );
  // Gives a flat outline a thickness of twice half, with edges rounded by 0.06. Deep inside both
  // terms are 0, so the value never falls below -0.06.
  const slab = (outline: number, z: number, half: number) =>
    len(max(outline + 0.06, 0), max(abs(z) - half + 0.06, 0)) - 0.06;
  return (px, py, z) => {
    // The point turns against the tilt: the upright top (0, 1) is found at px = 0.41, py = 0.91,
    // to the right.
    const x = px * c - py * s,
      y = px * s + py * c,
      side = abs(x);
    const outline = melt(
      melt(len(side - 0.35, y - 0.64) - 0.19, len(side - 0.14, y - 0.83) - 0.2, 0.1),
      len(side * 0.8, y - 0.61) - 0.19,
      0.06,
    );
    let head = melt(slab(outline, z - 0.02, 0.11), min(spiral(side, y, z), crest(side, y, z)), 0.025);
    head = melt(head, len(x * 0.9, y - 0.74, z - 0.08) - 0.1, 0.03);
    const foot = slab(melt(len(x + 0.28, y + 1.02) - 0.15, len(x + 0.1, y + 1.08) - 0.1, 0.08), z, 0.09);
    // Stretching z flattens the handle: a radius of 0.11 leaves a depth of 0.088.
    let d = melt(melt(handle(x, y, z * 1.25), min(foot, curl(x, y, z)), 0.04), head, 0.05);
    const r = len(x - 0.1, y + 0.16),
      square = max(abs(x - 0.1), abs(y + 0.16));
    d = melt(d, slab(r - 0.18, z - 0.06, 0.12) + (z > 0 ? 0.02 * line(r - 0.125, 0.025) : 0), 0.03);
    // The square is 0.1 wide and cut only where z exceeds 0.13. The coin's front lies at 0.18, so
    // this is a recess of 0.05 and no hole through the handle.
    return cut(d, max(square - 0.05, 0.13 - z), 0.015) * 0.85;
  };
};
