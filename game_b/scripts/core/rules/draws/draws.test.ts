import { expect, test } from "vitest";
import { tables } from "../../../../data";
import { Core } from "../../core";
import { BUILDING_ID } from "../../enums";
import { DATA_NAME } from "../../save/data-name";
import type { JadeData } from "../../save/records";
import { addRandomIndent } from "../orders/random-order";
import { addTaskItemAdNum, createTaskData } from "../tasks/task-records";
import { startGame } from "../test-game";
import * as draws from ".";

const FILES = tables();
const ROPE = { ropes: 1, bIronChain: false, peopleNum: 0 } as const;
const ROPES = { ...ROPE, ropes: 5 } as const;

interface Row {
  ItemId: number;
}
const idsOf = (rows: readonly Row[] = []) => rows.map(({ ItemId }) => ItemId);

/** The ids and weights of a table's rows. */
const byWeight = (table: string, isIn = (_row: Record<string, string | number>) => true) =>
  FILES[table].filter(isIn).map(({ ItemId, Weight }) => [Number(ItemId), Number(Weight)] as const);

/** Selects a kind of seed by weight, then a pool, then a row. Most draws return nothing. */
function seedWeights(): (readonly [number, number])[] {
  const kinds = FILES.FarmPool.filter(({ Type }) => Type === 1);
  return kinds.flatMap(({ Weight, PoolId, PoolWeight }) => {
    const [pools, weights]: number[][] = PoolId ? [JSON.parse(`${PoolId}`), JSON.parse(`${PoolWeight}`)] : [[], []];
    const all = weights.reduce((sum, weight) => sum + weight, 0);
    if (pools.length === 0) return [[0, Number(Weight)] as const];
    return pools.flatMap((pool, at) => {
      const rows = byWeight("Farm", ({ PoolId }) => PoolId === pool);
      const total = rows.reduce((sum, [, weight]) => sum + weight, 0);
      return rows.map(([id, weight]) => [id, (Number(Weight) * weights[at] * weight) / all / total] as const);
    });
  });
}

test.each<[string, () => Row[], () => (readonly [number, number])[]]>([
  ["a wish", () => draws.drawWishes(0), () => byWeight("WishTree")],
  ["a fish", () => draws.drawFish(0), () => byWeight("Fish")],
  ["a stone", () => draws.drawQuarryFinds(0), () => byWeight("Cairn", ({ Pool }) => Pool === 0)],
  ["a prize", () => draws.drawPrize(false), () => byWeight("Pub", ({ TaskId }) => TaskId === 0)],
  ["a lot", () => [draws.drawAuctionItem()!], () => byWeight("Auction")],
  ["an animal", () => draws.drawHuntCatch({ ...ROPE, bIronChain: true }), () => byWeight("Hunt")],
  ["a seed", () => draws.drawSeeds(1), seedWeights],
])("in 10,000 draws, %s matches its weights", async (_name, draw, weights) => {
  await startGame();
  const times = new Map<number, number>();
  for (let count = 0; count < 10_000; count++) {
    const id = draw()[0]?.ItemId ?? 0;
    times.set(id, (times.get(id) ?? 0) + 1);
  }
  const expected = new Map<number, number>();
  const total = weights().reduce((sum, [, weight]) => sum + weight, 0);
  for (const [id, weight] of weights()) expected.set(id, (expected.get(id) ?? 0) + (10_000 * weight) / total);
  expect([...times.keys()].filter((id) => !expected.has(id))).toEqual([]);
  // Allows five standard deviations, plus a constant for very rare items.
  for (const [id, mean] of expected)
    expect(Math.abs((times.get(id) ?? 0) - mean), `${id} beside ${mean}`).toBeLessThan(5 * Math.sqrt(mean) + 3);
});

