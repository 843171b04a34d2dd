import type { Vec3 } from "#engine/math";
import type { Shape } from "#engine/space";
import { FROM_FELT, REACH, UNTOUCHED } from "../../../assets/main/models/works/chalk-coat";

/** How much farther away points seem if they face away from the felt, so that it doesn't polish through thin parts. */
const BEHIND = 0.8;
/** How far a point may face away without that, or the sides of reliefs would look torn. */
const SIDEWAYS = 0.25;

/**
 * The layer of chalk on a carving. Each stroke removes what lies near the felt, wherever that is on the texture, so no
 * seams show.
 */
export class Coat {
  readonly #distances: Float32Array;

  constructor(private readonly shape: Shape) {
    this.#distances = shape.values(FROM_FELT).fill(UNTOUCHED);
    shape.changed(FROM_FELT);
  }

  isChalky(corner: number): boolean {
    return this.#distances[corner] > REACH;
  }

  /**
   * `outwards` is the direction from the carving to the felt. Both are in the space of the shape. Returns the corner
   * nearest to the point.
   */
  rub({ x, y, z }: Vec3, outwards: Vec3): number {
    const { shape } = this;
    const [positions, normals, distances] = [shape.values("position"), shape.values("normal"), this.#distances];
    let [nearest, least] = [0, Infinity];
    for (let corner = 0, at = 0; corner < distances.length; corner++, at += 3) {
      const [aside, above, before] = [positions[at] - x, positions[at + 1] - y, positions[at + 2] - z];
      const square = aside * aside + above * above + before * before;
      if (square < least) [nearest, least] = [corner, square];
      const known = distances[corner];
      if (square >= known * known) continue;
      const facing = normals[at] * outwards.x + normals[at + 1] * outwards.y + normals[at + 2] * outwards.z;
      distances[corner] = Math.min(known, Math.sqrt(square) + BEHIND * Math.max(0, -facing - SIDEWAYS));
    }
    shape.changed(FROM_FELT);
    return nearest;
  }
}
