/*
 * Builds a function that gives each point a signed value, negative inside the figure. The limbs
 * are made once per call of liubei, and the inner function evaluates them for every point it is
 * asked about. Body parts are melted into d in turn, while face, beard and hair gather in top
 * before joining the crown. The ground cut comes last, so it flattens whatever reaches that low.
 */
import { block, ellipsoid, len, limb, melt, type Solid } from "../solid";
import { grounded, head, rock } from "./hero";

const { abs, atan2, cos, max, min, sin, PI } = Math;

/** The emperor: a flat crown with strings of beads, wide sleeves, and two crossed swords on his back. */
export const liubei = (): Solid => {
  const face = head({
    brow: [
      [0.05, 0.56, 0.29, 0.018],
      [0.13, 0.58, 0.28, 0.022],
      [0.23, 0.55, 0.21, 0.012],
    ],
    eye: 0.028,
    rise: 0.05,
    lobe: 0.05,
  });
  const robe = limb([0, 0.16, 0, 0.2], [0, -0.14, 0, 0.28], [0, -0.5, 0, 0.32], [0, -0.86, 0, 0.43]);
  const sleeve = limb(
    [0.24, 0.06, 0, 0.14],
    [0.42, -0.12, 0.08, 0.15],
    [0.3, -0.2, 0.28, 0.14],
    [0.08, -0.16, 0.38, 0.11],
  );
  const fall = limb([0.36, -0.2, 0.18, 0.15], [0.4, -0.46, 0.2, 0.13], [0.38, -0.68, 0.2, 0.05]);
  const goatee = limb([0, 0.25, 0.26, 0.06], [0, 0.16, 0.31, 0.045], [0, 0.07, 0.33, 0.012]);
  const moustache = limb([0.03, 0.31, 0.3, 0.018], [0.1, 0.27, 0.3, 0.02], [0.14, 0.2, 0.28, 0.01]);
  const sword = limb([0.74, -0.72, -0.3, 0.02], [0.62, -0.56, -0.3, 0.06], [-0.44, 0.42, -0.26, 0.06]);
  const grip = limb([-0.44, 0.42, -0.26, 0.045], [-0.66, 0.63, -0.25, 0.045]);
  return (x, y, z) => {
    const s = abs(x),
      around = atan2(x, z);
    // Seven folds run around the robe. They fade in from y = -0.1 and reach full depth at y =
    // -0.6, so the chest stays smooth.
    let d = robe(x, y, z) + 0.018 * sin(around * 7) * min(1, max(0, -0.1 - y) * 2);
    d = melt(d, rock(x * 0.95, y, z), 0.03);
    d = melt(d, min(sleeve(s, y, z), fall(s, y, z)), 0.05);
    d = melt(d, block(x, y + 0.12, z - 0.45, 0.055, 0.18, 0.03, 0.02), 0.015);
    d = melt(d, block(x, y + 0.6, z - 0.36 - 0.08 * max(0, -y - 0.4), 0.1, 0.26, 0.04, 0.03), 0.02);
    let top = melt(
      face(x, y, z),
      min(goatee(x, y, z), moustache(s, y, z), ellipsoid(x, y - 0.7, z, 0.29, 0.16, 0.28)),
      0.02,
    );
    top = melt(top, ellipsoid(x, y - 0.82, z, 0.17, 0.14, 0.17), 0.04);
    const board = block(x, y - 0.93 + 0.1 * z, z - 0.02, 0.42, 0.035, 0.4, 0.025);
    // Rounding to the nearest multiple of 0.17 repeats one string in five columns, and the clamp
    // stops further ones: x = 0.1 goes to 0.17, x = 0.9 to 0.34. With abs(z) below, the same five
    // hang at the back.
    const row = Math.round(min(0.34, max(-0.34, x)) / 0.17) * 0.17,
      bead = 0.045 * cos(((y - 0.88) * PI) / 0.045);
    const strings = max(len(x - row, abs(z) - 0.38) - 0.026 - 0.2 * bead, abs(y - 0.78) - 0.13);
    d = melt(d, min(top, board, strings), 0.02);
    // The second sword is the mirrored first, 0.06 farther back. Its guard below needs the same
    // shift, hence 0.32 instead of 0.26.
    const back = min(sword(x, y, z), sword(-x, y, z + 0.06), min(grip(x, y, z), grip(-x, y, z + 0.06)));
    const guard = min(
      block((x + 0.45) * 0.7 + (y - 0.43) * 0.7, (y - 0.43) * 0.7 - (x + 0.45) * 0.7, z + 0.26, 0.12, 0.03, 0.06, 0.02),
      block((0.45 - x) * 0.7 + (y - 0.43) * 0.7, (y - 0.43) * 0.7 - (0.45 - x) * 0.7, z + 0.32, 0.12, 0.03, 0.06, 0.02),
    );
    // The factor keeps the surface, where the value is 0, in place, but shortens the steps of code
    // that marches by the value.
    return grounded(melt(d, min(back, guard), 0.02), y) * 0.8;
  };
};
