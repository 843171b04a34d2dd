import { smoothstep } from "#art/kit";
import type { Pixels } from "#art/recipe";
import { clamp, lerp } from "#engine/math";
import { turn } from "./distances";
import { dot, exposed, falling, mirroredRoom, SHINING, TO_WINDOW, type Triple, unit } from "./light";

export interface Stuff {
  colour: (x: number, y: number, z: number) => Triple;
  metal?: boolean;
  gloss?: number;
  /** Subsurface scattering, for skin and jade: how far light spreads inside. */
  soft?: number;
}

export type Nearest = readonly [distance: number, stuff: Stuff];
export type Body = (x: number, y: number, z: number) => Nearest;

export interface Solid {
  body: Body;
  /** Rotation about x and about y in radians. */
  tilt: [number, number];
  /** The size of one unit as a fraction of the picture's width. */
  scale: number;
}

export const nearest = (...parts: Nearest[]): Nearest => parts.reduce((a, b) => (b[0] < a[0] ? b : a));

const DEPTH = 2.2;
const SAMPLES = [
  [0.375, 0.125],
  [0.875, 0.375],
  [0.125, 0.625],
  [0.625, 0.875],
];
const CREEP = [1, 0.45, 0.3];
const GLOW_IN_SHADE = [0.35, 0.2, 0.15];

/** Renders the body by ray marching. */
export function renderSolid({ body, tilt, scale }: Solid, width: number, height = width): Pixels {
  const tilted: Body = (x, y, z) => {
    const [across, deep] = turn(x, z, -tilt[1]);
    return body(across, ...turn(y, deep, tilt[0]));
  };
  const data = new Uint8ClampedArray(width * height * 4);
  const pixelsToOne = width * scale;
  for (let i = 0; i < width * height; i++) {
    const [column, row] = [(i % width) - width / 2, Math.floor(i / width) - height / 2];
    const seen = SAMPLES.map(([x, y]) => look(tilted, (column + x) / pixelsToOne, (row + y) / pixelsToOne));
    const hits = seen.filter((light) => light !== null);
    if (hits.length === 0) continue;
    const mean = (channel: number) => hits.reduce((sum, light) => sum + exposed(light[channel]), 0) / hits.length;
    data.set([mean(0), mean(1), mean(2), (255 * hits.length) / SAMPLES.length], i * 4);
  }
  return { width, height, data };
}

function look(body: Body, x: number, y: number): Triple | null {
  let z = DEPTH;
  let [distance, stuff] = body(x, y, z);
  for (let step = 0; step < 70 && distance > 0.003 && z > -DEPTH; step++) {
    z -= distance * 0.9;
    [distance, stuff] = body(x, y, z);
  }
  return distance > 0.02 ? null : lightAt(body, stuff, x, y, z);
}

/** The distance function at `far` from the point on the surface, in direction `way`. */
type Probe = (way: Triple, far: number) => number;

function lightAt(body: Body, { colour, metal, gloss = 0.2, soft = 0 }: Stuff, x: number, y: number, z: number): Triple {
  const probe: Probe = (way, far) => body(x + way[0] * far, y + way[1] * far, z + way[2] * far)[0];
  const slope = (way: Triple) => probe(way, 0.004) - probe(way, -0.004);
  const normal = unit([slope([1, 0, 0]), slope([0, 1, 0]), slope([0, 0, 1])]);
  const [open, sun] = [openness(probe, normal), sunlight(probe)];
  // Curves flat faces slightly, so that their highlights aren't uniform.
  const domed = unit([normal[0] + 0.3 * x, normal[1] + 0.3 * y, normal[2]]);
  const room = mirroredRoom([2 * domed[2] * domed[0], 2 * domed[2] * domed[1], 2 * domed[2] * domed[2] - 1]);
  const shine = Math.max(dot(domed, SHINING), 0) ** 50;
  const edge = clamp(1 - normal[2], 0, 1) ** 3;
  return colour(x, y, z).map((own, channel) => {
    const creep = soft * CREEP[channel];
    const facing = clamp((dot(normal, TO_WINDOW) + creep) / (1 + creep), 0, 1);
    const matt = own * falling(channel, normal, facing * lerp(GLOW_IN_SHADE[channel] * soft, 1, sun), open);
    if (metal) return own * room[channel] * 1.05 * lerp(0.45, 1, sun) * open + matt * 0.3;
    return matt + gloss * (shine * 0.8 * sun + room[channel] * (0.04 + 0.35 * edge)) * open;
  });
}

function openness(probe: Probe, normal: Triple): number {
  let open = 1;
  for (let step = 1; step < 5; step++) open -= ((step * 0.07 - probe(normal, step * 0.07)) * 1.5) / step;
  return clamp(open, 0.25, 1);
}

function sunlight(probe: Probe): number {
  let sun = 1;
  for (let far = 0.04; far < 1.6 && sun > 0; ) {
    const distance = probe(TO_WINDOW, far);
    sun = Math.min(sun, 0.5 + (4.5 * distance) / far);
    far += clamp(distance, 0.03, 0.2);
  }
  return smoothstep(0, 1, sun);
}
