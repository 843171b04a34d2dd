import { expect, test } from "vitest";
import { Node } from "#engine/node";
import { KeltoGame } from "../kelto-game";
import { openTestBench } from "../lab/test-bench";
import { KeltoStone } from "../stone";
import type { WorldPose } from "../store";
import { cutJade } from "./cut-jade";

function posed({ x, y, rot, scale }: WorldPose): Node {
  const node = Object.assign(new Node(), { x, y, angle: rot });
  node.setScale(scale);
  return node;
}

test("a carving shows the same part of its stone as on the workbench, although it is upright", async () => {
  const { canvas, stock } = await openTestBench();
  const [stoneWorld, jadeWorld] = [
    { x: 375, y: 700, rot: 237, scale: 1.6 },
    { x: 310, y: 790, rot: -50, scale: 0.45 },
  ];
  const { jadePrefab, stonePrefab } = KeltoGame.inst!;
  const cut = { type: "fo", stone: { ...stock, skinned: true }, stoneWorld, jadeWorld };
  const { node } = cutJade(canvas, cut, { jadePrefab: jadePrefab!, stonePrefab: stonePrefab! });
  const stone = node.getComponentInChildren(KeltoStone)!.node;
  expect([node.angle, node.scaleX]).toEqual([0, 0.45]);
  for (const spot of [
    { x: 0, y: 0 },
    { x: 150, y: -90 },
  ]) {
    const [now, then] = [stone.toLocal(spot, node), posed(stoneWorld).toLocal(spot, posed(jadeWorld))];
    expect(Math.hypot(now.x - then.x, now.y - then.y)).toBeLessThan(0.01);
  }
});
