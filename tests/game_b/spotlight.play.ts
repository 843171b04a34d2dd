import { expect, playThrough } from "#tests/play";
import type { Driver } from "#tools/driver";
import type { Core as Services } from "../../game_b/scripts/core";
import { startOn } from "./open-page";

declare const driver: Driver;
declare const Core: typeof Services;

const TILE = "game_b/scripts/ui/prefabs/effects.tile.ts";

playThrough(TILE, "a finger taps through the spotlight, and nothing beside it", async (game) => {
  const isReachable = async (name: string) => (await game.find(name))?.reachable;
  await game.press("Spotlight");
  await game.step(0.1);
  expect([await isReachable("buyBtn"), await isReachable("backBtn")]).toEqual([false, false]);
  await game.shot("closes in");
  await game.step(0.3);
  await game.shot("lit");
  expect([await isReachable("buyBtn"), await isReachable("backBtn")]).toEqual([true, false]);
  await game.tap("buyBtn");
  expect((await game.find("numberLb"))?.text).toBe("1");
  expect(await game.page.evaluate(() => driver.sounds().heard)).toEqual(["sfx/btn"]);
  await game.resize("390x700");
  await game.step(0.2);
  await game.tap("buyBtn");
  expect([(await game.find("numberLb"))?.text, await isReachable("backBtn")]).toEqual(["2", false]);
  await game.press("End of the spotlight");
  await game.step(0.2);
  expect([await game.find("GuidePage"), await isReachable("backBtn")]).toEqual([null, true]);
});

playThrough("game_b", "the player can close a window that opened while the spotlight was loading", async (game) => {
  const isReachable = async (name: string) => (await game.find(name))?.reachable;
  await startOn(game, "start");
  await game.until("GuidePage/fingerClickNd");
  await game.step(1);
  expect([await isReachable("goOutBtn"), await isReachable("bagBtn")]).toEqual([true, false]);
  await game.page.evaluate(() => void Core.ui.openPage("WINDOW_LAYER", "houseProperty/page/HousePropertyPage"));
  await game.until("HousePropertyPage");
  await game.step(1);
  await game.shot("estates");
  await game.tap("HousePropertyPage/closeBtn");
  await game.step(1);
  expect([await isReachable("goOutBtn"), await isReachable("bagBtn")]).toEqual([true, false]);
});
