import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { assets } from "../assets";
import { at, box, buildNodes } from "../layout";
import { clone, Node, Scene, scenes } from "../node";
import { loop } from "../time";
import { SKELETON, Skeleton, SkeletonData, skeleton, thing } from ".";

const arm = thing({
  size: [80, 200],
  parts: [box("arm", at(0, 100), [box("hand", at(0, 50))]), box("ring", at(5, 5))],
  animations: {
    wave: { length: 0.5, loop: true, moves: { arm: { turn: [0, 0, "linear", 100, 90] } }, events: [[50, "top", "啪"]] },
    bow: { length: 1, moves: { arm: { turn: [0, 40] } } },
    rise: { length: 1, moves: { arm: { y: [0, 0, "linear", 100, 60], alpha: [0, 0.5] } } },
  },
  skins: { bare: [], married: ["ring"] },
});

let figure: Skeleton;
const tick = (seconds: number) => {
  for (let left = Math.round(seconds * 60); left > 0; left--) loop.tick(1 / 60);
};
const partOf = (skeleton: Skeleton, name: string) => [...skeleton.node.walk()].find((node) => node.name === name)!;

beforeEach(() => {
  scenes.run(new Scene());
  figure = scenes.current.addChild(new Node()).addComponent(Skeleton, { data: new SkeletonData("arm", arm) });
});

afterEach(() => vi.restoreAllMocks());

test("the lengths of animations are known without a page, also through the bundle", async () => {
  assets.declare({ bundles: { hunt: async () => ({ default: [SKELETON.at({ "skel/arm": arm })] }) }, made: null });
  const data = await assets.load(SKELETON, "hunt://skel/arm");
  expect([data?.name, data?.lengthOf("wave"), data?.lengthOf("none")]).toEqual(["arm", 0.5, 0]);
  expect(arm.animations.rise.length).toBe(1);
});

test("time scale, events and rounds", () => {
  const heard: string[] = [];
  figure.onEvent = ({ name, text, animation }) => heard.push(`${animation} ${name} ${text}`);
  figure.onComplete = (animation) => heard.push(animation);
  figure.timeScale = 0.5;
  expect(figure.play("wave", true)).toBe(1);
  tick(1.3);
  expect(heard).toEqual(["wave top 啪", "wave"]);
  figure.timeScale = 0;
  tick(5);
  expect(heard).toHaveLength(2);
});

test("an animation shows its first pose at once, not in the next tick", () => {
  figure.play("bow");
  expect(Math.abs(partOf(figure, "arm").angle)).toBe(40);
});

test("an animation that doesn't exist completes immediately and stops the current one", () => {
  const complete = vi.fn();
  vi.spyOn(console, "warn").mockImplementation(() => {});
  figure.play("wave", true);
  tick(0.2);
  figure.onComplete = complete;
  expect(figure.play("dance", true)).toBe(0);
  tick(0.5);
  expect(complete.mock.calls).toEqual([["dance"]]);
  expect(partOf(figure, "arm").angle).toBe(0);
});

test("data can be replaced and removed, and a hidden loop continues", () => {
  figure.play("rise", true);
  figure.node.active = false;
  tick(0.3);
  figure.node.active = true;
  tick(0.5);
  expect(partOf(figure, "arm").y).toBeCloseTo(130);
  figure.data = null;
  expect([...figure.node.walk()]).toHaveLength(1);
  expect(figure.play("rise")).toBe(0);
  figure.data = new SkeletonData("other", arm);
  expect([figure.animation, figure.node.height, partOf(figure, "arm").opacity]).toEqual(["", 200, 255]);
});

test("a bone keeps values that code has set, and nodes follow it", () => {
  const lamp = scenes.current.addChild(new Node());
  const hand = figure.bone("arm")!;
  figure.node.setPosition(1000, 0);
  figure.attach(lamp, "hand");
  figure.play("rise");
  hand.x = 7;
  tick(0.5);
  expect(lamp.position).toMatchObject({ x: 1007, y: 180 });
  hand.y = 10;
  tick(0.1);
  expect(lamp.y).toBe(60);
  hand.free();
  tick(1);
  expect(lamp.position).toMatchObject({ x: 1000, y: 210 });
  lamp.destroy();
  tick(0.1);
});

test("skins show their own parts", () => {
  const seen = () => partOf(figure, "ring").visible;
  expect(seen()).toBe(false);
  figure.skin = "married";
  expect(seen()).toBe(true);
  figure.data = new SkeletonData("other", arm);
  expect(seen()).toBe(true);
});

test("figures inside a thing play the animations that it selects, at its speed, and again each time", () => {
  vi.spyOn(assets, "get").mockReturnValue(new SkeletonData("arm", arm));
  const pair = thing({
    size: [1, 1],
    parts: [skeleton("left", "hunt://skel/arm"), skeleton("right", "hunt://skel/arm")],
    animations: {
      meet: { length: 2, moves: { left: { plays: [0, "rise", 60, "wave"] }, right: { plays: [0, "wave"] } } },
    },
  });
  figure.data = new SkeletonData("pair", pair);
  const [left, right] = ["left", "right"].map((name) => partOf(figure, name).getComponent(Skeleton)!);
  figure.timeScale = 0.5;
  figure.play("meet");
  tick(1);
  expect([left.animation, right.looping]).toEqual(["rise", "wave"]);
  expect(partOf(left, "arm").y).toBeCloseTo(130, 0);
  figure.play("meet");
  tick(0.1);
  expect(partOf(left, "arm").y).toBeCloseTo(103, 0);
  tick(2.6);
  expect(left.looping).toBe("wave");
});

test("a layout starts it, and a clone plays the same on parts of its own", () => {
  vi.spyOn(assets, "get").mockReturnValue(new SkeletonData("arm", arm));
  const layout = skeleton("wall", "hunt://skel/arm", { plays: "rise", follows: { lamp: "hand" } }, [box("lamp")]);
  const first = scenes.current.addChild(buildNodes(layout));
  const second = scenes.current.addChild(clone(first));
  second.getComponent(Skeleton)!.timeScale = 0;
  tick(0.5);
  expect([first, second].map((node) => node.getChildByName("lamp")!.y)).toEqual([180, 150]);
  expect([...second.walk()]).toHaveLength([...first.walk()].length);
});

test("replaced, removed and destroyed figures leave nothing behind", () => {
  tick(0.1);
  const before = Node.count;
  for (let i = 0; i < 5; i++) {
    const node = scenes.current.addChild(new Node());
    const skeleton = node.addComponent(Skeleton, { data: new SkeletonData("arm", arm) });
    skeleton.data = new SkeletonData("other", arm);
    tick(0.1);
    skeleton.destroy();
    tick(0.1);
    expect(node.children).toHaveLength(0);
    node.addComponent(Skeleton, { data: new SkeletonData("arm", arm) });
    node.destroy();
  }
  tick(0.1);
  expect(Node.count).toBe(before);
});
