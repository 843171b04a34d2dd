/*
 * Draws a white rounded square, which the harness bundle tints and resizes.
 */
import type { Pictures } from "#art/recipe";

const svg = (body: string) => `<svg xmlns="http://www.w3.org/2000/svg" width="120" height="120">${body}</svg>`;

export default {
  pad: { draw: () => svg('<rect width="120" height="120" rx="28" fill="#fff"/>'), slices: 30, density: 2 },
} satisfies Pictures;
