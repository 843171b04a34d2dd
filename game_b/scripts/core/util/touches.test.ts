/*
 * Registers handlers on bare nodes, fires the events by hand and compares what was heard. The
 * touch cases write to one shared log, which is emptied at the start of each case.
 */
import { expect, it, vi } from "vitest";
import { Node } from "#engine/node";
import { Button } from "#engine/widgets";
import { addButtonEvent, addTouchEvent, type TouchHandlers } from "./touches";

const callLog: string[] = [];

it.each<[string, TouchHandlers, string]>([
  ["the later handlers", {}, "new"],
  ["both, when they are kept", { bRemoveTouchEvent: false }, "old new"],
  ["the end also after a cancel", { bSetEndToCancel: true }, "new new"],
  ["a cancel of its own", { bSetEndToCancel: true, onTouchCancel: () => callLog.push("cancel") }, "new cancel"],
])("hears %s", (_, options, heard) => {
  callLog.length = 0;
  const node = new Node();
  // This handler is the one that the second call removes, unless that call sets bRemoveTouchEvent
  // to false.
  addTouchEvent(node, { onTouchEnd: () => callLog.push("old") });
  addTouchEvent(node, { onTouchEnd: () => callLog.push("new"), ...options });
  node.emit("touch-end");
  // Adds to the log only where a cancel handler was set or the end handler stands in for it.
  node.emit("touch-cancel");
  expect(callLog.join(" ")).toBe(heard);
});

it("accepts a button, its node or its path, and logs a missing one", () => {
  const logged = vi.spyOn(console, "error").mockImplementation(() => {});
  const root = new Node("page");
  const node = root.addChild(new Node("buyBtn"));
  const button = node.addComponent(Button);
  const clicked = vi.fn();
  addButtonEvent(button, clicked);
  addButtonEvent(node, clicked);
  addButtonEvent(root, "buyBtn", clicked);
  button.click();
  // All three forms reach the same node, and adding the same function again doesn't replace the
  // earlier entry.
  expect(clicked).toHaveBeenCalledTimes(3);
  // Without a path the root itself is meant, and it has no Button.
  addButtonEvent(root, clicked);
  expect(logged.mock.calls).toEqual([["[addButtonEvent error] callback: ", clicked]]);
});
