import { beforeEach, expect, test, vi } from "vitest";
import { assets } from "#engine/assets";
import { input } from "#engine/input";
import { at, box } from "#engine/layout";
import { Node } from "#engine/node";
import { clock, pick, seededRandom, setRandomSource } from "#engine/time";
import { COMMAND_TYPE } from "../commands";
import { Core } from "../core";
import { LAYER, type Layer } from "../layer";
import { UiMessageMgr } from "../messages/ui-message-mgr";
import { UI_PATH } from "../ui-path";
import { shownWith, startWhenShown } from "./arrivals";
import type { ComponentBase } from "./component-base";
import { callLog, openScene, pageFor, pass } from "./test-pages";

const { MAIN_LAYER, WINDOW_LAYER, DIALOG_LAYER, TOP_LAYER } = LAYER;
const PANEL = box("mainLayer", at(0, 0, 600, 800));

const HOUSE: [Layer, string] = [MAIN_LAYER, UI_PATH.HousePage];
const SLUM: [Layer, string] = [MAIN_LAYER, UI_PATH.SlumPage];
const SHOP: [Layer, string] = [WINDOW_LAYER, UI_PATH.ShopPage];
const BAG: [Layer, string] = [WINDOW_LAYER, UI_PATH.BagPage];
const DETAIL: [Layer, string] = [DIALOG_LAYER, UI_PATH.ShopDetailPage];
const REWARD: [Layer, string] = [DIALOG_LAYER, UI_PATH.GetItemPage];
const SPOTLIGHT: [Layer, string] = [LAYER.GUIDE_LAYER, UI_PATH.GuidePage];

const LAYOUTS = [
  pageFor(UI_PATH.HousePage),
  pageFor(UI_PATH.SlumPage),
  pageFor(UI_PATH.ShopPage, PANEL, box("mask")),
  pageFor(UI_PATH.BagPage),
  pageFor(UI_PATH.ShopDetailPage, PANEL),
  pageFor(UI_PATH.GetItemPage, PANEL),
  pageFor(UI_PATH.GuidePage),
  pageFor("prefabs/coin/CoinItem"),
];

Core.data = { save: vi.fn() } as never;
vi.spyOn(console, "log").mockImplementation(() => {});

async function ask([layer, path]: [Layer, string], about?: unknown): Promise<ComponentBase | null> {
  const page = await Core.ui.openPage(layer, path, { about });
  page?.init({ data: about });
  return page;
}

async function open(page: [Layer, string], about?: unknown): Promise<ComponentBase> {
  const asked = ask(page, about);
  await pass(0.5);
  return (await asked)!;
}

const shown = () => Object.values(LAYER).flatMap((name) => Core.ui.getLayer(name)!.children.map(({ name }) => name));

beforeEach(() => openScene(LAYOUTS));

test("a page shows the data that it was opened with, and is animated when it opens and closes", async () => {
  const asked = ask(DETAIL, "an apple");
  await pass();
  const page = (await asked)!;
  const panel = page.findNode("mainLayer")!;
  expect(panel.scaleX).toBeLessThan(1);
  expect(callLog).toEqual(["ShopDetailPage shows an apple"]);
  await pass(0.4);
  expect(panel.scaleX).toBe(1);
  expect(callLog.at(-1)).toBe("ShopDetailPage is open");

  page.closeCb = () => callLog.push("closed");
  page.closePage();
  page.closePage();
  Core.ui.closePage(UI_PATH.ShopDetailPage);
  expect(page.isForbidBtnClick()).toBe(true);
  await pass(0.2);
  expect(shown()).toEqual(["ShopDetailPage"]);
  await pass(0.2);
  expect(callLog.slice(-2)).toEqual(["closed", "ShopDetailPage has gone"]);
  expect(Core.ui.isExistPage(UI_PATH.ShopDetailPage)).toBe(false);
});

test.each([
  ["has what it asks for", 1],
  ["has waited for 3 seconds", 9],
])("a page appears when it %s; until then the one that it replaces stays, and ignores clicks", async (_, seconds) => {
  const house = await open(HOUSE);
  const asked = ask(SLUM);
  await asked;
  shownWith(clock.sleep(seconds * 1000));
  const seen = () => [house.node.isValid && house.node.visible, house.isForbidBtnClick(), callLog.at(-1)];
  await pass(0.9);
  expect(seen()).toEqual([true, true, "SlumPage shows nothing"]);
  await pass(2.5);
  expect([shown(), (await asked)!.node.visible, callLog.at(-1)]).toEqual([["SlumPage"], true, "SlumPage is open"]);
});

