import { KeltoPriceValue } from "../../../kelto/value/price-value";

export const STONE_PRICES = new KeltoPriceValue({
  gradeRatio: [300, 1500, 4000, 8000],
  gradeArea: [100, 200, 300, 400],
  colorRatio: [5000, 9000, 18000],
  colorArea: [1000, 2000, 3000],
  crackPrice: [12000, 24000],
  areaRatios: [1, 1, 1, 1],
  jadeGradeRatio: [60, 250, 600, 1200],
  jadeColorRatio: [800, 1500, 3000],
  jadeCrackRatio: [2000, 4000],
});
