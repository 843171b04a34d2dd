import { expect, test, vi } from "vitest";
import { answers, openHost } from "../../../../tests/game_a/hosts/open-host";

const units = { rewardvideoId: ["first", "second"] };

test.each([
  [1387, false],
  [11387, false],
  [13870, true],
])("a player from scene %i sees ads: %s", async (scene, seesAds) => {
  const script = { answers: { getLaunchOptionsSync: { scene } } };
  const { adapter, object, asked } = await openHost("wx", script, { units });
  expect(adapter.enterScene).toBe(`${scene}`);
  const video = adapter.ads.showRewardvideoAdAsync();
  await answers();
  if (seesAds) object.tell("RewardedVideoAd", "Close", { isEnded: true });
  expect([await video, asked("createRewardedVideoAd").length]).toEqual([true, Number(seesAds)]);
});

test("one ad object plays all videos, and only the first is loaded by the game", async () => {
  const { adapter, object, asked, platform } = await openHost("wx", {}, { units });
  const report = vi.spyOn(platform.dataSdk, "reportAdshow");
  for (const _ of [1, 2]) {
    const video = adapter.ads.showRewardvideoAdAsync();
    await answers();
    expect(report).toHaveBeenLastCalledWith(units.rewardvideoId[adapter.ads.rewardIndex]);
    object.tell("RewardedVideoAd", "Close", { isEnded: true });
    await video;
  }
  const times = ["createRewardedVideoAd", "RewardedVideoAd.load", "RewardedVideoAd.show"].map(
    (name) => asked(name).length,
  );
  expect(times).toEqual([1, 1, 2]);
});

test("a tap opens the club's page, and sharing counts immediately", async () => {
  const { adapter, object, asked } = await openHost("wx", { failures: { shareAppMessage: {} } });
  adapter.openGameCenter("link");
  object.tell("GameClubButton", "Tap");
  await answers();
  expect([asked("PageManager.load"), asked("PageManager.show").length]).toEqual([[{ openlink: "link" }], 1]);
  expect(await adapter.shareAppMessage()).toBe(true);
});
