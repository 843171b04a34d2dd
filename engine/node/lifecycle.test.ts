import { beforeEach, describe, expect, it, vi } from "vitest";
import { loop, tween } from "../time";
import { Component, clone, Node, NodePool, Scene, scenes } from ".";

let log: string[] = [];
const taken = () => log.splice(0).join(" ");
const tick = () => loop.step(1 / 60);

class Probe extends Component {
  override onLoad = () => log.push(`load:${this.node.name}`);
  override onEnable = () => log.push(`on:${this.node.name}`);
  override start = () => log.push(`start:${this.node.name}`);
  override onDisable = () => log.push(`off:${this.node.name}`);
  override onDestroy = () => log.push(`gone:${this.node.name}@${this.node.parent?.name}`);
}

class EarlyProbe extends Probe {
  static override executionOrder = -1;
}

function probe(name: string, parent?: Node, Class = Probe): Node {
  const node = new Node(name);
  node.addComponent(Class);
  return parent ? parent.addChild(node) : node;
}

beforeEach(async () => {
  scenes.run(new Scene("scene"));
  await tick();
  log = [];
});

describe("lifecycle", () => {
  it("calls all `onLoad`, then all `onEnable` synchronously; `start` runs after pending promises", async () => {
    const root = probe("a");
    probe("b", root, EarlyProbe);
    probe("asleep", root).active = false;
    scenes.current.addChild(root);
    expect(taken()).toBe("load:b load:a on:b on:a");
    Promise.resolve().then(() => log.push("init"));
    await tick();
    expect(taken()).toBe("init start:b start:a");
    root.getChildByName("asleep")!.active = true;
    expect(taken()).toBe("load:asleep on:asleep");
  });

  it("skips a child that its parent's hook removes", () => {
    const root = new Node();
    root.addComponent(Component, { onEnable: () => root.children[0].removeFromParent() });
    probe("panel", root);
    scenes.current.addChild(root);
    expect(taken()).toBe("load:panel");
  });

  it("attaches again without a second load, and moves between live parents without any hook", () => {
    const node = probe("a", scenes.current);
    node.removeFromParent();
    scenes.current.addChild(node);
    node.parent = scenes.current.addChild(new Node());
    expect(taken()).toBe("load:a on:a off:a on:a");
  });

  it("destroys in two steps", async () => {
    const node = probe("a", scenes.current);
    const component = node.getComponent(Probe)!;
    const { count } = Node;
    node.destroy();
    expect([node.isValid, component.isValid, scenes.current.children, node.getComponent(Probe)]).toEqual([
      false,
      true,
      [],
      null,
    ]);
    expect(taken()).toBe("load:a on:a off:a");
    await tick();
    expect([taken(), component.isValid, Node.count]).toEqual(["gone:a@scene", false, count - 1]);
  });

  it("takes persistent roots into the next scene without disabling them", () => {
    const kept = probe("kept");
    scenes.keep(kept);
    probe("old", scenes.current);
    kept.on("scene-changed", () => log.push("changed"));
    taken();
    const next = new Scene();
    probe("new", next);
    scenes.run(next);
    scenes.letGo(kept);
    expect([taken(), kept.scene]).toEqual(["off:old load:new on:new changed", next]);
  });

  it("goes on without time while an ancestor is frozen", async () => {
    const root = scenes.current.addChild(new Node());
    const child = root.addChild(new Node());
    const passed: number[] = [];
    const component = child.addComponent(Component, { update: (dt) => passed.push(dt) });
    component.scheduleOnce(() => log.push("next"));
    component.scheduleOnce(() => log.push("later"), 0.5);
    tween(child).to(1, { x: 10 }).start();
    root.freeze();
    await loop.step(2);
    expect([taken(), child.x, passed.length, Math.max(...passed)]).toEqual(["next", 0, 120, 0]);
    root.thaw();
    await loop.step(0.6);
    expect([taken(), Math.round(child.x)]).toEqual(["later", 6]);
  });

  it("continues after an error in a hook", async () => {
    const logged = vi.spyOn(console, "error").mockImplementation(() => {});
    const update = vi.fn();
    scenes.current.addChild(new Node()).addComponent(Component, { update: () => JSON.parse("{") });
    scenes.current.addChild(new Node()).addComponent(Component, { update });
    await loop.step(2 / 60);
    expect([update.mock.calls.length, logged.mock.calls.length]).toEqual([2, 2]);
    logged.mockRestore();
  });
});

describe("schedules", () => {
  const owner = () => scenes.current.addChild(new Node()).addComponent(Component);

  it("fires delay 0 in the next tick, and any longer one only after a draw", async () => {
    const component = owner();
    component.scheduleOnce(() => log.push("soon"), 0.001);
    component.scheduleOnce(() => log.push("next"));
    loop.once("paint", () => log.push("draw"));
    await loop.step(2 / 60);
    expect(taken()).toBe("next draw soon");
  });

  it("waits while its node is inactive, and restarts when it is scheduled again", async () => {
    const component = owner();
    const callback = vi.fn();
    component.schedule(callback, 1, 2);
    await loop.step(0.9);
    component.schedule(callback, 1, 2);
    component.node.active = false;
    await loop.step(5);
    component.node.active = true;
    await loop.step(0.9);
    expect(callback).not.toHaveBeenCalled();
    await loop.step(5);
    expect(callback).toHaveBeenCalledTimes(2);
  });

  it("resolves `wait` with false if the component is destroyed", async () => {
    const component = owner();
    const waiting = component.wait(1);
    component.node.destroy();
    expect([await waiting, await component.wait(1)]).toEqual([false, false]);
  });
});

it("sorts siblings by z-order and keeps the order of equals", () => {
  const root = new Node();
  const [a, b] = ["a", "b", "c"].map((name) => root.addChild(new Node(name)));
  a.zIndex = 5;
  root.addChild(new Node("d"));
  b.siblingIndex = 9;
  expect(root.children.map(({ name }) => name).join("")).toBe("cdba");
});

it("clones stored properties, with inner references leading into the copy", () => {
  class Holder extends Component {
    static override stored = ["targets"];
    targets: Node[] = [];
  }
  const [root, outside] = [new Node(), new Node()];
  root.addComponent(Holder, { targets: [root.addChild(new Node()), outside] });
  const copy = clone(root);
  const [inner, outer] = copy.getComponent(Holder)!.targets;
  expect([inner === copy.children[0], outer === outside]).toEqual([true, true]);
});

it("keeps detached nodes for reuse, and calls their handler", () => {
  class Cell extends Probe {
    reuse = (...args: unknown[]) => log.push(`reuse:${args}`);
    unuse = () => log.push(`unuse:${this.node.parent?.name}`);
  }
  const pool = new NodePool("Cell");
  const cell = probe("cell", scenes.current, Cell);
  taken();
  pool.put(cell);
  pool.put(cell);
  expect([pool.size, pool.get(1, 2), pool.get(), pool.size]).toEqual([1, cell, null, 0]);
  expect(taken()).toBe("off:cell unuse:undefined reuse:1,2");
});
