import { expect, test } from "vitest";
import { input } from "#engine/input";
import { box, part } from "#engine/layout";
import { build, StageNode, stage } from "#engine/stage";
import { loop } from "#engine/time";
import { Press } from "./press";

test("a tap at the edge of a button clicks it, though it shrinks under the finger", async () => {
  stage.setUp({ width: 750, height: 1334 });
  stage.show(new StageNode("scene"));
  const button = stage.scene!.addChild(
    build(box("button", { x: 300, y: 300, w: 400, h: 100, pivot: [0.5, 0.5], parts: [part(Press)] })),
  );
  let clicks = 0;
  button.on("click", null, () => clicks++);
  for (const x of [101, 499, 95]) {
    input.press(stage.toWorld({ x, y: 300 }));
    await loop.step(0.1);
    input.lift(stage.toWorld({ x, y: 300 }));
    await loop.step(1);
  }
  expect(clicks).toBe(2);
});