test.each([
  ["another page", BAG, "BagPage"],
  ["a new one of its kind", SHOP, "ShopPage"],
])("a page that is replaced by %s stays until that is there, so the one below never shows", async (_, next, name) => {
  await open(HOUSE);
  const shop = await open(SHOP);
  await Core.ui.openPage(...next, { waits: true, replaces: shop });
  shownWith(clock.sleep(1000));
  const windows = Core.ui.getLayer(WINDOW_LAYER)!;
  for (let tick = 0; tick < 120; tick++) {
    expect(windows.children.some(({ visible }) => visible)).toBe(true);
    await pass(1 / 60);
  }
  expect([shop.node.isValid, shown()]).toEqual([false, ["HousePage", name]]);
});

test("a page that isn't complete yet stands still and is silent, and starts when it appears", async () => {
  const heard: string[] = [];
  const asked = Core.ui.openPage(...SHOP);
  const page = (await asked)!;
  let seconds = 0;
  page.update = (dt) => {
    seconds += dt;
  };
  page.initView = () => {
    shownWith(clock.sleep(2000));
    page.scheduleOnce(() => heard.push("clock"), 0.1);
    startWhenShown(() => heard.push("voice"));
  };
  page.init();
  startWhenShown(() => heard.push("another page"));
  await pass(1.9);
  expect([seconds, heard]).toEqual([0, ["another page"]]);
  await pass(0.5);
  expect([seconds > 0.2, heard.slice(1)]).toEqual([true, ["voice", "clock"]]);
});

test("a second page that is opened simultaneously is ignored, but rewards are queued", async () => {
  const asked = [ask(SHOP), ask(BAG), ask(REWARD, "jade"), ask(REWARD, "jade"), ask(REWARD, "gold")];
  const late = Core.ui.openPage(...SPOTLIGHT, { isWanted: () => false });
  await pass(0.5);
  expect(shown()).toEqual(["ShopPage", "GetItemPage"]);
  Core.ui.closePage(UI_PATH.GetItemPage);
  await pass(0.5);
  expect(callLog.filter((line) => line.startsWith("GetItemPage shows"))).toEqual([
    "GetItemPage shows jade",
    "GetItemPage shows gold",
  ]);
  Core.ui.closePage(UI_PATH.GetItemPage);
  await pass(0.5);
  expect((await Promise.all([...asked, late])).map(Boolean)).toEqual([true, false, true, false, true, false]);
  expect(shown()).toEqual(["ShopPage"]);
});

test("after a great moment, dialogues wait until the player has seen it, but windows open", async () => {
  await open(HOUSE);
  Core.ui.rest(2);
  const asked = ask(REWARD, "a key");
  await open(SHOP);
  await pass(1);
  expect(shown()).toEqual(["HousePage", "ShopPage"]);
  await pass(1);
  expect((await asked)?.data).toBe("a key");
});

test("a main page closes all others, a window closes dialogs, and flying coins continue", async () => {
  const house = await open(HOUSE);
  await open(SHOP);
  await open(DETAIL);
  Core.ui.getLayer(TOP_LAYER)!.addChild(new Node("Coins"));
  await open(BAG);
  expect(shown()).toEqual(["HousePage", "ShopPage", "BagPage", "Coins"]);
  await open(SPOTLIGHT);
  expect(await open(HOUSE)).toBe(house);
  expect(shown()).toEqual(["HousePage", "Coins"]);
  await open(SLUM);
  expect(shown()).toEqual(["SlumPage", "Coins"]);
});

test("after the last window was closed, a message contains the visible main page", async () => {
  const heard: unknown[] = [];
  const house = await open(HOUSE);
  house.setCenterManager(Core.hub);
  house.receiveMessage = ({ command, data }) => heard.push([COMMAND_TYPE[command], data]);
  const shop = await open(SHOP);
  expect(heard).toEqual([["finishOpenWindowPage", { buildingId: undefined, uiPath: UI_PATH.ShopPage }]]);
  const detail = await open(DETAIL);
  detail.closePage();
  await pass(0.5);
  shop.closePage();
  await pass(0.5);
  expect(heard.slice(1)).toEqual([
    ["closePage", undefined],
    ["backToHouse", undefined],
    ["closePage", undefined],
  ]);
});

test("a page that is reopened while it closes is a new one, and isn't affected by the old one", async () => {
  const old = await open(DETAIL, "an apple");
  old.closePage();
  await pass(0.1);
  const page = await open(DETAIL, "a pear");
  expect(page).not.toBe(old);
  old.closePage();
  await pass(0.5);
  expect(shown()).toEqual(["ShopDetailPage"]);
  expect(page.isForbidBtnClick()).toBe(false);
});