test("a draw ends when all possible rows were drawn", async () => {
  const [rows, one] = [FILES.WishTree.filter(({ Pool, TaskId }) => Pool === 1 && TaskId === 0), { Weight: 0 }];
  await startGame({
    WishTree: [...rows.slice(0, 3), { ...rows[3], ...one }],
    Shop: FILES.Shop.slice(0, 4),
    Farm: FILES.Farm.filter(({ PoolId }) => PoolId === 100 || PoolId === 101).slice(0, 5),
    IndentRandom: FILES.IndentRandom.filter(({ BuildId }) => BuildId === BUILDING_ID.shop).slice(0, 2),
  });
  expect(idsOf(draws.drawWishes(1)).sort()).toEqual(rows.slice(0, 3).map(({ ItemId }) => ItemId));
  expect(draws.drawGoods()).toHaveLength(4);
  expect(draws.drawSeeds(5).length).toBeLessThan(5);
  addRandomIndent(false);
  expect(Core.data.get(DATA_NAME.randomIndentData)?.itemDataArr).toHaveLength(2);
});

// For each page: a task that needs several of its items, and how many of them a paid draw contains if `AD_Num` is 0.
const PAID: [page: string, taskId: number, draw: () => Row[], certain: number][] = [
  ["wish tree", 10016, () => draws.drawWishes(1), 1],
  ["fishery", 10037, () => draws.drawFish(1), 1],
  ["hunt", 10044, () => draws.drawHuntCatch(ROPES), 1],
  ["farm", 10056, () => draws.drawSeeds(5), 1],
  ["quarry", 10008, () => draws.drawQuarryFinds(1), 1],
  ["pub", 10086, () => draws.drawPrize(true), 1],
  ["jade stall", 10090, () => draws.drawJades(), 4],
  ["shop", 10036, () => draws.drawGoods(), 3],
];

const needed = (rows: Row[], taskId: number) => {
  const wanted = Core.config.getTaskConfig(taskId)!.Requirement!.map(([itemId]) => itemId);
  return idsOf(rows).filter((id) => wanted.includes(id)).length;
};
const paced = (pace: number) => FILES.Task.map((row) => ({ ...row, AD_Num: JSON.stringify(Array(5).fill(pace)) }));

test.each(PAID)(
  "%s: what a task needs comes with each paid draw, or at its pace",
  async (_page, taskId, draw, certain) => {
    await startGame({ Task: paced(0) });
    createTaskData(taskId);
    for (let count = 0; count < 20; count++) expect(needed(draw(), taskId)).toBe(certain);

    await startGame({ Task: paced(2) });
    createTaskData(taskId);
    const given = [1, 2, 3, 4].map(() => {
      addTaskItemAdNum();
      return needed(draw(), taskId);
    });
    expect(given).toEqual([0, 1, 0, 1]);
  },
);

test.each<[string, number, () => Row[] | undefined, number]>([
  ["wish tree", 10016, () => draws.drawWishes(0), 1],
  ["fishery", 10037, () => draws.drawFish(0), 1],
  ["hunt, though the rope caught nothing", 10044, () => draws.drawHuntCatch({ ...ROPE, peopleNum: 1 }), 1],
  ["farm", 10056, () => draws.drawSeeds(1), 1],
  ["quarry", 10008, () => draws.drawQuarryFinds(0), 1],
  ["jade stall", 10090, () => draws.drawFreeJades(), 3],
  ["shop", 10036, () => draws.drawFreeGoods(), 3],
  ["shop, for common goods", 11008, () => draws.drawFreeGoods(), 1],
])("%s: needed items are drawn without a video, unless the task has a pace", async (_page, taskId, draw, certain) => {
  await startGame({ Task: paced(0) });
  createTaskData(taskId);
  for (let count = 0; count < 20; count++) expect(needed(draw()!, taskId)).toBe(certain);
  await startGame({ Task: paced(1) });
  createTaskData(taskId);
  // It can still be drawn by chance from the whole table.
  const lucky = Array.from({ length: 50 }, () => needed(draw()!, taskId)).filter((count) => count > 0);
  expect(lucky.length).toBeLessThan(10);
});

test("a needed item is promised where a paid draw yields it, until the player has it", async () => {
  const { wish, hunt, quarry, fishery, farm, shop } = BUILDING_ID;
  const promising = () => [wish, hunt, quarry, fishery, farm, shop].filter(draws.isNeedDrawn);
  for (const [taskId, buildings] of [
    [10016, [wish]],
    [10044, [hunt]],
    [10008, [quarry]],
    [10037, [fishery]],
    [10056, [farm]],
    [10036, [shop]],
  ] as const) {
    await startGame();
    expect(promising()).toEqual([]);
    createTaskData(taskId);
    expect(promising(), `task ${taskId}`).toEqual(buildings);
    for (const [itemId, itemNum] of Core.config.getTaskConfig(taskId)!.Requirement!)
      Core.data.addItem(itemId, { itemNum, bHint: false });
    expect(promising(), `task ${taskId}, with its items`).toEqual([]);
  }
});

