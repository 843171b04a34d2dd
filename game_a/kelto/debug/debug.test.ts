/*
 * Tests the log channels, the visibility watch and the debug overlay. Console output is captured
 * through spies, which are restored after each test, and time moves only through explicit loop
 * steps, so the expected milliseconds are exact.
 */
import { afterEach, expect, test, vi } from "vitest";
import { Graphics } from "#engine/draw";
import { Node } from "#engine/node";
import { loop } from "#engine/time";
import { KeltoDebugDraw, KeltoLog, pagePerfBegin, pagePerfWhenVisible } from ".";

afterEach(() => vi.restoreAllMocks());

function listen(stream: "log" | "warn"): string[] {
  const lines: string[] = [];
  vi.spyOn(console, stream).mockImplementation((line) => lines.push(line));
  return lines;
}

test("a disabled channel only logs warnings", async () => {
  const lines = listen("log");
  KeltoLog.debug("paint", "unheard");
  KeltoLog.warn("paint", "warned");
  KeltoLog.enable("paint");
  // The second "a" falls within the same second and is dropped, while "b" has its own wait. After
  // 1.1 seconds "a" may log again.
  for (const key of ["a", "a", "b"]) KeltoLog.throttle("paint", key, 1, key);
  await loop.step(1.1);
  KeltoLog.throttle("paint", "a", 1, "again");
  expect(lines).toEqual(["warned", "a", "b", "again"].map((text) => `[Kelto:paint] ${text}`));
});

test("a watch logs once, when its object is visible or after a timeout", async () => {
  const [lines, warnings] = [listen("log"), listen("warn")];
  const [late, never] = [0, 1].map(() => ({ parent: null as unknown, width: 20.4, height: 10, visible: true }));
  pagePerfBegin("edit");
  pagePerfWhenVisible("late", late);
  pagePerfWhenVisible("never", never, null, 12);
  await loop.step(5 / 60);
  // Becomes visible after five looks, so the sixth reports it, at 100 ms. The other object never
  // gets a parent and gives up at its twelfth look, at 200 ms.
  late.parent = {};
  await loop.step(1);
  expect(lines).toEqual(["[PagePerf] ▶ edit", "[PagePerf:edit] 👁 可见 +100ms (等100ms, rAF×6) late 20×10"]);
  expect(warnings).toEqual(["[PagePerf:edit] ⚠ 可见超时 +200ms never parent=false w=20.4 h=10"]);
});

test("the overlay removes the outlines of deleted previews, and draws nothing while it is disabled", () => {
  const node = new Node();
  const triangle = [0, 1, 2].map((index) => ({ x: index, y: index % 2 }));
  const items = [{ node, hulls: [triangle], valid: true, gapMargin: 2 }];
  KeltoDebugDraw.drawJadePreviews(items);
  expect(node.children.map(({ name }) => name)).toEqual(["kelto_debug_hull", "kelto_debug_gap"]);
  const [cleared, filled] = [vi.spyOn(Graphics.prototype, "clear"), vi.spyOn(Graphics.prototype, "fill")];
  KeltoDebugDraw.drawJadePreviews([]);
  // One node was recorded, and its hull layer and gap layer are cleared once each.
  expect(cleared).toHaveBeenCalledTimes(2);
  KeltoDebugDraw.enabled = false;
  KeltoDebugDraw.drawJadePreviews(items);
  expect(filled).not.toHaveBeenCalled();
});
