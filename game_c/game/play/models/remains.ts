import { toDegrees, toRadians, Vec3 } from "#engine/math";
import type { Shape } from "#engine/space";
import { foremost } from "../../../assets/main/models/works/coverage";
import type { Coat } from "./coat";
import type { RubbedShare } from "./rubbed-share";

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

/** A vertex. Its `place` is on the texture. */
export interface Spot {
  position: Vec3;
  normal: Vec3;
  place: [u: number, v: number];
}

/** Finds vertices of a carving, and the chalk that is left on it. */
export class Remains {
  /** The vertices that are visible from each side. */
  readonly #sides: number[][] = [];
  readonly #positions: ArrayLike<number>;
  readonly #places: ArrayLike<number>;

  constructor(
    private readonly shape: Shape,
    private readonly coat: Coat,
    private readonly rubbed: RubbedShare,
  ) {
    this.#positions = shape.values("position");
    this.#places = shape.values("uv");
  }

  /** Examines one side for each call, because all of them would take too long for one frame. */
  examine(): void {
    if (this.#sides.length < SIDES) this.#sides.push(foremost(this.shape, (this.#sides.length * 2 * Math.PI) / SIDES));
  }

  placeOf(vertex: number): Spot["place"] {
    return [this.#places[vertex * 2], this.#places[vertex * 2 + 1]];
  }

  /** The nearest vertex that strokes have missed. Null if there is none within `reach`. */
  nearestMissed({ x, y, z }: Vec3, reach: number): Spot | null {
    if (reach === 0) return null;
    const positions = this.#positions;
    let [nearest, least] = [-1, reach ** 2];
    for (let at = 0; at < positions.length; at += 3) {
      const far = (positions[at] - x) ** 2 + (positions[at + 1] - y) ** 2 + (positions[at + 2] - z) ** 2;
      if (far < least && this.#isMissed(at / 3)) [nearest, least] = [at / 3, far];
    }
    if (nearest < 0) return null;
    const [position, normal] = ["position", "normal"].map((name) => {
      const [x, y, z] = this.shape.values(name).subarray(nearest * 3);
      return new Vec3(x, y, z);
    });
    return { position, normal, place: this.placeOf(nearest) };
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
      if (!this.coat.isChalky(vertex)) continue;
      const aside = acrossAt(turn, positions[vertex * 3], positions[vertex * 3 + 2]) - x;
      weight += 1 / (1 + NEARNESS * (aside ** 2 + (positions[vertex * 3 + 1] - y) ** 2));
    }
    return weight;
  }

  #isMissed(vertex: number): boolean {
    return this.coat.isChalky(vertex) || !this.rubbed.has(...this.placeOf(vertex));
  }
}
