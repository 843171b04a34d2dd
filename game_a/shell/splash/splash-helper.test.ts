import { beforeAll, expect, test, vi } from "vitest";
import { Label } from "#engine/draw";
import type { Node } from "#engine/node";
import { loop } from "#engine/time";
import contents from "../../assets/splash/bundle";
import { openScene } from "../../ui/test-ground";
import { SplashHelper } from "./splash-helper";
import { UIStatement } from "./ui-statement";

let canvas: Node;

beforeAll(() => {
  // The pictures are in another bundle.
  vi.spyOn(console, "error").mockImplementation(() => {});
  canvas = openScene("splash", contents);
});

test("two quick calls open one dialog, whose texts name the game", async () => {
  await Promise.all([SplashHelper.ShowStatement(), SplashHelper.ShowStatement()]);
  await loop.step(0.1);
  const dialogs = canvas.getComponentsInChildren(UIStatement);
  expect(dialogs).toHaveLength(1);
  dialogs[0].showXy();
  const words = dialogs[0].content.getComponentsInChildren(Label).map(({ text }) => text);
  expect(words.join()).toContain("欢迎使用《Marvoly》");
  dialogs[0].onClickClose();
  await SplashHelper.ShowStatement();
  expect([canvas.getComponentsInChildren(UIStatement).length, dialogs[0].node.active]).toEqual([1, true]);
});
