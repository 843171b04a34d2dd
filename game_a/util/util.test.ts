/*
 * Checks time texts, the splitting of bundle addresses, the swapping of a node with its child, and
 * waiting for animation clips. The clips move a node by their playing time, so its position tells
 * how far a clip has run.
 */
import { expect, test } from "vitest";
import { Node, scenes } from "#engine/node";
import { loop } from "#engine/time";
import { Animation } from "#engine/widgets";
import { reparent, toHHMMSS, toHHMMSSCN } from ".";
import { Snippet } from "./globals";

// 360,061 seconds are 4 days and 4:01:01. Only `formatTime` drops the days; the others show 100
// hours.
test.each([
  [-5, "00:00:00", "00:00", "0分0秒"],
  [65_999, "00:01:05", "01:05", "1分5秒"],
  [3_725_000, "01:02:05", "01:02:05", "1时2分5秒"],
  [360_061_000, "04:01:01", "100:01:01", "100时1分1秒"],
])("%d ms as texts", (time, ...texts) => {
  expect([Snippet.formatTime(time), toHHMMSS(time), toHHMMSSCN(time)]).toEqual(texts);
});

// A slash at the very start doesn't separate a bundle from a path, so "/jade" stays whole.
test.each([
  ["kelto://prefab/jade", "kelto", "prefab/jade"],
  ["kelto/prefab/jade", "kelto", "prefab/jade"],
  ["kelto", "kelto", ""],
  ["/jade", "/jade", ""],
])("the address %s", (url, bundle, path) => {
  expect(Snippet.parseBundleResourceUrl(url)).toEqual({ bundle, path });
});

test("a node can become a child of its own child, and both keep their world positions", () => {
  const root = new Node();
  const node = Object.assign(root.addChild(new Node()), { x: 10, angle: 90 });
  const child = Object.assign(node.addChild(new Node()), { x: 5 });
  reparent(node, child);
  // The child has to move up to the root, or the two nodes would form a cycle.
  expect([child.parent === root, node.parent === child]).toEqual([true, true]);
  // The node's angle of 90 turns the child's offset (5, 0) into (0, 5), hence (10, 5) in the
  // world.
  expect(node.worldPosition).toMatchObject({ x: expect.closeTo(10), y: expect.closeTo(0) });
  expect(child.worldPosition).toMatchObject({ x: expect.closeTo(10), y: expect.closeTo(5) });
});

test("waiting for a clip ends with the clip or its node, and immediately if it loops", async () => {
  const node = scenes.current.addChild(new Node());
  const slide = { name: "slide", seconds: 1, show: (shown: Node, time: number) => shown.setPosition(time * 10, 0) };
  const animation = node.addComponent(Animation, { clips: [slide, { ...slide, name: "round", loops: true }] });
  // At double speed the clip of one second ends after 0.5, within the step of 0.6.
  const ended = Snippet.playAnimAsync(animation, undefined, 2).then(() => node.x);
  await loop.step(0.6);
  expect(await ended).toBe(10);
  expect(await Snippet.playAnimAsync(animation, "round")).toBe(true);
  const cut = Snippet.playAnimAsync(animation, "slide");
  // Destroyed in the middle of the clip: the promise still settles, with null instead of true.
  node.destroy();
  expect(await cut).toBeNull();
});
