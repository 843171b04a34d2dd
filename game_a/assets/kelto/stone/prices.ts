import { KeltoPriceValue } from "../../../kelto/value/price-value";

/**
 * Half open, an ordinary stone fetches somewhat more than it cost; carved with care, far more. A carving gets its worth
 * from the green and loses it on a crack, so one that is laid anywhere makes much less.
 * After a change, see `npm run shop-days -- --runs 20`.
 */
export const STONE_PRICES = new KeltoPriceValue({
  gradeRatio: [500, 1500, 3500, 7000],
  gradeArea: [250, 500, 900, 1500],
  colorRatio: [5000, 9000, 18000],
  colorArea: [1500, 2500, 5000],
  crackPrice: [14000, 28000],
  // By how much stone there is in each shape.
  areaRatios: [0.8, 1.05, 1.05, 1],
  jadeGradeRatio: [60, 170, 520, 1000],
  jadeColorRatio: [1900, 3100, 5200],
  jadeCrackRatio: [14000, 28000],
});
