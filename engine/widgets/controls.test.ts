import { beforeEach, expect, test } from "vitest";
import { input } from "../input";
import { box, buildNodes, type Element, shape } from "../layout";
import type { Point } from "../math";
import { clone, Node, Scene, scenes } from "../node";
import { loop } from "../time";
import {
  Button,
  button,
  EditBox,
  editBox,
  PageView,
  pageDots,
  pageView,
  ScrollView,
  Slider,
  scrollView,
  slider,
  Toggle,
  toggle,
} from ".";

beforeEach(async () => {
  input.cancel();
  scenes.run(new Scene());
  // The taps of two tests aren't a double tap.
  await loop.step(1);
});

/** The second way copies a widget that is in use, as game code does. */
const builds: [string, (layout: Element) => Node][] = [
  ["built", (layout) => scenes.current.addChild(buildNodes(layout))],
  ["cloned", (layout) => scenes.current.addChild(clone(inUse(buildNodes(layout))))],
];

function inUse(node: Node): Node {
  const elsewhere = Object.assign(new Node(), { x: 5000 });
  return scenes.current.addChild(elsewhere).addChild(node);
}

function tap(point: Point): void {
  input.press(point);
  input.lift(point);
}

test.each(builds)("a %s toggle has its new state when its page hears of the tap", (_, build) => {
  const node = build(
    toggle("", { w: 100, h: 100, isChecked: true }, [shape("mark", { w: 50, h: 50, fill: "#ffffff" })]),
  );
  const [own, states] = [node.getComponent(Toggle)!, [] as unknown[]];
  expect(node.children[0].active).toBe(true);
  node.off("touch-end");
  for (const type of ["touch-end", "toggle", "click"]) node.on(type, () => states.push(own.isChecked));
  tap({ x: 50, y: -50 });
  expect([states, node.children[0].active]).toEqual([[false, false, false], false]);
});

test("if a button contains a button, only the inner one is pressed", () => {
  const card = scenes.current.addChild(
    buildNodes(button("card", { w: 300, h: 300 }, [button("buy", { w: 100, h: 100 })])),
  );
  const clicked: string[] = [];
  for (const node of card.walk()) node.on("click", () => clicked.push(node.name));
  tap({ x: 50, y: -50 });
  tap({ x: 250, y: -250 });
  expect(clicked).toEqual(["buy", "card"]);
});

test("a disabled button lets the tap bubble, and a button that is removed has its normal size again", async () => {
  const heard: string[] = [];
  const card = scenes.current.addChild(
    buildNodes(box("", { w: 200, h: 200 }, [button("ok", { w: 200, h: 200, scale: 2 })])),
  );
  const [node] = card.children;
  card.on("touch-end", () => heard.push("card"));
  node.on("click", () => heard.push("ok"));
  tap({ x: 100, y: -100 });
  node.getComponent(Button)!.interactable = false;
  tap({ x: 100, y: -100 });
  expect(heard).toEqual(["ok", "card"]);
  node.getComponent(Button)!.interactable = true;
  await loop.step(1);
  input.press({ x: 100, y: -100 });
  await loop.step(0.2);
  expect(node.scaleX).toBeCloseTo(1.8);
  node.active = false;
  expect(node.scaleX).toBe(2);
});

test.each(builds)("a %s slider follows the finger, with the grip and the bar", (_, build) => {
  const layout = slider("", { w: 400, h: 20, progress: 0.5 }, [
    shape("bar", { w: 400, h: 20, fill: "#ffffff" }),
    box("grip", { y: 10, w: 60, h: 60, pivot: [0.5, 0.5] }),
  ]);
  const node = build(layout);
  const [bar, grip] = node.children;
  const seen = () => [node.getComponent(Slider)!.progress, bar.width, grip.x];
  const told: unknown[] = [];
  node.on("slide", ({ progress }: Slider) => told.push(progress));
  expect(seen()).toEqual([0.5, 200, 200]);
  input.press({ x: 220, y: -10 });
  input.move({ x: 320, y: -10 });
  expect(seen()).toEqual([0.75, 300, 300]);
  input.lift({ x: 900, y: -10 });
  tap({ x: 100, y: -30 });
  expect([seen(), told]).toEqual([
    [0.25, 100, 100],
    [0.75, 0.25],
  ]);
});

test("an edit box shows its text or its placeholder", () => {
  const node = buildNodes(editBox("", { font: "SimHei", size: 30 }, { w: 300, h: 80, prompt: "Your name" }));
  const shown = () => node.children[0].components.map((label) => Reflect.get(label, "text"));
  expect(shown()).toEqual(["Your name"]);
  node.getComponent(EditBox)!.text = "Ferrimo";
  expect(shown()).toEqual(["Ferrimo"]);
});

