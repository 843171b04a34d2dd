/*
 * Checks widgets in a running scene: how they find their marked nodes, when they are built, and
 * how they treat clicks, messages, typed text and pooling. `openScene` sets up an empty scene
 * before each test, and `add` puts `Cell` widgets into it. Each `Cell` records its hooks in
 * `calls`, so a test can compare their order and number, while `pass` moves time on between the
 * steps. The pools of `PoolMgr` are static and not reset here, so a pool name used by one test is
 * still taken in the next.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { Label } from "#engine/draw";
import { box, Prefab, part, text, use } from "#engine/layout";
import { Node, scenes } from "#engine/node";
import { COMMAND_TYPE, MESSAGE_TYPE } from "../commands";
import { Core } from "../core";
import type { Message } from "../messages/message";
import { UiMessageMgr } from "../messages/ui-message-mgr";
import { ComponentBase } from "./component-base";
import { PoolMgr } from "./pool-mgr";
import { openScene, pass } from "./test-pages";

const STYLE = { font: "Sans", size: 20, fill: "#000000" };

class Cell extends ComponentBase {
  readonly calls: string[] = [];
  override initData(): void {
    this.calls.push("data");
  }
  override initView(): void {
    this.calls.push("view");
  }
  override reuse(...args: unknown[]): void {
    super.reuse(...args);
    this.calls.push(`reused for ${args}`);
  }
}

const cell = box("Cell", { parts: [part(Cell)] }, [text("$nameLb", "cell", STYLE)]);

/**
 * The layout needs a `Cell` on its root, since the `!` hides a null from `getComponent`.
 */
const add = (layout = cell) => scenes.current.addChild(new Prefab(layout).instantiate()).getComponent(Cell)!;

Core.data = { save: vi.fn() } as never;

beforeEach(() => openScene([]));

test("a widget finds the marked nodes of its own layout, and logs missing ones", () => {
  const logged = vi.spyOn(console, "error").mockImplementation(() => {});
  // The space after "$nameLb " is trimmed from the key. The inner cell has a "$nameLb" too, which
  // must neither replace the outer one nor be logged as a duplicate.
  const { rc } = add(
    box("Shelf", { parts: [part(Cell)] }, [text("$nameLb ", "shelf", STYLE), use(cell, { name: "$firstNd" })]),
  );
  expect(rc.get("nameLb", Label).text).toBe("shelf");
  expect(rc.get("firstNd").getComponent(Cell)!.rc.get("nameLb", Label).text).toBe("cell");
  expect(["nameLb", "firstNd", "Lb2"].map((key) => rc.getComponetName(key))).toEqual([Label, Node, Node]);
  expect(logged).not.toHaveBeenCalled();
  // "firstNd" exists but has no `Label`, which gives null and a log entry just as a missing node
  // does.
  expect([rc.get("closeBtn"), rc.get("firstNd", Label)]).toEqual([null, null]);
  expect(logged.mock.calls).toEqual([
    ["[findReference error] closeBtn -> Node"],
    ["[findReference error] firstNd -> Label"],
  ]);
  logged.mockRestore();
});

test("a widget is built before it is first visible, and again by each `init`", async () => {
  const [given, left, once] = [add(), add(), add()];
  given.init();
  expect(given.calls).toEqual(["data", "view"]);
  await pass();
  expect(left.calls).toEqual(["data", "view"]);
  given.init({ data: 5 });
  once.init({ data: 5, bOnlyOnceInit: true });
  // `given` was built twice, so 2 + 2 calls. `bOnlyOnceInit` keeps `once` at 2, yet its `data` is
  // still replaced.
  expect([given.calls.length, once.calls.length, once.data]).toEqual([4, 2, 5]);
});

test("a click blocks further clicks for 0.2 s", async () => {
  const button = add();
  await pass(0.1);
  const clicks = [];
  // The clicks come at 0, 0.1 and 0.25 s. The third is only 0.15 s after the second, so a refused
  // click must not extend the block.
  for (const pause of [0.1, 0.15, 0]) {
    clicks.push(button.isForbidBtnClick());
    await pass(pause);
  }
  expect(clicks).toEqual([false, true, false]);
});

test("a message that is sent while another is handled is delivered first", () => {
  const heard: string[] = [];
  const listen = (name: string, answer?: () => void) => {
    const receiver = add();
    receiver.receiveMessage = ({ command }: Message) => {
      heard.push(`${name} ${COMMAND_TYPE[command]}`);
      // Answers `finishTask` only, or B would answer its own `nextChat` without end.
      if (command === COMMAND_TYPE.finishTask) answer?.();
    };
    receiver.setCenterManager(UiMessageMgr.Ins);
    return receiver;
  };
  const send = (command: COMMAND_TYPE.finishTask | COMMAND_TYPE.nextChat) =>
    Core.mc.sendCustomMessage(MESSAGE_TYPE.ui, command);
  listen("A");
  const leaving = listen("B", () => send(COMMAND_TYPE.nextChat));
  listen("C");
  send(COMMAND_TYPE.finishTask);
  expect(heard).toEqual(["A finishTask", "B finishTask", "A nextChat", "B nextChat", "C nextChat", "C finishTask"]);
  leaving.unuse();
  heard.length = 0;
  send(COMMAND_TYPE.finishTask);
  expect(heard).toEqual(["A finishTask", "C finishTask"]);
});

test("a text that is being typed ends with its own widget, and not with another", async () => {
  const [speaker, other] = [add(), add()];
  const wordLb = speaker.rc.get("nameLb", Label);
  const completeCb = vi.fn();
  Core.printer.init({ words: "你好啊", wordLb, completeCb });
  other.node.destroy();
  await pass();
  // One step types the first of three characters, and destroying `other` hasn't ended the text.
  expect([wordLb.text, completeCb.mock.calls.length]).toEqual(["你", 0]);
  speaker.node.destroy();
  await pass();
  expect(completeCb).toHaveBeenCalledOnce();
});

test("an empty pool creates new nodes, and only accepts nodes that are in use", () => {
  PoolMgr.initPool("cells", new Prefab(cell), "Cell", 2);
  // Has no effect because the name is taken, so 2 nodes wait and the third `get` must create one.
  PoolMgr.initPool("cells", new Prefab(cell), "Cell", 5);
  const taken = [1, 2, 3].map((slot) => PoolMgr.get("cells", slot)!);
  expect(taken[2].getComponent(Cell)!.calls).toEqual(["reused for 3"]);
  expect(PoolMgr.size("cells")).toBe(0);
  scenes.current.addChild(taken[0]);
  // Only `taken[0]` has a parent, so the other two are ignored and the size becomes 1.
  PoolMgr.put("cells", taken);
  expect(PoolMgr.size("cells")).toBe(1);
  expect([PoolMgr.get("stones"), PoolMgr.size("stones")]).toEqual([null, undefined]);
});
