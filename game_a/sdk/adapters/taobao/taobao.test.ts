import { expect, test } from "vitest";
import { answers, openHost } from "../../../../tests/game_a/hosts/open-host";
import type { TaobaoAdapter } from "./adapter";

const units = { rewardvideoId: ["unit"] };

test.each([
  [0.1, true],
  [0.3, false],
])("a completion %f s after the close pays: %s", async (delay, isEarned) => {
  const { adapter, object, loop } = await openHost("taobao", {}, { units });
  const video = adapter.ads.showRewardvideoAdAsync();
  await answers();
  object.tell("RewardedAd", "Close");
  await loop.step(delay);
  object.tell("RewardedAd", "Complete");
  expect(await video).toBe(isEarned);
});

test("a video that starts right after another is still paid", async () => {
  const { adapter, object, loop } = await openHost("taobao", {}, { units });
  for (const length of [0, 0.3]) {
    const video = adapter.ads.showRewardvideoAdAsync();
    await loop.step(length);
    object.tell("RewardedAd", "Close");
    object.tell("RewardedAd", "Complete");
    expect(await video).toBe(true);
  }
});

test("an update is applied only if the player agrees", async () => {
  const { adapter, object, asked } = await openHost("taobao");
  (adapter as TaobaoAdapter).onShow();
  object.tell("UpdateManager", "UpdateReady");
  const [dialog] = asked("confirm") as { success(answer: object): void }[];
  dialog.success({ confirm: false });
  expect([asked("UpdateManager.applyUpdate"), asked("showToast")]).toEqual([[], []]);
  dialog.success({ confirm: true });
  expect(asked("UpdateManager.applyUpdate")).toHaveLength(1);
});
