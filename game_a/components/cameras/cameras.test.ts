import { beforeEach, expect, test } from "vitest";
import { Camera } from "#engine/draw";
import { type ComponentClass, Node, Scene, scenes } from "#engine/node";
import { loop } from "#engine/time";
import { UiComponent, UiRoot } from "#engine/ui";
import { TimeManager, Vq } from "../../framework";
import { EffectCamera, FixOrtho, UITopCam } from "./ortho-cameras";
import { uiCamera } from "./ui-camera";

beforeEach(() => scenes.run(new Scene()));

function cameraOf(width = 750, height = 1334) {
  const root = UiRoot.create(scenes.current.addChild(new Node()));
  root.setSize(width, height);
  const view = root.addChild(new UiComponent());
  view.setSize(750, 1334);
  return new uiCamera(view);
}

test("cameras take their height from a number, the parent's camera or the parent's size", async () => {
  const parent = scenes.current.addChild(new Node());
  parent.setSize(750, 1334);
  parent.addComponent(Camera).halfHeight = 123;
  const heights = [FixOrtho, EffectCamera, UITopCam].map((Class: ComponentClass) => {
    const node = parent.addChild(new Node());
    node.addComponent(Class);
    return node.addComponent(Camera);
  });
  await loop.step(0.1);
  expect(heights.map(({ halfHeight }) => halfHeight)).toEqual([350, 123, 667]);
});

test.each([
  ["the design's size", 1334, [100, 200, 2, 0.05], [175, 267, 2]],
  ["a taller screen", 1624, [375, 667, 1, 0.05], [0, 88.2609, 1]],
] as const)("it aims at a point: %s", (_, height, [cx, cy, s, rate], expected) => {
  const camera = cameraOf(750, height);
  camera.to_target_state(cx, cy, s, rate);
  const { target_x, target_y, target_zoom_rate, x } = camera;
  expect([target_x, target_y, target_zoom_rate].map((value) => Number(value.toFixed(4)))).toEqual(expected);
  expect(x).toBe(0);
  camera.to_target_state(cx, cy, s, 0);
  expect([camera.x, camera.zoom_rate, camera.lerp_rate, camera.last_state?.lerp_rate]).toEqual([target_x, s, 0.1, 0]);
});

test("the point under the finger stays there while the view zooms", () => {
  const camera = cameraOf();
  const under = camera.screen_to_world(100, 300);
  camera.zoom_by_pivot(100, 300, 2);
  for (let frame = 0; frame < 400; frame++) camera.update();
  const { x, y } = camera.world_to_screen(under.x, under.y);
  expect([Math.round(x), Math.round(y), Math.round(camera.parent.scaleX)]).toEqual([100, 300, 2]);
});

test.each([
  [2, 100, 0],
  [2, -900, -750],
  [0.5, -100, 0],
  [0.5, 900, 375],
])("at zoom %s a target of %s is kept at %s", (zoom, target, kept) => {
  const camera = cameraOf();
  camera.zoom(zoom, true);
  camera.pan(target, 0);
  camera.clamp();
  expect(camera.target_x).toBe(kept);
});

test("a second shake takes the place of the first, and the view comes to rest; updates end with the view", async () => {
  Vq.timer = scenes.current.addComponent(TimeManager);
  const camera = cameraOf();
  camera.enableUpdate();
  camera.shake(2, 30);
  await loop.step(1);
  expect(Math.abs(camera.parent.x)).toBeLessThanOrEqual(15.5);
  expect(camera.parent.x).not.toBe(0);
  camera.shake(2, 10);
  await loop.step(1.5);
  expect(camera.shaking).toBe(true);
  await loop.step(0.6);
  expect([camera.shaking, camera.parent.x, camera.parent.y]).toEqual([false, 0, 0]);

  camera.parent.destroy();
  camera.pan(100, 0);
  await loop.step(0.5);
  expect(camera.x).toBe(0);
});
