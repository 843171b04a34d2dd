import { expect, test, vi } from "vitest";
import { openHost } from "../../../../tests/game_a/hosts/open-host";

test("Android: a native ad may come a minute after the last, and the sound comes back without a reply", async () => {
  const { adapter, object, loop, platform } = await openHost("android");
  const sound = vi.fn();
  platform.pauseAudio = () => sound("off");
  platform.resumeAudio = () => sound("on");
  for (const wait of [59, 1, 59]) {
    await loop.step(wait);
    adapter.ads.showNativeAd();
  }
  expect(object.calls.map(([, , method]) => method)).toEqual(["initADs", "showNativeAd"]);
  expect(sound.mock.calls).toEqual([["off"]]);
  await loop.step(300);
  expect(sound.mock.calls).toEqual([["off"], ["on"]]);
});

test("iOS: the app receives the ad units before any other request", async () => {
  const { adapter, asked, object } = await openHost("ios");
  adapter.ads.showNativeAd();
  adapter.ads.showRewardvideoAdAsync();
  expect(asked("send")).toEqual(["initADs", "showInterstitialAd", "showRewardVideoAd"]);
  expect(JSON.parse(object.calls[0][2] as string)).toEqual(adapter.ads.config);
  expect(object.calls.at(-1)).toEqual(["send", "showRewardVideoAd", ""]);
});
