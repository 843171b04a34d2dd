import { beforeEach, expect, test, vi } from "vitest";
import { Camera, Sprite } from "#engine/draw";
import { Color } from "#engine/math";
import { Node, Scene, scenes } from "#engine/node";
import { loop } from "#engine/time";
import { Vq } from "../../framework";
import BlinkWhite from "./blink-white";
import { HPBar } from "./hp-bar";
import { ScreenShaker } from "./screen-shaker";
import { ScreenShaker2 } from "./screen-shaker2";
import { Timer } from "./timer";

beforeEach(() => scenes.run(new Scene()));

const live = () => scenes.current.addChild(new Node());

test("a timer counts one step an update and keeps the rest", () => {
  const timer = Object.assign(new Timer(1), { callback: vi.fn() });
  expect([timer.update(2.5), timer.elapsedTime, timer.update(0), timer.progress]).toEqual([true, 1.5, true, 0.5]);
  timer.stop();
  expect([timer.update(9), timer.callback.mock.calls.length]).toEqual([false, 2]);
});

test("a health bar appears with the first loss; its second bar drops at once and rises slowly", async () => {
  const [bg, bar, defer_bar] = [0, 1, 2].map(() => Object.assign(live(), { active: false }));
  const hp = live().addComponent(HPBar, { bg, bar, defer_bar });
  hp.max = 200;
  await loop.step(0.1);
  expect([hp.value, bar.active]).toEqual([200, false]);
  hp.value = 150;
  await loop.step(0.1);
  expect([bg.active, bar.scaleX, defer_bar.scaleX]).toEqual([true, 0.75, 0.75]);
  hp.value = 180;
  await loop.step(0.5);
  expect(bar.scaleX).toBe(0.9);
  expect(defer_bar.scaleX).toBeGreaterThan(0.78);
  expect(defer_bar.scaleX).toBeLessThan(0.86);
});

test("sprites have their own colours again after a flash, even one that was started twice", async () => {
  const red = Color.from("#f00");
  const node = live();
  const sprite = node.addComponent(Sprite, { color: red });
  const blink = node.addComponent(BlinkWhite);
  blink.startBlink();
  await loop.step(0.05);
  blink.startBlink();
  expect(sprite.color).toBe(Color.WHITE);
  await loop.step(0.6);
  expect(sprite.color).toBe(red);
  blink.startBlink();
  blink.stopBlink();
  await loop.step(0.3);
  expect(sprite.color).toBe(red);
});

test.each([false, true])("a shaken node comes back to its place; by the wall clock: %s", async (useDomTime) => {
  const node = Object.assign(live(), { x: 7 });
  const shaker = node.addComponent(ScreenShaker2, { useDomTime });
  await loop.step(0.1);
  shaker.shake();
  await loop.step(0.1);
  expect(node.x).not.toBe(7);
  expect(Math.abs(node.x - 7)).toBeLessThanOrEqual(10);
  await loop.step(0.3);
  expect(node.x).toBe(7);
});

test("a camera comes back after shakes that interrupt one another, and stands still without vibration", async () => {
  Vq.settings = { isVibrate: true } as typeof Vq.settings;
  const node = Object.assign(live(), { x: 7 });
  const shaker = ScreenShaker.instance;
  shaker.init(node.addComponent(Camera));
  shaker.shake(0.5, 10);
  await loop.step(0.3);
  expect(node.x).not.toBe(7);
  shaker.shake(0.5, 10);
  await loop.step(0.6);
  expect(node.x).toBe(7);
  Vq.settings.isVibrate = false;
  shaker.shake(0.5, 10);
  await loop.step(0.3);
  expect(node.x).toBe(7);
});
