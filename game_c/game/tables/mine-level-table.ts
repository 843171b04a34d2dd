export interface MineRow {
  id: number;
  /** Number of stones. */
  num: number;
  /** Probability that a stone shows a crack. */
  lh: number;
  /** Cumulative thresholds: a random number selects the first one that isn't below it. */
  rate: { rate: number; lv: number }[];
}

const grades = (lowest: number, thresholds: number[]) => thresholds.map((rate, step) => ({ rate, lv: lowest + step }));

const POOR = grades(0, [0.25, 0.55, 0.8, 1]);
const FAIR = grades(0, [0.2, 0.4, 0.6000000000000001, 0.8, 1]);
const RICH = grades(0, [0.25, 0.3, 0.4, 0.65, 0.8500000000000001, 1]);

export const MineLevelTable: Record<number, MineRow> = {
  2: { id: 2, num: 2, lh: 0, rate: grades(1, [1]) },
  3: { id: 3, num: 3, lh: 0.1, rate: POOR },
  4: { id: 4, num: 4, lh: 0.1, rate: POOR },
  5: { id: 5, num: 5, lh: 0.2, rate: FAIR },
  6: { id: 6, num: 6, lh: 0.2, rate: FAIR },
  7: { id: 7, num: 7, lh: 0.2, rate: FAIR },
  8: { id: 8, num: 8, lh: 0.3, rate: RICH },
  9: { id: 9, num: 9, lh: 0.3, rate: RICH },
  10: { id: 10, num: 9, lh: 0, rate: grades(3, [0.3, 0.7, 1]) },
};
