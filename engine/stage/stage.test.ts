import { beforeEach, describe, expect, it, vi } from "vitest";
import { assets } from "../assets";
import { screen } from "../draw";
import { input } from "../input";
import { box, part } from "../layout";
import { clock, loop } from "../time";
import {
  build,
  bump,
  list,
  openDialog,
  Script,
  type StageEvent,
  StageNode,
  stage,
  TAKES_INPUT,
  timer,
  tweenTo,
  VIEW,
  withHole,
} from ".";

let log: string[] = [];
const taken = () => log.splice(0).join(" ");

class Probe extends Script {
  override onBuilt = () => log.push(`built:${this.owner.name}`);
  override onEnable = () => log.push(`on:${this.owner.name}`);
  override onDisable = () => log.push(`off:${this.owner.name}`);
}

class Clicks extends Script {
  override onClick(event: StageEvent): void {
    log.push(`${this.owner.name}<${event.target.name}`);
  }
}

const WHOLE = { w: 750, h: 1334 };
const views = VIEW.at({
  "a.scene": box("a", { ...WHOLE, parts: [part(Probe)] }),
  "b.scene": box("b", { ...WHOLE, parts: [part(Probe), part(Clicks)] }, [
    box("Btn", { w: 100, h: 100, parts: [TAKES_INPUT] }),
  ]),
  "dialog.scene": box("dialog", { w: 200, h: 200, parts: [part(Probe)] }, [box("close", { w: 50, h: 50 })]),
});
assets.declare({ bundles: { main: async () => ({ default: [views] }) }, made: null });
screen.setWindowSize(390, 844);
stage.setUp({ width: 750, height: 1334 });

function tap(x: number, y: number, liftY = y): void {
  input.press(stage.toWorld({ x, y }));
  input.move(stage.toWorld({ x, y: liftY }));
  input.lift(stage.toWorld({ x, y: liftY }));
}

beforeEach(async () => {
  await stage.open("b.scene");
  log = [];
});

it("is completely visible in the middle of the window", () => {
  const corner = screen.toPage(stage.toWorld({ x: 750, y: 1334 }));
  expect([corner.x, corner.y].map(Math.round)).toEqual([390, 769]);
  expect(Math.round(stage.window.y)).toBe(-145);
});

it("removes the old scene before the new one is enabled", async () => {
  await stage.open("a.scene");
  expect(taken()).toBe("built:a off:b on:a");
});

it("sends a click to the stage after the control, and through a cover only in its hole", () => {
  const sheet = stage.addChild(new StageNode("sheet"));
  withHole(sheet, { x: 20, y: 20, radius: 10 });
  stage.on("click", log, (event: StageEvent) => log.push(`stage<${event.target.name}`));
  tap(60, 60);
  tap(25, 20);
  expect(log.join(" ")).toBe("stage<sheet b<Btn stage<Btn");
  stage.offAllCaller(log);
  sheet.destroy();
});

it("keeps the pointer from the scene while a dialog is open, even if it was pressed before", async () => {
  const opening = openDialog("dialog.scene");
  input.press(stage.toWorld({ x: 20, y: 20 }));
  await opening;
  input.lift(stage.toWorld({ x: 20, y: 20 }));
  await loop.step(0.5);
  tap(20, 20);
  tap(300, 590);
  tap(20, 20);
  expect(taken()).toBe("built:dialog on:dialog off:dialog b<Btn");
});

it("doesn't show a dialog that has loaded only after the scene has changed, or while the next one loads", async () => {
  const late = openDialog("dialog.scene");
  stage.show(new StageNode("next"));
  expect(await late).toBeNull();
  const early = openDialog("dialog.scene");
  await stage.open("a.scene");
  expect(await early).toBeNull();
});

it("scrolls a list in place of clicking its cell", () => {
  const cell = box("cell", { w: 100, h: 100, parts: [part(Clicks)] });
  const rows = stage.scene!.addChild(build(list("rows", { w: 100, h: 300, cell, cells: 9 })));
  input.press(stage.toWorld({ x: 50, y: 280 }));
  for (const y of [260, 160]) input.move(stage.toWorld({ x: 50, y }));
  input.lift(stage.toWorld({ x: 50, y: 160 }));
  tap(50, 50);
  expect([rows.at("content").y, taken()]).toEqual([expect.closeTo(-100), "item1<item1 b<item1"]);
});

it.each([
  [undefined, []],
  [0, [0]],
  [false, [false]],
  [
    ["a", 1],
    ["a", 1],
  ],
])("hands the payload %j to a listener once, however often it was added", (payload, args) => {
  const listener = vi.fn();
  stage.on("Event", listener, listener);
  stage.on("Event", listener, listener);
  stage.event("Event", payload);
  stage.offAll("Event");
  expect(listener.mock.calls).toEqual([args]);
});

it("bumps a node that is still appearing, which then appears completely", async () => {
  const star = new StageNode();
  star.alpha = 0;
  tweenTo(star, { alpha: 1, scaleX: 1 }, 200);
  await loop.step(0.02);
  bump(star, 2);
  await loop.step(0.02);
  expect(star.scaleX).toBeGreaterThan(1.5);
  await loop.step(0.5);
  expect([star.alpha, star.scaleX]).toEqual([1, 1]);
});

describe("timer", () => {
  it("runs as often as a short interval fits, but once after a gap", async () => {
    const [caller, callback] = [{}, vi.fn()];
    timer.every(10, caller, callback);
    await loop.step(0.2);
    expect(callback).toHaveBeenCalledTimes(20);
    await clock.wind(60_000, async () => {});
    loop.tick(60);
    timer.cancel(caller);
    expect(callback).toHaveBeenCalledTimes(21);
  });

  it("handles each frame callback separately, even off the stage, until the caller is destroyed", async () => {
    const [caller, callback] = [new StageNode(), vi.fn()];
    for (const frames of [5, 5, 6]) timer.afterFrames(frames, caller, callback);
    await loop.step(4 / 60);
    expect(callback).not.toHaveBeenCalled();
    await loop.step(1 / 60);
    caller.destroy();
    await loop.step(1);
    expect(callback).toHaveBeenCalledTimes(2);
  });
});
