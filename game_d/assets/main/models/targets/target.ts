import type { Shape } from "#engine/space";

/** A thing to swing at: about 1.9 tall, its origin in the middle, its front towards -z, known by its outline alone. */
export interface Target {
  name: string;
  /** What a cut shows. */
  flesh: number;
  /** Of the bits that a cut throws. */
  crumbs: number[];
  parts(): Shape[];
}
