import { toDegrees, toRadians, type Vec3 } from "#engine/math";
import type { Shape } from "#engine/space";
import { foremost } from "../../../assets/main/models/works/coverage";
import type { Coat } from "./coat";

const SIDES = 12;
/** How much less a side counts if the carving must be turned half around to show it. */
const DETOUR = 0.5;

/** How much chalk near the felt counts more than chalk far from it. */
const NEARNESS = 6;

/** How far to the right a point is after a rotation about the y axis. */
const acrossAt = (degrees: number, x: number, z: number) =>
  x * Math.cos(toRadians(degrees)) + z * Math.sin(toRadians(degrees));

/** The difference between two angles in degrees, from -180 to 180. */
export const turnBetween = (from: number, to: number) => ((((to - from + 180) % 360) + 360) % 360) - 180;

/** Finds vertices of a carving, and the chalk that is left on it. */
export class Remains {
  /** The vertices that are visible from each side. */
  readonly #sides: number[][] = [];
  readonly #positions: ArrayLike<number>;
  readonly #places: ArrayLike<number>;

  constructor(
    private readonly shape: Shape,
    private readonly coat: Coat,
  ) {
    this.#positions = shape.values("position");
    this.#places = shape.values("uv");
  }

  /** Examines one side for each call, because all of them would take too long for one frame. */
  examine(): void {
    if (this.#sides.length < SIDES) this.#sides.push(foremost(this.shape, (this.#sides.length * 2 * Math.PI) / SIDES));
  }

  /** Texture coordinates of the vertex nearest to a point. */
  nearest(point: Vec3): [u: number, v: number] {
    return this.#nearest(point, Infinity, () => true)!;
  }

  /** The same, for the nearest vertex with chalk. Null if there is none within `reach`. */
  nearestChalk(point: Vec3, reach: number): [u: number, v: number] | null {
    return this.#nearest(point, reach, (vertex) => this.#isChalky(vertex));
  }

  /**
   * The rotation in degrees that brings most of the remaining chalk to the front and near the felt, or null if there is
   * none. The felt's position is in the space of the mesh, which is rotated by `eulerY`.
   */
  bestTurn(eulerY: number, felt: Vec3): number | null {
    const across = acrossAt(eulerY, felt.x, felt.z);
    let [best, most] = [null as number | null, 0];
    for (const [side, vertices] of this.#sides.entries()) {
      const turn = toDegrees((side * 2 * Math.PI) / SIDES);
      const detour = Math.abs(turnBetween(eulerY, turn)) / 180;
      const weight = this.#chalkNear(across, felt.y, turn, vertices) * (1 - DETOUR * detour);
      if (weight > most) [best, most] = [turn, weight];
    }
    return best;
  }

  #chalkNear(x: number, y: number, turn: number, vertices: number[]): number {
    const positions = this.#positions;
    let weight = 0;
    for (const vertex of vertices) {
      if (!this.#isChalky(vertex)) continue;
      const aside = acrossAt(turn, positions[vertex * 3], positions[vertex * 3 + 2]) - x;
      weight += 1 / (1 + NEARNESS * (aside ** 2 + (positions[vertex * 3 + 1] - y) ** 2));
    }
    return weight;
  }

  #isChalky(vertex: number): boolean {
    return this.coat.isChalky(this.#places[vertex * 2], this.#places[vertex * 2 + 1]);
  }

  #nearest({ x, y, z }: Vec3, reach: number, isWanted: (vertex: number) => boolean): [number, number] | null {
    const positions = this.#positions;
    let [nearest, least] = [-1, reach ** 2];
    for (let at = 0; at < positions.length; at += 3) {
      const far = (positions[at] - x) ** 2 + (positions[at + 1] - y) ** 2 + (positions[at + 2] - z) ** 2;
      if (far < least && isWanted(at / 3)) [nearest, least] = [at / 3, far];
    }
    return nearest < 0 ? null : [this.#places[nearest * 2], this.#places[nearest * 2 + 1]];
  }
}
