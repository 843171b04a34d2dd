import { box, fill, type Markup, radial, svg } from "#art/kit";

/**
 * Backgrounds are drawn for a tall phone. On shorter ones they extend beyond the page, or their middle part shrinks.
 */
export const WIDTH = 750;
export const HEIGHT = 1624;

/** A box across the whole width and slightly beyond, so that blurs don't fade at the edges. */
export const band = (y: number, height: number) => box(-40, y, WIDTH + 80, height);

/** Darkens the page towards its edges. */
export function page(...body: Markup[]): string {
  return svg(WIDTH, HEIGHT, body, vignette());
}

export function vignette(): string {
  const darkness = radial("#2a0d02@.42@0 #2a0d02@.52@.03 #2a0d02@.62@.13 #220a02@1@.71", [0.5, 0.46, 0.75]);
  return fill(box(0, 0, WIDTH, HEIGHT), darkness);
}
