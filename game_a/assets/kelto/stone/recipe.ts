// Never change these values: the contents of all saved stones depend on them.
import type { PoolName, Recipe } from "../../../kelto/stone/rules";

const four = (name: string, first = 1) => [0, 1, 2, 3].map((index) => `${name}_${first + index}`);

/** Names of the pictures in "stone/". */
export const POOLS: Record<PoolName, string[]> = {
  baseShapes: four("shape", 0),
  seedSprites: ["seed_plain", "seed_nuo_1", "seed_nuo_2", "seed_boli"],
  seSprites: four("se"),
  shallowCrackSprites: four("crack_shallow"),
  deepCrackSprites: four("crack_deep"),
};

export const RECIPE: Omit<Recipe, "quality"> = {
  seedCount: 6,
  seCount: 3,
  shallowCrackCount: 3,
  deepCrackCount: 1,
  seedScaleRange: [0.5, 0.9],
  seScaleRange: [0.55, 1.2],
  crackScaleRange: [0.3, 0.7],
};
