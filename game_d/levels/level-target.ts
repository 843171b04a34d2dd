import { SAMPLES } from "./blank";
import { planOf } from "./plan";

/** By model number. Older than the designs, whose outlines were drawn to match these rows. */
export const FIXED_TARGETS: Readonly<Record<number, readonly number[]>> = {
  1: [
    0.035, 0.088, 0.14, 0.193, 0.246, 0.301, 0.33, 0.33, 0.33, 0.33, 0.33, 0.33, 0.33, 0.27, 0.25, 0.25, 0.25, 0.25,
    0.25, 0.25,
  ],
  3: [
    0.018, 0, 0.033, 0.061, 0.089, 0.092, 0.096, 0.108, 0.138, 0.126, 0.126, 0.126, 0.126, 0.126, 0.126, 0.126, 0.12,
    0.12, 0.12, 0.12,
  ],
  4: [0, 0, 0, 0, 0, 0.36, 0.413, 0.465, 0.458, 0.276, 0.322, 0.298, 0.245, 0.192, 0.14, 0.087, 0, 0, 0, 0],
  5: [0, 0, 0, 0, 0, 0.402, 0.402, 0.248, 0.362, 0.224, 0.384, 0.21, 0.198, 0.198, 0.198, 0.198, 0, 0, 0, 0],
  // biome-ignore lint/suspicious/noApproximativeNumericConstant: a height
  14: [0, 0, 0, 0, 0, 0.663, 0.701, 0.754, 0.58, 0.58, 0.622, 0.67, 0.434, 0.487, 0.581, 0.748, 0, 0, 0, 0],
};

/** The heights with which a model's finished blade is compared, from the tip in steps of 0.1. */
export function LevelTarget(modelIndex: number): readonly number[] {
  return FIXED_TARGETS[modelIndex + 1] ?? plannedHeights(modelIndex);
}

export function plannedHeights(modelIndex: number): number[] {
  const { top, low } = planOf(modelIndex).blade;
  return Array.from({ length: SAMPLES }, (_, sample) => {
    const k = (sample * top.length) / SAMPLES;
    return Math.round((top[k] - low[k]) * 1000) / 1000;
  });
}
