import type { Point } from "#engine/math";
import type { MaterialKind } from "./material-kind";

/** Places are measured from the stone's middle, y up; angles are radians. */
export interface StonePiece extends Point {
  spriteIndex: number;
  rotation: number;
  scale: number;
  kind: MaterialKind;
}

/** All that a seed and a quality make of a stone. It is never stored. */
export interface StoneData {
  seed: number;
  baseShapeIndex: number;
  baseScale: number;
  baseRotation: number;
  /** From -1 to 1 on each axis. */
  skinTexNormOffset: Point;
  stoneTexNormOffset: Point;
  seeds: StonePiece[];
  ses: StonePiece[];
  shallowCracks: StonePiece[];
  deepCracks: StonePiece[];
}

export type Range = readonly [least: number, most: number];

export interface PieceRule {
  count: number;
  spawnRadius: number;
  scaleRange: Range;
  spritePoolSize: number;
  /** The last three count for seeds and colour only; cracks are scattered. */
  placementAttempts?: number;
  /** Room left between two pieces of a kind; 0 lets them overlap. */
  minCenterDist?: number;
  /** Share of the spawn radius that a piece of scale 1 takes. */
  occupancyScale?: number;
}

export interface StoneGenRules {
  baseShapePoolSize: number;
  quality: number;
  seed: PieceRule;
  se: PieceRule;
  shallowCrack: PieceRule;
  deepCrack: PieceRule;
}
