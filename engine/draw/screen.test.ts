import { expect, test } from "vitest";
import { Node, scenes } from "../node";
import { Camera, Canvas, screen } from ".";

test("a canvas adopts the design size immediately, unless it is offscreen", () => {
  const [near, far] = [new Node(), new Node()];
  const camera = near.addChild(new Node()).addComponent(Camera);
  near.setAnchor(0, 1);
  near.addComponent(Canvas, { camera });
  far.setPosition(-10_000, -10_000);
  far.addComponent(Canvas, { fitsScreen: false });
  for (const node of [near, far]) scenes.current.addChild(node);
  screen.on("window-resized", () => screen.setDesignSize(1000.5, 1334));
  screen.setWindowSize(1536, 2048);

  expect(near.worldRect).toEqual({ x: 0, y: 0, width: 1000.5, height: 1334 });
  expect(camera.halfHeight).toBe(667);
  expect(camera.node.worldPosition).toMatchObject({ x: 500.25, y: 667 });
  expect([far.x, far.width]).toEqual([-10_000, 0]);
  expect(screen.toWorld(384, 512)).toEqual({ x: 250.125, y: 1000.5 });
  expect(screen.toPage({ x: 250.125, y: 1000.5 })).toEqual({ x: 384, y: 512 });
});
