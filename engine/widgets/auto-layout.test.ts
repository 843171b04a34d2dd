import { expect, test } from "vitest";
import { Label } from "../draw";
import { box, buildNodes, text } from "../layout";
import { type Node, Scene, scenes } from "../node";
import { loop } from "../time";
import { AutoLayout, type AutoLayoutOptions, autoLayout } from "./auto-layout";

const TICK = 1 / 60;

const cell = (name: string, w: number, h: number) => box(name, { x: 7, w, h });
const cells = [
  cell("a", 40, 20),
  cell("b", 60, 30),
  { ...cell("c", 9, 9), options: { hidden: true } },
  cell("d", 30, 10),
];

/** The size of a container, and the left and top edges of its cells relative to it. */
const placesIn = (node: Node) => [
  [node.width, node.height],
  ...node.children
    .filter(({ active }) => active)
    .map((child) => [
      child.x + child.localRect.x - node.localRect.x,
      node.localRect.yMax - child.y - child.localRect.yMax,
    ]),
];

test.each<{ options: AutoLayoutOptions; places: number[][] }>([
  {
    options: { gap: 5, margins: 10 },
    places: [
      [100, 90],
      [7, 10],
      [7, 35],
      [7, 70],
    ],
  },
  {
    options: { align: "end" },
    places: [
      [100, 60],
      [60, 0],
      [40, 20],
      [70, 50],
    ],
  },
  {
    options: { runs: "row", gap: 5, margins: { left: 10 } },
    places: [
      [150, 50],
      [10, 0],
      [55, 0],
      [120, 0],
    ],
  },
  {
    options: { runs: "row", align: "center" },
    places: [
      [130, 50],
      [0, 15],
      [40, 10],
      [100, 20],
    ],
  },
  {
    options: { runs: "grid", gap: [10, 5] },
    places: [
      [100, 70],
      [0, 0],
      [0, 25],
      [0, 60],
    ],
  },
  {
    options: { runs: "flow", gap: [0, 5], align: "center" },
    places: [
      [100, 45],
      [0, 0],
      [40, 0],
      [35, 35],
    ],
  },
  {
    options: { fitsChildren: false },
    places: [
      [100, 50],
      [7, 0],
      [7, 20],
      [7, 50],
    ],
  },
])("arranges its visible children: $options", ({ options, places }) => {
  const node = buildNodes(autoLayout("", { w: 100, h: 50, pivot: [0.5, 0.5], ...options }, cells));
  expect(placesIn(node)).toEqual(places);
});

test("a text that grows is measured and laid out with all around it in the next tick", () => {
  const style = { font: "Noto Sans SC", size: 20 };
  const list = buildNodes(
    autoLayout("list", { w: 100 }, [
      autoLayout("row", { w: 100 }, [text("words", "x", style, { w: 100 }), cell("icon", 10, 10)]),
      cell("next", 10, 10),
    ]),
  );
  scenes.run(new Scene());
  scenes.current.addChild(list);
  loop.tick(TICK);
  const before = list.height;
  const label = list.getComponentInChildren(Label)!;
  label.text = "x\nx\nx";
  expect(list.height).toBe(before);
  loop.tick(TICK);
  const grown = list.height;
  expect(grown).toBeGreaterThan(before);
  expect(-list.children[1].y).toBe(grown - 10);
  label.text = "x";
  list.getComponent(AutoLayout)!.updateLayout();
  expect(list.height).toBe(before);
});
