export const WINNING_SCORE = 0.6;

export function errorSum(heights: readonly number[], target: readonly number[]): number {
  return heights.reduce((sum, height, sample) => sum + Math.abs(height - target[sample]), 0);
}

/** At most 1, but it may be negative. */
export function scoreOf(level: number, error: number): number {
  return 1 - strictness(level) * error;
}

function strictness(level: number): number {
  if (level <= 2) return 0.05;
  return level <= 20 ? 0.2 + level / 200 : Math.min(1, 0.3 + level / 1000);
}
