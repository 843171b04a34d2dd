/*
 * Shapes the ring from the distance r to an axis at y = -0.3, then melts a setting, a beaded
 * collar, the stone and the claws onto its top. The claw is modelled once and mirrored in x and z,
 * which makes four.
 */
import { again, block, ellipsoid, len, limb, line, melt, type Solid } from "../solid";

/** A wide ring with a rounded stone, framed by beads. */
export const ring = (): Solid => {
  const claw = limb([0.36, 0.42, 0.2, 0.05], [0.38, 0.58, 0.2, 0.045], [0.3, 0.68, 0.16, 0.04]);
  return (x, y, z) => {
    const low = y + 0.3,
      r = len(x, low),
      angle = Math.atan2(x, low);
    // The band is 0.22 at the top, where angle is 0, and narrows to 0.13 at the sides and below.
    const broad = 0.13 + 0.09 * Math.max(0, Math.cos(angle)) ** 2;
    let d = block(r - 0.6, 0, z, 0.075, 1, broad, 0.06);
    d += 0.014 * line(Math.abs(z) - broad * 0.72, 0.03) * (r > 0.6 ? 1 : 0);
    d = melt(d, ellipsoid(x, y - 0.36, z, 0.42, 0.12, 0.3), 0.1);
    // One turn spans 22 units, a whole number, so the bead pattern closes where atan2 jumps.
    const around = (Math.atan2(z / 0.32, x / 0.45) / Math.PI) * 11;
    const collar =
      len(len(x / 0.45, z / 0.32) - 1, (y - 0.44) / 0.38) * 0.38 - 0.055 - 0.02 * Math.cos(2 * Math.PI * again(around));
    d = melt(d, collar, 0.03);
    d = melt(d, ellipsoid(x, y - 0.5, z, 0.39, 0.36, 0.27), 0.015);
    return melt(d, claw(Math.abs(x), y, Math.abs(z)), 0.02) * 0.8;
  };
};
