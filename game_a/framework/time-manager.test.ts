import { beforeEach, expect, test } from "vitest";
import { Component, Node, scenes } from "#engine/node";
import { loop } from "#engine/time";
import { clearUpdater, componentUpdater, updater } from "../util";
import { TimeManager } from "./time-manager";
import { Vq } from "./vq";

let calls: unknown[];
const noting = (name: string) => () => void calls.push(name);

function play(frames: number, seconds = 0.25): void {
  for (let frame = 0; frame < frames; frame++) loop.tick(seconds);
}

beforeEach(() => {
  calls = [];
  scenes.current.destroyAllChildren();
  Vq.timer = scenes.current.addChild(new Node()).addComponent(TimeManager);
});

test("the newest handler runs first, and each at its own interval", () => {
  Vq.timer.addUpdate(noting("a"));
  Vq.timer.addUpdate(noting("b"), null, 3);
  play(4);
  expect(calls.join("")).toBe("aabaa");
});

test("a handler may add and remove others during a pass", () => {
  const [a, b, c, d] = ["a", "b", "c", "d"].map(noting);
  const meddler = () => {
    for (const gone of [a, b, meddler]) Vq.timer.removeUpdate(gone);
    Vq.timer.addUpdate(d);
  };
  for (const handler of [a, b, b, meddler, c]) Vq.timer.addUpdate(handler);
  play(2);
  expect(calls.join("")).toBe("cbdcb");
});

test("an updater calls back only once MORE than its interval has passed, and carries the rest over", async () => {
  const done = updater((seconds) => calls.push([loop.frame - start, seconds]) === 2, 1);
  const start = loop.frame;
  play(20);
  await done;
  expect(calls).toEqual([
    [5, 1.25],
    [9, 1.25],
  ]);
});

test("a component's updaters end if they return true, by their tag, or with the component", async () => {
  const owner = Vq.timer.node.addComponent(class extends Component {});
  const ended = [
    componentUpdater(owner, noting("once "), -1),
    componentUpdater(owner, noting("cleared "), 0, false, "tag"),
    componentUpdater(owner, () => calls.push("done "), 0, true),
    componentUpdater(owner, noting("on ")),
  ];
  clearUpdater(owner, "tag");
  play(2);
  owner.destroy();
  play(2);
  await Promise.all(ended);
  expect(calls.join("")).toBe("done once on on ");
});
