import { beforeEach, expect, test } from "vitest";
import { input, keys } from "#engine/input";
import { Vec3 } from "#engine/math";
import { Node, Scene, scenes } from "#engine/node";
import { BoxCollider, Camera3D, holder, Scene3D, SpaceView } from "#engine/space";
import { loop } from "#engine/time";
import { UiComponent, UiRoot } from "#engine/ui";
import { TimeManager, Vq } from "../../framework";
import { UIManager } from "../../ui/ui-manager";
import { Clicker } from "./clicker";
import { nodeGesture } from "./node-gesture";
import { uiGesture } from "./ui-gesture";

const EVENTS = ["touch", "hold", "zoom", "pan", "untouch", "off", "key"];

beforeEach(() => {
  input.cancel();
  scenes.run(new Scene());
  Vq.timer = scenes.current.addComponent(TimeManager);
});

interface Ground {
  heard: unknown[][];
  take(): unknown[][];
}

function listen(target: { on(event: string, heard: (...args: unknown[]) => unknown): unknown }): Ground {
  const heard: unknown[][] = [];
  for (const event of EVENTS) target.on(event, (...args) => heard.push([event, ...args]));
  return { heard, take: () => heard.splice(0) };
}

const grounds: [string, () => Ground][] = [
  ["node", openNode],
  ["UI", () => listen(new uiGesture(createRoot()).ev)],
  [
    "object of the UI",
    () => {
      const view = createRoot().addChild(new UiComponent());
      view.setSize(1000, 1000);
      return listen(new uiGesture(view).ev);
    },
  ],
];

function openNode() {
  const node = scenes.current.addChild(new Node());
  node.setSize(1000, 1000);
  node.addComponent(nodeGesture);
  return { node, ...listen(node) };
}

function createRoot(): UiRoot {
  const root = UiRoot.create(scenes.current.addChild(new Node()));
  root.setSize(1000, 1000);
  root.node.setPosition(-500, 500);
  return root;
}

test.each(grounds)("gestures on the %s", async (kind, open) => {
  const { take } = open();
  await loop.step(0.05);

  input.press({ x: 0, y: 0 }, 1);
  await loop.step(0.4);
  expect(take().map(([event]) => event)).toEqual(["touch"]);
  await loop.step(0.2);
  expect(new Set(take().map(([event]) => event))).toEqual(new Set(["hold"]));
  input.move({ x: 0.5, y: 0 }, 1);
  expect(take()).toEqual([]);
  input.move({ x: 30, y: 0 }, 1);
  expect(take()).toMatchObject([["pan", { x: 30 }], ["untouch"]]);
  input.lift({ x: 30, y: 0 }, 1);
  expect(take()).toEqual(kind === "node" ? [["off"]] : [["untouch"], ["off"]]);

  input.press({ x: 0, y: 0 }, 1);
  input.press({ x: 100, y: 0 }, 2);
  take();
  input.move({ x: 130, y: 0 }, 2);
  input.move({ x: 5, y: 0 }, 1);
  expect(take()).toEqual([
    ["zoom", 30],
    ["zoom", -5],
  ]);
  input.lift({ x: 130, y: 0 }, 2);
  take();
  input.move({ x: 50, y: 0 }, 1);
  expect(take()).toEqual([]);
  keys.emit("down", "KeyA");
  expect(take()).toEqual([["key", "KeyA"]]);
  uiGesture.inst?.destroy();
});

test("holding ends when its node is hidden under the finger", async () => {
  const { node, take } = openNode();
  await loop.step(0.05);
  node.on("hold", () => Object.assign(node, { active: false }));
  input.press({ x: 0, y: 0 }, 1);
  await loop.step(1);
  input.lift({ x: 0, y: 0 }, 1);
  expect(take().map(([event]) => event)).toEqual(["touch", "hold", "untouch", "off"]);
});

test("a touch on the UI clicks the 3D thing beneath it", async () => {
  const canvas = Object.assign(scenes.current.addChild(new Node()), { width: 750, height: 1334 });
  canvas.setPosition(375, 667);
  const things = [-1, 1].map((x) => holder(`${x}`, BoxCollider, { size: new Vec3(1, 1, 1) }, { at: [x, 0, 0] }));
  const eye = holder("eye", Camera3D, { fov: 45 }, { at: [0, 0, 9] });
  const clicker = eye.addComponent(Clicker);
  const clicked: string[] = [];
  for (const thing of things) thing.on("clicked", () => clicked.push(thing.name));
  Vq.gui = new UIManager(canvas);
  const view = canvas.addComponent(SpaceView, { scene: new Scene3D({}, eye, ...things) });
  await loop.step(0.05);
  const tap = (x: number, y = 0) => {
    const point = view.project({ x, y })!;
    input.press(point, 1);
    input.lift(point, 1);
  };
  tap(1);
  tap(-1.4, 0.4);
  tap(0);
  clicker.touchable = false;
  tap(1);
  expect(clicked).toEqual(["1", "-1"]);
});
