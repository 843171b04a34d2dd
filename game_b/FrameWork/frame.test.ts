/*
 * Tests the loading bar frame by frame against a fake view, and the framework's player record
 * against a store in memory. Each test relies on the state that its earlier steps left behind.
 */
import { expect, test, vi } from "vitest";
import { MemoryStore, storage } from "#engine/page";
import { LoadingBar } from "./loading-bar";
import type { LoadingView } from "./loading-view";
import { User } from "./user";

test("the bar moves slowly, stops at each target, and is filled within 20 frames", () => {
  let share = 0;
  const view = { getProcess_vabri: () => share, setProcess_vabri: (next: number) => (share = next) };
  const bar = new LoadingBar(view as unknown as LoadingView);
  const after = (frames: number) => {
    for (let frame = 0; frame < frames; frame++) bar.advance();
    return +share.toFixed(4);
  };
  expect(after(50)).toBe(0.1);
  bar.goTo(0.4);
  // 10 quick frames of 1/80 add 0.125 to 0.1. From 70% of the target, here 0.28, the bar takes
  // slow steps of 0.005.
  expect(after(10)).toBe(0.225);
  expect(after(100)).toBe(0.4);
  bar.goTo(0.2); // it had crept past the work
  expect(after(1)).toBe(0.2);
  bar.fill();
  // The remaining 0.8 is split into 20 steps of 0.04, so 19 of them reach 0.96.
  expect([after(19), after(1), after(5)]).toEqual([0.96, 1, 1]);
});

test("the record stores whole coins, and is loaded after a restart", () => {
  storage.use(new MemoryStore());
  const heard = vi.fn();
  User.events.on("money-changed", heard);
  User.addMoney_vabri(2.1);
  User.subMoney_vabri(5);
  expect(heard.mock.calls).toEqual([[{ curr: 3, last: 0 }], [{ curr: 0, last: 3 }]]);
  User.addMoney_vabri(7);
  User.save();
  // An empty record sets both values to 0, so the 1 and 7 expected below can only come from
  // storage.
  User.initiUser_vabri({});
  expect([User.getLeveNum_vabri(), User.getMoney_vabri()]).toEqual([0, 0]);
  User.restore();
  expect([User.getLeveNum_vabri(), User.getMoney_vabri()]).toEqual([1, 7]);
  const logged = vi.spyOn(console, "error").mockImplementation(() => {});
  storage.set("data", "{levelNum");
  User.restore();
  expect([storage.get("data_damaged"), logged.mock.calls.length]).toEqual(["{levelNum", 1]);
});
