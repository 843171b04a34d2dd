import { beforeEach, describe, expect, it } from "vitest";
import type { Point } from "../math";
import { Node, Scene, scenes } from "../node";
import { clock, loop } from "../time";
import { Blocker, capturing, input, type Touch, TouchArea } from ".";
import { FINGER_EVENTS } from "./touch";

let heard: string[] = [];
const MIDDLE = { x: 0, y: 0 };

function square(name: string, parent: Node, size: number, listens = true): Node {
  const node = parent.addChild(new Node(name));
  node.setSize(size, size);
  for (const type of listens ? FINGER_EVENTS : []) node.on(type, () => heard.push(`${name}:${type.slice(6)}`));
  return node;
}

beforeEach(async () => {
  input.cancel();
  scenes.run(new Scene());
  await loop.step(1);
  heard = [];
});

it("sends touches to the topmost listener, bubbles, and cancels outside", () => {
  const page = square("page", scenes.current, 500);
  square("button", page, 100);
  square("picture", page, 100, false);
  page.on(capturing("touch-start"), () => heard.push("first"));
  input.press(MIDDLE);
  input.press(MIDDLE, 1);
  input.lift({ x: 90, y: 0 });
  expect(heard).toEqual(["first", "button:start", "page:start", "button:cancel", "page:cancel"]);
});

it.each<[string, (top: Node) => unknown, string[]]>([
  ["inactive", (top) => Object.assign(top, { active: false }), ["low:start"]],
  ["scaled to nothing", (top) => top.setScale(0), ["low:start"]],
  ["let through", (top) => top.addComponent(TouchArea, { passThrough: true }), ["low:start"]],
  ["clipped away", (top) => top.addComponent(TouchArea, { clips: true, contains: () => false }), ["low:start"]],
  ["a blocker", (top) => top.addComponent(Blocker), ["inner:start"]],
])("a node that is %s", (_, prepare, expected) => {
  square("low", scenes.current, 100);
  const top = square("top", scenes.current, 100, false);
  square("inner", top, 50);
  prepare(top);
  input.press(MIDDLE);
  expect(heard).toEqual(expected);
});

it("sends the end to the ancestors, even if the touched node was destroyed", () => {
  const button = square("button", square("page", scenes.current, 500), 100);
  button.on("touch-start", (touch: Touch) => touch.target.destroy());
  input.press(MIDDLE);
  input.lift(MIDDLE);
  expect(heard).toEqual(["button:start", "page:start", "page:cancel"]);
});

describe("a claim", () => {
  const claimAt = (node: Node, type: string) =>
    node.once(type, (touch: Touch) => heard.push(`claims ${touch.claim()}`));

  it.each([
    [
      "while it moves",
      capturing("touch-move"),
      ["button:start", "page:start", "button:cancel", "claims true", "page:move"],
    ],
    ["before the nodes below have heard of it", capturing("touch-start"), ["claims true", "page:start", "page:move"]],
  ])("keeps the finger from the nodes below, %s", (_, type, expected) => {
    const page = square("page", scenes.current, 500);
    square("button", page, 100);
    claimAt(page, type);
    input.press(MIDDLE);
    input.move({ x: 90, y: 0 });
    input.lift({ x: 90, y: 0 });
    expect(heard).toEqual([...expected, "page:end"]);
  });

  it("holds against a later one", () => {
    const page = square("page", scenes.current, 500);
    const list = square("list", page, 300, false);
    claimAt(list, "touch-start");
    claimAt(page, "touch-move");
    input.press(MIDDLE);
    input.move(MIDDLE);
    expect(heard).toEqual(["claims true", "page:start", "page:move", "claims false"]);
  });
});

it("reports a second finger only to multitouch nodes, with all fingers on them", () => {
  const map = square("map", square("page", scenes.current, 500), 400);
  const house = square("house", map, 100);
  map.addComponent(TouchArea, { multitouch: true });
  map.on("touch-start", ({ fingers }: Touch) => heard.push(`on map: ${fingers.map(({ id }) => id)}`));
  house.once("touch-start", (touch: Touch) => touch.stop());
  input.press(MIDDLE, 1);
  input.press({ x: 20, y: 0 }, 2);
  input.press({ x: 240, y: 0 }, 3);
  input.lift(MIDDLE, 1);
  input.move({ x: 30, y: 0 }, 2);
  expect(heard).toEqual(["house:start", "map:start", "on map: 1,2", "house:end", "map:end", "page:end", "map:move"]);
});

describe("a second tap", () => {
  const QUICK = 0.2;
  const next = () => square("next", scenes.current, 100);
  const cover = (button: Node) => button.on("touch-end", next);
  const replace = (button: Node) => button.on("touch-end", () => [button.destroy(), next()]);
  const rebuild = (button: Node) =>
    button.on("touch-end", () => [button.destroy(), square("button", scenes.current, 100)]);
  const uncover = (button: Node) => {
    next();
    scenes.current.addChild(button);
    button.on("touch-end", () => button.destroy());
  };
  const taps = async (count: number, pause: number, point: Point) => {
    for (let tap = 0; tap < count; tap++) {
      input.press(tap === 0 ? MIDDLE : point);
      input.lift(tap === 0 ? MIDDLE : point);
      await loop.step(pause);
    }
  };

  it.each<[string, (button: Node) => unknown, { pause?: number; count?: number; point?: Point }, expected: string]>([
    ["on what has opened above doesn't count", cover, {}, "next:cancel"],
    ["on what has replaced the button doesn't count", replace, {}, "next:cancel"],
    ["on what was covered by the button doesn't count", uncover, {}, "next:cancel"],
    ["on something new counts after a moment", replace, { pause: 0.4 }, "next:end"],
    ["in a burst doesn't count", replace, { count: 5 }, "next:cancel"],
    ["counts if the burst goes on for a second", replace, { count: 7 }, "next:end"],
    ["on something new elsewhere counts", replace, { point: { x: 45, y: 45 } }, "next:end"],
    ["on the same button counts, even if it was built anew", rebuild, {}, "button:end"],
    ["beside the button counts", () => {}, { point: { x: 52, y: 0 } }, "beside:end"],
  ])("%s", async (_, prepare, { pause = QUICK, count = 2, point = MIDDLE }, expected) => {
    square("beside", scenes.current, 200);
    prepare(square("button", scenes.current, 100));
    await taps(count, pause, point);
    expect(heard.at(-1)).toBe(expected);
  });

  it("on something new can be a drag", async () => {
    replace(square("button", scenes.current, 100));
    await taps(1, QUICK, MIDDLE);
    input.press(MIDDLE);
    input.move({ x: 45, y: 45 });
    input.lift({ x: 45, y: 45 });
    expect(heard.slice(-3)).toEqual(["next:start", "next:move", "next:end"]);
  });

  it("doesn't count if the page was busy opening something between the two", async () => {
    replace(square("button", scenes.current, 100));
    const { now } = clock;
    input.press(MIDDLE);
    input.lift(MIDDLE);
    await loop.step(1);
    input.press(MIDDLE, 0, now + 120);
    input.lift(MIDDLE, 0, now + 180);
    expect(heard.at(-1)).toBe("next:cancel");
  });
});
