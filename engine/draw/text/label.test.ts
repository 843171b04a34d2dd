import { expect, test } from "vitest";
import { Node } from "../../node";
import { loop } from "../../time";
import { Label } from "./label";

const style = { font: "SimHei", size: 20, lineHeight: 1.5 };

function labelIn(width: number, height: number, settings: Partial<Label>): Label {
  const node = new Node();
  node.setSize(width, height);
  return node.addComponent(Label, { style, ...settings });
}

test.each([
  ["own", "一二三\n四", [60, 60], 1, "一二三四"],
  ["wrap", "一二三四五六七八九", [80, 90], 1, "一二三四五六七八九"],
  ["shrink", "一二", [80, 24], 1, "一二"],
  ["shrink", "一二三四五", [80, 24], 0.8, "一二三四五"],
  ["clip", "一二三四五", [80, 24], 1, "一二三四"],
] as const)("fit %s of %j", async (fit, text, size, scale, shown) => {
  const label = labelIn(80, 24, { text, fit, align: "left" });
  await loop.step(1 / 60);
  expect([label.node.width, label.node.height]).toEqual(size);
  expect(label.layOut().scale).toBeCloseTo(scale);
  expect(label.layOut().letters.reduce((all, { char }) => all + char, "")).toBe(shown);
});

test("a shrunk number stays on one line, whatever the height of its box", () => {
  const { letters, scale } = labelIn(55, 200, { text: "1234567890", fit: "shrink" }).layOut();
  expect(new Set(letters.map(({ y }) => y)).size).toBe(1);
  expect(scale).toBeCloseTo(0.5);
});

test("wraps again when the node's width changes", async () => {
  const { node } = labelIn(80, 0, { text: "一二三四", fit: "wrap" });
  await loop.step(1 / 60);
  node.width = 40;
  await loop.step(1 / 60);
  expect(node.height).toBe(60);
});

test("the tick ends even if something else keeps changing the node's size", async () => {
  const { node } = labelIn(80, 24, { text: "一二" });
  node.on("size-changed", () => node.setSize(80, 24));
  await loop.step(1 / 60);
  expect(node.width).toBe(80);
});
