import { beforeEach, expect, test, vi } from "vitest";
import { assets } from "#engine/assets";
import { Camera, Particles as FlatParticles, type Frame, Sprite } from "#engine/draw";
import { Color } from "#engine/math";
import { Node, Scene, scenes } from "#engine/node";
import { type Effect, Particles } from "#engine/space";
import { loop } from "#engine/time";
import { Animation } from "#engine/widgets";
import { Vq } from "../../framework";
import { AnimationEvent } from "./animation-event";
import { AutoKill } from "./auto-kill";
import BlinkWhite from "./blink-white";
import { BlinkWhiteMat } from "./blink-white-mat";
import { HPBar } from "./hp-bar";
import { ScreenShaker } from "./screen-shaker";
import { ScreenShaker2 } from "./screen-shaker2";
import { Timer } from "./timer";
import "./sprite-ext";

beforeEach(() => scenes.run(new Scene()));

const PUFF = { life: [0.2, 0.5], size: 10, rate: 10 } as const;
const LATE: Effect = { look: "point", life: 0.4, size: 1, burst: 3, delay: [0.1, 0.8] };
const NOD = { name: "nod", seconds: 0.7, show: () => {} };

const live = () => scenes.current.addChild(new Node());

test("the frame of a clip in which a blow lands is told on the node, once in each round", async () => {
  const node = live();
  const hits = vi.fn();
  node.on("anim_hit", hits);
  node.addComponent(AnimationEvent);
  const swing = { name: "swing", seconds: 0.5, show: () => {}, calls: [{ at: 0.3, method: "_aniAttackEvent" }] };
  const whirl = { ...swing, name: "whirl", loops: true };
  const animation = node.addComponent(Animation, { clips: [swing, whirl], defaultClip: "whirl" });
  animation.play("swing");
  await loop.step(0.2);
  expect(hits).not.toHaveBeenCalled();
  await loop.step(1);
  expect(hits).toHaveBeenCalledTimes(1);
  animation.play();
  await loop.step(1.4);
  expect(hits).toHaveBeenCalledTimes(4);
});

test.each<[string, Partial<AutoKill>, (node: Node) => unknown, number]>([
  ["nothing to wait for", {}, () => {}, 0],
  ["flat particles", {}, (node) => node.addComponent(FlatParticles, { effect: { ...PUFF, duration: 0.4 } }), 0.9],
  ["particles that wait first", {}, (node) => node.addComponent(Particles, { effect: LATE }), 1.2],
  ["its first clip", { autoPlay: false }, (node) => node.addComponent(Animation, { clips: [NOD] }), 0.7],
])("a node ends with its effects: %s", async (_, settings, fill, seconds) => {
  const node = live();
  fill(node.addChild(new Node()));
  node.addComponent(AutoKill, settings);
  await loop.step(seconds * 0.9);
  expect(node.isValid).toBe(true);
  await loop.step(seconds * 0.1 + 0.05);
  expect(node.isValid).toBe(false);
});

test("a damaged node flashes once its white material is there, and gets its own back", async () => {
  assets.declare({ bundles: { draft: () => import("../../assets/draft/bundle") }, made: null });
  vi.spyOn(console, "log").mockReturnValue();
  const node = live();
  const [plain, grey] = [0, 1].map(() => node.addChild(new Node()).addComponent(Sprite));
  node.addComponent(BlinkWhiteMat);
  await loop.step(1 / 60);
  const isWhite = () => [plain.white, grey.white, grey.grey];
  grey.grey = true;
  await vi.waitFor(async () => {
    await loop.step(1 / 60);
    node.emit("damaged");
    expect(isWhite()).toEqual([true, true, true]);
  });
  await loop.step(0.3);
  expect(isWhite()).toEqual([false, false, true]);
  vi.restoreAllMocks();
});

test("a sprite shows the last picture asked for", async () => {
  const frames: Record<string, Frame> = {};
  const asked: [string, () => unknown][] = [];
  for (const name of ["resources/a", "kelto/a", "kelto/b"]) frames[name] = { name } as unknown as Frame;
  vi.spyOn(Vq.res, "load").mockImplementation((path, bundle, _kind, _progress, answer) => {
    asked.push([`${bundle}/${path}`, () => answer?.(frames[`${bundle}/${path}`] as never)]);
  });
  const sprite = live().addComponent(Sprite, { sizing: "node" });
  expect([sprite.url, sprite.bundle]).toEqual(["", "resources"]);
  sprite.url = "a";
  sprite.bundle = "kelto";
  sprite.url = "b";
  expect(asked.map(([place]) => place)).toEqual(["resources/a", "kelto/a", "kelto/b"]);
  for (const [, answer] of asked.toReversed()) answer();
  await loop.step(0.1);
  expect(sprite.frame).toBe(frames["kelto/b"]);
  sprite.url = "gone";
  asked.at(-1)![1]();
  await loop.step(0.1);
  expect(sprite.frame).toBe(frames["kelto/b"]);
  sprite.url = "";
  expect(sprite.frame).toBe(null);
  vi.restoreAllMocks();
});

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

test("both health bars show the loss of somebody who appears wounded", async () => {
  const [bar, defer_bar] = [live(), live()];
  live().addComponent(HPBar, { bar, defer_bar }).value = 50;
  await loop.step(0.1);
  expect([bar.scaleX, defer_bar.scaleX]).toEqual([0.5, 0.5]);
});

test("sprites have their own colours again after a flash, even one that was started twice", async () => {
  const red = Color.from("#f00");
  const node = live();
  const sprite = node.addComponent(Sprite);
  const blink = node.addComponent(BlinkWhite);
  sprite.color = red;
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
  const node = live();
  const shaker = node.addComponent(ScreenShaker2, { useDomTime });
  for (const x of [7, 100]) {
    await loop.step(0.1);
    node.x = x;
    shaker.shake();
    await loop.step(0.1);
    expect(node.x).not.toBe(x);
    expect(Math.abs(node.x - x)).toBeLessThanOrEqual(10);
    shaker.shake();
    await loop.step(0.4);
    expect(node.x).toBe(x);
  }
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
