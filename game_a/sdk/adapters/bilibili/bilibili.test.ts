import { expect, test, vi } from "vitest";
import { answers, openHost } from "../../../../tests/game_a/hosts/open-host";

const units = { rewardvideoId: ["unit"] };

test.each([
  ["3.9.9", false],
  ["4.0.0", true],
  ["10.0.0", true],
  [undefined, true],
])("version %s plays videos: %s, each loaded and reported", async (SDKVersion, plays) => {
  const script = { answers: { getSystemInfoSync: { SDKVersion } } };
  const { adapter, object, asked, platform } = await openHost("bl", script, { units });
  const report = vi.spyOn(platform.dataSdk, "reportAdshow");
  for (const _ of [1, 2]) {
    const video = adapter.ads.showRewardvideoAdAsync();
    await answers();
    if (plays) object.tell("RewardedVideoAd", "Close", { isEnded: true });
    expect(await video).toBe(plays);
  }
  const times = [asked("RewardedVideoAd.load"), asked("reportScene"), report.mock.calls].map(({ length }) => length);
  expect(times).toEqual(plays ? [2, 2, 2] : [0, 0, 0]);
});

test("the sidebar and the shortcut tell what the host could do", async () => {
  for (const works of [true, false]) {
    const failures = works ? {} : { navigateToScene: {}, addShortcut: {}, checkShortcut: {} };
    const { adapter } = await openHost("bl", { answers: { checkShortcut: { status: true } }, failures });
    const isVisited = await new Promise((callback) => adapter.navToSidebar(callback));
    expect([isVisited, await adapter.createShortcut(), await adapter.hasShortcutInstalled()]).toEqual(
      Array(3).fill(works),
    );
  }
});
