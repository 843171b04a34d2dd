import { again, ellipsoid, limb, line, melt, type Solid } from "../solid";

/** A gourd with two bulges, a stalk, a leaf in the middle and a tendril. */
export const gourd = (): Solid => {
  const stalk = limb([0, 0.66, 0, 0.13], [0, 0.82, 0, 0.06], [0.06, 0.95, 0, 0.05], [0.17, 1.02, 0, 0.062]);
  const tendril = limb(
    [-0.02, 0.08, 0.3, 0.03],
    [0.2, 0.06, 0.34, 0.03],
    [0.36, -0.1, 0.44, 0.03],
    [0.3, -0.3, 0.53, 0.028],
    [0.13, -0.28, 0.58, 0.026],
    [0.13, -0.15, 0.54, 0.024],
    [0.22, -0.17, 0.52, 0.02],
  );
  return (x, y, z) => {
    let d = melt(ellipsoid(x, y + 0.42, z, 0.6, 0.55, 0.6), ellipsoid(x, y - 0.38, z, 0.37, 0.36, 0.37), 0.22);
    d = melt(d, stalk(x, y, z), 0.08);
    const a = x + 0.2,
      b = y - 0.06,
      along = -a * 0.67 + b * 0.74,
      across = a * 0.74 + b * 0.67;
    const width = 0.2 * (1 - (along / 0.36) ** 2);
    const veins = 0.018 * line(across, 0.03) + 0.014 * line(again(along * 8 - Math.abs(across) * 6), 0.2);
    if (z > 0) d = melt(d, Math.max((Math.abs(across) - width) * 0.8, Math.abs(d) - 0.055 + veins), 0.025);
    return melt(d, tendril(x, y, z), 0.025);
  };
};
