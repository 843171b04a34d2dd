import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { Node, scenes } from "#engine/node";
import { MemoryStore, storage } from "#engine/page";
import { clock, loop } from "#engine/time";
import { VqCommon } from "../../sdk";
import { TimeManager } from "../time-manager";
import { Vq } from "../vq";
import { CommonSaveData } from "./common-save-data";
import { GameInfo } from "./game-data";
import * as SaveData from "./save-data";

class Shop extends SaveData.SaveDataBase {
  gold = 100;
  quality = 0;
  name = "new";
  days = [1, 2, 3];
  stone = { seed: "", save: true };
  buyer: { id: number } | null = null;
}

const [LOCAL, PRIVATE] = ["K_gamedata_shop", "app_me_1"];
const OWNED = { [`${PRIVATE}_owner`]: LOCAL };
const copy = (members: object) => JSON.stringify({ saveVersion: 1, ...members });
const load = (useCloud = false) => SaveData.load({ index: 1, key: LOCAL, useCloud, cls: Shop });
const cloud = { getCloudStorage: vi.fn(), setCloudStorage: vi.fn() };
let store: MemoryStore;

function stored(texts: Record<string, string>): void {
  store = new MemoryStore(texts);
  storage.use(store);
}

async function openRegistry(): Promise<[GameInfo, Shop]> {
  const registry = new GameInfo();
  await registry.load("K", false);
  const shop = await registry.getData("shop", Shop, false);
  registry.registData(shop);
  return [registry, shop];
}

beforeEach(() => {
  for (const level of ["log", "error"] as const) vi.spyOn(console, level).mockImplementation(() => {});
  Object.assign(VqCommon.platform, { sdk: { appId: "app", openId: "id", localOpenId: "me" }, platform: cloud });
  Vq.config.game = { version: "", package: "", useWebSocket: false };
  Vq.timer = scenes.current.addChild(new Node()).addComponent(TimeManager);
  stored({});
});

afterEach(() => Vq.timer.node.destroy());

test("a record comes back as it was written: rounded, without its private members, in its class", async () => {
  const shop = Object.assign(await load(), { quality: -0.125, days: [5], buyer: { id: 0.125 }, save: true });
  shop.stone = { seed: "a", save: false };
  SaveData.save(shop);
  expect(store.getItem(PRIVATE)).toBe(store.getItem(LOCAL));
  const back = await load();
  expect(back).toBeInstanceOf(Shop);
  expect(back).toMatchObject({ quality: -0.12, days: [5, 2, 3], buyer: { id: 0.13 }, saveVersion: 1, save: false });
  expect(back.stone).toEqual({ seed: "a", save: true });
});

const DAMAGED = ["", " ", "\u0000\ufffd", '{"gold":7', "undefined", "null", "7", '"text"', "[]", "[{}]", "{}"];

test.each(DAMAGED)("the private copy stands in for the local text %j; without one, the defaults do", async (text) => {
  stored({ [LOCAL]: text, [PRIVATE]: copy({ gold: 7 }), ...OWNED });
  expect((await load()).gold).toBe(7);
  stored({ [LOCAL]: text, [PRIVATE]: text, K_common: text, ...OWNED });
  expect((await load()).gold).toBe(100);
  expect((await CommonSaveData.Load("K")).data.musicVolume).toBe(1);
});

test.each([false, true])(
  "a damaged record never takes the data of one that had its slot; with the cloud %s",
  async (useCloud) => {
    cloud.getCloudStorage.mockResolvedValue(null);
    const open = (key: string) => SaveData.load({ index: 1, key, useCloud, cls: Shop });
    SaveData.save(Object.assign(await open("puzzle"), { gold: 1 }));
    const race = Object.assign(await open("race"), { gold: 2 });
    SaveData.save(race);
    SaveData.save(race);
    store.texts.set("puzzle", "damaged");
    expect((await open("puzzle")).gold).toBe(100);
    store.texts.set("race", "damaged");
    expect((await open("race")).gold).toBe(2);
  },
);

test("a damaged record is kept under another key", async () => {
  stored({ [LOCAL]: '{"gold":7' });
  SaveData.save(await load());
  expect(store.getItem(`${LOCAL}_damaged`)).toBe('{"gold":7');
});

