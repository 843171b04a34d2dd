import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { assets } from "../../assets";
import { Texture } from "../../draw";
import { Node, Scene, scenes } from "../../node";
import { loop } from "../../time";
import { figure, type RigData, Skeleton, SkeletonData } from "..";

const build = { size: 1, legs: 262, trunk: 256, neck: 0, shoulders: 84, chest: 80, waist: 68, hips: 68 };
const rig: RigData = {
  role: "person",
  build: { ...build, thick: 1, head: 0.94, stoop: 0 },
  stance: "easy",
  spirit: 1,
  grip: "L",
  hangs: false,
};
const man = figure("figures://man", {
  fall: { length: 1, roll: [0, 0, 50, -80, 100, -80], slide: [0, 0, 100, 40], events: [[50, "thud"]] },
});

let skeleton: Skeleton;
const tick = (seconds: number) => {
  for (let left = Math.round(seconds * 60); left > 0; left--) loop.tick(1 / 60);
};
const stand = () => {
  skeleton = scenes.current.addChild(new Node()).addComponent(Skeleton, { data: new SkeletonData("man", man) });
};

beforeEach(() => void scenes.run(new Scene()));
afterEach(() => vi.restoreAllMocks());

test("hands stay at the position that code has set, whatever the body does, until they are released", () => {
  const texture = Texture.fromBytes(new Uint8Array(4), 1, 1);
  vi.spyOn(assets, "get").mockReturnValue({ texture, rig, skins: [], frames: {} });
  stand();
  const hand = skeleton.bone("handR")!;
  const lamp = skeleton.node.addChild(new Node());
  const offBy = (x: number, y: number) => lamp.position.minus({ x, y, z: 0 }).length;
  skeleton.attach(lamp, "handR");
  Object.assign(hand, { x: 90, y: 220 });
  tick(0.1);
  expect(offBy(90, 220)).toBeLessThan(1);
  skeleton.play("fall");
  tick(1.2);
  Object.assign(hand, { x: -200, y: 80 });
  tick(0.1);
  expect(offBy(-200, 80)).toBeLessThan(1);
  hand.free();
  tick(0.1);
  expect(offBy(-200, 80)).toBeGreaterThan(20);
});

test("a figure without its texture still emits its events and its end", () => {
  vi.spyOn(assets, "get").mockReturnValue(null);
  stand();
  const heard: string[] = [];
  Object.assign(skeleton, {
    onEvent: ({ name }: { name: string }) => heard.push(name),
    onComplete: () => heard.push("end"),
  });
  expect(skeleton.play("fall")).toBe(1);
  tick(0.6);
  expect(heard).toEqual(["thud"]);
  tick(0.5);
  expect(heard).toEqual(["thud", "end"]);
});
