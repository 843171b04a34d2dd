import { afterEach, beforeEach, describe, expect, it, vi } from "vitest";
import { MemoryStore, storage } from "#engine/page";
import { timer } from "#engine/stage";
import { clock, loop, setRandomSource } from "#engine/time";
import { Fw } from "../framework";
import { GoodsControl } from "./goods-control";
import { MineLevelGenerator } from "./mine-level-generator";
import { restoreStates } from "./saves";
import { InitialState } from "./tables/initial-state";
import { PlatformConfTable } from "./tables/platform-conf-table";
import { settleUnfinishedPlay } from "./unfinished-play";

beforeEach(() => Fw.init(PlatformConfTable, InitialState, {}));

describe("works", () => {
  let works: GoodsControl;
  const load = (GoodsCache: string) => {
    storage.use(new MemoryStore({ GoodsCache }));
    works = new GoodsControl();
  };
  afterEach(() => timer.cancel(works));

  it.each([
    ["{}", 0, 1],
    ['{"1":{"lv":4}}', 4, 3],
    ['{"1":{"lv":3},"2":null,"3":{"lv":6},"4":{"lv":"x"},"12":{"lv":5}}', 3, 2],
    ["null", 0, 1],
    ["{oops", 0, 1],
  ])("from %s have %d stars, and are open up to %d", (text, star, maxId) => {
    vi.spyOn(console, "error").mockImplementation(() => {});
    load(text);
    expect(works).toMatchObject({ star, maxId });
  });

  it("have levels that only rise, and are all stored", () => {
    load("{}");
    const changes = vi.fn();
    Fw.on("StarChange", null, changes);
    for (const lv of [2, 1, 2]) works.updateGoodsLv(4, lv);
    expect(changes).toHaveBeenCalledOnce();
    expect(storage.get("GoodsCache")).toBe(
      '{"1":{"lv":0},"2":{"lv":0},"3":{"lv":0},"4":{"lv":2},"5":{"lv":0},"6":{"lv":0},"7":{"lv":0},"8":{"lv":0},"9":{"lv":0}}',
    );
  });

  it("add coins periodically, and only once after a pause", async () => {
    load('{"1":{"lv":1},"2":{"lv":5}}');
    restoreStates();
    await loop.step(2.9);
    expect(storage.get("coin")).toBe(null);
    await loop.step(7.3);
    expect(storage.get("coin")).toBe("1075");
    await clock.wind(60_000, async () => {});
    await loop.step(2);
    expect(storage.get("coin")).toBe("1140");
  });
});

describe("mines", () => {
  afterEach(() => setRandomSource(Math.random));

  it.each([
    [1, false, 2, "初级矿区", 500],
    [3, false, 4, "中级矿区", 500],
    [6, false, 7, "高级矿区", 500],
    [7, false, 8, "高级矿区", 1300],
    [50, false, 9, "高级矿区", 2000],
    [1, true, 9, "超级矿区", 2000],
  ])("at level %d (super: %s) give %d stones of %s for %d", (level, isSuper, stones, name, price) => {
    const batch = MineLevelGenerator.I.getLevelData(level, isSuper);
    expect(batch).toMatchObject({ level, name, price, stone: { length: stones } });
    expect(MineLevelGenerator.I.getLevelData2Price(level, isSuper)).toBe(price);
  });

  it("draw size, grade, left and right end, and show no jade on a stone without any", () => {
    const draws = [0.5, 0.25, 0.49, 0.99, 0, 0.26, 0.33, 0.67, 0, 0.99, 0.32, 0.66];
    setRandomSource(() => draws.shift()!);
    expect(MineLevelGenerator.I.getLevelData(2).stone).toMatchObject([
      { mesh: "ST1", scale: 1.15, lv: 0, cutLeft: 0, cutCenter: 0, cutRight: 1 },
      { mesh: "ST2", scale: 1, lv: 1, cutLeft: 1, cutCenter: 2, cutRight: 2 },
      { mesh: "ST3", lv: 3, cutLeft: 0, cutCenter: 2, cutRight: 1 },
    ]);
  });
});

it("the worth of an unfinished play stays owed until the coins could be stored", () => {
  vi.spyOn(console, "error").mockImplementation(() => {});
  const UnfinishedPlay = '{"coins":2000}';
  const store = new MemoryStore({ coin: "100", UnfinishedPlay });
  const write = vi.spyOn(store, "setItem").mockImplementation(() => {
    throw new Error("full");
  });
  storage.use(store);
  restoreStates();
  settleUnfinishedPlay();
  expect([Fw.state.coin, Object.fromEntries(store.texts)]).toEqual([2100, { coin: "100", UnfinishedPlay }]);
  write.mockRestore();
  Fw.state.coin += 5;
  expect(Object.fromEntries(store.texts)).toEqual({ coin: "2105" });
});
