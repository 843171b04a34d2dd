import { expect, test, vi } from "vitest";
import { AssetKind, assets } from "../assets";
import { PICTURE, screen } from "../draw";
import { Component, clone, Node, Scene, scenes } from "../node";
import { loop } from "../time";
import {
  Alignment,
  asset,
  at,
  box,
  buildNodes,
  type Element,
  FILL,
  middle,
  nodeAt,
  ownNodes,
  part,
  partAt,
  picture,
  use,
} from ".";

class Counter extends Component {
  digits: Node | null = null;
  twin: Counter | null = null;
}

const counter = box("Counter", { w: 80, h: 40, parts: [part(Counter, { digits: nodeAt("$digits") })] }, [
  box("$digits", { x: 10 }),
]);

/** Builds a layout inside a layer of this size, in a running scene. */
function show(layout: Element, width: number, height: number): { layer: Node; node: Node } {
  scenes.run(new Scene());
  const layer = new Node();
  layer.setSize(width, height);
  const node = layer.addChild(buildNodes(layout));
  scenes.current.addChild(layer);
  return { layer, node };
}

const boundsOf = ({ worldRect: { x, y, width, height } }: Node) => [x, y, width, height];

test("positions are relative to the parent's top left corner or to its anchor", () => {
  const root = buildNodes(
    box("root", { w: 200, h: 100, pivot: [0.5, 1] }, [
      box("corner", middle(20, 30, 10, 10)),
      box("anchor", at(-75, 20)),
    ]),
  );
  const [corner, anchor] = root.children;
  expect([corner.x, corner.y, anchor.x, anchor.y, anchor.anchorX]).toEqual([-80, 70, -75, 20, 0.5]);
});

test("an embedded prefab keeps its own references, also in a copy", () => {
  const page = buildNodes(
    box("Page", { parts: [part(Counter, { digits: nodeAt("$gold/$digits"), twin: partAt("$gold", Counter) })] }, [
      box("$digits"),
      use(counter, { name: "$gold", ...at(5, 6) }),
    ]),
  );
  for (const root of [page, clone(page)]) {
    const gold = root.getChildByName("$gold")!;
    expect([gold.width, gold.x]).toEqual([80, 5]);
    expect(gold.getComponent(Counter)!.digits).toBe(gold.children[0]);
    expect(root.getComponent(Counter)).toMatchObject({ digits: gold.children[0], twin: gold.getComponent(Counter) });
    expect([...ownNodes(root)].map(({ name }) => name)).toEqual(["Page", "$digits", "$gold"]);
  }
});

test("elements that follow their parent's size do so in a root, in a copy, and after reparenting", () => {
  const page = box("Page", { ...at(0, 0, 750, 1334), follow: FILL }, [
    box("foot", { x: 100, y: 1234, w: 80, h: 40, follow: { y: 1 } }),
    box("corner", { x: 650, y: 20, w: 80, h: 40, follow: { x: 1, y: 0 } }),
    box("free", at(10, 20, 30, 30)),
  ]);
  const { layer, node } = show(page, 750, 1624);
  const [foot, corner, free] = node.children;
  expect([boundsOf(node), boundsOf(foot), boundsOf(free)]).toEqual([
    [-375, -812, 750, 1624],
    [-275, -752, 80, 40],
    [-5, 5, 30, 30],
  ]);
  const copy = layer.addChild(clone(node));
  layer.setSize(850, 1334);
  expect([boundsOf(corner), boundsOf(copy.children[1])]).toEqual(Array(2).fill([325, 607, 80, 40]));
  corner.getComponent(Alignment)!.right = null;
  layer.setSize(950, 1334);
  expect(corner.worldRect.x).toBe(325);
});

test("an alignment is relative to the screen, wherever its parent is", () => {
  const { layer, node } = show(
    box("mask", { parts: [part(Alignment, { left: 0, right: 0, bottom: 10, to: "screen" })] }),
    9,
    9,
  );
  layer.setPosition(100, 50);
  screen.setDesignSize(750, 1500);
  expect(boundsOf(node)).toEqual([0, 10, 750, 0]);
});

test("an asset that wasn't loaded before building a layout logs one line", async () => {
  const log = vi.spyOn(console, "error").mockImplementation(() => {});
  assets.declare({ bundles: { shop: async () => ({ default: [] }) }, made: null });
  const coins = box("coins", {}, [picture("", "shop://coin")]);
  buildNodes(coins);
  buildNodes(coins);
  await assets.load(PICTURE, "shop://gem");
  buildNodes(picture("", "shop://gem"));
  expect(log.mock.calls).toEqual([[expect.stringContaining("shop://coin")], [expect.stringContaining("shop://gem")]]);
  log.mockRestore();
});

test("an asset that couldn't be loaded is added when the connection is back", async () => {
  const log = vi.spyOn(console, "error").mockImplementation(() => {});
  let isOnline = false;
  const make = (name: string) => (isOnline ? new Node(name) : Promise.reject(new Error("offline")));
  const DIGITS = new AssetKind("digits", { make });
  const code = async () => ({ default: [DIGITS.at({ gold: "gold" })] });
  assets.declare({ bundles: { main: code }, made: null });
  await assets.load(DIGITS, "gold");
  const purse = buildNodes(box("purse", { parts: [part(Counter, { digits: asset(DIGITS, "gold") })] }));
  await loop.step(1);
  isOnline = true;
  expect(purse.getComponent(Counter)!.digits).toBeNull();
  await loop.step(4);
  expect(purse.getComponent(Counter)!.digits?.name).toBe("gold");
  log.mockRestore();
});
