/*
 * Tests loading, repairing, changing and writing the save record against a store in memory. Most
 * tests pass a text to `load`, which replaces the store's content and reads it with a new
 * `DataMgr`, as after a restart. The tests of items and gold use `Core.data` from `startGame`
 * instead, and compare the messages and sounds in `callLog`. Writes are queued as microtasks, so a
 * test has to await something before it looks at the stored result.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { MemoryStore, storage } from "#engine/page";
import { Core } from "../core";
import { callLog, startGame } from "../rules/test-game";
import { DataMgr } from "./data-mgr";
import { DATA_NAME } from "./data-name";
import newPlayer from "./new-player.json";
import { StorageMgr } from "./storage-mgr";

const KEY = "pebko_localData";
const BOARD = 9003;
/**
 * Each unit gets its own entry and id in the bag, whereas `BOARD` has one entry with a count.
 */
const STONE = 120001;

const store = new MemoryStore();
const written = vi.spyOn(store, "setItem");
const logged = vi.spyOn(console, "error").mockImplementation(() => {});

const storedRecord = () => JSON.parse(store.getItem(KEY)!);

async function load(text?: string): Promise<DataMgr> {
  store.texts.clear();
  if (text !== undefined) store.texts.set(KEY, text);
  const data = new DataMgr();
  await data.init();
  return data;
}

beforeEach(async () => {
  storage.use(store);
  await startGame();
  // Starting the game may add calls of its own, so the log and the spies, which all tests share,
  // are emptied after it.
  callLog.length = 0;
  written.mockClear();
  logged.mockClear();
});

it("stores the record of a new player in the expected format", async () => {
  await load();
  // Loading sets the game version, which queues a write. That write runs before `load` resumes, so
  // the record is already stored here.
  expect(store.getItem(KEY)).toBe(JSON.stringify(newPlayer));
});

it("never shares a default", async () => {
  const [one, other] = [await load(), await load()];
  one.get(DATA_NAME.portraitIdArr).push(2);
  expect(other.get(DATA_NAME.portraitIdArr)).toEqual([1]);
});

const GUIDE = { bFinish: false, step: 1 };

// The last column holds the fields to compare. Where it is empty, only the log line is checked.
it.each([
  ["no record", "[1, 2]", {}],
  ["no JSON", '{"bagData":', {}],
  ["a district that no way leads to", '{"goOutArea":9}', { goOutArea: 2 }],
  ["a key of another kind", '{"currPortraitId":3,"farmGuideData":7}', { currPortraitId: 3, farmGuideData: GUIDE }],
  [
    "an entry without its number",
    '{"bagData":[{"itemId":9003,"itemNum":2},{"itemId":40003},null]}',
    { bagData: [{ itemId: BOARD, itemNum: 2 }] },
  ],
])("repairs %s, and logs one line", async (_, text, kept) => {
  const data = await load(text);
  expect(Object.fromEntries(Object.keys(kept).map((k) => [k, data.get({ k, v: null as unknown })]))).toEqual(kept);
  expect(logged).toHaveBeenCalledOnce();
});

// The last text is valid JSON, but its task lacks `finishedTaskItemArr`, so that field counts as
// damaged.
it.each(["{torn", "[1, 2]", '{"taskDataArr":[{"taskId":10004}]}'])("keeps %s under another key", async (text) => {
  await load(text);
  expect(store.getItem(`${KEY}_damaged`)).toBe(text);
});

it("gives new units ids that no other unit has, even if the last id was lost", async () => {
  // The missing counter falls back to 1, then rises to 7 + 1 = 8. The used-up unit still counts,
  // because its entry stays in the bag.
  const data = await load(JSON.stringify({ bagData: [{ itemId: STONE, itemNum: 0, itemUUID: 7 }] }));
  expect(data.createItemUUID()).toBe(8);
});

it("keeps unknown keys and ids, and the number of a newer version", async () => {
  const unknown = { fromLater: [1], gameVersion: "0.0.7", bagData: [{ itemId: 5, itemNum: 1 }] };
  const data = await load(JSON.stringify(unknown));
  // Loading changes nothing in this record. Without this call, the store would still hold the
  // input text and the comparison would prove nothing.
  data.save();
  await null;
  expect([storedRecord(), logged.mock.calls]).toEqual([expect.objectContaining(unknown), []]);
});

