import { expect, it } from "vitest";
import { Dao } from "../../scripts/core/dao";
import { BUILDING_ID, ITEM_TYPE } from "../../scripts/core/enums";
import { ROWS } from "../tables";
import { ITEMS, idOf, itemOf } from ".";

const { Shop, Cairn, WishTree, Farm, Fish, Hunt, Pub, IdentifyPool, Slicing, Auction, IndentRandom } = ROWS;
const MEDICINE = idOf("感冒药");
const FIRST_STOCK = 9;

it("has unique ids, and contains those that the code uses", () => {
  const ids = ITEMS.map(({ ItemId }) => ItemId);
  expect(new Set(ids).size).toBe(ids.length);
  expect([Dao.goldId, ...Dao.fristRandomIndentItemIdArr].filter((id) => !ids.includes(id))).toEqual([]);
});

it("has each item in the right pool, only once, and enough of each kind", () => {
  const tables = Object.entries({ shop: Shop, quarry: Cairn, wish: WishTree, farm: Farm, fishery: Fish, hunt: Hunt });
  const more = Object.entries({ pub: Pub, jadeSlicing: Slicing, auction: Auction, jade: IdentifyPool });
  for (const [building, rows] of [...tables, ...more]) {
    const poolOf = (row: object) =>
      building === "jade" ? 0 : (Reflect.get(row, "PoolId") ?? Reflect.get(row, "Pool") ?? 0);
    const home = BUILDING_ID[building as keyof typeof BUILDING_ID];
    expect(rows.filter(({ ItemId }) => itemOf(ItemId).BuildId !== home)).toEqual([]);
    for (const pool of new Set(rows.map(poolOf))) {
      const found = rows.filter((row) => poolOf(row) === pool);
      expect(new Set(found.map(({ ItemId }) => ItemId)).size, `${building}, pool ${pool}`).toBe(found.length);
      const always = found.filter(({ TaskId }) => !TaskId).length;
      if (building !== "farm") expect(always, `${building}, pool ${pool}`).toBeGreaterThanOrEqual(5);
    }
  }
});

it("has a seed for each crop, and five goods for an order from any building", () => {
  const seeds = ITEMS.map(({ Crops }) => Crops);
  expect(Farm.filter(({ ItemId }) => !seeds.includes(ItemId))).toEqual([]);
  for (const id of new Set(IndentRandom.map(({ BuildId }) => BuildId)))
    expect(IndentRandom.filter(({ BuildId }) => BuildId === id).length).toBeGreaterThanOrEqual(5);
});

it("doesn't sell the jades of the story, but all ordinary items", () => {
  expect(Slicing.filter(({ ItemId, TaskId }) => TaskId && !itemOf(ItemId).Shelving)).toEqual([]);
  expect(Shop.filter(({ ItemId, Visible }) => !Visible && itemOf(ItemId).Shelving)).toEqual([]);
  const single = ITEMS.filter(({ Type }) => Type === ITEM_TYPE.jade || Type === ITEM_TYPE.jadeSlicing);
  expect(single.filter(({ Dup }) => Dup !== 1)).toEqual([]);
});

it("has prices that allow a new player to buy only the medicine", () => {
  const { Cost: price } = itemOf(MEDICINE);
  const costs = Shop.slice(0, FIRST_STOCK).map(({ ItemId }) => itemOf(ItemId).Cost);
  expect(costs.filter((cost) => cost <= price)).toEqual([price]);
});