function openList(rows: number, runs: "down" | "right" = "down") {
  const content = runs === "down" ? { h: rows * 100 } : { w: rows * 100, h: 400 };
  const node = buildNodes(scrollView("", { w: 400, h: 400, runs }, box("content", content)));
  scenes.current.addChild(node);
  return { node, view: node.getComponent(ScrollView)!, content: node.children[0] };
}

test.each<["down" | "right", Point, Point]>([
  ["down", { x: 0, y: 0 }, { x: 0, y: 600 }],
  ["right", { x: 0, y: 0 }, { x: -600, y: 0 }],
])("a list that runs %s goes to its end, and its end follows the content", async (runs, begin, end) => {
  const { view, content } = openList(8, runs);
  expect([view.offset, view.maxOffset, content.position]).toMatchObject([0, 400, begin]);
  view.scrollToEnd(0.2);
  content.setSize(runs === "down" ? 400 : 1000, runs === "down" ? 1000 : 400);
  await loop.step(0.3);
  expect([view.offset, content.position]).toMatchObject([600, end]);
  view.scrollTo(100);
  expect(view.offset).toBe(100);
});

test("a list takes over a place that a script gives to its content, and keeps its offset when the anchor moves", async () => {
  const { view, content } = openList(8);
  content.y += 150;
  expect(view.offset).toBe(150);
  content.setAnchor(0.5, 0.5);
  expect([view.offset, content.y]).toEqual([150, 150 - 400]);
  view.runs = "none";
  content.y = 7;
  await loop.step(0.1);
  expect([view.maxOffset, content.y]).toEqual([0, 7]);
  view.runs = "down";
  expect(view.offset).toBe(400);
});

test("short content may be pulled by a script while a finger is on the list", async () => {
  const { node, content } = openList(2);
  node.on("touch-move", ({ delta }) => Object.assign(content, { y: content.y + delta.y }));
  input.press({ x: 50, y: -50 });
  input.move({ x: 50, y: -90 });
  await loop.step(0.1);
  expect(content.y).toBe(-40);
  input.lift({ x: 50, y: -90 });
  await loop.step(0.1);
  expect(content.y).toBe(0);
});

test("a list that is pulled beyond its top emits one event per bounce", async () => {
  const { node } = openList(8);
  let bounces = 0;
  node.on("bounce-top", () => bounces++);
  for (const _ of [1, 2]) {
    input.press({ x: 50, y: -50 });
    for (const y of [-80, -250]) input.move({ x: 50, y });
    await loop.step(0.1);
    input.lift({ x: 50, y: -250 });
    await loop.step(1);
  }
  expect(bounces).toBe(2);
});

test("a page view turns by swipe and by call, and its dots show the page", async () => {
  const pages = ["1", "2", "3"].map((name) => box(name, { w: 200, h: 200 }));
  const dots = pageDots({ x: 200, y: 380 }, box("dot", { w: 10, h: 10 }, [box("on", { w: 10, h: 10 })]));
  const node = scenes.current.addChild(buildNodes(pageView("", { w: 400, h: 400 }, pages, dots)));
  const view = node.getComponent(PageView)!;
  const turns: number[] = [];
  node.on("page-turned", () => turns.push(view.pageIndex));
  input.press({ x: 300, y: -100 });
  for (const x of [280, 250, 220]) {
    await loop.step(1 / 60);
    input.move({ x, y: -100 });
  }
  input.lift({ x: 220, y: -100 });
  await loop.step(0.6);
  view.turnTo(7);
  await loop.step(0.6);
  view.turnTo(2);
  expect([turns, view.pageCount, view.offset]).toEqual([[1, 2], 3, 800]);
  expect(node.children[1].children.map((dot) => dot.children[0].active)).toEqual([false, false, true]);
});

test.each([
  ["down", { x: -14, y: 40 }, [true, false]],
  ["across", { x: -40, y: 14 }, [false, true]],
])("a slanting drag %s, on a list in a page view, moves only one of them", (_, step, expected) => {
  const list = scrollView("", { w: 400, h: 400 }, box("rows", { h: 900 }));
  const pages = pageView("", { w: 400, h: 400 }, [list, box("", { w: 400, h: 400 })]);
  const [outer, inner] = scenes.current.addChild(buildNodes(pages)).getComponentsInChildren(ScrollView);
  input.press({ x: 300, y: -300 });
  for (let count = 1; count < 4; count++) input.move({ x: 300 + count * step.x, y: -300 + count * step.y });
  expect([inner.offset > 20, outer.offset > 20]).toEqual(expected);
});
