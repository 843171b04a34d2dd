import { KeltoPriceValue } from "../../../kelto/value/price-value";

/**
 * An ordinary stone, opened, shows about what careful carving makes of it: twice its cost. Green is worth four to five
 * times the jade that it lies in. After a change, see `npm run shop-days -- --runs 20`.
 */
export const STONE_PRICES = new KeltoPriceValue({
  gradeRatio: [500, 1500, 3500, 7000],
  gradeArea: [250, 500, 900, 1500],
  colorRatio: [5000, 9000, 18000],
  colorArea: [1500, 2500, 5000],
  crackPrice: [14000, 28000],
  // By how much stone there is in each shape.
  areaRatios: [0.8, 1.05, 1.05, 1],
  jadeGradeRatio: [180, 380, 750, 1500],
  jadeColorRatio: [1000, 1800, 3600],
  jadeCrackRatio: [1200, 2400],
});
