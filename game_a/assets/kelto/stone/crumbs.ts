// Particles that are thrown off while scraping. They are pale, so that they can be tinted with the skin's colours.
import type { Pixels } from "#art/recipe";
import { across, square } from "./grid";
import { dice, layered, noise, smoothstep } from "./noise";

/** A splinter with a bright face, a dark face and a small shadow. */
export function chip(seed: number): string {
  const roll = dice(seed);
  const corners = Array.from({ length: 6 }, (_, index) => {
    const [around, far] = [((index + roll(-0.35, 0.35)) / 6) * 2 * Math.PI, roll(5.5, 11)];
    return `${12 + Math.cos(around) * far},${12 + Math.sin(around) * far * 0.8}`;
  });
  const crest = `${roll(10, 14)},${roll(10, 13)}`;
  const face = (points: string[], fill: string) => `<polygon points="${points.join(" ")}" fill="${fill}"/>`;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="24" height="24" viewBox="0 0 24 24">
    <polygon points="${corners.join(" ")}" fill="#fff" stroke="#1c0c04" stroke-opacity=".45" stroke-width="1.8" stroke-linejoin="round"/>
    ${face(corners, "#fff")}${face([crest, ...corners.slice(0, 3)], "#8f8478")}${face([crest, corners[5], corners[0]], "#cfc6ba")}
  </svg>`;
}

export function dust(side = 96): Pixels {
  const field = noise(4);
  return square(side, (column, row) => {
    const [x, y] = [across(column, side), across(row, side)];
    const billow = 0.65 + layered(field, x * 1.8, y * 1.8, 0.5, 3) * 1.3;
    return [255, 255, 255, Math.min(255, Math.max(0, 255 * billow * smoothstep(1, 0, Math.hypot(x, y)) ** 1.4))];
  });
}

/** A star with four rays. */
export function glint(side = 64): Pixels {
  return square(side, (column, row) => {
    const [x, y] = [Math.abs(across(column, side)), Math.abs(across(row, side))];
    const light = 0.006 / (x * y + 0.06 * (x * x + y * y) + 0.002);
    return [255, 255, 255, 255 * Math.min(1, light) * smoothstep(1, 0.1, Math.hypot(x, y))];
  });
}

/** A soft light with uneven rays. */
export function beams(side = 192): Pixels {
  const field = noise(9);
  return square(side, (column, row) => {
    const [x, y] = [across(column, side), across(row, side)];
    const out = Math.hypot(x, y);
    const beam = smoothstep(-0.15, 0.4, layered(field, (x / out) * 4, (y / out) * 4, 0.5, 2));
    const glow = 0.6 * smoothstep(0.85, 0, out) + 0.55 * beam * smoothstep(1, 0.2, out) * smoothstep(0, 0.25, out);
    return [255, 255, 255, 255 * Math.min(1, glow)];
  });
}
