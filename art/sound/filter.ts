import type { Sound } from "./sound";

/** Filters have state, so create a new one for each sound. */
export type Filter = (value: number) => number;

function biquad(b0: number, b1: number, b2: number, a0: number, a1: number, a2: number): Filter {
  const [p0, p1, p2, q1, q2] = [b0 / a0, b1 / a0, b2 / a0, a1 / a0, a2 / a0];
  let s1 = 0;
  let s2 = 0;
  return (x) => {
    const y = p0 * x + s1;
    s1 = p1 * x - q1 * y + s2;
    s2 = p2 * x - q2 * y;
    return y;
  };
}

function corner(hz: number, q: number, rate: number) {
  const w = 2 * Math.PI * Math.min(hz / rate, 0.49);
  return { cos: Math.cos(w), alpha: Math.sin(w) / (2 * q) };
}

export function lowpass(hz: number, rate: number, q = Math.SQRT1_2): Filter {
  const { cos, alpha } = corner(hz, q, rate);
  return biquad((1 - cos) / 2, 1 - cos, (1 - cos) / 2, 1 + alpha, -2 * cos, 1 - alpha);
}

export function highpass(hz: number, rate: number, q = Math.SQRT1_2): Filter {
  const { cos, alpha } = corner(hz, q, rate);
  return biquad((1 + cos) / 2, -1 - cos, (1 + cos) / 2, 1 + alpha, -2 * cos, 1 - alpha);
}

export function bandpass(hz: number, rate: number, q = 1): Filter {
  const { cos, alpha } = corner(hz, q, rate);
  return biquad(alpha, 0, -alpha, 1 + alpha, -2 * cos, 1 - alpha);
}

/** Amplifies (or attenuates) everything above `hz` by `decibels`. */
export function highshelf(hz: number, rate: number, decibels: number, q = Math.SQRT1_2): Filter {
  const { cos, alpha } = corner(hz, q, rate);
  const a = 10 ** (decibels / 40);
  const root = 2 * Math.sqrt(a) * alpha;
  return biquad(
    a * (a + 1 + (a - 1) * cos + root),
    -2 * a * (a - 1 + (a + 1) * cos),
    a * (a + 1 + (a - 1) * cos - root),
    a + 1 - (a - 1) * cos + root,
    2 * (a - 1 - (a + 1) * cos),
    a + 1 - (a - 1) * cos - root,
  );
}

/** Amplifies (or attenuates) a band around `hz`. */
export function bell(hz: number, rate: number, decibels: number, q = 0.8): Filter {
  const { cos, alpha } = corner(hz, q, rate);
  const a = 10 ** (decibels / 40);
  return biquad(1 + alpha * a, -2 * cos, 1 - alpha * a, 1 + alpha / a, -2 * cos, 1 - alpha / a);
}

export function through(sound: Sound, ...filters: Filter[]): Sound {
  const out = sound.slice();
  for (const filter of filters) for (let i = 0; i < out.length; i++) out[i] = filter(out[i]);
  return out;
}

/** Filters a loop twice in a row and keeps the second pass, so that it still loops seamlessly. */
export const roundLoop = (loop: Sound, ...filters: Filter[]): Sound =>
  through(Float32Array.from([...loop, ...loop]), ...filters).slice(loop.length);
