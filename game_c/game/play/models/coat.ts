import type { Vec3 } from "#engine/math";
import type { Shape } from "#engine/space";
import { FROM_FELT, REACH, UNTOUCHED } from "../../../assets/main/models/works/chalk-coat";

/** How much farther away points seem that face away from the felt, so that it doesn't polish through thin parts. */
const BEHIND = 0.6;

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

  /** `outwards` is the direction from the carving to the felt. Both are in the space of the shape. */
  rub({ x, y, z }: Vec3, outwards: Vec3): void {
    const [positions, normals, distances] = [
      this.shape.values("position"),
      this.shape.values("normal"),
      this.#distances,
    ];
    for (let corner = 0, at = 0; corner < distances.length; corner++, at += 3) {
      const far = Math.sqrt((positions[at] - x) ** 2 + (positions[at + 1] - y) ** 2 + (positions[at + 2] - z) ** 2);
      if (far >= distances[corner]) continue;
      const facing = normals[at] * outwards.x + normals[at + 1] * outwards.y + normals[at + 2] * outwards.z;
      distances[corner] = Math.min(distances[corner], far + BEHIND * Math.max(0, -facing));
    }
    this.shape.changed(FROM_FELT);
  }
}
