/*
 * Starts the game on an in-memory store, changes its state, and checks that replayGame brings back
 * the first saved record. State outside that record, such as the calendar, the guide and the music
 * switch, is checked separately. The bundle "start" must hold FMMainScene, because replayGame
 * loads the scene from there.
 */
import { expect, it, vi } from "vitest";
import { assets } from "#engine/assets";
import { box, SCENE } from "#engine/layout";
import { scenes } from "#engine/node";
import { MemoryStore, storage } from "#engine/page";
import { loop } from "#engine/time";
import { tables } from "../../../data";
import { COIN_TYPE } from "../coins/coin-type";
import { Core } from "../core";
import { GUIDE_STAGE } from "../enums";
import "../fill-core";
import { Logger } from "../logger";
import { initData } from "../start-up";
import { replayGame } from "./scenes";

it("restarts the whole game", async () => {
  const store = new MemoryStore();
  // Must come before initData, so that the first record is written to this store.
  storage.use(store);
  Logger.setTags(0);
  const start = async () => ({ default: [SCENE.at({ FMMainScene: box("FMMainScene", {}, [box("Canvas")]) })] });
  assets.declare({ bundles: { start, audios: async () => ({ default: [] }) }, made: null });
  const files = tables();
  vi.spyOn(Core.config, "loadConfig").mockImplementation(async (name) => files[name]!);
  await initData();
  // The data version is levelled to 0, so it plays no part in the comparison.
  const record = () => ({ ...JSON.parse(store.getItem("pebko_localData")!), dataVersion: 0 });
  const fresh = record();

  Core.coin.set(COIN_TYPE.gold, 5000);
  Core.data.addPlot(1);
  Core.guide.init(GUIDE_STAGE.quarry);
  Core.audio.setMusicSwitch();
  await loop.step(3.5);
  expect([Core.calendar.time, Core.guide.isSomeGuide(GUIDE_STAGE.quarry)]).toEqual(["08:15", true]);

  await replayGame();
  expect(record()).toEqual(fresh);
  expect([Core.audio.getMusicSwitch(), Core.guide.isSomeGuide(GUIDE_STAGE.quarry)]).toEqual([true, false]);
  expect(scenes.current.getChildByName("Canvas")).toBeTruthy();
  await loop.step(1.5);
  // Earlier than the 08:15 reached before the restart, so the calendar has begun again.
  expect(Core.calendar.time).toBe("08:05");
  Core.calendar.pause();
});
