import type { Point } from "#engine/math";
import type { MaterialKind } from "./material-kind";

/** Positions are relative to the stone's middle, y up; angles in radians. */
export interface StonePiece extends Point {
  spriteIndex: number;
  rotation: number;
  scale: number;
  kind: MaterialKind;
}

/** Everything that is generated from a seed and a quality. It is never stored. */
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
  /** The last three only apply to white jade and colour; cracks are placed anywhere. */
  placementAttempts?: number;
  /** Minimum distance between two pieces of the same kind; 0 allows overlaps. */
  minCenterDist?: number;
  /** Space taken by a piece of scale 1, as a fraction of the spawn radius. */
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
