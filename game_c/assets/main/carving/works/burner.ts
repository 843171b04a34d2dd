import { again, cut, ellipsoid, len, limb, line, melt, plate, type Solid } from "../solid";

const { abs, atan2, cos, max, min, sin, PI } = Math;

/** An incense burner with three feet, two handles, a band of spirals, and a pierced lid with a knob. */
export const burner = (): Solid => {
  const foot = limb([0.34, -0.5, 0, 0.2], [0.46, -0.7, 0, 0.12], [0.47, -0.86, 0, 0.08], [0.52, -0.97, 0, 0.09]);
  const ear = limb(
    [0.54, 0.08, 0, 0.06],
    [0.74, 0.1, 0, 0.055],
    [0.82, 0.26, 0, 0.06],
    [0.74, 0.42, 0, 0.06],
    [0.78, 0.56, 0, 0.075],
  );
  return (x, y, z) => {
    const r = len(x, z),
      angle = atan2(z, x) / PI;
    let d = max(ellipsoid(x, y + 0.28, z, 0.66, 0.42, 0.66), y + 0.02);
    const belt = (y + 0.25) / 0.13,
      square = max(abs(again(angle * 8) * 2), abs(belt));
    if (abs(belt) < 1.3) d += 0.024 * (line(square - 0.84, 0.13) + line(square - 0.36, 0.15));
    d = melt(melt(d, plate(r, y, 0.5, 0.09, 0.02), 0.08), plate(r, y - 0.09, 0.62, 0.045, 0.035), 0.03);
    d = melt(d, min(plate(r, y + 0.085, 0.665, 0.022, 0.02), plate(r, y + 0.42, 0.65, 0.022, 0.02)), 0.02);
    for (const turn of [PI / 2, (PI * 7) / 6, (PI * 11) / 6])
      d = melt(d, foot(x * cos(turn) + z * sin(turn), y, z * cos(turn) - x * sin(turn)), 0.08);
    d = melt(d, ear(abs(x), y, z), 0.05);
    let lid = max(ellipsoid(x, y - 0.14, z, 0.56, 0.42, 0.56), 0.15 - y);
    lid = cut(lid, max(len(again(angle * 4) * 1.1, (y - 0.32) * 1.4) - 0.13, 0.3 - r), 0.04);
    lid = melt(lid, plate(r, y - 0.56, 0.14, 0.05, 0.04), 0.05);
    const petal = 0.17 * (1 + 0.14 * abs(sin(angle * PI * 3)));
    lid = melt(lid, ellipsoid(x, y - 0.77, z, petal, 0.2, petal), 0.05);
    return min(d, lid) * 0.8;
  };
};
