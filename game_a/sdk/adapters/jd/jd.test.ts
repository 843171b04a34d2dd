import { expect, test, vi } from "vitest";
import { endVideo, tellLoaded } from "../../../../tests/game_a/hosts/end-video";
import { answers, openHost } from "../../../../tests/game_a/hosts/open-host";

const units = { rewardvideoId: ["timer", "link"] };

test("a video that can't be shown is loaded and shown once more, also when its load event comes again", async () => {
  const { adapter, object, asked } = await openHost("jd", {}, { units });
  const show = vi.fn().mockRejectedValueOnce("busy").mockResolvedValue(undefined);
  const create = object.createRewardedAd;
  object.createRewardedAd = (unit: object) => Object.assign(create(unit), { show });
  const video = adapter.ads.showRewardvideoAdAsync();
  await answers();
  expect(show).not.toHaveBeenCalled();
  for (const _ of [1, 2, 3]) {
    tellLoaded(object);
    await answers();
  }
  expect([show.mock.calls.length, asked("RewardedAd.load").length]).toEqual([2, 1]);
  endVideo(object, "watched");
  expect([await video, asked("createRewardedAd")]).toEqual([true, [{ linkId: "link", advTimerId: "timer" }]]);
});

test.each(["an error", "a minute without a reply"])(
  "after %s a video isn't shown, even if it loads later",
  async (end) => {
    const { adapter, object, asked, loop } = await openHost("jd", {}, { units });
    const video = adapter.ads.showRewardvideoAdAsync();
    if (end === "an error") endVideo(object, "failed");
    else await loop.step(61);
    expect([await video, loop.paused]).toEqual([false, false]);
    tellLoaded(object);
    await answers();
    expect(asked("RewardedAd.show")).toEqual([]);
  },
);

test.each([
  [1, true],
  [0, false],
  [undefined, false],
])("a shortcut query that results in %s", async (result, exists) => {
  const { adapter } = await openHost("jd", { answers: { queryShortcut: { result } } });
  expect([await adapter.hasShortcutInstalled(), await adapter.createShortcut()]).toEqual([exists, true]);
  const refusing = await openHost("jd", { failures: { queryShortcut: {}, addToDesktop: {} } });
  const { adapter: other } = refusing;
  expect([await other.hasShortcutInstalled(), await other.createShortcut()]).toEqual([false, false]);
});