test("a page that can't be loaded resolves with null, and doesn't block the next one", async () => {
  const logged = vi.spyOn(console, "error").mockImplementation(() => {});
  expect(await open([WINDOW_LAYER, UI_PATH.FarmPage])).toBeNull();
  expect(await open([WINDOW_LAYER, "shop/page/NoPage"])).toBeNull();
  expect(await open(["NO_LAYER" as Layer, UI_PATH.ShopPage])).toBeNull();
  expect(logged.mock.calls.join()).toMatch(/"farm".*NoPage.*层级NO_LAYER不存在/);
  logged.mockRestore();
  expect((await open(SHOP)).node.name).toBe("ShopPage");
});

test("clicks are ignored while a page loads; a page that never arrives is given up", async () => {
  const clicks: string[] = [];
  const said: string[] = [];
  Core.dialog = {
    openToast: (text) => said.push(text),
    showLoading: () => said.push("loading"),
    hideLoading: () => said.push("over"),
  };
  const house = await open(HOUSE);
  const button = house.node.addChild(new Node("button"));
  house.onTap(button, () => clicks.push("tap"));
  said.length = 0;
  const load = vi.spyOn(assets, "load").mockImplementation((() => new Promise(() => {})) as never);
  const asked = ask(SHOP);
  await pass(0.3);
  button.emit("click");
  expect([clicks, said]).toEqual([[], []]);
  await pass(0.3);
  expect(said).toEqual(["loading"]);
  await pass(60);
  expect([await asked, said]).toEqual([null, ["loading", "over", "加载失败，请检查网络"]]);
  load.mockRestore();
  button.emit("click");
  expect(clicks).toEqual(["tap"]);
  expect((await open(SHOP)).node.name).toBe("ShopPage");
});

test("several widgets can be opened at once, but none if their parent was destroyed", async () => {
  const shop = await open(SHOP);
  const [basket, bin] = ["basket", "bin"].map((name) => shop.node.addChild(new Node(name)));
  for (const parent of [basket, basket, bin]) Core.ui.addUI(parent, "prefabs/coin/CoinItem");
  bin.destroy();
  await pass();
  expect(basket.children.map(({ name }) => name)).toEqual(["CoinItem", "CoinItem"]);
  shop.closePage();
  await pass(0.5);
  await Core.ui.closePage("prefabs/coin/CoinItem");
  expect(Core.ui.isExistPage("prefabs/coin/CoinItem")).toBe(false);
});

test("further taps of a burst don't affect the page that the first has opened", async () => {
  const tap = () => {
    input.press({ x: 0, y: 0 });
    input.lift({ x: 0, y: 0 });
  };
  const heard: string[] = [];
  const shop = await open(SHOP);
  shop.node.on("touch-end", () => {
    heard.push("shop");
    ask(BAG).then((bag) => bag?.node.on("touch-end", () => heard.push("bag")));
  });
  tap();
  for (let taps = 0; taps < 3; taps++) {
    await pass(0.2);
    tap();
  }
  expect(heard).toEqual(["shop"]);
  await pass(0.5);
  tap();
  tap();
  expect(heard).toEqual(["shop", "bag", "bag"]);
});

test("a burst of taps that goes on for more than a second reaches the new page", async () => {
  let taken = 0;
  const shop = await open(SHOP);
  shop.node.on("touch-end", () => ask(BAG).then((bag) => bag?.node.on("touch-end", () => taken++)));
  for (let taps = 0; taps < 8; taps++) {
    input.press({ x: 0, y: 0 });
    input.lift({ x: 0, y: 0 });
    await pass(0.2);
  }
  expect(taken).toBeGreaterThan(0);
});

test("after random opening, closing and pausing, nothing is blocked and no page remains", async () => {
  const ways = [HOUSE, SLUM, SHOP, BAG, DETAIL, REWARD, SPOTLIGHT];
  const paths = ways.map(([, path]) => path);
  const receivers = () => UiMessageMgr.Ins.receiveList.length;
  await pass();
  const before = [Node.count, receivers()];
  setRandomSource(seededRandom(3));
  for (let round = 0; round < 300; round++) {
    ask(pick(ways), pick([1, 2]));
    await pass(pick([0, 0, 0.05, 0.2, 0.5]));
    Core.ui.closePage(pick(paths));
  }
  for (let round = 0; round < 5; round++) {
    Core.ui.clearPages();
    await pass(0.5);
  }
  expect(shown()).toEqual([]);
  expect(Core.ui.isExistPage(paths)).toBe(false);
  expect([Node.count, receivers()]).toEqual(before);
  expect(await open(SHOP)).toBeTruthy();
});
