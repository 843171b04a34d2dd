import type { Shape } from "#engine/space";

/**
 * Something to swing at: about 1.9 high, its origin in the middle, its front towards -z. Its outline must be
 * distinctive.
 */
export interface Target {
  name: string;
  /** Colour of the cut surfaces. */
  flesh: number;
  /** Colours of the fragments that a cut throws off. */
  crumbs: number[];
  parts(): Shape[];
}