it("deletes only records of versions that are too old", async () => {
  const { Dao } = await import("../dao");
  Dao.gameVersionOfClearUserData = "0.0.5";
  // Each `load` reads its text before its first await, so the second call can't replace the first
  // one's text too early. A version equal to the limit is kept.
  const versions = ["0.0.4", "0.0.5"].map((gameVersion) => load(JSON.stringify({ gameVersion, currPortraitId: 2 })));
  const kept = (await Promise.all(versions)).map((data) => data.get(DATA_NAME.currPortraitId));
  Dao.gameVersionOfClearUserData = null;
  expect(kept).toEqual([1, 2]);
});

it("writes several changes at once, and nothing after the record was cleared", async () => {
  const data = await load();
  await null;
  written.mockClear();
  for (let time = 0; time < 5; time++) data.save();
  await null;
  // A new record starts at version 1, loading saves it once and the loop five times: 1 + 1 + 5 =
  // 7, with a single write for the loop.
  expect([written.mock.calls.length, storedRecord().dataVersion]).toEqual([1, 7]);
  store.texts.set("other game", "kept").set("jq_request_token", "secret");
  // This write is still pending when the record is cleared. It must find no record and skip, or
  // the deleted progress would return.
  data.save();
  await data.clearAllData();
  expect([...store.texts]).toEqual([["other game", "kept"]]);
});

it("continues if the storage is full, and logs it once", async () => {
  const data = await load();
  written.mockImplementation(() => {
    throw new Error("full");
  });
  for (let time = 0; time < 3; time++) {
    data.set(DATA_NAME.currPortraitId, { delta: 1 });
    // Lets each change attempt its own write, so three writes fail but only one is logged. The
    // value in memory still rises from 1 to 4.
    await null;
  }
  // `mockClear` keeps an implementation, so without this the later tests couldn't write either.
  written.mockRestore();
  expect([data.get(DATA_NAME.currPortraitId), logged.mock.calls.length]).toEqual([4, 1]);
});

it("stores items with prices separately, and stacks others", () => {
  const { data } = Core;
  data.addItem(STONE, { itemNum: 3, itemPrice: 500 });
  data.addItem(BOARD, { itemNum: 2 });
  data.addItem(BOARD);
  // Unit 2 drops to 0 but keeps its entry, so the stones add up to 1 + 0 + 1 = 2.
  data.subItem(STONE, { itemUUID: 2 });
  data.subItem(BOARD, { itemNum: 2, bHint: false });
  data.subItem(BOARD, { itemNum: 2 });
  const unit = { itemId: STONE, itemNum: 1, itemPrice: 500 };
  expect(data.get(DATA_NAME.bagData)).toEqual([
    { ...unit, itemUUID: 1 },
    { ...unit, itemUUID: 2, itemNum: 0 },
    { ...unit, itemUUID: 3 },
    { itemId: BOARD, itemNum: 1 },
  ]);
  expect([data.getItem(STONE).itemNum, callLog]).toEqual([
    2,
    ["获取[黑乌砂皮]x3", "获取[木板]x2", "获取[木板]x1", "扣除[黑乌砂皮]x1", "[木板] 数量不足!"],
  ]);
});

it("subtracts gold from the balance, or nothing if there isn't enough", () => {
  const { data } = Core;
  data.addItem(1, { itemNum: 100 });
  // Fails without a message, because `subItem` turns off the shortage hint for gold.
  data.subItem(1, { itemNum: 101 });
  data.subItem(1, { itemNum: 40, succCb: () => callLog.push("paid") });
  const gained = ["♪ btn", "coinFlyAct 3", "获取金钱x100", "♪ getGold"];
  const paid = ["♪ btn", "refreshCoin 60", "paid", "扣除[金钱]x40"];
  expect([data.getItem(1).itemNum, callLog]).toEqual([60, [...gained, ...paid]]);
});

it("keeps an unpaid reward after a restart, until it is paid once", async () => {
  const data = await load();
  data.owe([{ itemId: BOARD, itemNum: 1 }]);
  await null;
  const later = await load(store.getItem(KEY)!);
  // `settle` compares references, so the reward must come from the reloaded record and not from
  // `owe`.
  const [reward] = later.owedRewards;
  expect([reward, later.settle(reward), later.settle(reward), later.owedRewards]).toEqual([
    { itemDataArr: [{ itemId: BOARD, itemNum: 1 }] },
    true,
    false,
    [],
  ]);
});

it.each([
  ["20240315", 20240315, false],
  ["12.7", 12, false],
  ["1", 1, true],
  ["abc", null, null],
  ["", null, null],
])("reads the stored text %j as a number and as a switch", (text, number, isOn) => {
  store.texts.set("pebko_x", text);
  const key = { k: "x", v: null };
  expect([StorageMgr.readNum(key), StorageMgr.readBool(key)]).toEqual([number, isOn]);
});
