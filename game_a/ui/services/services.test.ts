/*
 * Tests the object pool, random numbers, pixel grids, URL switches, log lines and the pause
 * helper, mostly without a scene. Several of them are shared or global, such as the random source,
 * the log mask and the clock, so the tests that depend on a seed, mask or time set it themselves.
 */
import { expect, test, vi } from "vitest";
import { Frame, Texture } from "#engine/draw";
import { page } from "#engine/page";
import { clock, loop, tween } from "#engine/time";
import { buildItem, component, timeline, UiComponent, UiObject, UiRoot } from "#engine/ui";
import { debug, ImageHelper, Logger, LogType, PausedHelper, RandomManager, UIObjectPoolEX } from "..";
import { openScene } from "../test-ground";

test("a pool stores a limited number of nodes, and skips destroyed ones", () => {
  const [parent, pool] = [new UiComponent(), new UIObjectPoolEX(() => new UiObject(), 2)];
  const [a, b, c] = [0, 1, 2].map(() => pool.fetch(parent));
  for (const object of [a, b, c]) pool.return(object);
  // The pool holds two objects, so `a` and `b` are stored and `c` is destroyed on its return.
  expect([parent.childCount, c.isDisposed]).toEqual([0, true]);
  b.destroy();
  // `b` was returned last and is tried first, but it is destroyed, so the pool goes on to `a`.
  expect(pool.fetch(parent) === a).toBe(true);
});

test("a full pool reuses the oldest node, and hiding a node doesn't change the order", () => {
  // Here unused objects stay in their parent, and at most two are in use at once.
  const [parent, pool] = [new UiComponent(), new UIObjectPoolEX(() => new UiObject(), 2, false, true)];
  const [a, b, third] = [0, 1, 2].map(() => pool.fetch(parent));
  pool.return(b);
  // The third `fetch` finds two in use and takes `a`, the oldest, without adding it again, so its
  // index stays 0.
  expect([third === a, parent.getChildIndex(a), b.parent === parent, b.alpha]).toEqual([true, 0, true, 0]);
  // Only `a` is in use now, so `b` comes from the pool and its alpha is set back to 1.
  expect(pool.fetch(parent).alpha).toBe(1);
});

// The bounds are rounded inwards to 2 and 5. Mode 1 then leaves out 5, mode 2 keeps both, mode 3
// leaves out both, and the unknown mode 7 gives 0.
test.each([
  [1, [2, 3, 4]],
  [2, [2, 3, 4, 5]],
  [3, [3, 4]],
  [7, [0]],
])("whole numbers between 1.2 and 5.8 in mode %d", (mode, numbers) => {
  // With 200 draws from at most four numbers, it is practically certain that each one occurs.
  const drawn = Array.from({ length: 200 }, () => RandomManager.instance.getRandomInt(1.2, 5.8, mode));
  expect([...new Set(drawn)].sort()).toEqual(numbers);
});

test("the same seed splits a sum in the same way", () => {
  const split = () => {
    RandomManager.instance.setSeed("jade");
    return RandomManager.instance.getRandomBySumList(8, 10);
  };
  expect(split()).toEqual(split());
  // The parts add up to 10, and the smallest is 0: a part may be empty but not negative.
  expect([split().reduce((sum, part) => sum + part), Math.min(...split())]).toEqual([10, 0]);
});

test("a picture as a grid of colours", () => {
  // Alpha 128 is just enough for a colour, and 127 gives an empty string.
  const frame = new Frame(Texture.fromBytes(new Uint8Array([255, 0, 10, 128, 9, 9, 9, 127]), 1, 2));
  expect(ImageHelper.spriteFrameToSlotData(frame, true)).toEqual([["#FF000A"], [""]]);
});

test("switches in the address", () => {
  // The first of two equal names counts, "noskip" isn't taken for "skip", "true" isn't "1", and
  // "%2B" is decoded to a plus sign.
  page.address = "http://game/?free=1&free=0&noskip=1&nodamage=true&account=x%2By";
  expect({ ...debug }).toEqual({ free: true, skip: false, noDamage: false, account: "x+y" });
});

test("a log line contains time, category and caller, and is only written if the category is enabled", () => {
  const log = vi.spyOn(console, "log").mockImplementation(() => {});
  class Shop {
    open(): void {
      Logger.logNet(5, "gold");
      Logger.logModel(6);
    }
  }
  function sell(): void {
    Logger.logView(7);
  }
  clock.wallTime = +new Date(2024, 5, 3, 9, 5, 3, 7);
  Logger.setTags(LogType.Net | LogType.View);
  // Must leave the mask as it is; the missing line for `logModel` shows that Model is still off.
  Logger.setTags(0);
  new Shop().open();
  sell();
  (() => Logger.logView(8))();
  // Drops the format string and the style, so that only the visible parts are compared.
  expect(log.mock.calls.map((line) => line.slice(2).join(""))).toEqual([
    "[09:05:03:007][网络日志][Shop->open]gold5",
    "[09:05:03:007][视图日志][services.test]7",
    "[09:05:03:007][视图日志]8",
  ]);
});

test("tweens and transitions keep their pace through a pause", async () => {
  // The helper has to exist before the scene is opened, because it starts to work when the next
  // scene is launched.
  expect(PausedHelper.instance).toBe(PausedHelper.instance);
  const root = UiRoot.create(openScene("none", []));
  const slide = timeline({ "": [[1, { dx: 100 }]] });
  const sheet = root.addChild(buildItem(component("sheet", { transitions: { slide } }, []))) as UiComponent;
  sheet.transitions[0].play();
  tween(sheet).to(1, { y: 100 }).start();
  for (const paused of [true, false]) {
    loop.logicPaused = paused;
    await loop.step(0.25);
  }
  // A quarter of a second paused and another one running make half of the one-second movement: 50
  // of 100 for both.
  expect([sheet.shiftX, sheet.y]).toEqual([expect.closeTo(50), expect.closeTo(50)]);
});
