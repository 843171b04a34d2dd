/*
 * Builds the figure as a signed value per point, with the limbs prepared once and evaluated in the
 * returned function. Torso, armour, skirt, legs and arms are melted into d from the inside out,
 * and the head with beard and hair is assembled in top before it joins them. The legs are mirrored
 * through s, while the arms take x itself because their poses differ. Spear and ground cut follow
 * at the end.
 */
import { ellipsoid, len, limb, line, melt, type Solid } from "../solid";
import { grounded, head, rock } from "./hero";

const { abs, atan2, cos, max, min, sin } = Math;

/** Broad and fierce: a bristling beard, legs apart, and a snake spear on his back. */
export const zhangfei = (): Solid => {
  const face = head({
    brow: [
      [0.04, 0.52, 0.3, 0.035],
      [0.13, 0.58, 0.28, 0.045],
      [0.25, 0.68, 0.18, 0.02],
    ],
    eye: 0.055,
    rise: 0.35,
    lobe: 0,
  });
  // Eleven bristles fan out from -1.55 to 1.55 radians. In JavaScript i % 2 keeps its sign, so the
  // lengths differ between the sides: i = 3 gives 0.47, i = -3 gives 0.37.
  const bristles = [-5, -4, -3, -2, -1, 0, 1, 2, 3, 4, 5].map((i) => {
    const a = i * 0.31,
      long = 0.42 + 0.05 * (i % 2);
    return limb(
      [sin(a) * 0.2, 0.36 - cos(a) * 0.08, 0.17, 0.1],
      [sin(a) * 0.32, 0.36 - cos(a) * 0.24, 0.19, 0.075],
      [sin(a) * long * 1.1, 0.38 - cos(a) * long, 0.16, 0.012],
    );
  });
  const leg = limb(
    [0.18, -0.5, 0, 0.18],
    [0.29, -0.72, 0.05, 0.14],
    [0.31, -0.88, 0.03, 0.12],
    [0.34, -0.93, 0.16, 0.11],
  );
  const arm = limb([0.34, 0.06, 0, 0.17], [0.56, -0.1, 0.06, 0.13], [0.5, -0.3, 0.2, 0.1], [0.36, -0.34, 0.28, 0.1]);
  const raised = limb(
    [-0.34, 0.06, 0, 0.17],
    [-0.6, 0.04, 0.04, 0.13],
    [-0.66, 0.26, 0.1, 0.1],
    [-0.66, 0.38, 0.08, 0.095],
  );
  const shaft = limb([0.62, -0.9, -0.1, 0.035], [-0.68, 0.42, 0.02, 0.038]);
  const blade = limb(
    [-0.68, 0.42, 0.02, 0.07],
    [-0.7, 0.56, 0.02, 0.06],
    [-0.84, 0.66, 0.02, 0.055],
    [-0.8, 0.8, 0.02, 0.05],
    [-0.95, 0.9, 0.02, 0.045],
    [-0.95, 1.06, 0.02, 0.012],
  );
  const knot = limb([0, 0.8, -0.06, 0.09], [0, 0.9, -0.08, 0.13]);
  const tie = limb(
    [0.06, 0.84, -0.1, 0.04],
    [0.22, 0.96, -0.12, 0.05],
    [0.36, 0.9, -0.14, 0.045],
    [0.46, 0.98, -0.14, 0.012],
  );
  return (x, y, z) => {
    const s = abs(x),
      around = atan2(x, z);
    let d = melt(ellipsoid(x, y + 0.2, z, 0.42, 0.4, 0.34), ellipsoid(s - 0.26, y - 0.04, z, 0.2, 0.17, 0.2), 0.1);
    // Rows are 1/11 high, and each is shifted by a quarter turn of the sine, so scales sit over
    // gaps. The last factor makes them thickest at the lower edge: y = -0.2 is 0.8 up its row and
    // keeps 0.2.
    const scales = abs(sin(around * 9 + Math.floor(y * 11) * 1.57)) * (1 - (y * 11 - Math.floor(y * 11)));
    if (y < 0 && y > -0.34) d -= 0.014 * scales;
    // Dividing by 0.5 and 0.4 turns the oval into a circle, and the factor 0.4 in the next line
    // brings the value back to about a length.
    const skirt = len(x / 0.5, z / 0.4) - 0.82 + 0.5 * (y + 0.42) + 0.05 * abs(sin(around * 5));
    d = melt(d, max(skirt * 0.4, abs(y + 0.5) - 0.17), 0.03);
    d = melt(d, melt(leg(s, y, z), rock(x * 0.85, y, z), 0.04), 0.05);
    d = melt(d, len(len(x / 0.4, z / 0.32) - 1, (y + 0.36) / 0.36) * 0.36 - 0.05, 0.02);
    d = melt(d, min(arm(x, y, z), raised(x, y, z)), 0.05);
    let top = face(x, y, z),
      beard = 1e9;
    // The bristles are joined by a plain min, so they stay separate spikes, and only their union
    // is melted into the face.
    for (const bristle of bristles) beard = min(beard, bristle(x, y, z));
    top = melt(top, beard, 0.02);
    top = melt(top, ellipsoid(x, y - 0.63, z + 0.03, 0.3, 0.17, 0.28) - 0.01 * line(abs(y - 0.63) - 0.03, 0.02), 0.02);
    d = melt(d, melt(top, min(knot(x, y, z), tie(x, y, z)), 0.03), 0.03);
    // The ball covers the joint where shaft and blade meet. Scaling z by 1.4 thins the blade from
    // 0.07 to 0.05.
    return (
      grounded(melt(d, min(shaft(x, y, z), blade(x, y, z * 1.4), len(x + 0.67, y - 0.43, z - 0.02) - 0.085), 0.02), y) *
      0.85
    );
  };
};
