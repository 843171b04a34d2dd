import { expect, test, vi } from "vitest";
import { screen } from "../../draw";
import { buildItem, component, UiComponent, UiWindow } from "..";
import { finger, openRoot } from "../test-ground";

class Dialog extends UiWindow {
  readonly log: string[] = [];

  constructor(name: string, modal = true) {
    super();
    Object.assign(this, { name, modal, content: buildItem(component("card", { w: 400, h: 200 })) });
  }

  protected override onShown() {
    this.log.push("shown");
  }

  protected override onHide() {
    this.log.push("hidden");
  }
}

test("the modal layer lies beneath the topmost modal window, and pages beneath all", () => {
  const root = openRoot();
  const order = () => root.children.map(({ name }) => name).join(" ");
  const [a, b, tip] = [new Dialog("a"), new Dialog("b"), new Dialog("tip", false)];
  for (const window of [a, b, tip]) window.show();
  root.addChild(Object.assign(new UiComponent(), { name: "page" }));
  expect(order()).toBe("page a modalLayer b tip");
  a.show();
  expect([order(), root.topWindow]).toEqual(["page b tip modalLayer a", a]);
  a.hide();
  a.hide();
  expect(order()).toBe("page modalLayer b tip");
  b.destroy();
  expect(order()).toBe("page tip");
  expect([a.log, b.log]).toEqual([
    ["shown", "hidden"],
    ["shown", "hidden"],
  ]);
});

test("a tap next to a modal window reaches the modal layer, and nothing below", () => {
  const root = openRoot();
  const [onPage, onLayer] = [vi.fn(), vi.fn()];
  root.addChild(buildItem(component("page", { w: 750, h: 1334 }))).onClick(onPage);
  root.modalLayer.onClick(onLayer);
  new Dialog("a").show();
  finger.tap({ x: 375, y: 667 });
  finger.tap({ x: 20, y: 20 });
  expect([onPage.mock.calls.length, onLayer.mock.calls.length]).toEqual([0, 1]);
});

test("root, layer and windows follow the screen", () => {
  const root = openRoot();
  const [centred, covering] = [new Dialog("a"), Object.assign(new Dialog("b"), { placement: "cover" })];
  centred.setPivot(0.5, 0.5);
  centred.show();
  covering.show();
  screen.setDesignSize(800, 1600);
  expect(centred.node.worldRect).toMatchObject({ x: 200, y: 700, width: 400, height: 200 });
  for (const { node } of [root, root.modalLayer, covering.content!])
    expect(node.worldRect).toMatchObject({ x: 0, y: 0, width: 800, height: 1600 });
});
