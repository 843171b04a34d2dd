import { expect, test } from "vitest";
import { openHost } from "../../../../tests/game_a/hosts/open-host";

test.each<[Record<string, unknown>, exists: boolean]>([
  [{}, true],
  [{ checkShortcut: { code: -10005 } }, true],
  [{ checkShortcut: { code: 1 } }, false],
])("with the failures %j a shortcut exists: %s", async (failures, exists) => {
  const { adapter } = await openHost("ks", { answers: { checkShortcut: { installed: true } }, failures });
  expect(await adapter.hasShortcutInstalled()).toBe(exists);
});

test("the last good recording is published, and a failure gives no text", async () => {
  for (const failures of [{}, { "GameRecorder.publishVideo": "refused" }]) {
    const { adapter, object, asked } = await openHost("ks", { failures });
    expect(await adapter.recorder.shareVideo()).toBe("");
    object.tell("GameRecorder", "Stop", { videoID: "first" });
    object.tell("GameRecorder", "Stop", {});
    expect(await adapter.recorder.shareVideo()).toBe("GameRecorder.publishVideo" in failures ? "" : "success");
    expect(asked("GameRecorder.publishVideo")).toMatchObject([{ video: "first" }]);
  }
});