test("values of the wrong type are replaced by defaults, and prototypes can't be modified", async () => {
  const wrong = '"gold":"x","quality":null,"days":7,"stone":[1],"name":{},"dataName":"other","save":true,"more":1';
  const hostile = '"__proto__":{"evil":1},"constructor":{"prototype":{"evil":1}}';
  stored({ [LOCAL]: `{"saveVersion":3,${wrong},${hostile}}` });
  const shop = await load();
  const place = { dataName: LOCAL, dataIndex: 1, useCloud: false, save_interval: 601 };
  expect({ ...shop }).toEqual({ ...new Shop(), ...place, saveVersion: 3, more: 1 });
  expect("evil" in shop).toBe(false);
});

test.each([
  ["local, with the cloud off", false, [9, 9, 1, 9], "local"],
  ["cloud, among equals", true, [2, 2, 2, 2], "cloud"],
  ["account", true, [1, 3, 3, 2], "account"],
  ["private", true, [1, 1, 2, 3], "private"],
])("the copy that wins: %s", async (_title, useCloud, versions, winner) => {
  const [inCloud, account, local, own] = ["cloud", "account", "local", "private"].map((name, at) =>
    copy({ name, saveVersion: versions[at] }),
  );
  cloud.getCloudStorage.mockResolvedValue(JSON.parse(inCloud));
  stored({ appid_1: account, [LOCAL]: local, [PRIVATE]: own, ...OWNED });
  expect((await load(useCloud)).name).toBe(winner);
});

test.each([
  ["a newer copy", { query_datas: [{ data: copy({ gold: 9, saveVersion: 2 }) }] }, 9, 1],
  ["no copy", { query_datas: [] }, 7, 1],
  ["no answer", { query_datas: [], unanswered: true }, 7, 0],
])("a server with %s", async (_title, reply, gold, writes) => {
  const rpc = { queryData: async () => reply, saveData: vi.fn(async () => {}) };
  Object.assign(VqCommon.login, { rpc });
  Vq.config.game = { ...Vq.config.game, useWebSocket: true };
  stored({ [LOCAL]: copy({ gold: 7 }) });
  const shop = await load(true);
  SaveData.save(shop);
  expect([shop.gold, rpc.saveData.mock.calls.length]).toEqual([gold, writes]);
});

test("modified records are written one per frame, in the order of their slots", async () => {
  const [registry, shop] = await openRegistry();
  shop.save = registry.saveInfo.save = true;
  await loop.step(1 / 60);
  expect([...store.texts.keys()]).toEqual(["K_main", "app_me_0", "app_me_0_owner"]);
  await loop.step(1 / 60);
  expect(store.getItem(LOCAL)).toContain('"gold":100');
  expect(shop.save).toBe(false);
});

test("a failed write keeps the old copy, doesn't block other records, and is repeated", async () => {
  stored({ [LOCAL]: copy({ gold: 7 }) });
  const [registry, shop] = await openRegistry();
  const later = await registry.getData("later", Shop, false);
  registry.registData(later);
  const written: string[] = [];
  registry.on("written", ({ dataName }) => written.push(dataName));
  const refusing = vi.spyOn(store, "setItem").mockImplementation((key, text) => {
    if (key === LOCAL) throw new Error("full");
    store.texts.set(key, text);
  });
  Object.assign(shop, { gold: 8, save: true });
  later.save = true;
  await loop.step(1);
  expect([written, (await load()).gold]).toEqual([["K_gamedata_later"], 7]);
  refusing.mockRestore();
  await loop.step(3);
  expect([written.at(-1), (await load()).gold]).toEqual([LOCAL, 8]);
});

test("after a newer page has been opened, nothing is sent to the server either", async () => {
  const shop = await load(true);
  storage.claim("game");
  cloud.setCloudStorage.mockClear();
  for (const _ of ["now", "later"]) {
    SaveData.save(shop);
    store.texts.set("game_owner", "another page");
  }
  expect(cloud.setCloudStorage).toHaveBeenCalledOnce();
});

test.each([
  ["the same day", "2026-01-05T08:00", { isCrossDay: false, isCrossWeek: false, offlineSec: 3600 }, 4],
  ["the Sunday before", "2026-01-04T09:00", { isCrossDay: true, isCrossWeek: true, offlineSec: 86400 }, 5],
])("a start on Monday, after one on %s", async (_title, last, facts, loginDayCount) => {
  await loop.step(0);
  clock.wallTime = +new Date("2026-01-05T09:00");
  stored({ K_main: copy({ lastOpenTick: +new Date(last), saveTick: +new Date(last), loginDayCount: 4 }) });
  expect((await openRegistry())[0]).toMatchObject({ ...facts, saveInfo: { loginDayCount } });
});
