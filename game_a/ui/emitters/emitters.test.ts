import { expect, test } from "vitest";
import { AdvancedEmitter } from "./advanced-emitter";
import { comUpdater } from "./com-updater";
import { Emitter } from "./emitter";

test("handlers added or removed during an emit don't affect it, and `off` removes one of two equal handlers", () => {
  const emitter = new Emitter();
  const calls: string[] = [];
  const twice = () => calls.push("twice");
  const first = emitter.on("go", () => {
    emitter.off("go", first);
    emitter.off("go", twice);
  });
  emitter.on("go", twice);
  emitter.on("go", twice);
  emitter.emit("go");
  emitter.emit("go");
  expect(calls).toHaveLength(3);
});

test.each([
  [1, "bca"],
  [true, "b"],
])("handlers run by priority; a late answer of %j leaves %s", async (answer, order) => {
  const emitter = new AdvancedEmitter();
  let calls = "";
  for (const name of "abc") {
    const handler = async () => {
      calls += name;
      return name === "b" && answer;
    };
    emitter.on("go", handler, name === "a" ? 2 : 1);
  }
  await emitter.emit("go");
  expect(calls).toBe(order);
});

test("a component's delay ends only after MORE than its time", () => {
  const waits = new comUpdater(null as never);
  let [updates, endedAt] = [0, 0];
  waits.delay(0.5, () => {
    endedAt = updates;
  });
  while (++updates < 6) waits.ev.emit("update", 0.25);
  expect(endedAt).toBe(3);
});
