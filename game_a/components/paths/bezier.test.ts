import { beforeEach, expect, test } from "vitest";
import { Node, Scene, scenes } from "#engine/node";
import { clock, loop } from "#engine/time";
import { BezierCurve } from "./bezier-curve";
import { BezierHandle } from "./bezier-handle";
import type { StoredPathNode } from "./stored-path";

beforeEach(() => scenes.run(new Scene()));

const STORED_AT = Date.UTC(2026, 0, 1);

const at = (x: number, y = 0, controls: Partial<StoredPathNode> = {}): StoredPathNode => ({
  name: `node ${x}`,
  position: { x, y, z: 0 },
  handleMode: "Balanced",
  ...controls,
});
const up = { x: 0, y: 100, z: 0 };

function curveOf(...nodes: StoredPathNode[]): BezierCurve {
  const node = scenes.current.addChild(new Node("curve"));
  return node.addComponent(BezierCurve, { _serializedData: { timestamp: STORED_AT, nodes } });
}

test.each([
  ["two nodes", [at(0), at(100)], 0.5, [50, 0]],
  ["past the end", [at(0), at(100)], 2, [100, 0]],
  ["equal shares of unequal segments", [at(0), at(10), at(110)], 0.5, [10, 0]],
  ["a curve", [at(0, 0, { nextControl: up }), at(100, 0, { prevControl: up })], 0.5, [50, 75]],
  ["one control of two", [at(0, 0, { nextControl: up }), at(100)], 0.5, [50, 0]],
  ["a lone node", [at(7)], 0.5, [0, 0]],
])("the point on a stored path: %s", (_, nodes, fraction, [x, y]) => {
  expect(curveOf(...nodes).getPointAt(fraction)).toEqual({ x, y, z: 0 });
});

test("a curve survives being rebuilt, edited and stored again", async () => {
  const stored = [
    at(0, 0, { nextControl: up }),
    at(100, 0, { prevControl: up, nextControl: { x: 0, y: -100, z: 0 }, handleMode: "Independent" }),
    at(200),
  ];
  const curve = curveOf(...stored);
  await loop.step(0.1);
  curve.rebuildFromSerializedData();
  curve.serializeCurrentNodes();
  expect(curve._serializedData).toEqual({ timestamp: STORED_AT, nodes: stored });

  clock.wallTime = Date.UTC(2026, 0, 2);
  curve.addPathNode({ x: 300, y: 0 });
  curve.updatePathNodes();
  curve.serializeCurrentNodes();
  const { timestamp, nodes } = curve._serializedData;
  expect([timestamp, nodes.length, nodes[3].name]).toEqual([clock.wallTime, 4, "PathNode_3"]);
  expect(curve.getLength()).toBeCloseTo(400, 0);

  curve.enabled = false;
  curve.enabled = true;
  expect([curve.node.children.length, curve._serializedData.nodes.length]).toEqual([0, 4]);
});

test("of two nodes with one name at one place the later one is detached", () => {
  const curve = curveOf();
  const nodes = [1.001, 1.004, -0.001, 0.001].map((x) => curve.addPathNode({ x, y: 0 }, "same"));
  curve.updatePathNodes();
  expect(nodes.map((node) => node.parent === curve.node)).toEqual([true, false, true, true]);
  expect([curve.getPathNodesCount(), nodes[1].isValid]).toEqual([3, true]);
});

test("a control point that moves is mirrored by the other", () => {
  const handle = new Node().addComponent(BezierHandle);
  handle.createControlPoints({ x: -10, y: 0 }, { x: 10, y: 0 });
  const { prev, next } = handle.getControlPoints();
  prev!.setPosition(-30, 20);
  handle.balanceControlPoints();
  expect(next!.position).toEqual({ x: 30, y: -20, z: 0 });
  next!.setPosition(5, 5);
  handle.balanceControlPoints();
  expect(prev!.position).toEqual({ x: -5, y: -5, z: 0 });
});
