import { beforeAll, beforeEach, expect, test, vi } from "vitest";
import { assets, DATA } from "#engine/assets";
import { box, PREFAB, SCENE } from "#engine/layout";
import { Node, scenes } from "#engine/node";
import { storage } from "#engine/page";
import { loop } from "#engine/time";
import { component, UI_PACKAGE, UiPackage, uiPackage } from "#engine/ui";
import { videos } from "#engine/videos";
import { VqCommon } from "../../sdk";
import {
  AutoConfigSetter,
  CommonSaveData,
  ConfigTable,
  DATAHelper,
  GameStateBase,
  gEvents,
  type LoadingGroup,
  SaveDataBase,
  StateBinder,
  TimeManager,
  Vq,
} from "..";
import { GameEntry } from "./game-entry";

class Purse extends SaveDataBase {
  gold = 5;
}

const [Wares, Missing] = [new ConfigTable<{ id: unknown }>("Wares"), new ConfigTable("Missing")];
const ads = { showInterstitialAd: vi.fn() };
const heard: unknown[] = [];

@StateBinder("shop")
class Shop extends GameStateBase<Purse> {
  readonly bundle = "shop";
  override uiPackages = ["Shop"];
  protected override _sceneName = "Room";
  protected override _dataCls = Purse;
  protected override _dataVersion = "2";

  protected override _getPreloads(group: LoadingGroup): void {
    for (const path of ["a", "b", "a"]) group.add(path, "shop", PREFAB);
  }

  protected _doEnterState(...args: unknown[]): void {
    heard.push({
      args,
      scene: scenes.current.name,
      isNew: this._isNewData,
      old: this._oldData?.gold,
      gold: this._data?.gold,
    });
  }

  protected _doDestroy(): void {
    heard.push("left");
  }
}

@StateBinder("yard")
class Yard extends GameStateBase {
  readonly bundle = "resources";

  protected _doEnterState(): void {}
  protected _doDestroy(): void {}
}

async function enter(name: string, ...args: unknown[]): Promise<void> {
  await Promise.all([Vq.logic.changeState(name, ...args), loop.step(0.2)]);
}

beforeAll(async () => {
  for (const level of ["log", "warn", "error"] as const) vi.spyOn(console, level).mockImplementation(() => {});
  const shop = [
    DATA.at({ "config/Wares": { 10: { id: 10 }, a: { id: "a" }, 9: { id: 9 }, 3: null } }),
    PREFAB.at({ a: box("a"), b: box("b") }),
    SCENE.at({ Room: box("Room") }),
    UI_PACKAGE.at({ "ui/Shop": uiPackage("Shop", "shop0000", { home1: component("Home", {}) }) }),
  ];
  assets.declare({
    made: null,
    bundles: { shop: async () => ({ default: shop }), resources: async () => ({ default: [] }) },
  });
  AutoConfigSetter.declare("shop", [Wares, Missing]);
  Object.assign(VqCommon.platform, {
    sdk: { canUseCloudStorage: false },
    platform: { ads, recorder: { start() {}, stop() {} } },
  });
  storage.set("K_gamedata_shop", '{"version":"1","saveVersion":4,"gold":70}');
  const root = new Node();
  scenes.keep(root);
  Vq.timer = root.addComponent(TimeManager);
  Vq.game = root.addComponent(GameEntry);
  Vq.game.init("shop");
  Vq.settings = await CommonSaveData.Load("K");
  await DATAHelper.load("K", false);
  Vq.message.on(gEvents.on_invoke_loading, () => heard.push("covered"));
  Vq.message.on(gEvents.on_load_progress_changed, (share: number) => heard.push(share));
  Vq.message.on(gEvents.on_remove_loading, () => heard.push("shown"));
});

beforeEach(() => {
  heard.length = 0;
});

test("a state is entered behind the boot screen, with all that it needs, and a record of its own version", async () => {
  await enter("shop", 7);
  const [tables, packages, preloads, scene] = [[0.5, 1], [1], [0, 0.5, 1], [0, 1]];
  const entered = { args: [7], scene: "Room", isNew: true, old: 70, gold: 5 };
  expect(heard).toEqual(["covered", ...tables, ...packages, ...preloads, ...scene, entered, "shown"]);
  expect([Wares.dataList.map(({ id }) => id), Missing.dataList]).toEqual([[9, 10, "a"], []]);
  expect(JSON.parse(storage.get("K_gamedata_shop")!)).toMatchObject({ version: "2", gold: 5 });
  expect(Vq.audio?.node.name).toBe("audio_shop");
});

test("an unknown state or sub-game changes nothing", async () => {
  await enter("shop");
  heard.length = 0;
  await enter("nowhere");
  await expect(Vq.logic.onEnterMoreGame(9, 1)).rejects.toThrow("错误的游戏id=9");
  expect([heard, Vq.logic.state instanceof Shop, Vq.logic.updatable]).toEqual([[], true, true]);
});

test("a state is also entered if the host's recorder fails", async () => {
  vi.spyOn(Vq.recorder, "stop").mockImplementationOnce(() => {
    throw new Error("There is no recording");
  });
  await enter("yard");
  expect([Vq.logic.state instanceof Yard, Vq.logic.updatable]).toEqual([true, true]);
});

test("assets that the next state doesn't need are released", async () => {
  await enter("shop");
  const pack = UiPackage.get("Shop");
  await enter("shop");
  expect(UiPackage.get("Shop")).toBe(pack);
  await enter("yard");
  expect([Vq.logic.state instanceof Yard, UiPackage.get("Shop"), assets.getBundle("shop")]).toEqual([true, null, null]);
  await enter("shop");
  expect(assets.getBundle("resources")).not.toBeNull();
});

test("an interstitial is requested after 90 seconds of scaled game time, without pauses and videos", async () => {
  await enter("yard");
  Object.assign(Vq.game, { adTimer: 90 }).setTimeScale(30);
  Vq.logic.pause();
  await loop.step(4);
  Vq.logic.resume();
  videos.request({ play: () => new Promise(() => {}), onEnd() {} });
  await loop.step(4);
  videos.end("watched");
  await loop.step(2.9);
  expect(ads.showInterstitialAd).not.toHaveBeenCalled();
  await loop.step(0.2);
  expect(ads.showInterstitialAd).toHaveBeenCalledOnce();
  Vq.game.setTimeScale(1);
});

test("callers of the same asset are answered in order, and synchronously if it is loaded", async () => {
  await enter("yard");
  const calls: string[] = [];
  const [first, gone, last] = ["first", "gone", "last"].map((who) => () => calls.push(who));
  for (const caller of [first, gone, last]) Vq.res.load("a", "shop", PREFAB, null, caller);
  Vq.res.stopLoad("a", "shop", PREFAB, null, gone);
  Vq.res.load("a", "nowhere", PREFAB, null, (asset) => calls.unshift(`${asset}`));
  await loop.step(0);
  Vq.res.load("a", "shop", null, null, (asset) => calls.push(`${asset !== null}`));
  expect(calls).toEqual(["null", "first", "last", "true"]);
});
