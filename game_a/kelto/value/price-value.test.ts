import { expect, test } from "vitest";
import { type Areas, KeltoPriceValue } from "./price-value";

const prices = new KeltoPriceValue();
const areas = (some: Partial<Areas>): Areas => ({ jadeAreas: [], colorAreas: [], crackAreas: [], ...some });
const mixed = areas({ jadeAreas: [0, 300], colorAreas: [0, 60], crackAreas: [40] });

test.each([
  ["half open, all plain", 500, areas({ jadeAreas: [500] }), 0, 1550],
  ["colour and a crack", 400, mixed, 2, 2298],
  ["a shape beyond the table", 400, mixed, 6, 2298],
  ["closed", 0, mixed, 0, 0],
  ["nothing but cracks", 100, areas({ crackAreas: [50, 50] }), 0, 0],
  ["cracks leave the price of the bulk", 400, areas({ jadeAreas: [300], crackAreas: [0, 100] }), 0, 30],
])("a raw stone: %s", (_, open, seen, shape, gold) => {
  expect(prices.getPrice(1000, open, seen, shape)).toBe(gold);
});

test.each([
  ["fine jade", areas({ jadeAreas: [0, 100] }), 3.5, 1, 28000],
  ["a fifth green", areas({ jadeAreas: [0, 80], colorAreas: [0, 20] }), 2.7, 0.6, 58968],
  ["more crack than jade", areas({ jadeAreas: [80], crackAreas: [20] }), 2, 1, 0],
])("a carving: %s", (_, cut, price, scale, gold) => {
  expect(prices.getJadePrice({ ...cut, area: 100, price, scale })).toBe(gold);
});
