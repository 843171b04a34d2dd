import { expect, test } from "vitest";
import { Sprite } from "../draw";
import { box, buildNodes, part, partAt } from "../layout";
import { ProgressBar } from ".";

test("a bar uses its size in the layout, and shows its value from the start", () => {
  const parts = [part(ProgressBar, { progress: 0.1, bar: partAt("bar", Sprite) })];
  const node = buildNodes(box("boot", { parts }, [box("bar", { w: 500, h: 20, parts: [part(Sprite)] })]));
  const [progress, [bar]] = [node.getComponent(ProgressBar)!, node.children];
  expect(bar.width).toBe(50);
  progress.progress = 1.5;
  expect(bar.width).toBe(500);
});
