import { expect, test, vi } from "vitest";
import type { VideoResult } from "#engine/videos";
import { openSdkPage } from "../../../tests/game_a/sdk-page";

test.each<[string, boolean, VideoResult, boolean]>([
  ["test mode", true, "closed", true],
  ["watched", false, "watched", true],
  ["closed early", false, "closed", false],
  ["broken", false, "failed", false],
])("a video: %s", async (_, isGM, result, isEarned) => {
  const { platform } = await openSdkPage({ hostId: "QQ_MINI_GAME", isGM });
  const steps: string[] = [];
  const note = (step: string) => steps.push(step);
  platform.beforeVideoAd = () => note("before");
  platform.afterVideoAd = () => note("after");
  const { videos } = await import("#engine/videos");
  platform.platform.ads.playVideo = async () => {
    note("video");
    if (result === "failed") throw new Error("no fill");
    videos.end(result);
  };
  expect(await platform.platform.ads.showRewardvideoAdAsync()).toBe(isEarned);
  expect(steps).toEqual(isGM ? [] : ["before", "video", "after"]);
});

test("interstitials are shown after 90 s, then periodically; a watched video restarts the period", async () => {
  const { platform, loop, clock } = await openSdkPage({ hostId: "QQ_MINI_GAME" });
  const { ads } = platform.platform;
  const times: number[] = [];
  vi.spyOn(ads, "showInterstitialAd").mockImplementation(() => times.push(Math.round(clock.now / 1000)));
  ads.init({ ...ads.config, autoIniterstitialAdTime: 60 });
  await loop.step(180.5);
  await ads.showRewardvideoAdAsync();
  await loop.step(70);
  expect(times).toEqual([90, 150, 240]);
});
