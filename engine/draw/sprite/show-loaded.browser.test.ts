import { expect, test } from "vitest";
import { Frame, Sprite, showLoaded, Texture } from "#engine/draw";
import { Node } from "#engine/node";
import { driver } from "#tools/driver";
import { openGround } from "#tools/tile";

test("a picture that arrives late fades in, but not one that is there at once", async () => {
  const { root } = await openGround();
  const frame = new Frame(Texture.fromBytes(new Uint8Array(4).fill(255), 1, 1));
  const [early, late] = ["early", "late"].map((name) => root.addChild(new Node(name)).addComponent(Sprite));
  await driver.step(0.1);
  showLoaded(early, () => frame);
  showLoaded(late, async () => frame);
  await driver.step(0.15);
  expect(early.presence).toBe(1);
  expect(late.presence).toBeCloseTo(0.5, 1);
  await driver.step(0.3);
  expect(late.presence).toBe(1);
});
