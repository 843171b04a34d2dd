/*
 * Draws white and grey shapes as SVG text around a common centre.
 */
import type { Pictures } from "#art/recipe";

/**
 * The viewBox runs from -32 to 32, so the origin is the centre and a radius of 31 leaves a margin
 * of 1.
 */
const picture = (body: string) => ({
  draw: () => `<svg xmlns="http://www.w3.org/2000/svg" width="64" height="64" viewBox="-32 -32 64 64">${body}</svg>`,
});

const GLOW = `<radialGradient id="g"><stop stop-color="#fff"/><stop offset=".3" stop-color="#fff" stop-opacity=".4"/>
  <stop offset="1" stop-color="#fff" stop-opacity="0"/></radialGradient>`;

/**
 * The white part is drawn over the grey outline and leaves its lower side dark, which makes the
 * shape look solid.
 */
const grain = (outline: string, lit: string) =>
  picture(`<path d="${outline}" fill="#a8a8a8"/><path d="${lit}" fill="#fff"/>`);

export default {
  glow: picture(`${GLOW}<circle r="31" fill="url(#g)"/>`),
  star: picture(
    `${GLOW}<circle r="20" fill="url(#g)"/><path d="M0-31Q2-2 31 0Q2 2 0 31Q-2 2-31 0Q-2-2 0-31" fill="#fff"/>`,
  ),
  grain: grain("M-24-8-6-24 22-14 26 10 2 24-20 14z", "M-24-8-6-24 22-14 4 2z"),
  splinter: grain("M-28 6 4-16 28-6 10 16z", "M-28 6 4-16 28-6z"),
} satisfies Pictures;
