import { expect, playThrough } from "#tests/play";
import type { Driver } from "#tools/driver";

declare const driver: Driver;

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
