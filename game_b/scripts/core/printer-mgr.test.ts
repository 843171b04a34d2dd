import { beforeEach, expect, it, vi } from "vitest";
import { Label } from "#engine/draw";
import { Node } from "#engine/node";
import { loop } from "#engine/time";
import { Core } from "./core";
import { PrinterMgr } from "./printer-mgr";

const printer = new PrinterMgr();
const callLog: string[] = [];

function speaker(words: string) {
  const dialogNode = new Node();
  const wordLb = dialogNode.addChild(new Node()).addComponent(Label);
  const says = { words, wordLb, dialogNode, completeCb: () => callLog.push(words) };
  const shown = () => (dialogNode.active ? wordLb.text : null);
  return { says, shown };
}

beforeEach(() => {
  Core.audio = { playSound: vi.fn(), stopEffect: vi.fn() } as never;
  printer.stop();
  callLog.length = 0;
});

it("types letter by letter, calls back once at the end, and then hides the box", async () => {
  const { says, shown } = speaker("你好啊");
  printer.init({ ...says, bAutoHide: true });
  const seen = [shown()];
  for (const seconds of [0.11, 0.1, 0.1, 0.95, 0.1]) {
    await loop.step(seconds);
    seen.push(shown());
  }
  printer.stop();
  expect([seen, callLog]).toEqual([["你", "你好", "你好啊", "你好啊", "你好啊", null], ["你好啊"]]);
});

it("types only the last text, and calls the callbacks of all others", async () => {
  const [old, next, other] = [speaker("旧"), speaker("续"), speaker("新的")];
  // As in duels, the first character starts another line when the previous one has ended.
  const completeCb = () => {
    old.says.completeCb();
    printer.init(next.says);
  };
  printer.init({ ...old.says, completeCb });
  printer.init(other.says);
  expect([old.shown(), next.shown(), other.shown(), callLog]).toEqual([null, "", "新", ["旧"]]);
  await loop.step(0.3);
  expect([other.shown(), callLog]).toEqual(["新的", ["旧", "续", "新的"]]);
});

it("completes a line when it is stopped, with its whole text or none", () => {
  const [whole, cleared] = [speaker("一二三"), speaker("四五六")];
  printer.init(whole.says);
  printer.stop();
  expect(whole.shown()).toBe("一二三");
  printer.init(cleared.says);
  printer.stop(true);
  printer.stop(true);
  expect([cleared.shown(), cleared.says.wordLb.text, callLog]).toEqual([null, "", ["一二三", "四五六"]]);
});
