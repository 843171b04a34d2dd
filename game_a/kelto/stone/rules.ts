import { clamp, lerp } from "#engine/math";
import type { Range, StoneGenRules } from "./stone-data";

/** The maximum contents of a stone; the quality determines how much of it is used. */
export interface Recipe {
  quality: number;
  seedCount: number;
  seCount: number;
  shallowCrackCount: number;
  deepCrackCount: number;
  seedScaleRange: Range;
  seScaleRange: Range;
  crackScaleRange: Range;
}

export type PoolName = "baseShapes" | "seedSprites" | "seSprites" | "shallowCrackSprites" | "deepCrackSprites";
type Pools = Record<PoolName, readonly unknown[]>;

/** Better stones have more, larger and more widely spaced colour pieces, and fewer cracks. */
export function buildRules(recipe: Recipe, pools: Pools | null, radius: number): StoneGenRules {
  const quality = clamp(recipe.quality, 0, 1);
  const sizeOf = (pool: PoolName) => pools?.[pool].length ?? 0;
  const [least, most] = recipe.seScaleRange;
  const span = most - least;
  const cracks = (count: number, pool: PoolName) => ({
    count: Math.round(count * (1 - quality)),
    scaleRange: recipe.crackScaleRange,
    spawnRadius: 0.95 * radius,
    spritePoolSize: sizeOf(pool),
  });
  return {
    baseShapePoolSize: sizeOf("baseShapes"),
    quality,
    seed: {
      count: recipe.seedCount,
      scaleRange: recipe.seedScaleRange,
      spawnRadius: 0.9 * radius,
      spritePoolSize: sizeOf("seedSprites"),
      occupancyScale: 0.4,
      minCenterDist: lerp(16, 32, quality),
      placementAttempts: 48,
    },
    se: {
      count: Math.round(recipe.seCount * (0.35 + 0.65 * quality)),
      scaleRange: [lerp(least, least + 0.4 * span, quality), lerp(least + 0.5 * span, most, quality)],
      spawnRadius: 0.85 * radius,
      spritePoolSize: sizeOf("seSprites"),
      occupancyScale: 0.34,
      minCenterDist: lerp(28, 56, quality),
      placementAttempts: 64,
    },
    shallowCrack: cracks(recipe.shallowCrackCount, "shallowCrackSprites"),
    deepCrack: cracks(recipe.deepCrackCount, "deepCrackSprites"),
  };
}

/** Parses "0.2, 0.6"; anything else gives 0.5 to 1. */
export function parseRange(text: string): Range {
  const ends = text.split(",").map(Number.parseFloat);
  return ends.length === 2 && !ends.some(Number.isNaN) ? [ends[0], ends[1]] : [0.5, 1];
}