test("a fourth stone, for which the stall has no card, isn't offered", async () => {
  await startGame({ Task: paced(0) });
  createTaskData(10090);
  const wanted = Core.config.getTaskConfig(10090)!.Requirement![0][0];
  const stall = [120001, 120002, 120003, wanted].map((itemId) => {
    const { IdenId } = Core.config.get("IdentifyPool").find(({ ItemId }) => ItemId === itemId)!;
    return { jadeId: IdenId, jadeNum: 1 } as JadeData;
  });
  Core.data.set(DATA_NAME.jadeDataArr, { value: stall });
  expect(draws.drawFreeJades()).toHaveLength(3);
  Core.data.set(DATA_NAME.jadeDataArr, { value: stall.slice(1) });
  expect(draws.drawFreeJades()).toBeUndefined();
});

test("a stall that is sold out gets new stones if a task needs a jade, and the player has none to cut", async () => {
  await startGame();
  Core.data.set(DATA_NAME.jadeDataArr, { value: [1, 2, 3].map((jadeId) => ({ jadeId, jadeNum: 0 }) as JadeData) });
  expect(draws.drawFreeJades()).toBeUndefined();
  createTaskData(10121);
  expect(draws.drawFreeJades()).toHaveLength(3);
  Core.data.addItem(120001);
  expect(draws.drawFreeJades()).toBeUndefined();
});

test("items that the random order needs are drawn first, but only at its building", async () => {
  await startGame();
  const [common, rare] = [50007, 50013];
  addRandomIndent(false, true, BUILDING_ID.quarry, [common, 51022, 50011, rare]);
  for (let count = 0; count < 20; count++) expect(draws.drawQuarryFinds(1)[0].ItemId).toBe(rare);
  Core.data.addItem(rare);
  for (const id of [51022, 50011]) Core.data.addItem(id);
  expect(draws.drawQuarryFinds(1)[0].ItemId).toBe(common);
  const free = Array.from({ length: 1000 }, () => draws.drawQuarryFinds(0)[0].ItemId).filter((id) => id === common);
  expect(free.length / 1000).toBeCloseTo(0.33 + 0.67 * (79 / 729), 1);

  addRandomIndent(false, false, BUILDING_ID.auction, [150013]);
  expect(draws.drawAuctionItem()?.ItemId).toBe(150013);
  expect(Array.from({ length: 20 }, () => draws.drawQuarryFinds(1)[0].ItemId)).not.toEqual(Array(20).fill(common));
});

test("at the auction, a needed item without a pace is drawn by chance", async () => {
  const task = { ...FILES.Task[0], Requirement: "[[150013,1]]", BuildId: BUILDING_ID.auction };
  for (const [pace, least, most] of [
    [0, 0, 60],
    [1, 100, 100],
  ]) {
    await startGame({ Task: [{ ...task, AD_Num: `[${pace}]` }] });
    createTaskData(10001);
    const times = Array.from({ length: 100 }, draws.drawAuctionItem).filter((row) => row?.ItemId === 150013).length;
    expect(times).toBeGreaterThanOrEqual(least);
    expect(times).toBeLessThanOrEqual(most);
  }
});

test("a shop isn't restocked if no item is needed, or if the needed ones are offered", async () => {
  await startGame();
  expect(draws.drawFreeGoods()).toBeUndefined();
  createTaskData(10036);
  const stock = draws.drawFreeGoods()!;
  Core.data.set(DATA_NAME.shopData, { value: stock.map(({ ItemId }) => ({ itemId: ItemId, itemNum: 1 })) });
  expect(draws.drawFreeGoods()).toBeUndefined();
  for (const good of Core.data.get(DATA_NAME.shopData)) good.itemNum = 0;
  expect(draws.drawFreeGoods()).toHaveLength(9);
});
