import { lerp, type Vec3 } from "../../math";
import { linear, type Tone, type Triple, vec } from "../triple";

/** A luminous rectangle that faces the middle of the room. */
export interface Panel {
  color: Tone;
  power: number;
  width: number;
  height: number;
  at: Triple;
}

export interface Room {
  wall: Tone;
  floor?: Tone;
  ceiling?: Tone;
  panels: readonly Panel[];
}

/** Returns how much of the light that is reflected from a direction comes from a panel, between 0 and 1. */
type Share = (way: Vec3) => number;

/** Below this roughness, reflections of panels have a visible outline. */
const GLOSSY = 0.3;
const PATCHES = 6;

/** Returns a function that calculates the light from a direction, as a surface with this roughness reflects it. */
export function roomSeenIn({ wall, floor = wall, ceiling = wall, panels }: Room, roughness: number) {
  const [below, around, above] = [floor, wall, ceiling].map((tone) => vec(linear(tone)));
  const glowing = panels.map((panel) => ({
    light: vec(linear(panel.color, panel.power)),
    share: (roughness < GLOSSY ? outlined : scattered)(panel, roughness),
  }));
  // A rough surface reflects light from all sides, so the floor and the ceiling always contribute.
  const mean = around.lerp(below.lerp(above, 0.5), 2 / 3);
  return (way: Vec3): Vec3 => {
    const ahead = around.lerp(way.y < 0 ? below : above, Math.min(1, Math.abs(way.y) * 1.5));
    let seen = ahead.lerp(mean, 0.4 * roughness ** 2);
    for (const { light, share } of glowing) seen = seen.lerp(light, share(way));
    return seen;
  };
}

function axesOf({ at }: Panel) {
  const ahead = vec(at).normalized();
  const right = ahead.cross(Math.abs(ahead.y) < 0.999 ? { x: 0, y: 1 } : { x: 0, y: 0, z: 1 }).normalized();
  return { ahead, right, up: right.cross(ahead), distance: vec(at).length };
}

function outlined(panel: Panel, roughness: number): Share {
  const { ahead, right, up, distance } = axesOf(panel);
  const blur = 0.018 + 1.6 * roughness ** 2;
  const within = (slope: number, size: number) => {
    const [half, away] = [size / 2 / distance / blur, Math.abs(slope) / blur];
    return away > half + 4 ? 0 : (Math.tanh(half + away) + Math.tanh(half - away)) / 2;
  };
  return (way) => {
    const facing = way.dot(ahead);
    if (facing < 0.3) return 0;
    return within(way.dot(right) / facing, panel.width) * within(way.dot(up) / facing, panel.height);
  };
}

function scattered(panel: Panel, roughness: number): Share {
  const { right, up, distance } = axesOf(panel);
  const alphaSquared = roughness ** 4;
  const lobe = (cos: number) => (cos > 0 ? cos / (((1 + cos) / 2) * (alphaSquared - 1) + 1) ** 2 : 0);
  let whole = 0;
  for (let cos = 0.0005; cos < 1; cos += 0.001) whole += lobe(cos) * 0.001 * 2 * Math.PI;
  const offset = (patch: number) => lerp(-0.5, 0.5, (patch + 0.5) / PATCHES);
  const patches = Array.from({ length: PATCHES ** 2 }, (_, patch) => {
    const place = vec(panel.at)
      .plus(right.times(offset(patch % PATCHES) * panel.width))
      .plus(up.times(offset(Math.floor(patch / PATCHES)) * panel.height));
    const solidAngle = ((panel.width * panel.height) / PATCHES ** 2) * (distance / place.length ** 3);
    return { towards: place.normalized(), weight: solidAngle / whole };
  });
  return (way) =>
    Math.min(
      1,
      patches.reduce((sum, { towards, weight }) => sum + lobe(way.dot(towards)) * weight, 0),
    );
}
