import { KeltoPriceValue } from "../../../kelto/value/price-value";

/**
 * A gamble: of the stones that a careful player buys and carves, about one in four loses money, the middle one pays
 * double, and one in thirty pays ten times its price or more. Those are the ones with green in fine jade ("boli"). Sold
 * half open, a stone fetches about half of what it is worth carved, and tells by then which kind it is.
 * After a change, see `npm run shop-days -- --runs 40`.
 */
export const STONE_PRICES = new KeltoPriceValue({
  gradeRatio: [100, 110, 120, 240],
  gradeArea: [700, 750, 1500, 2000],
  colorRatio: [2500, 4200, 31000],
  colorArea: [600, 1500, 15000],
  crackPrice: [22000, 28000],
  // The factor of each shape, by the amount of stone in it.
  areaRatios: [0.8, 1.05, 1.05, 1],
  jadeGradeRatio: [50, 120, 600, 1150],
  jadeColorRatio: [400, 1200, 8900],
  // A crack of 40 % takes the whole price of green over plain jade.
  jadeCrackRatio: [1000, 1500],
});
