/*
 * Loads the tables through a stubbed `fetch` that serves the project's own data, and checks
 * lookups, the fallback to the bundle and a repeated load. A test sets `odd` to spoil the response
 * for one table, while `asked` records the name of each requested table. Both are module state, so
 * they are reset before each test along with the spies and the declared bundle.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { assets } from "#engine/assets";
import { clock } from "#engine/time";
import { tables } from "../../../data";
import { Logger } from "../logger";
import { ConfigMgr } from "./config-mgr";

const FILES = tables();
const FIVE_SECONDS = 5000;

/** The server's response for one table. All other tables are returned normally. */
let odd: { name: string; answer: () => Response | Promise<Response> } | null = null;
const asked: string[] = [];

// An address of any other form makes the match null and throws, so the tests also pin the folder
// and the timestamp.
vi.stubGlobal("fetch", async (address: string) => {
  const name = address.match(/^pebko_cs2\/json\/(\w+)\.json\?timestamp=\d+$/)![1];
  asked.push(name);
  return odd?.name === name ? odd.answer() : Response.json(FILES[name]);
});

const logged = vi.spyOn(Logger, "logConfig").mockImplementation(() => {});
const failed = vi.spyOn(console, "error").mockImplementation(() => {});
const bundled = vi.fn(() => import("../../../assets/configs/bundle"));

/**
 * `setImmediate` fires after the pending promise callbacks have run.
 */
const settled = () => new Promise((done) => setImmediate(done));

beforeEach(() => {
  assets.declare({ bundles: { configs: bundled }, made: null });
  odd = null;
  asked.length = 0;
  for (const spy of [logged, failed, bundled]) spy.mockClear();
});

it("loads all tables from the folder next to the page", async () => {
  const config = new ConfigMgr();
  expect([await config.init(), asked.length, bundled.mock.calls.length]).toEqual([true, 37, 0]);
  expect(config.getAuctionSetConfig("BannerRange")).toEqual([5, 8]);
  expect(config.getConstantConfig("SidebarAward")).toEqual([4000, 100000, 1000000]);
  expect(config.getConstantConfig("HuntStrength")).toBe("[0,30],[31,76],[77,100]");
  expect(config.getTaskConfig("10013")).toMatchObject({ AD_Num: null, Value: [2] });
  expect(
    config
      .getChatConfig(10000)
      ?.map(({ TalkSort }) => TalkSort)
      .slice(0, 3),
  ).toEqual([1, 2, 3]);
  expect([config.getChatConfig(10001), config.getItem(7), config.getPlot(1, 99)]).toEqual([null, undefined, undefined]);
  expect(config.getShopItem({ shopId: 0, itemId: 40014 })?.Name).toBe("墨镜");
  expect(config.getBlowSkillMaxLv(1)).toBe(25);
  // The order matters: the failed lookup must log its error before the calls are counted.
  expect([config.getLanguage(999), failed.mock.calls.length]).toEqual(["", 1]);
});

it.each([
  ["nothing", () => new Response(""), 0],
  ["no JSON", () => new Response("<html>"), 0],
  ["no list", () => Response.json({ message: "busy" }), 0],
  ["a lost connection", () => Promise.reject(new Error("offline")), 0],
  ["a missing file", () => new Response("", { status: 404 }), FIVE_SECONDS],
  ["no answer", () => new Promise<Response>(() => {}), FIVE_SECONDS],
])("uses the table in the bundle after %s", async (_, answer, wait) => {
  odd = { name: "Item", answer };
  const config = new ConfigMgr();
  const loading = config.init();
  // `loading` isn't awaited first, because the last two cases only end when the clock reaches the
  // 5000 ms limit.
  await clock.wind(wait, settled);
  expect([await loading, config.getItem(9003)?.Name]).toEqual([true, "木板"]);
  // The final entry, logged by `init` itself, is cut off. What remains shows that no table but
  // Item fell back.
  expect(logged.mock.calls.map(([message]) => message).slice(0, -1)).toEqual(["[Item]"]);
});

it("can load a table again after a failure", async () => {
  assets.declare({ bundles: {}, made: null });
  odd = { name: "Task", answer: () => Promise.reject(new Error("offline")) };
  const config = new ConfigMgr();
  expect(await config.init()).toBe(false);
  odd = null;
  asked.length = 0;
  // The other 36 tables were kept by the failed call, so only Task is requested again.
  expect([await config.init(), asked]).toEqual([true, ["Task"]]);
});
