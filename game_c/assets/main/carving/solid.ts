/**
 * A solid is a signed distance function: negative inside, positive outside. Parts are blended with smooth transitions.
 */
export type Solid = (x: number, y: number, z: number) => number;

const { abs, max, min, sqrt } = Math;

export const len = (x: number, y: number, z = 0) => sqrt(x * x + y * y + z * z);

/** Smooth union; k is the width of the transition. */
export const melt = (a: number, b: number, k: number) => {
  const near = max(k - abs(a - b), 0) / k;
  return min(a, b) - near * near * k * 0.25;
};

/** Subtracts b from a; k is the width of the smooth transition. */
export const cut = (a: number, b: number, k: number) => -melt(-a, b, k);

export const ellipsoid = (x: number, y: number, z: number, a: number, b: number, c: number) => {
  const k = len(x / a, y / b, z / c),
    g = len(x / (a * a), y / (b * b), z / (c * c));
  return g < 1e-6 ? -min(a, b, c) : (k * (k - 1)) / g;
};

/** A box of half size a, b, c with rounded edges. */
export const block = (x: number, y: number, z: number, a: number, b: number, c: number, round: number) => {
  const u = abs(x) - a + round,
    v = abs(y) - b + round,
    w = abs(z) - c + round;
  return len(max(u, 0), max(v, 0), max(w, 0)) + min(max(u, v, w), 0) - round;
};

/** A disc: r is the distance from its axis, y the height above its middle. */
export const plate = (r: number, y: number, radius: number, half: number, round: number) =>
  len(max(r - radius + round, 0), max(abs(y) - half + round, 0)) - round;

/** Repeats a pattern: returns -0.5..0.5. */
export const again = (v: number) => v - Math.floor(v) - 0.5;

/** 1 on a line, falling to 0 at distance `width`. For ridges and grooves. */
export const line = (v: number, width: number) => max(0, 1 - abs(v) / width);

/** A smooth tube through the points [x, y, z, radius], ... for legs, arms, stalks and hair. */
export function limb(...points: number[][]): Solid {
  const path = smooth(points);
  const middle = [0, 1, 2].map((k) => path.reduce((sum, q) => sum + q[k], 0) / path.length);
  const reach = max(...path.map((q) => len(q[0] - middle[0], q[1] - middle[1], q[2] - middle[2]) + q[3]));
  const parts = path.slice(1).map((q, i) => {
    const o = path[i],
      [dx, dy, dz, dr] = q.map((v, k) => v - o[k]),
      l = dx * dx + dy * dy + dz * dz;
    return [...o, dx, dy, dz, dr, 1 / l, dr / sqrt(l * max(l - dr * dr, l * 0.05))];
  });
  return (x, y, z) => {
    const far = len(x - middle[0], y - middle[1], z - middle[2]) - reach;
    if (far > 0.3) return far;
    let d = 1e9;
    for (const [ax, ay, az, r, dx, dy, dz, dr, inv, lean] of parts) {
      const u = x - ax,
        v = y - ay,
        w = z - az,
        t0 = (u * dx + v * dy + w * dz) * inv;
      const t = min(1, max(0, t0 + lean * len(u - dx * t0, v - dy * t0, w - dz * t0)));
      d = min(d, len(u - dx * t, v - dy * t, w - dz * t) - r - dr * t);
    }
    return d;
  };
}

/** Inserts points on a smooth curve through the given ones. */
function smooth(points: number[][]) {
  const last = points.length - 1,
    steps = last > 1 ? 9 : 1,
    path: number[][] = [];
  for (let i = 0; i < last; i++)
    for (let s = 0; s < steps; s++) {
      const [a, b, c, d] = [points[max(0, i - 1)], points[i], points[i + 1], points[min(last, i + 2)]],
        t = s / steps;
      path.push(
        b.map(
          (_, k) =>
            b[k] +
            0.5 *
              t *
              (c[k] - a[k] + t * (2 * a[k] - 5 * b[k] + 4 * c[k] - d[k] + t * (3 * (b[k] - c[k]) + d[k] - a[k]))),
        ),
      );
    }
  path.push(points[last]);
  return path;
}
