import { block, cut, ellipsoid, len, limb, melt, type Solid } from "../solid";
import { grounded, head, rock } from "./hero";

const { abs, atan2, max, min, sin } = Math;

/** Tall and calm: holds his long beard in one hand, and a crescent blade on a pole in the other. */
export const guanyu = (): Solid => {
  const face = head({
    brow: [
      [0.04, 0.53, 0.3, 0.022],
      [0.14, 0.57, 0.28, 0.028],
      [0.25, 0.63, 0.19, 0.014],
    ],
    eye: 0.022,
    rise: 0.3,
    lobe: 0,
  });
  const robe = limb([0, 0.16, 0, 0.2], [0, -0.16, 0, 0.27], [0, -0.5, 0, 0.3], [0, -0.86, 0, 0.38]);
  const beard = [-1, 0, 1].map((i) =>
    limb(
      [i * 0.11, 0.28, 0.24, 0.07],
      [i * 0.11, 0.06, 0.33, 0.07],
      [i * 0.09 - 0.02, -0.2, 0.36, 0.062],
      [i * 0.05 - 0.05, -0.5, 0.38, 0.015],
    ),
  );
  const moustache = limb([0.03, 0.31, 0.3, 0.025], [0.12, 0.24, 0.3, 0.03], [0.17, 0.06, 0.32, 0.012]);
  const stroking = limb(
    [-0.24, 0.08, 0, 0.14],
    [-0.42, -0.12, 0.1, 0.13],
    [-0.3, -0.14, 0.3, 0.1],
    [-0.12, -0.08, 0.4, 0.07],
  );
  const holding = limb(
    [0.24, 0.08, 0, 0.14],
    [0.46, -0.06, 0.04, 0.13],
    [0.56, 0.02, 0.14, 0.1],
    [0.6, 0.06, 0.16, 0.085],
  );
  const sleeve = limb([0.42, -0.1, 0.02, 0.12], [0.44, -0.3, 0.04, 0.1], [0.4, -0.5, 0.06, 0.03]);
  const pole = limb([0.6, -1, 0.16, 0.036], [0.6, 0.5, 0.16, 0.036]);
  const tail = limb(
    [0.12, 0.62, -0.26, 0.06],
    [0.2, 0.4, -0.34, 0.06],
    [0.22, 0.1, -0.32, 0.05],
    [0.25, -0.2, -0.34, 0.015],
  );
  const spike = limb([0.6, 0.66, 0.16, 0.05], [0.46, 0.7, 0.16, 0.04], [0.34, 0.82, 0.16, 0.01]);
  return (x, y, z) => {
    const s = abs(x),
      around = atan2(x, z);
    let d = robe(x, y, z) + 0.02 * sin(around * 8 + y * 3) * min(1, max(0, 0.1 - y) * 2);
    d = melt(d, rock(x, y, z), 0.03);
    d = melt(d, min(stroking(x, y, z), holding(x, y, z), sleeve(s, y, z)), 0.04);
    d = melt(d, ellipsoid(s - 0.24, y - 0.07, z, 0.17, 0.12, 0.18), 0.04);
    let top = face(x, y, z);
    const band = ellipsoid(x, y - 0.63, z, 0.32, 0.085, 0.31);
    const cap =
      melt(ellipsoid(x, y - 0.74, z + 0.02, 0.3, 0.19, 0.28), ellipsoid(x, y - 0.86, z + 0.17, 0.27, 0.2, 0.1), 0.06) +
      0.012 * sin(x * 28) * max(0, y - 0.7) * 4;
    top = melt(
      melt(top, min(cap, tail(s, y, z)), 0.02),
      min(band, block(x, y - 0.66, z - 0.31, 0.05, 0.08, 0.03, 0.02)),
      0.012,
    );
    let hair = moustache(s, y, z);
    for (const lock of beard) hair = min(hair, lock(x, y, z));
    d = melt(melt(d, top, 0.03), hair + 0.008 * sin(x * 70), 0.02);
    const moon = cut(len(x - 0.5, (y - 0.7) * 0.86) - 0.35, len(x - 0.14, (y - 0.8) * 0.86) - 0.39, 0.02);
    const blade = min(max(moon, abs(z - 0.16) - 0.05 + 0.1 * max(0, moon + 0.1)), spike(x, y, z));
    return grounded(melt(d, min(pole(x, y, z), blade, len(x - 0.6, y - 0.44, z - 0.16) - 0.075), 0.02), y) * 0.85;
  };
};
